// Short sounds by name. The interface speaks in plucked strings, bells and paper; fights in air, drums and metal.

import { costumes } from '../costumes';
import { lookOf } from '../looks';
import { heroes, strangerBodies } from '../people';
import { hash } from '../svg';
import { blowNames, blowOf } from './blows';
import { loudness } from './loudness';
import { beat, sing } from './music';
import { major, minor, pitch, RATE, Track, tone } from './synth';
import { tunes } from './tunes';

/** What is sung here stands in the key of the battle. */
const KEY = tunes['bgm/battle'].key;

type Play = (track: Track, seed: number) => void;
/** What to play into a track of so many seconds, and how loud at most, from 0 to 1. */
export type Sound = readonly [seconds: number, play: Play, peak?: number];

/** Notes one after another. */
const run = (track: Track, steps: readonly number[], gap: number, gain = 0.3, ring = 0.9) =>
  steps.forEach((step, i) => {
    track.bell(i * gap, tone(step + 10), gain * 0.6, ring);
    track.pluck(i * gap, tone(step + 5), gain, ring);
  });

/** A bead on its string, 10 dB below a click: it comes again and again while a list slides. */
const bead = (frequency: number): Sound => [
  0.03,
  (t) =>
    t.partials(
      0,
      frequency,
      0.5,
      [
        [1, 1, 0.03],
        [2.7, 0.4, 0.016],
      ],
      0.001,
    ),
  0.25,
];

const ui: Record<string, Sound> = {
  slide1: bead(1040),
  slide2: bead(1110),
  slide3: bead(1190),
  click: [
    0.16,
    (t) => {
      t.partials(
        0,
        620,
        0.5,
        [
          [1, 1, 0.09],
          [2.7, 0.4, 0.05],
          [4.4, 0.16, 0.03],
        ],
        0.001,
      );
      t.bell(0.004, tone(14), 0.12, 0.14);
    },
    0.78,
  ],
  back: [
    0.34,
    (t) => {
      t.pluck(0, tone(11), 0.3, 0.3);
      t.pluck(0.07, tone(8), 0.3, 0.3);
    },
    0.6,
  ],
  page: [
    0.34,
    (t) => {
      t.noise(0, 0.2, 0.5, 900, 3000, 0.5);
      t.noise(0.1, 0.2, 0.3, 2600, 1200, 0.2);
    },
    0.5,
  ],
  tip: [
    0.7,
    (t) => {
      t.bell(0, tone(13), 0.3, 0.6);
      t.bell(0.09, tone(15), 0.22, 0.6);
    },
    0.5,
  ],
  get: [1, (t) => run(t, [0, 2, 5], 0.075), 0.65],
  coins: [
    0.75,
    (t) => {
      for (const [i, step] of [14, 16, 15, 18, 17, 19].entries()) t.bell(i * 0.055, tone(step), 0.2 - i * 0.015, 0.22);
    },
    0.5,
  ],
  heroAdd: [
    0.8,
    (t) => {
      t.drum(0, 82, 0.6, 0.3);
      run(t, [0, 3], 0.08, 0.3, 0.6);
    },
    0.7,
  ],
  heroUp: [
    1.6,
    (t) => {
      run(t, [0, 2, 3, 5, 7], 0.085, 0.3, 1.1);
      t.noise(0.1, 0.9, 0.12, 1800, 3200, 0.6);
      t.drum(0, 70, 0.5, 0.4);
    },
    0.75,
  ],
  breakout: [
    2.2,
    (t) => {
      t.drum(0, 56, 0.9, 0.6);
      t.gong(0.02, pitch(0), 0.4, 2);
      t.hiss(0.02, 0.9, 0.06);
      for (let i = 0; i < 5; i++) t.pluck(0.1 + i * 0.06, tone(5 + i), 0.24, 1.2);
      for (let i = 0; i < 5; i++) t.bell(0.16 + i * 0.08, tone(10 + i), 0.2, 1.2);
    },
    0.8,
  ],
  levelUp: [
    2.9,
    (t) => {
      for (let i = 0; i < 8; i++) t.pluck(i * 0.04, tone(i + 3), 0.16 + i * 0.02, 1.2);
      const time = { start: 0.32, eighth: 0.13 };
      sing(t, { plays: 'flute', score: "1' - 2' 3' 5' - - - | - - - - 0 0 0 0" }, KEY, time);
      sing(t, { plays: 'lute', score: "1' - 2' 3' 5' - - - | 0 0 0 0 0 0 0 0" }, KEY, time);
      beat(t, 'B.......S....... | ................', 2, time);
    },
    0.75,
  ],
  drawCard1: [
    2.4,
    (t) => {
      t.noise(0, 1.7, 0.5, 300, 3000, 0.92);
      for (let i = 0; i < 14; i++) t.pluck(0.2 + i * 0.11 * (1 - i * 0.012), tone(i), 0.14 + i * 0.008, 0.7);
      t.bell(1.72, tone(15), 0.5, 0.7);
    },
    0.7,
  ],
  drawCard2: [1, (t) => run(t, [2, 5, 7], 0.05, 0.28, 0.8), 0.6],
  drawCard3: [
    2,
    (t) => {
      t.gong(0, pitch(7), 0.3, 1.7);
      run(t, [0, 2, 5, 7, 10], 0.06, 0.3, 1.3);
    },
    0.75,
  ],
  /** The battle's tune begins at the same time: a call over its first drums. */
  start: [
    2.6,
    (t) => {
      const time = { eighth: 30 / tunes['bgm/battle'].beats };
      sing(t, { plays: 'fiddle', score: '6, - - 3 6 - - -' }, KEY, time);
      sing(t, { plays: 'lute', score: '6, - - 3 6 - - -' }, KEY, time);
      beat(t, 'G.......c.......', 1, time);
    },
    0.45,
  ],
  victory: [
    3.4,
    (t) => {
      const time = { eighth: 0.14 };
      sing(t, { plays: 'flute', score: "5 - 5 6 1' - 2' - | 3' - - - - - 0 0" }, KEY, time);
      sing(t, { plays: 'lute', score: "5 - 5 6 1' - 2' - | 3' - - - - - 0 0" }, KEY, time);
      sing(t, { plays: 'fiddle', score: "3 - 3 3 5 - 5 - | 1' - - - - - 0 0" }, KEY, time);
      beat(t, 'M.m.M.m.BmBmBBMM | B...............', 2, time);
      beat(t, '................ | C...S...........', 2, time);
    },
    0.8,
  ],
  fail: [
    3,
    (t) => {
      const time = { eighth: 0.16 };
      sing(t, { plays: 'fiddle', score: '6 - 5 - 3 - 2 - | 6, - - - - - 0 0' }, KEY, time);
      sing(t, { plays: 'zither', score: '6 - 5 - 3 - 2 - | 6, - - - - - 0 0' }, KEY, time);
      beat(t, 'b............... | g...............', 2, time);
    },
    0.65,
  ],
};

