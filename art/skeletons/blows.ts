// How generals strike: each way of fighting has its blow, and a great one that throws its targets.
import type { Look, Weapon } from '../looks';
import { dice } from '../svg';
import type { Clip, Key } from './motion';
import { commonClips } from './moves';
import { calm, fierce, hands } from './stance';

/**
 * A weapon picks two styles, and a style picks one strike from strikes and one path for the struck
 * from flights. heroClips uses both strikes as plain attacks and also hands each style to
 * greatBlow, which takes a strike's keys apart by their times and lays them out again over 1600
 * ms. So the times inside a strike matter twice: moving a key or Hit1 there also changes the skill
 * made from it.
 */
type Style = 'thrust' | 'swing' | 'stab' | 'cast' | 'shoot';
/**
 * The first style makes attack1 and skill1, the second attack2 and skill. A spear thrusts with
 * attack1 and swings with attack2, while a bow shoots with both. A weapon added to Weapon without
 * a pair here does not compile.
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

/**
 * Key lists are not in time order: thrust gives its flash at 350 before its flash at 250, so list
 * position must not be read as time. One moment is often split over two keys, body in one and
 * hands in the next, and greatBlow gathers them by equal time. Each strike needs events with Hit1
 * and a shows table, because greatBlow reads both without checking.
 */
const strikes: Record<Style, (look: Look) => Clip> = {
  // The body leans back until 180 and is 40 forward at 270, together with Hit1. The flash appears
  // at 250 at size 0.3 and grows to 1.2 by 350. Its fade reaches 0 at 380, just when shows hides
  // it, so it does not vanish while still bright.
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
  // The weapon turns from -58 at 200 to 108 at the hit, then carries on to 132 at 390 so the swing
  // does not stop dead. The sweep is placed at 250, the moment it is first shown, and fades in
  // from 0.3 to full by 310.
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
  // Two hits, at 190 and 340, one for each hand. The single sweep serves both: it is hidden from
  // 260 to 300, and within that gap, at 290, it jumps to a new angle with a negative sy, which
  // mirrors it for the second cut. Move the gap and the jump together, or the flip will be seen.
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
  // The key at 0 sets the size from which the ground ring grows and where the flash waits, still
  // hidden until 240. While the figure floats up to y -20, its shadow shrinks to 0.85. The flash
  // then flies from x 30 at the hit to 130 at 560, and is hidden at 580 when its fade ends.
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
  // This style shows part 1 of the sweep slot, where swing and stab show part 0. The part is drawn
  // back with the arms from x 36 to 14 by 350, then runs straight out to 420 at 480. It fades from
  // 400 on, so it is gone before shows drops it at 490.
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
  // Only the keys, Hit1 and shows of this clip are used. Its length, its fades and a Hit2 are left
  // behind.
  const strike = strikes[style](look);
  const hit = strike.events!.Hit1;
  // These times are written out again in the events and in the calls to poses below, so change
  // them together.
  const hits = [780, 930, 1080];
  // The shift that brings the strike's own hit onto the third one. A thrust hits at 270, so last
  // is 810 and its key at 440 lands at 1250.
  const last = hits[2] - hit;
  // What the body does over the ground is the leap's business.
  const blow = strike.keys.map(([ms, { all, ground, bone_Shadow, ...pose }, reach]): Key => [ms, pose, reach]);
  // The time of the wind-up pose: the latest key at least 70 ms before the hit. A swing hits at
  // 310, so the limit is 240 and the key at 200 is taken; the one at 250 only places the sweep and
  // must not count as a pose.
  const raised = Math.max(...blow.map(([ms]) => ms).filter((ms) => ms <= hit - 70));
  // Copies the keys lying exactly at ms to the time at, so a pose split over several keys stays
  // whole. A time without keys gives an empty list.
  const poses = (ms: number, at: number) =>
    blow.filter(([time]) => time === ms).map(([, pose, reach]): Key => [at, pose, reach]);
  // Replaces a strike's single showing by one around each hit, from 30 ms before to 90 after: 750
  // to 870, 900 to 1020, 1050 to 1170. The hits are 150 apart, so the light goes out for 30 ms
  // between them; a window of 150 or more would run into the next.
  const light = ([slot, show]: readonly [string, NonNullable<Clip['shows']>[string]]) => {
    // Takes the part from the second entry, as the first one only hides the slot at 0. For shoot
    // this gives 1, for the others 0.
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
  // The faces and the ring follow the great blow's own times, so their entries in the strike are
  // dropped.
  const lights = Object.entries(strike.shows!).filter(([slot]) => slot === 'sweep' || slot === 'flash');
  const far = style === 'cast' || style === 'shoot';
  // A negative y is up. Casters and archers hover near -40 through all three hits and come down by
  // 1360. The others jump to -96 at 630 and land at 780, squashed, in the same moment as the first
  // hit.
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
  // Wind-up and hit alternate from 660 to 1010, and the shifted rest of the strike brings the
  // third hit with its follow-through. bone_fly is held at 0 once more at 780, or the targets
  // would start drifting from the beginning. Every path in flights is back at 0 by 1300, which has
  // to agree with Fly_Over.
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
 * Own clips are spread after the common ones, so a common clip of the same name would be replaced.
 */
export function heroClips(look: Look): Record<string, Clip> {
  const [first, second] = styles[look.weapon];
  // No two generals breathe in step.
  const pace = 0.92 + dice(JSON.stringify(look))() * 0.2;
  // One object stands under three names below, so changing it through one of them changes all
  // three.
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
