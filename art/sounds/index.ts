import { brought } from '../features';
import { cached } from '../render';
import { shortSound, shortSounds } from './effects';
import { mp3 } from './mp3';
import { music } from './music';
import { RATE } from './synth';
import { tunes } from './tunes';
import { wav } from './wav';

interface SoundResource {
  type: string;
  bytes(): Promise<Uint8Array>;
}

/** All sounds that there are, by their paths under `res/sound/`. */
export const soundNames = () => [...Object.keys(tunes), ...shortSounds(), ...brought.sounds.names()];

/** A sound or piece of music under `res/sound/`, if there is one. */
export function soundResource(path: string): SoundResource | undefined {
  const [, name, ending] = /^res\/sound\/(.+)\.(mp3|wav)$/.exec(path) ?? [];
  if (!name) return undefined;
  const own = brought.sounds.get(name);
  const isTune = name in tunes;
  const samples = isTune ? () => music(name) : shortSound(name, own);
  if (!samples) return undefined;
  // Held tones bear more packing than the first moment of a blow.
  const bitrate = isTune ? 32 : 40;
  const make = async () => (ending === 'mp3' ? mp3(samples(), RATE, bitrate) : wav(samples(), RATE));
  return {
    type: ending === 'mp3' ? 'audio/mpeg' : 'audio/wav',
    bytes: () => (own ? make() : cached(path, make, 'sounds')),
  };
}