/** All short sounds that there are, by their names. */
export const shortSounds = () => [
  ...Object.keys(ui).map((name) => `ui/${name}`),
  ...blowNames.map((name) => `skill/${name}`),
  ...[...[...heroes, ...costumes].map(({ body }) => body), ...strangerBodies].map((body) => `cv/${body}/1`),
];

/** A hero's call: two or three notes that lean into each other, high or low like the voice would be. */
function call(name: string): Sound {
  const seed = hash(name);
  const { woman, job } = lookOf(name);
  const low = woman ? 10 : 5;
  const shapes = [
    [0, 2],
    [2, 0, 3],
    [0, 3, 2],
    [3, 2],
    [0, 1, 3],
  ];
  const steps = shapes[seed % shapes.length];
  return [
    1.2,
    (t) => {
      let before = tone(low + steps[0] - 1, job === 4 ? minor : major);
      steps.forEach((step, i) => {
        const frequency = tone(low + step + (seed % 3), job === 4 ? minor : major);
        const last = i === steps.length - 1;
        t.breath(i * 0.19, frequency, last ? 0.6 : 0.22, 0.3, { from: before, reed: woman ? 0.2 : 0.42, air: 0.02 });
        before = frequency;
      });
    },
    0.6,
  ];
}

/** What is heard under a name that features have not brought themselves. */
function soundOf(name: string): Sound | undefined {
  const [, kind, last] = /^(\w+)\/(.+)$/.exec(name) ?? [];
  if (kind?.endsWith('cv')) return call(last.split('/')[0]);
  // Servers have more numbers for blows than there are blows.
  return kind === 'skill' ? blowOf(last, hash(name)) : ui[name.replace('ui/', '')];
}

/** Blows and voices come by the dozen, and stay behind what the player does. */
const isOften = (name: string) => /^(skill|\w*cv)\//.test(name);
const SOFTER = 0.63;
/** Whatever its peak, no sound is louder for the ear, in LUFS. The game plays each kind with a volume of its own. */
const loudestOf = (name: string) => {
  if (name.startsWith('ui/')) return -14;
  return isOften(name) && !name.startsWith('skill/') ? -21 : -19;
};

/** Nothing for a name that nobody has made a sound for. */
export function shortSound(name: string, own = soundOf(name)): (() => Float32Array) | undefined {
  if (!own) return undefined;
  const [seconds, play, peak = 0.75] = own;
  return () => {
    const track = new Track(seconds + 0.12);
    play(track, hash(name));
    const samples = track.room(0.12).upTo(isOften(name) ? peak * SOFTER : peak);
    const gain = Math.min(1, 10 ** ((loudestOf(name) - loudness(samples, RATE)) / 20));
    return samples.map((value) => value * gain);
  };
}
