// What blows sound like: by the weapon and by its weight. A blow is heard in the moment in which it lands, so each of
// these begins at once; the air that a weapon cuts through on its way has sounds of its own.
import type { Sound } from './effects';
import { minor, type Track, tone } from './synth';

/** Nobody wants to hear the same blow twice in a row. */
const VARIANTS = 3;

/** A weapon's edge or point on armour: a short ring on few, uneven partials, never shrill. */
const ring = (t: Track, frequency: number, gain: number, seconds: number) =>
  t.partials(0, frequency, gain, [
    [1, 1, seconds],
    [1.48, 0.6, seconds * 0.7],
    [2.13, 0.34, seconds * 0.45],
    [2.87, 0.16, seconds * 0.25],
  ]);
/** The body behind it. */
const thud = (t: Track, frequency: number, gain: number, seconds = 0.18) => t.drum(0, frequency, gain, seconds);
/** Cloth, leather, splinters. */
const crack = (t: Track, gain: number, from = 2600, to = 700, seconds = 0.07) =>
  t.noise(0, seconds, gain * 0.5, from, to, 0.06);

/** Keeps the first moment from drowning what follows it. */
function press({ samples }: Track) {
  for (let i = 0; i < samples.length; i++) samples[i] = Math.tanh(samples[i] * 2.4);
}

/** By the number of the variant, from 0 on. */
type Blow = readonly [seconds: number, play: (track: Track, variant: number) => void, peak: number];

