// Who plays the tunes. Melodies go from hand to hand: each instrument has its own way to begin a tone and to hold it.
import { range } from '../svg';
import type { Track } from './synth';

interface Played {
  at: number;
  seconds: number;
  frequency: number;
  gain: number;
  /** The tone before, where it leads straight into this one. */
  from?: number;
}

/** A body answers some pitches more than others: [where, how much, how wide]. */
const body = (frequency: number, slope: number, ...peaks: readonly (readonly [number, number, number])[]) => {
  const harmonics = range(18).map((i) => {
    const answer = peaks.reduce(
      (sum, [where, much, wide]) => sum + much * Math.exp(-((((i + 1) * frequency - where) / wide) ** 2)),
      1,
    );
    return answer / (i + 1) ** slope;
  });
  const whole = Math.hypot(...harmonics);
  return harmonics.map((one) => one / whole);
};

/** From 0 to 1 within so many seconds, and gentle at both ends. */
const rise = (t: number, seconds: number) => {
  const share = Math.max(0, Math.min(1, t / seconds));
  return share * share * (3 - 2 * share);
};

export const instruments = {
  /** The zither: strings that ring on, and are pressed until they reach their tone. */
  zither(track: Track, { at, seconds, frequency, gain }: Played) {
    track.string(at, frequency, { gain, seconds: 1.5 + seconds, bright: 0.9, bend: seconds > 0.8 ? 0.03 : 0 });
  },

  /** The lute: short and bright. Long tones are struck again and again. */
  lute(track: Track, { at, seconds, frequency, gain }: Played) {
    const strokes = seconds > 0.4 ? Math.round((seconds - 0.1) / 0.085) : 1;
    for (const i of range(strokes)) {
      // Up and down are never the same.
      const loud = i ? (i % 2 ? 0.38 : 0.46) + 0.3 * Math.sin((Math.PI * i) / strokes) : 1;
      track.string(at + i * 0.085, frequency, { gain: gain * loud, seconds: 0.75, place: 0.09, bright: 0.95 });
    }
  },

  /** The bamboo flute, with the thin skin that lets it buzz. Long tones are touched from above first. */
  flute(track: Track, { at, seconds, frequency, gain }: Played) {
    const touch = seconds > 0.8 ? 0.055 : 0;
    track.sing(at, seconds + 0.06, {
      pitch: (t) =>
        frequency * (t < touch ? 1.122 : 1) * (1 - 0.02 * Math.exp(-t * 60) + 0.0045 * Math.sin(t * 32) * rise(t, 0.7)),
      harmonics: body(frequency, 1.7, [2900, 0.7, 1000]),
      swell: (t, share) => gain * rise(t, 0.045) * rise(1 - share, 0.16) * (1 + 0.1 * Math.sin(t * 32) * rise(t, 0.7)),
      air: 0.12,
    });
    track.noise(at, 0.05, gain * 0.3, frequency * 2, frequency * 2, 0.3);
  },

  /** The fiddle with two strings. It slides from tone to tone, and trembles more the longer it holds one. */
  fiddle(track: Track, { at, seconds, frequency, gain, from = frequency * 0.97 }: Played) {
    track.sing(at, seconds + 0.09, {
      pitch: (t) =>
        frequency * (from / frequency) ** (1 - rise(t, 0.08)) * (1 + 0.009 * Math.sin(t * 37) * rise(t - 0.12, 0.4)),
      harmonics: body(frequency, 1.4, [620, 0.6, 250], [1350, 0.9, 450], [2900, 0.7, 900]),
      swell: (t, share) => gain * rise(t, 0.07) * rise(1 - share, 0.2) * (0.86 + 0.14 * Math.sin(Math.PI * share)),
      air: 0.05,
    });
  },

  /** Deep strings under a bow: more felt than heard. */
  bass(track: Track, { at, seconds, frequency, gain }: Played) {
    track.sing(at, seconds + 0.3, {
      pitch: (t) => frequency * (1 + 0.003 * Math.sin(t * 29) * rise(t, 0.6)),
      harmonics: body(frequency, 1.35, [450, 0.8, 200], [1200, 0.4, 500]),
      swell: (t, share) => gain * rise(t, 0.16) * rise(1 - share, 0.3),
    });
  },
} as const;
export type Instrument = keyof typeof instruments;

/** By the letters with which rhythms are written; a capital letter is a strong beat. */
export const drums: Readonly<Record<string, (track: Track, at: number, gain: number) => void>> = {
  /** The great drum */
  b: (track, at, gain) => {
    track.drum(at, 64, gain * 0.62, 0.42);
    track.partials(at, 152, gain * 0.4, [
      [1, 1, 0.22],
      [1.36, 0.8, 0.16],
      [1.83, 0.7, 0.12],
      [2.9, 0.5, 0.08],
    ]);
    track.noise(at, 0.05, gain, 2000, 500, 0.04);
  },
  /** The middle one */
  m: (track, at, gain) => {
    track.drum(at, 128, gain * 0.5, 0.2);
    track.partials(at, 290, gain * 0.34, [
      [1, 1, 0.14],
      [1.42, 0.7, 0.1],
      [2.1, 0.5, 0.06],
    ]);
    track.noise(at, 0.035, gain * 0.9, 2400, 900, 0.04);
  },
  /** Its rim */
  r: (track, at, gain) => {
    track.partials(at, 980, gain * 0.2, [
      [1, 1, 0.05],
      [1.59, 0.7, 0.04],
      [2.6, 0.5, 0.03],
    ]);
    track.noise(at, 0.012, gain * 0.5, 3300, 2600, 0.05);
  },
  /** Wooden clappers */
  w: (track, at, gain) =>
    track.partials(at, 1240, gain * 0.16, [
      [1, 1, 0.09],
      [2.02, 0.5, 0.05],
    ]),
  /** Cymbals */
  c: (track, at, gain) => {
    track.hiss(at, 0.5, gain * 0.11);
    track.partials(
      at,
      2380,
      gain * 0.03,
      [1, 1.31, 1.57, 1.93, 2.24, 2.71, 3.08].map((ratio, i) => [ratio, 1, 0.7 - i * 0.06]),
    );
  },
  /** The small gong, which rises */
  s: (track, at, gain) =>
    track.sing(at, 0.9, {
      pitch: (t) => 640 * (1.07 - 0.07 * Math.exp(-t * 12)),
      harmonics: [1, 0.3, 0.42, 0.2, 0.24, 0.12, 0.1],
      fades: [0.9, 0.6, 0.6, 0.4, 0.4, 0.3, 0.2],
      swell: (t, share) => gain * 0.12 * Math.min(1, t * 300) * (1 - share),
    }),
  /** The great gong */
  g: (track, at, gain) => {
    track.gong(at, 98, gain * 0.26, 2.8);
    track.partials(
      at,
      413,
      gain * 0.05,
      [1, 1.37, 1.83, 2.42, 3.11, 4.07, 5.3].map((ratio, i) => [ratio, 1, 2.4 - i * 0.24]),
      0.09,
    );
  },
};
