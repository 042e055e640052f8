// Samples to an MP3 file that begins and ends exactly where they do, so that a tune can go round.
import { createMp3Encoder } from 'wasm-media-encoders';

/** The encoder begins with so many samples of its own. */
const DELAY = 576;
const FRAME = 576;
/** By the number in a frame's head, for half the usual rates. */
const bitrates = [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160];
const WIDE = 8;

const frameSize = (head: number, rate: number) =>
  Math.floor((72_000 * bitrates[(head >> 12) & 15]) / rate) + ((head >> 9) & 1);

let encoder: ReturnType<typeof createMp3Encoder> | undefined;

/** One channel, of 16,000 to 24,000 samples a second, in so many kilobits a second. */
export async function mp3(samples: Float32Array, rate: number, bitrate: 32 | 40): Promise<Uint8Array> {
  encoder ??= createMp3Encoder();
  const lame = await encoder;
  lame.configure({ sampleRate: rate, channels: 1, bitrate });
  // The encoder uses its memory again for each answer.
  const sound = Buffer.concat([Buffer.from(lame.encode([samples])), Buffer.from(lame.finalize())]);
  let frames = 0;
  for (let at = 0; at < sound.length; at += frameSize(sound.readUInt32BE(at), rate)) frames++;

  // A silent frame tells players what to leave out at both ends.
  const head = ((sound.readUInt32BE(0) & ~0xf200) | (WIDE << 12)) >>> 0;
  const note = Buffer.alloc(frameSize(head, rate));
  note.writeUInt32BE(head, 0);
  let at = 13;
  const write = (value: number, bytes: number) => {
    at = note.writeUIntBE(value, at, bytes);
  };
  at += note.write('Info', at);
  write(15, 4);
  write(frames, 4);
  write(note.length + sound.length, 4);
  for (let i = 0; i < 100; i++) write(Math.floor((i * 256) / 100), 1);
  write(0, 4);
  at += note.write('LAME3.100', at);
  at += 12;
  write((DELAY << 12) | (frames * FRAME - samples.length - DELAY), 3);
  return new Uint8Array(Buffer.concat([note, sound]));
}