const kinds = {
  // Metal
  sword: [
    0.34,
    (t, n) => {
      crack(t, 0.8, 3000, 1100);
      ring(t, 1020 + n * 130, 0.2, 0.24);
      thud(t, 150 - n * 8, 0.55, 0.12);
    },
    0.5,
  ],
  dagger: [
    0.24,
    (t, n) => {
      crack(t, 0.9, 3200, 1500, 0.045);
      ring(t, 1480 + n * 170, 0.12, 0.14);
      thud(t, 190 + n * 12, 0.4, 0.08);
    },
    0.42,
  ],
  spear: [
    0.34,
    (t, n) => {
      crack(t, 0.8, 2200, 500, 0.09);
      ring(t, 700 + n * 70, 0.12, 0.18);
      thud(t, 118 + n * 9, 0.8, 0.16);
    },
    0.55,
  ],
  glaive: [
    0.46,
    (t, n) => {
      crack(t, 0.9, 2600, 600, 0.11);
      ring(t, 620 + n * 60, 0.24, 0.32);
      thud(t, 92 + n * 7, 0.9, 0.24);
    },
    0.62,
  ],
  hammer: [
    0.55,
    (t, n) => {
      crack(t, 0.7, 1500, 240, 0.14);
      thud(t, 58 + n * 5, 1.1, 0.4);
      t.partials(0, 236 + n * 22, 0.22, [
        [1, 1, 0.2],
        [1.62, 0.5, 0.12],
      ]);
      // Stones that come down again
      for (const at of [0.13, 0.2, 0.29]) t.noise(at + n * 0.012, 0.04, 0.16, 1300, 500, 0.05);
    },
    0.6,
  ],
  arrow: [
    0.26,
    (t, n) => {
      crack(t, 0.7, 2000, 900, 0.035);
      t.partials(0, 330 + n * 36, 0.5, [
        [1, 1, 0.09],
        [2.76, 0.3, 0.05],
      ]);
      thud(t, 170, 0.3, 0.07);
      // It still trembles.
      t.partials(0.02, 96 + n * 8, 0.16, [[1, 1, 0.2]]);
    },
    0.45,
  ],
  claw: [
    0.4,
    (t, n) => {
      for (const i of [0, 1, 2]) t.noise(i * 0.032, 0.07, 0.7 - i * 0.16, 2400 - n * 200, 600, 0.05);
      thud(t, 84 + n * 6, 0.9, 0.22);
    },
    0.62,
  ],
  // Craft
  wind: [
    0.5,
    (t, n) => {
      t.noise(0, 0.36, 0.7, 420 + n * 60, 1500, 0.08);
      t.noise(0.03, 0.34, 0.4, 1700, 400, 0.1);
      thud(t, 130, 0.3, 0.1);
    },
    0.5,
  ],
  music: [
    0.8,
    (t, n) => {
      t.pluck(0, tone(5 + n, minor), 0.34, 0.8);
      t.pluck(0.035, tone(8 + n, minor), 0.26, 0.7);
      thud(t, 140, 0.3, 0.1);
    },
    0.5,
  ],
  fire: [
    0.75,
    (t, n) => {
      thud(t, 70 + n * 5, 0.9, 0.3);
      t.noise(0, 0.5, 1, 1500, 320, 0.04);
      for (let i = 0; i < 5; i++) t.noise(0.12 + i * 0.085 + n * 0.01, 0.02, 0.3, 2800, 1800, 0.05);
    },
    0.52,
  ],
  /** What still burns, again and again */
  burn: [
    0.45,
    (t, n) => {
      t.noise(0, 0.32, 0.4, 900, 350, 0.2);
      for (let i = 0; i < 4; i++) t.noise(0.03 + i * 0.07 + n * 0.012, 0.015, 0.2, 2200, 1400, 0.05);
    },
    0.2,
  ],
  ice: [
    0.65,
    (t, n) => {
      crack(t, 0.7, 3100, 1700, 0.05);
      for (let i = 0; i < 4; i++) t.bell(i * 0.034, tone(14 + ((i * 2 + n) % 5)), 0.2 - i * 0.03, 0.36);
      thud(t, 150, 0.3, 0.1);
    },
    0.5,
  ],
  thunder: [
    0.95,
    (t, n) => {
      crack(t, 1, 3200, 1300, 0.06);
      t.noise(0.04, 0.8, 1, 620 + n * 60, 90, 0.03);
      thud(t, 48 + n * 3, 1, 0.55);
    },
    0.55,
  ],
  earth: [
    0.7,
    (t, n) => {
      thud(t, 50 + n * 4, 1, 0.45);
      t.noise(0, 0.5, 0.9, 800, 150, 0.03);
      for (const at of [0.1, 0.17, 0.26, 0.33]) t.noise(at + n * 0.01, 0.05, 0.2, 1100, 400, 0.05);
    },
    0.56,
  ],
  dark: [
    0.7,
    (t, n) => {
      t.breath(0, tone(-3 + n, minor), 0.45, 0.3, { from: tone(2 + n, minor), reed: 0.6, air: 0.08 });
      t.noise(0, 0.4, 0.6, 300, 1300, 0.4);
      thud(t, 66, 0.8, 0.3);
    },
    0.55,
  ],
  light: [
    0.8,
    (t, n) => {
      t.gong(0, tone(7 + n), 0.22, 0.6);
      crack(t, 0.5, 2800, 1200, 0.06);
      thud(t, 110, 0.5, 0.16);
    },
    0.55,
  ],
  heal: [
    1,
    (t, n) => {
      for (let i = 0; i < 4; i++) t.bell(i * 0.07, tone(9 + i * 2 + n), 0.18, 0.6);
      t.breath(0, tone(9 + n), 0.6, 0.06, { air: 0.12 });
    },
    0.42,
  ],
  // On the way
  swing: [0.3, (t, n) => t.noise(0, 0.26, 0.6, 500 + n * 70, 1500, 0.6), 0.3],
  heavySwing: [
    0.42,
    (t, n) => {
      t.noise(0, 0.34, 0.7, 300 + n * 40, 1000, 0.65);
      t.noise(0.04, 0.32, 0.7, 160, 420, 0.6);
    },
    0.36,
  ],
  bow: [
    0.34,
    (t, n) => {
      t.partials(0, 168 + n * 14, 0.5, [
        [1, 1, 0.16],
        [2.02, 0.5, 0.1],
        [3.05, 0.24, 0.06],
      ]);
      t.noise(0.015, 0.2, 0.24, 1900, 900, 0.15);
    },
    0.38,
  ],
  cast: [
    0.6,
    (t, n) => {
      t.noise(0, 0.5, 0.7, 500, 2400, 0.85);
      t.bell(0.06, tone(10 + n), 0.12, 0.4);
      t.bell(0.2, tone(12 + n), 0.12, 0.4);
    },
    0.34,
  ],
  roar: [
    1.1,
    (t, n) => {
      t.breath(0, 92 + n * 9, 0.8, 0.5, { from: 150 + n * 12, reed: 0.9, air: 0.16 });
      t.noise(0, 0.8, 0.9, 700, 260, 0.2);
      thud(t, 52, 0.6, 0.5);
    },
    0.6,
  ],
  /** Somebody falls in his armour. */
  fall: [
    0.6,
    (t, n) => {
      thud(t, 74 + n * 6, 0.9, 0.25);
      t.noise(0, 0.2, 0.7, 900, 200, 0.04);
      for (const at of [0.09, 0.16]) {
        t.partials(at, 820 + n * 90, 0.08, [
          [1, 1, 0.12],
          [1.7, 0.5, 0.08],
        ]);
      }
    },
    0.5,
  ],
} as const satisfies Record<string, Blow>;

export type BlowName = keyof typeof kinds;
const names = Object.keys(kinds) as BlowName[];

/** The numbers under which a blow can be heard, each a little different: for a skill's `hitSound`. */
export const blowSounds = (name: BlowName): number[] =>
  Array.from({ length: VARIANTS }, (_, i) => 100 + names.indexOf(name) * 10 + i);

/** All that there is to hear. One of them the client knows by its name, since no skill names it. */
export const blowNames = ['fall', ...names.flatMap(blowSounds).map(String)];

/** By such a number, or by its name. All others stand for one of them too. */
export function blowOf(name: string, chance: number): Sound {
  const number = Number(name) || chance;
  const known = number >= 100 && number < 100 + names.length * 10;
  const kind = names.find((one) => one === name) ?? names[known ? Math.floor(number / 10) - 10 : number % names.length];
  const variant = (known ? number : Math.floor(number / names.length)) % VARIANTS;
  const [seconds, play, peak]: Blow = kinds[kind];
  const sound = (track: Track) => {
    play(track, variant);
    press(track);
  };
  return [seconds, sound, peak];
}
