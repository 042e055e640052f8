// How figures stand, walk, suffer and cheer. Times are in milliseconds, angles clockwise, lengths in the figure's units;
// it faces right.
import type { Look } from '../looks';
import type { Clip, Key } from './motion';
import { blink, calm, fierce, hands, happy, hurt } from './stance';
import { held } from './weapons';

/**
 * The lying pose, tipped back almost flat because the figure faces right and negative angles turn
 * it anticlockwise. The death clip uses it twice, at 360 and 550, so both landings match exactly;
 * the small bounce between them only overrides y and r.
 */
const fall = { r: -86, x: 74, y: -34 };

/** What generals and beasts have in common: all but their blows. */
export function commonClips(look: Look, pace: number): Record<string, Clip> {
  // Only the length and the later keys stretch with pace; the blink at 1300 to 1410 stays put, and
  // timeline drops points beyond the clip's end, so a pace below about 0.8 would cut into it. Hair
  // has no key at 0, so boneTimelines opens and closes the loop on its last value, 1.8.
  const idle: Clip = {
    ms: 1800 * pace,
    loop: true,
    keys: [
      [0, { chest: { sx: 1.01, sy: 0.985 }, head: { y: 1.6 }, armF: { r: 0 }, armB: { r: 0 }, weapon: { r: 0 } }],
      [120, { hair: { r: -1.6 }, back: { r: -1.5, k: 2 }, hat: { r: 0 } }],
      [900 * pace, { chest: { sx: 0.995, sy: 1.025 }, head: { y: -1.8, r: 1 }, armF: { r: 3, y: -1.5 } }],
      [960 * pace, { armB: { r: -4, y: -1.5 }, weapon: { r: 1.6 }, offhand: { r: 2 }, hat: { r: 0.8 } }],
      [1080 * pace, { hair: { r: 1.8 }, back: { r: 2.6, k: -4 } }],
    ],
    shows: {
      features: [
        [0, calm],
        [1300, blink],
        [1410, calm],
      ],
    },
  };
  // Two strides of 220 ms: the legs swap at the half, and the hip rises at 110 and 330, once per
  // stride. Keys that share a moment are fine as long as they name different bones. What hands
  // returns is spread last, so it replaces any arm entry of the same name above it.
  const run: Clip = {
    ms: 440,
    loop: true,
    keys: [
      [0, { legF: { r: 46, y: -3 }, legB: { r: -44 }, torso: { r: 11 }, hip: { y: 2 }, head: { r: -5 } }],
      [
        0,
        {
          armB: { r: 44 },
          armF: { r: 20 },
          back: { r: 30, k: -8 },
          hair: { r: 12 },
          ...hands(look, { weapon: held[look.weapon] - 16 }),
        },
      ],
      [110, { hip: { y: -8 }, back: { r: 24, k: 6 } }],
      [
        220,
        {
          legF: { r: -44 },
          legB: { r: 46, y: -3 },
          torso: { r: 13 },
          hip: { y: 2 },
          head: { r: -7 },
          armB: { r: -40 },
        },
      ],
      [220, { armF: { r: -24 }, back: { r: 32, k: -8 }, hair: { r: 16 } }],
      [330, { hip: { y: -8 }, back: { r: 25, k: 6 } }],
    ],
  };
  // Built like the run but slower, with the half at 410. No key is needed at 820, because a
  // looping clip returns to its first value: legF goes 24, -22 and back to 24.
  const walk: Clip = {
    ms: 820,
    loop: true,
    keys: [
      [
        0,
        {
          legF: { r: 24 },
          legB: { r: -22 },
          torso: { r: 3 },
          hip: { y: 1 },
          armB: { r: 20 },
          armF: { r: 8 },
          back: { r: 8 },
        },
      ],
      [205, { hip: { y: -3 }, head: { r: 1.5 } }],
      [
        410,
        {
          legF: { r: -22 },
          legB: { r: 24 },
          torso: { r: 4 },
          hip: { y: 1 },
          armB: { r: -18 },
          armF: { r: -8 },
          back: { r: 12 },
        },
      ],
      [615, { hip: { y: -3 }, head: { r: -1.5 } }],
    ],
  };
  // Without loop or stays, boneTimelines adds rest at both ends, so the recoil needs no closing
  // key. Hair and cloth peak at 90, after the body at 55, which makes them trail behind it. The
  // key at 170 names no scale, so the squash of the whole body eases from 55 right to the end.
  const hit1: Clip = {
    ms: 340,
    keys: [
      [
        55,
        { all: { x: -12, sx: 1.05, sy: 0.95 }, torso: { r: -13 }, head: { r: -10 }, armF: { r: 26 }, armB: { r: -34 } },
        'out',
      ],
      [90, { hair: { r: 16 }, back: { r: -12 }, legF: { r: 12 } }, 'out'],
      [170, { all: { x: -9 }, torso: { r: -6 }, head: { r: 5 } }],
    ],
    shows: {
      features: [
        [0, hurt],
        [290, calm],
      ],
    },
  };
  // A harder blow that lifts the figure by 10 and brings it down at 200 with a squash. Since x and
  // y share one track, a key that gives only x also puts y back to 0, as the one at 290 does.
  const hit2: Clip = {
    ms: 440,
    keys: [
      [
        70,
        { all: { x: -24, y: -10, r: -7 }, torso: { r: -18 }, head: { r: -16 }, armF: { r: 54 }, armB: { r: -70 } },
        'out',
      ],
      [110, { hair: { r: 24 }, back: { r: -20 }, legF: { r: 24 }, legB: { r: -16 } }, 'out'],
      [200, { all: { x: -22, y: 0, sx: 1.07, sy: 0.92 }, torso: { r: 8 }, head: { r: 10 } }, 'in'],
      [290, { all: { x: -14, sx: 0.98, sy: 1.03 } }],
    ],
    shows: {
      features: [
        [0, hurt],
        [390, calm],
      ],
    },
  };
  // Thrown into the air, highest at 280 and down again at 490. There r is set to 0 outright so
  // that the figure lands upright; without it the turn would ease on from -24 until the clip ends
  // at 560.
  const hit3: Clip = {
    ms: 560,
    keys: [
      [
        90,
        { all: { x: -6, y: -34, r: -38 }, torso: { r: -16 }, head: { r: -18 }, armF: { r: 70 }, armB: { r: -96 } },
        'out',
      ],
      [130, { hair: { r: 26 }, back: { r: 24 }, legF: { r: 34 }, legB: { r: -30 } }, 'out'],
      [280, { all: { x: -8, y: -46, r: -62 }, armF: { r: 96 }, legF: { r: 10 }, legB: { r: -6 } }, 'out'],
      [430, { all: { x: -8, y: -12, r: -24 }, armF: { r: 60 }, armB: { r: -80 } }, 'in'],
      [490, { all: { x: -4, y: 0, r: 0, sx: 1.08, sy: 0.9 } }, 'in'],
    ],
    shows: {
      features: [
        [0, hurt],
        [520, calm],
      ],
    },
  };
  // The body sways over at 750 and hair and cloth follow 190 ms later. Legs are keyed only at 0,
  // and a looping track with one key holds it, so the stance stays braced. The head dips at 375
  // and 1125, and as those keys omit x it passes through the middle there.
  const stun: Clip = {
    ms: 1500,
    loop: true,
    keys: [
      [
        0,
        {
          torso: { r: -4 },
          head: { r: -9, x: -2 },
          armF: { r: -8 },
          armB: { r: 10 },
          hip: { y: 3 },
          legF: { r: 5 },
          legB: { r: -5 },
        },
      ],
      [190, { hair: { r: 7 }, back: { r: -4 } }],
      [375, { head: { r: 2, y: 4 } }],
      [750, { torso: { r: 7 }, head: { r: 12, x: 3 }, armF: { r: 8 }, armB: { r: -6 }, hip: { y: 5 } }],
      [940, { hair: { r: -8 }, back: { r: 7 } }],
      [1125, { head: { r: 1, y: 4 } }],
    ],
    shows: { features: [[0, hurt]] },
  };
  // Slots that fade together: out in the death clip, in on arrival. A slot left out here would
  // stay visible after death. The shadow is absent on purpose of the arrival, where it shows from
  // the start; the death clip adds it itself.
  const slots = [
    'back',
    'hair',
    'offhand',
    'armB',
    'legB',
    'legF',
    'torso',
    'face',
    'features',
    'beard',
    'hat',
    'weapon',
    'armF',
  ];
  // Down at 360, a bounce at 450, still from 550, then fading from 950 to 1300. Without stays,
  // every bone would ease back to rest and the body would rise again while it fades.
  const die: Clip = {
    ms: 1300,
    stays: true,
    keys: [
      [
        90,
        { all: { x: -6, y: -12, r: -12 }, torso: { r: -16 }, head: { r: -16 }, armF: { r: 60 }, armB: { r: -70 } },
        'out',
      ],
      [
        360,
        {
          all: fall,
          torso: { r: 0 },
          head: { r: 6 },
          armF: { r: 120 },
          armB: { r: -118 },
          weapon: { r: -80 },
          offhand: { r: -80 },
        },
        'in',
      ],
      [360, { legF: { r: 12 }, legB: { r: -14 }, back: { r: 0 }, bone_Shadow: { x: -50, sx: 1.7 } }, 'in'],
      [450, { all: { ...fall, y: -46, r: -80 }, head: { r: -6 } }, 'out'],
      [550, { all: fall, head: { r: 0 }, legF: { r: 2 }, legB: { r: -3 } }, 'in'],
    ],
    shows: { features: [[0, hurt]] },
    fades: Object.fromEntries(
      [...slots, 'shadow'].map((slot) => [
        slot,
        [
          [0, 1],
          [950, 1],
          [1300, 0],
        ] as const,
      ]),
    ),
  };
  // Squash, stretch and a slight settling after touching the ground. It starts squashed at 0, so
  // whatever plays before it must already have brought the figure down.
  const landing: readonly Key[] = [
    [0, { all: { sx: 1.16, sy: 0.8 }, hip: { y: 4 }, armF: { r: 34 }, armB: { r: -40 }, back: { r: -6, sy: 0.8 } }],
    [110, { all: { sx: 0.96, sy: 1.06 }, back: { r: 6, sy: 1.05 } }],
    [200, { all: { sx: 1.02, sy: 0.98 } }],
  ];
  // Moves keys in time and leaves the given ones unchanged, so landing can serve several clips.
  // With 330, its key at 110 arrives at 440.
  const later = (keys: readonly Key[], ms: number): Key[] => keys.map(([at, pose, reach]) => [at + ms, pose, reach]);
  // Drops from 230 units up and reaches the ground at 280, with the landing following at 330. The
  // shadow grows from 0.4 to full size over the same 280 ms, so it matches the height.
  const jump1: Clip = {
    ms: 620,
    keys: [
      [
        0,
        {
          all: { y: -230, x: -30, r: 8, sx: 0.94, sy: 1.08 },
          armF: { r: 70 },
          armB: { r: -100 },
          back: { r: 14, sy: 0.86 },
        },
      ],
      [0, { legF: { r: 26 }, legB: { r: -22 }, hair: { r: 10, sy: 0.9 }, bone_Shadow: { sx: 0.4, sy: 0.4 } }],
      [
        280,
        {
          all: { y: 0, sx: 0.94, sy: 1.08 },
          bone_Shadow: { sx: 1, sy: 1 },
          legF: { r: 8 },
          legB: { r: -8 },
          hair: { r: 0 },
        },
        'in',
      ],
      ...later(landing, 330),
    ],
    shows: {
      features: [
        [0, fierce],
        [480, calm],
      ],
    },
    fades: Object.fromEntries(
      slots.map((slot) => [
        slot,
        [
          [0, 0],
          [70, 1],
        ] as const,
      ]),
    ),
  };
  // Crouch at 80, top at 210, ground at 340, all counted from start. The order matters: jump2Start
  // cuts off the first three keys to end at the top, so a key added before the last one changes
  // that clip.
  const hop = (height: number, start: number): Key[] => [
    [start + 80, { all: { y: 0, sx: 1.08, sy: 0.87 }, armF: { r: 22 }, armB: { r: -18 }, back: { r: -4 } }, 'out'],
    [
      start + 210,
      { all: { y: -height, sx: 0.95, sy: 1.06 }, legF: { r: 30 }, legB: { r: -24 }, bone_Shadow: { sx: 0.7, sy: 0.7 } },
      'out',
    ],
    [start + 210, { back: { r: 16, sy: 0.9 }, hair: { r: 8 } }, 'out'],
    [
      start + 340,
      {
        all: { y: 0, sx: 1.08, sy: 0.88 },
        legF: { r: 0 },
        legB: { r: 0 },
        bone_Shadow: { sx: 1, sy: 1 },
        back: { r: 0 },
      },
      'in',
    ],
  ];
  // Two hops, the second lower and starting at 400, so it peaks at 610 and lands at 740. The list
  // need not be in order of time, since boneTimelines sorts the points of each track.
  const victory: Clip = {
    ms: 1700,
    keys: [
      ...hop(46, 0),
      [230, { ...hands(look, { near: 158, far: 150, weapon: look.weapon === 'lute' ? 20 : 14 }) }, 'out'],
      ...later(hop(30, 0), 400),
      [1250, { ...hands(look, { near: 150, far: 140, weapon: 8 }), head: { r: 5 }, torso: { r: -3 } }],
    ],
    shows: {
      features: [
        [0, calm],
        [120, happy],
        [1500, calm],
      ],
    },
  };
  // Squash and stretch run twice per loop, but the legs swap sides the second time, so the pattern
  // needs the full 760 ms.
  const cheer: Clip = {
    ms: 760,
    loop: true,
    keys: [
      [0, { ...hands(look, { near: 70, far: -150 }), all: { sx: 1.05, sy: 0.93 }, head: { r: -4 } }],
      [
        190,
        { all: { y: -22, sx: 0.97, sy: 1.04 }, armB: { r: -160 }, legF: { r: 14 }, legB: { r: -14 }, back: { r: 10 } },
        'out',
      ],
      [
        380,
        {
          all: { sx: 1.05, sy: 0.93 },
          armB: { r: -120 },
          head: { r: 4 },
          legF: { r: 0 },
          legB: { r: 0 },
          back: { r: 0 },
        },
        'in',
      ],
      [570, { all: { y: -22, sx: 0.97, sy: 1.04 }, legF: { r: -14 }, legB: { r: 14 }, back: { r: 10 } }, 'out'],
    ],
    shows: { features: [[0, happy]] },
  };
  // The smiling face comes with each of the two arm swings, at 300 and 900, which overshoot
  // through 'over'. The arm has no key at the end; the loop brings it back to 0.
  const talk: Clip = {
    ms: 2000,
    loop: true,
    keys: [
      [0, { head: { r: 0 }, armB: { r: 0 }, torso: { r: 0 } }],
      [300, { armB: { r: -74 }, head: { r: -3 }, torso: { r: 2 } }, 'over'],
      [650, { armB: { r: -56 }, head: { r: 3, y: 1 } }],
      [950, { armB: { r: -86 }, head: { r: -2 } }, 'over'],
      [1500, { armB: { r: -20 }, head: { r: 2 }, torso: { r: -1 } }],
    ],
    shows: {
      features: [
        [0, calm],
        [300, happy],
        [620, calm],
        [900, happy],
        [1250, calm],
        [1700, blink],
        [1800, calm],
      ],
    },
  };
  // Takes the first two idle keys by position, so they must stay first there. Equal values at 1100
  // and 1900 hold the glance aside, and the blinks fall within the turns of the eyes. The host
  // uses this clip too and needs its features list to be present.
  const stand1: Clip = {
    ms: 3200,
    loop: true,
    keys: [
      ...idle.keys.slice(0, 2),
      [700, { head: { r: -3 }, looks: { x: 0 }, hat: { x: 0 } }],
      [1100, { head: { r: -5 }, looks: { x: -9 }, hat: { x: -2 }, torso: { r: -2 }, chest: { sy: 1.025 } }],
      [1900, { head: { r: -5 }, looks: { x: -9 }, hat: { x: -2 }, torso: { r: -2 }, chest: { sy: 0.99 } }],
      [2300, { head: { r: 2 }, looks: { x: 2 }, hat: { x: 0 }, torso: { r: 1 } }],
    ],
    shows: {
      features: [
        [0, calm],
        [950, blink],
        [1040, calm],
        [2100, blink],
        [2200, calm],
      ],
    },
  };
  // Some names share one clip object, such as enter and jump1, so a change to one reaches the
  // other. The jump2Start clip lasts 220 ms and stays, which leaves the figure in the air for what
  // follows.
  return {
    idle,
    animation: idle,
    stand1,
    run,
    walk,
    hit1,
    hit2,
    hit3,
    stun,
    die,
    jump1,
    enter: jump1,
    jump1Over: { ms: 300, keys: landing },
    jump2: { ms: 440, keys: hop(76, 0) },
    jump2Start: { ms: 220, keys: hop(76, 0).slice(0, 3), stays: true },
    jump2Over: { ms: 300, keys: landing },
    victory,
    happy: cheer,
    talk,
  };
}
