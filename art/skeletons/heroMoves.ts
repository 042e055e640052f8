// How generals move. Times are in milliseconds, angles clockwise, lengths in the figure's units; the figure faces right.
import type { Mood } from '../heads';
import type { Look, Weapon } from '../looks';
import { dice } from '../svg';
import { farArm, nearArm } from './hero';
import type { Clip, Key, Pose } from './motion';
import { held } from './weapons';

type Style = 'thrust' | 'swing' | 'stab' | 'cast' | 'shoot';
/**
 * The first style makes attack1 and skill1, the second attack2 and skill: a spear thrusts in the
 * former pair and swings in the latter.
 */
const styles: Record<Weapon, readonly [Style, Style]> = {
  spear: ['thrust', 'swing'],
  halberd: ['swing', 'thrust'],
  glaive: ['swing', 'thrust'],
  hammer: ['swing', 'swing'],
  sword: ['swing', 'thrust'],
  daggers: ['stab', 'swing'],
  fan: ['cast', 'cast'],
  staff: ['cast', 'swing'],
  lute: ['cast', 'cast'],
  bow: ['shoot', 'shoot'],
};

/** What the slot `features` can show, and the places in that list. */
export const faces: readonly Mood[] = ['calm', 'fierce', 'hurt', 'happy', 'blink'];
/**
 * These five must match the order of faces, because clips hand on the plain number. Moving a mood
 * in the list without its constant would show the wrong face.
 */
const calm = 0;
const fierce = 1;
const hurt = 2;
const happy = 3;
const blink = 4;

type Limbs = { near?: number; far?: number; weapon?: number };

/** Arms and weapon by the angle at which they end up: 0 hangs down, -90 points forward, the weapon's 90 too. */
function hands(look: Look, { near, far, weapon }: Limbs): Pose {
  // Clips hold turns from a bone's rest angle, so that angle is taken off: an arm resting at 20
  // that should end at 62 gets 42. The checks are for undefined because 0 is a real angle, as in
  // shoot's `weapon: 0`. A limb left out gets no entry.
  const pose: Pose = {};
  if (near !== undefined) pose.armF = { r: near - nearArm };
  if (far !== undefined) pose.armB = { r: far - farArm };
  if (weapon !== undefined) {
    pose.weapon = { r: weapon - held[look.weapon] };
    pose.offhand = pose.weapon;
  }
  return pose;
}

/**
 * Lying on the back: a negative turn tips a figure that faces right over backwards. die comes here
 * twice, with a small bounce between.
 */
const fall = { r: -86, x: 74, y: -34 };

