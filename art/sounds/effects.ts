// Short sounds by name. The interface speaks in plucked strings, bells and paper; fights in air, drums and metal.

import { costumes } from '../costumes';
import { lookOf } from '../looks';
import { heroes } from '../people';
import { hash } from '../svg';
import { blowNames, blowOf } from './blows';
import { major, minor, pitch, Track, tone } from './synth';

type Play = (track: Track, seed: number) => void;
/** What to play into a track of so many seconds, and how loud at most, from 0 to 1. */
export type Sound = readonly [seconds: number, play: Play, peak?: number];

/** Notes one after another. */
const run = (track: Track, steps: readonly number[], gap: number, gain = 0.3, ring = 0.9) =>
  steps.forEach((step, i) => {
    track.bell(i * gap, tone(step + 10), gain * 0.6, ring);
    track.pluck(i * gap, tone(step + 5), gain, ring);
  });

const ui: Record<string, Sound> = {
  click: [
    0.16,
    (t) => {
      t.partials(
        0,
        620,
        0.5,
        [
          [1, 1, 0.09],
          [2.7, 0.3, 0.04],
        ],
        0.001,
      );
      t.bell(0.004, tone(14), 0.12, 0.14);
    },
    0.5,
  ],
  back: [
    0.34,
    (t) => {
      t.pluck(0, tone(11), 0.3, 0.3);
      t.pluck(0.07, tone(8), 0.3, 0.3);
    },
    0.5,
  ],
  page: [
    0.34,
    (t) => {
      t.noise(0, 0.2, 0.5, 900, 3000, 0.5);
      t.noise(0.1, 0.2, 0.3, 2600, 1200, 0.2);
    },
    0.4,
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
      for (let i = 0; i < 5; i++) t.bell(0.16 + i * 0.08, tone(10 + i), 0.2, 1.2);
    },
    0.8,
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
  start: [
    1.9,
    (t) => {
      for (const at of [0, 0.26, 0.42, 0.58]) t.drum(at, at > 0.5 ? 52 : 66, 0.7, 0.5);
      t.breath(0.5, tone(5, minor), 0.9, 0.2, { from: tone(4, minor), reed: 0.4 });
      t.gong(0.58, pitch(-2), 0.3, 1.2);
    },
    0.8,
  ],
  victory: [
    2.8,
    (t) => {
      [
        [0, 5, 0.18],
        [0.2, 5, 0.18],
        [0.4, 7, 0.34],
        [0.78, 8, 0.22],
        [1.02, 10, 1.3],
      ].forEach(([at, step, length]) => {
        t.breath(at, tone(step), length, 0.2, { reed: 0.3 });
        t.pluck(at, tone(step - 5), 0.3, 1);
      });
      t.drum(0, 66, 0.6, 0.4);
      t.drum(1.02, 54, 0.8, 0.7);
      t.gong(1.02, pitch(0), 0.24, 1.7);
    },
    0.8,
  ],
  fail: [
    2,
    (t) => {
      for (const i of [0, 1, 2, 3]) t.pluck(i * 0.31, tone(9 - i * 2, minor), 0.3, 1.3);
    },
    0.65,
  ],
};

/** All short sounds that there are, by their names. */
export const shortSounds = () => [
  ...Object.keys(ui).map((name) => `ui/${name}`),
  ...blowNames.map((name) => `skill/${name}`),
  ...[...heroes, ...costumes].map(({ body }) => `cv/${body}/1`),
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

/** Names without a sound of their own get one that fits their kind. */
function soundOf(name: string): Sound {
  const last = name.slice(name.lastIndexOf('/') + 1);
  const seed = hash(name);
  const [, hero] = /cv\/(.+)\/\d+$/.exec(name) ?? [];
  if (hero) return call(hero);
  if (ui[last]) return ui[last];
  if (/^(ui|miniGame)\//.test(name) && !/hit|boom|attack|bomb/i.test(last)) {
    return [0.9, (t) => run(t, [seed % 3, 3 + (seed % 4)], 0.08, 0.28, 0.7), 0.55];
  }
  return blowOf(last, seed);
}

export function shortSound(name: string, [seconds, play, peak = 0.75] = soundOf(name)): Float32Array {
  const track = new Track(seconds + 0.12);
  play(track, hash(name));
  return track.room(0.12).upTo(peak);
}
