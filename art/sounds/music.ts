// Plays scores, and the tunes as loops that go round without a seam.
import { dice } from '../svg';
import { drums, type Instrument, instruments } from './instruments';
import { read, stepOf } from './score';
import { major, RATE, Track, tone } from './synth';
import { type Part, type Rhythm, type Tune, tunes, type Voice } from './tunes';

/** How loud the instruments are beside each other. */
const balance: Record<Instrument, number> = { zither: 0.3, lute: 0.26, flute: 0.13, fiddle: 0.13, bass: 0.08 };
/** How loud all of them are together, and where their loudest beats are held back. */
const LEVEL = 0.6;
const CEILING = 0.7;
/** How long the last tones may ring on, over the first ones. */
const TAIL = 4;

interface Time {
  start?: number;
  /** Seconds for an eighth. */
  eighth: number;
}

/** A phrase of four bars grows towards its middle. */
const breathing = (eighth: number) => 0.78 + 0.3 * Math.sin((Math.PI * (eighth % 32)) / 32);

/** One instrument plays a melody; its 1 stands so many semitones above the low D. */
export function sing(track: Track, { plays, score, gain = 1 }: Voice, key: number, { start = 0, eighth }: Time) {
  const next = dice(score);
  let before = { end: -1, frequency: 0 };
  for (const { at, length, step } of read(score)) {
    const frequency = tone(step, major) * 2 ** (key / 12);
    instruments[plays](track, {
      at: start + at * eighth + next() * 0.012,
      seconds: length * eighth,
      frequency,
      gain: balance[plays] * gain * breathing(at) * (at % 4 ? 0.92 : 1.04),
      from: before.end === at ? before.frequency : undefined,
    });
    before = { end: at + length, frequency };
  }
}

/** The drums go round until all bars are played. */
export function beat(track: Track, rhythm: Rhythm, bars: number, { start = 0, eighth }: Time) {
  const next = dice(rhythm);
  const round = rhythm.split('|').map((bar) => bar.trim());
  for (let bar = 0; bar < bars; bar++) {
    [...round[bar % round.length]].forEach((letter, i) => {
      const soft = letter.toLowerCase();
      const at = start + (bar * 8 + i / 2) * eighth + next() * 0.006;
      drums[soft]?.(track, at, letter === soft ? 0.25 : 0.46);
    });
  }
}

/** The tones that go with the lowest one of a bar: upwards without end. */
const over = (ground: number, i: number) => {
  const chord = [0, ground % 5 === 0 ? 2 : 1, 3];
  return ground + chord[i % 3] + 5 * Math.floor(i / 3);
};

const barsOf = ({ ground }: Part) => ground.split(' ');

/** A figure of broken chords, over long deep tones. */
function accompany(track: Track, part: Part, { strings, key }: Tune, { start = 0, eighth }: Time) {
  const { figure, higher = 0 } = part;
  if (!figure) return;
  const next = dice(part.ground);
  const frequency = (step: number) => tone(step, major) * 2 ** ((key + higher) / 12);
  barsOf(part).forEach((word, bar) => {
    const ground = stepOf(word);
    const at = start + bar * 8 * eighth;
    instruments.bass(track, { at, seconds: 8 * eighth, frequency: frequency(ground - 10), gain: balance.bass });
    figure.split(' ').forEach((place, i) => {
      if (place === '-') return;
      instruments[strings](track, {
        at: at + i * eighth + next() * 0.012,
        seconds: 0.3,
        frequency: frequency(over(ground - 5, Number(place))),
        gain: balance[strings] * (i % 4 ? 0.36 : 0.5) * (0.9 + next() * 0.2),
      });
    });
  });
}

export function music(name: string): Float32Array {
  const tune = tunes[name];
  const { beats, key, parts } = tune;
  const eighth = 30 / beats;
  const bars = parts.flatMap(barsOf).length;
  const whole = new Float32Array(Math.round(bars * 8 * eighth * RATE));
  const track = new Track(whole.length / RATE + TAIL);
  let start = 0;
  for (const part of parts) {
    const time = { start, eighth };
    accompany(track, part, tune, time);
    for (const rhythm of part.rhythm ?? []) beat(track, rhythm, barsOf(part).length, time);
    for (const voice of part.voices ?? []) sing(track, voice, key + (part.higher ?? 0), time);
    start += barsOf(part).length * 8 * eighth;
  }
  // What rings on at the end is heard at the beginning.
  for (const [i, value] of track.room().samples.entries()) whole[i % whole.length] += value;
  return whole.map((value) => Math.tanh((value * LEVEL) / CEILING) * CEILING);
}
