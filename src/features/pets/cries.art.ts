// The voices of the immortal beasts: each kind has its own.

import { each, type Sounds } from '../../../art/draw';
import { beasts, hideOf } from '../../../art/skeletons/beast';
import type { Sound } from '../../../art/sounds/effects';
import { type Track, tone } from '../../../art/sounds/synth';

/**
 * Taken from `hideOf`, so a new kind there makes the table below fail to compile until it has a
 * cry too.
 */
type Kind = ReturnType<typeof hideOf>['kind'];

/**
 * The breath and the noise last equally long; `low` sets the pitch of the breath alone, and for 96
 * its `from` is 163.2.
 */
const growl = (track: Track, low: number, seconds: number) => {
  track.breath(0, low, seconds, 0.42, { from: low * 1.7, reed: 0.85, air: 0.14 });
  track.noise(0, seconds, 0.5, 700, 240, 0.2);
};

const cries: Readonly<Record<Kind, Sound>> = {
  tiger: [1.2, (track) => growl(track, 96, 0.9), 0.6],
  lion: [1.5, (track) => growl(track, 74, 1.2), 0.65],
  dragon: [
    2,
    (track) => {
      // The gong comes in at 0.1, while the growl is still sounding.
      growl(track, 62, 1.4);
      track.gong(0.1, tone(0), 0.2, 1.5);
    },
    0.65,
  ],
  fox: [
    0.9,
    (track) => {
      // Two barks of 0.16, the second at 0.2, which leaves a gap of 0.04 between them.
      for (const at of [0, 0.2]) track.breath(at, tone(12), 0.16, 0.3, { from: tone(16), reed: 0.35, air: 0.05 });
    },
    0.5,
  ],
  qilin: [
    1.6,
    (track) => {
      track.breath(0, tone(7), 0.9, 0.26, { from: tone(4), reed: 0.3 });
      // The bells ring at 0.3, 0.42 and 0.54 over the breath, each one tone step higher than the
      // last.
      for (const i of [0, 1, 2]) track.bell(0.3 + i * 0.12, tone(12 + i), 0.2, 0.9);
    },
    0.55,
  ],
  phoenix: [
    1.4,
    (track) => {
      track.breath(0, tone(17), 0.25, 0.26, { from: tone(12), reed: 0.1 });
      track.breath(0.26, tone(14), 0.8, 0.26, { from: tone(19), reed: 0.1 });
    },
    0.5,
  ],
  crane: [
    1.1,
    (track) => {
      // Three calls of 0.2, begun 0.24 apart, so they never overlap.
      for (const at of [0, 0.24, 0.48]) track.breath(at, tone(13), 0.2, 0.28, { from: tone(10), reed: 0.5, air: 0.06 });
    },
    0.5,
  ],
};

/**
 * The cry is looked up by kind, so bodies of the same kind share one.
 */
export const sounds: Sounds = each('cv/*/1', beasts, (body) => cries[hideOf(String(body)).kind]);