/** What generals and beasts have in common: all but their blows. */
export function commonClips(look: Look, pace: number): Record<string, Clip> {
  // Hair and back reach their turning points 120 and 180 * pace after the chest, which makes them
  // trail. The face's times are not scaled, so pace must stay above 1410 / 1800, about 0.78, or
  // the eyes would not reopen before the end.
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
  // The legs trade places at 220, half of 440, and the hip rises in the middle of each half. The
  // weapon angle `held - 16` passes through hands and comes out as a plain turn of -16, whatever
  // the weapon.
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
  // Stronger than hit1: the body leaves the ground by 10, is back on it at 200, squashed to 0.92,
  // and springs to 1.03 at 290. Wider goes with lower, so the figure seems to keep its volume.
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
  // Throws the figure up and tips it back, furthest at 280 with -62 degrees and a height of 46,
  // then rights it by 490. Turn and height must reach 0 together, or it would land slanted.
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
  // The head sways from -9 to 12 and back in 1500 ms and dips by 4 halfway through each sway. Hair
  // swings the other way 190 ms after each turning point, as if dragged along.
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
  // The slots that die and jump1 fade. die adds shadow so that it vanishes with the body; jump1
  // does not, so it fades the body in alone. A new body slot must be added here, or it would not
  // fade with the rest.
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
  // Down at 360, a bounce from -34 to -46 at 450, at rest from 550, and faded out between 950 and
  // 1300. The fades end exactly at ms; a shorter ms would cut them off with the body still partly
  // visible.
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
  // Times count from the moment of landing. jump1Over and jump2Over use the keys as they are,
  // while jump1 moves them by 330.
  const landing: readonly Key[] = [
    [0, { all: { sx: 1.16, sy: 0.8 }, hip: { y: 4 }, armF: { r: 34 }, armB: { r: -40 }, back: { r: -6, sy: 0.8 } }],
    [110, { all: { sx: 0.96, sy: 1.06 }, back: { r: 6, sy: 1.05 } }],
    [200, { all: { sx: 1.02, sy: 0.98 } }],
  ];
  // Only the times change: landing at 0, 110 and 200 becomes 330, 440 and 530. The pose objects
  // are shared with the source and must not be altered.
  const later = (keys: readonly Key[], ms: number): Key[] => keys.map(([at, pose, reach]) => [at + ms, pose, reach]);
  // Comes in from 230 above the ground, fading in within 70 ms, and touches down at 280. The
  // shadow grows from 0.4 to 1 over the same fall, and landing takes over at 330.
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
  // Crouches at start + 80, peaks at + 210 and is down at + 340. The first three keys end at the
  // peak, and jump2Start cuts them off there, so a key added before the peak must change that
  // slice.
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
  // The second hop is moved by 400, so its crouch comes at 480, after the first landing at 340.
  // The arms go up at 230, drop with that crouch and rise again at 1250. The list is not sorted by
  // time: 230 stands behind 340.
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
  // Two hops of 22 per round, at 190 and 570, with the legs swapped in the second. In the first
  // key `far: -150` is an end angle, whereas the armB values after it are turns from rest.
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
  // Borrows idle's first two keys, whose times do not depend on pace, so both clips start from the
  // same pose. Then looks slides the features by -9, holds from 1100 to 1900, and glances the
  // other way. A key put at the front of idle changes this clip too.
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
  // animation is the same object as idle, and enter the same as jump1, so a change to one shows in
  // the other. jump2Start ends at 220, just after the hop's peak at 210.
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

/**
 * Functions of the look, because hands needs the weapon's rest angle. greatBlow takes these clips
 * apart: it reads Hit1, picks keys by their exact times, and takes the second entry of sweep or
 * flash as the part to show. Keep that in mind when changing a strike.
 */
const strikes: Record<Style, (look: Look) => Clip> = {
  // Draws back to x -12 by 180 and lunges to 40 by 270, the time of Hit1. The flash shows from 250
  // to 380 and grows from 0.3 to 1.2; its starting key stands last in the list.
  thrust: (look) => ({
    ms: 640,
    events: { Hit1: 270 },
    keys: [
      [
        180,
        {
          all: { x: -12 },
          hip: { y: 6 },
          torso: { r: -13 },
          head: { r: 9 },
          legF: { r: 20 },
          legB: { r: -18 },
          back: { r: -10 },
        },
        'out',
      ],
      [180, hands(look, { near: 62, far: -74, weapon: 82 }), 'out'],
      [
        270,
        {
          all: { x: 40 },
          hip: { y: 9 },
          torso: { r: 20 },
          head: { r: -14 },
          legF: { r: 38 },
          legB: { r: -34 },
          back: { r: 26 },
        },
        'in',
      ],
      [270, { ...hands(look, { near: -76, far: 46, weapon: 92 }), hair: { r: 18 } }, 'in'],
      [350, { all: { x: 46 }, torso: { r: 23 }, flash: { x: 120, sx: 1.2, sy: 1.2 } }, 'out'],
      [440, { ...hands(look, { near: -70, far: 36, weapon: 90 }), all: { x: 34 }, hair: { r: -6 } }],
      [250, { flash: { x: 108, sx: 0.3, sy: 0.3 } }],
    ],
    shows: {
      features: [
        [0, fierce],
        [560, calm],
      ],
      flash: [
        [0, -1],
        [250, 0],
        [380, -1],
      ],
    },
    fades: {
      flash: [
        [0, 1],
        [300, 1],
        [380, 0],
      ],
    },
  }),
  // The weapon turns from -58 to 108 between 200 and 310, that is 166 degrees in 110 ms, and runs
  // on to 132. The sweep turns along with it from -70 to 12 and is brightest at 310, the moment of
  // the hit.
  swing: (look) => ({
    ms: 700,
    events: { Hit1: 310 },
    keys: [
      [
        200,
        {
          all: { x: -10, sx: 0.98, sy: 1.03 },
          torso: { r: -16 },
          head: { r: 8 },
          legF: { r: 16 },
          legB: { r: -12 },
          back: { r: -10 },
        },
        'out',
      ],
      [200, hands(look, { near: 160, far: -60, weapon: -58 }), 'out'],
      [250, { sweep: { r: -70, sx: 0.8, sy: 0.8 } }],
      [
        310,
        {
          all: { x: 32, sx: 1.04, sy: 0.95 },
          torso: { r: 24 },
          head: { r: -14 },
          legF: { r: 34 },
          legB: { r: -30 },
          back: { r: 28 },
        },
        'in',
      ],
      [310, { ...hands(look, { near: -58, far: 40, weapon: 108 }), hair: { r: 20 } }, 'in'],
      [
        390,
        { ...hands(look, { near: -22, weapon: 132 }), torso: { r: 28 }, sweep: { r: 12, sx: 1.06, sy: 1.06 } },
        'out',
      ],
      [480, { all: { x: 26 }, torso: { r: 20 }, hair: { r: -8 } }],
    ],
    shows: {
      features: [
        [0, fierce],
        [600, calm],
      ],
      sweep: [
        [0, -1],
        [250, 0],
        [430, -1],
      ],
    },
    fades: {
      sweep: [
        [0, 0],
        [250, 0.3],
        [310, 1],
        [430, 0],
      ],
    },
  }),
  // The near arm strikes at 190, the far one at 340, and one weapon angle steers both blades. The
  // second light is the first mirrored by a negative sy. That flip comes at 290, while the slot is
  // hidden from 260 to 300, so it is not seen.
  stab: (look) => ({
    ms: 620,
    events: { Hit1: 190, Hit2: 340 },
    keys: [
      [
        110,
        {
          all: { x: -6 },
          hip: { y: 8 },
          torso: { r: -10 },
          legF: { r: 18 },
          back: { r: -8 },
          ...hands(look, { near: 150, far: 60, weapon: -30 }),
        },
        'out',
      ],
      [
        190,
        { all: { x: 38 }, torso: { r: 24 }, head: { r: -12 }, legF: { r: 36 }, legB: { r: -34 }, back: { r: 26 } },
        'in',
      ],
      [190, hands(look, { near: -52, far: 70, weapon: 96 }), 'in'],
      [160, { sweep: { r: -60, sx: 0.6, sy: 0.6 } }],
      [250, { sweep: { r: 14, sx: 0.86, sy: 0.86 }, ...hands(look, { near: 20, far: -150, weapon: 20 }) }, 'out'],
      [290, { sweep: { r: 60, sx: 0.6, sy: -0.7 } }, 'jump'],
      [340, { all: { x: 58, y: -8 }, torso: { r: 14 }, ...hands(look, { near: 60, far: -60, weapon: 104 }) }, 'in'],
      [410, { sweep: { r: -10, sx: 0.9, sy: -0.9 }, all: { x: 54 } }, 'out'],
    ],
    shows: {
      features: [
        [0, fierce],
        [540, calm],
      ],
      sweep: [
        [0, -1],
        [160, 0],
        [260, -1],
        [300, 0],
        [430, -1],
      ],
    },
    fades: {
      sweep: [
        [0, 0.9],
        [190, 1],
        [260, 0.2],
        [300, 0.9],
        [350, 1],
        [430, 0],
      ],
    },
  }),
  // The ring grows on the ground while the flash gathers, then flies forward after the hit at 430,
  // from x 30 to 130 by 560. Both reach an alpha of 0 just when they are hidden, at 700 and 580,
  // so neither vanishes abruptly.
  cast: (look) => ({
    ms: 860,
    events: { Hit1: 430 },
    keys: [
      [0, { ground: { sx: 0.3, sy: 0.3 }, flash: { x: -40, y: -60, sx: 0.2, sy: 0.2 } }],
      [
        280,
        {
          all: { y: -16 },
          torso: { r: -9 },
          head: { r: -6 },
          legF: { r: 10 },
          legB: { r: -10 },
          back: { r: 10 },
          ground: { sx: 1.05, sy: 1.05 },
        },
        'out',
      ],
      [
        280,
        {
          ...hands(look, { near: 156, far: 40, weapon: look.weapon === 'staff' ? 6 : -8 }),
          bone_Shadow: { sx: 0.85, sy: 0.85 },
        },
        'out',
      ],
      [390, { all: { y: -20 }, torso: { r: -13 }, flash: { x: -30, y: -70, sx: 0.7, sy: 0.7 } }],
      [430, { all: { x: 14, y: -4 }, torso: { r: 15 }, head: { r: -9 }, back: { r: 24 }, hair: { r: 14 } }, 'in'],
      [430, { ...hands(look, { near: -84, far: -70, weapon: 62 }), flash: { x: 30, y: -4, sx: 1, sy: 1 } }, 'in'],
      [
        560,
        {
          flash: { x: 130, y: 0, sx: 1.3, sy: 1.3, r: 60 },
          all: { x: 12 },
          torso: { r: 12 },
          ground: { sx: 1.1, sy: 1.1 },
        },
        'out',
      ],
      [620, { ...hands(look, { near: -78, far: -60, weapon: 56 }), hair: { r: -4 } }],
    ],
    shows: {
      features: [
        [0, fierce],
        [720, calm],
      ],
      flash: [
        [0, -1],
        [240, 0],
        [580, -1],
      ],
      ring: [
        [0, 0],
        [700, -1],
      ],
    },
    fades: {
      flash: [
        [0, 0],
        [240, 0.4],
        [390, 1],
        [480, 1],
        [580, 0],
      ],
      ring: [
        [0, 0],
        [200, 1],
        [480, 1],
        [700, 0],
      ],
    },
  }),
  // The sweep slot shows part 1 here, the arrow. It goes back from x 36 to 14 by 350, then shoots
  // to 420 by 480, where it has faded out. That part exists for a bow alone, so another weapon
  // with this style would have no arrow to show.
  shoot: (look) => ({
    ms: 760,
    events: { Hit1: 380 },
    keys: [
      [
        170,
        {
          torso: { r: 4 },
          head: { r: -2 },
          legF: { r: 14 },
          legB: { r: -14 },
          ...hands(look, { near: -80, far: -90, weapon: 0 }),
        },
        'out',
      ],
      [170, { sweep: { x: 36, y: -6, sx: 0.9, sy: 0.9 } }],
      [
        350,
        {
          torso: { r: -8 },
          head: { r: 4 },
          all: { x: -6 },
          armF: { r: -112, x: -16 },
          armB: { r: -72, x: 5 },
          sweep: { x: 14, y: -6, sx: 0.9, sy: 0.9 },
        },
        'out',
      ],
      [350, { back: { r: -6 } }, 'out'],
      [
        385,
        {
          torso: { r: 4 },
          armF: { r: 30, x: -12 },
          armB: { r: -66 },
          offhand: { r: 8 },
          sweep: { x: 90, y: -6, sx: 1.2, sy: 0.9 },
          hair: { r: 10 },
        },
        'in',
      ],
      [480, { sweep: { x: 420, y: -6, sx: 1.5, sy: 0.8 }, all: { x: -10 }, offhand: { r: -18 } }, 'line'],
      [560, { armF: { r: 20 }, armB: { r: -60 }, torso: { r: 0 } }],
    ],
    shows: {
      features: [
        [0, fierce],
        [640, calm],
      ],
      sweep: [
        [0, -1],
        [170, 1],
        [490, -1],
      ],
    },
    fades: {
      sweep: [
        [0, 1],
        [400, 1],
        [480, 0],
      ],
    },
  }),
};

/** Where struck targets go while a great blow lands; forwards is where they look. */
const flights: Record<Style, readonly Key[]> = {
  thrust: [
    [940, { bone_fly: { x: -70, y: -60 } }, 'out'],
    [1120, { bone_fly: { x: -90, y: -30 } }],
    [1300, { bone_fly: { x: 0, y: 0 } }],
  ],
  swing: [
    [960, { bone_fly: { x: -40, y: -170 } }, 'out'],
    [1120, { bone_fly: { x: -44, y: -150 } }],
    [1300, { bone_fly: { x: 0, y: 0 } }, 'in'],
  ],
  stab: [
    [900, { bone_fly: { x: -30, y: -90 } }, 'out'],
    [1100, { bone_fly: { x: -40, y: -120 } }],
    [1300, { bone_fly: { x: 0, y: 0 } }, 'in'],
  ],
  cast: [
    [1000, { bone_fly: { x: 0, y: -150 } }, 'out'],
    [1150, { bone_fly: { x: 0, y: -160 } }],
    [1300, { bone_fly: { x: 0, y: 0 } }, 'in'],
  ],
  shoot: [
    [900, { bone_fly: { x: -60, y: -30 } }, 'out'],
    [1300, { bone_fly: { x: 0, y: 0 } }],
  ],
};

/** The great blow: gathers strength in a ring of light, leaps, and strikes three times. */
function greatBlow(look: Look, style: Style): Clip {
  const strike = strikes[style](look);
  const hit = strike.events!.Hit1;
  const hits = [780, 930, 1080];
  // Moves the strike so that its impact falls on the third hit: for a swing 1080 - 310 = 770, so
  // its key at 390 comes at 1160.
  const last = hits[2] - hit;
  // What the body does over the ground is the leap's business.
  const blow = strike.keys.map(([ms, { all, ground, bone_Shadow, ...pose }, reach]): Key => [ms, pose, reach]);
  // The latest key at least 70 ms before the impact is the wind-up: 200 for a swing, 280 for a
  // cast, whose key at 390 is too near the hit at 430. Without such a key Math.max would give
  // -Infinity and poses would find nothing.
  const raised = Math.max(...blow.map(([ms]) => ms).filter((ms) => ms <= hit - 70));
  const poses = (ms: number, at: number) =>
    blow.filter(([time]) => time === ms).map(([, pose, reach]): Key => [at, pose, reach]);
  // Takes the part from the show's second entry, since the first is the -1 at 0. Each hit is lit
  // from 30 before to 90 after, so 780 gives 750 to 870 and the next begins at 900. Hits less than
  // 120 apart would put these times out of order.
  const light = ([slot, show]: readonly [string, NonNullable<Clip['shows']>[string]]) => {
    const [, [, part]] = show;
    return [
      slot,
      [
        [0, -1],
        ...hits.flatMap(
          (at) =>
            [
              [at - 30, part],
              [at + 90, -1],
            ] as const,
        ),
      ],
    ] as const;
  };
  // features and ring stay out because the great blow sets its own; the lights are spread last and
  // would override them.
  const lights = Object.entries(strike.shows!).filter(([slot]) => slot === 'sweep' || slot === 'flash');
  const far = style === 'cast' || style === 'shoot';
  // Casters and archers hover from 600 to 1180 and come down at 1360. The others leap 96 high and
  // land at 780, right on the first hit, 62 forward.
  const leap: Key[] = far
    ? [
        [600, { all: { y: -44 }, bone_Shadow: { sx: 0.8, sy: 0.8 } }],
        [1180, { all: { y: -36 }, bone_Shadow: { sx: 0.8, sy: 0.8 } }],
        [1360, { all: { y: 0 } }],
      ]
    : [
        [630, { all: { x: 20, y: -96 }, bone_Shadow: { x: 16, sx: 0.7, sy: 0.7 } }, 'out'],
        [780, { all: { x: 62, y: 0, sx: 1.08, sy: 0.9 }, bone_Shadow: { x: 50 } }, 'in'],
        [880, { all: { x: 64 } }],
        [1160, { all: { x: 72 }, bone_Shadow: { x: 60 } }],
      ];
  // The times 780, 930 and 1080 stand in hits, in events and in the calls of poses, and must
  // change together. So must 1300, when struck targets are back at 0 and the ring is gone.
  // bone_fly is held at 0 until 780, so it does not move before the first hit.
  return {
    ms: 1600,
    events: { Hit1: 780, Fly_Start: 780, Big_Start: 780, Hit2: 930, Hit3: 1080, Fly_Over: 1300, Big_Over: 1300 },
    keys: [
      [0, { ground: { sx: 0.2, sy: 0.2 }, bone_fly: { x: 0, y: 0 } }],
      [300, { all: { sx: 1.07, sy: 0.88 }, hip: { y: 6 }, head: { r: 6 }, ground: { sx: 1.2, sy: 1.2 } }, 'out'],
      [300, { back: { r: 12, sy: 0.94 }, hair: { r: 6 }, ...hands(look, { near: 40, far: 30 }) }, 'out'],
      [420, { all: { sx: 1.05, sy: 0.9 }, back: { r: 4, sy: 1 } }],
      ...leap,
      ...poses(raised, 660),
      ...poses(hit, 780),
      ...poses(raised, 860),
      ...poses(hit, 930),
      ...poses(raised, 1010),
      ...blow.filter(([ms]) => ms >= hit).map(([ms, pose, reach]): Key => [ms + last, pose, reach]),
      [780, { ground: { sx: 1.35, sy: 1.35 }, bone_fly: { x: 0, y: 0 } }],
      ...flights[style],
    ],
    shows: {
      features: [
        [0, fierce],
        [1440, calm],
      ],
      ring: [
        [0, 0],
        [1300, -1],
      ],
      ...Object.fromEntries(lights.map(light)),
    },
    fades: {
      ring: [
        [0, 0],
        [200, 1],
        [1000, 1],
        [1300, 0],
      ],
    },
  };
}

/**
 * Joins the common clips with the blows of the look's weapon. A roll of 0.5 gives a pace of 0.92 +
 * 0.1 = 1.02 and so an idle of 1836 ms. The seed is the whole look as text, so equal looks hand
 * dice the same seed.
 */
export function heroClips(look: Look): Record<string, Clip> {
  const [first, second] = styles[look.weapon];
  // No two generals breathe in step.
  const pace = 0.92 + dice(JSON.stringify(look))() * 0.2;
  const attack1 = strikes[first](look);
  const skill1 = greatBlow(look, first);
  return {
    ...commonClips(look, pace),
    attack1,
    attack1Hit1: attack1,
    attack1_1Hit1: attack1,
    attack2: strikes[second](look),
    skill: greatBlow(look, second),
    skill1,
  };
}
