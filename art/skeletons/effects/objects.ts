// Effects that are things: an egg, a tree, a wall.
import { across, ball, down, ink, line, range } from '../../svg';
import type { Rig } from '../rig';
import { type Action, around, cloud, dot, effect, halo, hoop, type Piece, palettes, rays, star, towards } from './kit';
import {
  appear,
  breathe,
  during,
  figure,
  flash,
  go,
  loop,
  type Move,
  once,
  scatter,
  shake,
  spin,
  still,
} from './moves';

/**
 * Each name points at the very same action object, so a change to it shows under all of them.
 * Spread into a larger set of actions, these entries give way to any later entry of the same name.
 */
const all = (names: readonly string[], action: Action) => Object.fromEntries(names.map((name) => [name, action]));

/** Clouds that close over the whole stage and part again. */
export const cloudGate = (): Rig => {
  // Two columns of eight clouds. Each cloud is back at its own starting place at 1200, the full
  // length of the action, so a longer or shorter gate needs both numbers changed.
  const pieces = Array.from({ length: 16 }, (_, i): Piece => {
    // Even clouds come from negative x, odd ones from positive x, so each pair in a row meets from
    // both sides.
    const side = i % 2 ? 1 : -1;
    // Two clouds share a row: 0 and 1 stand at -665, 14 and 15 at 665, with 190 between rows. The
    // 3.5 is half of the seven gaps and keeps the rows centred on 0; another number of clouds
    // needs another half.
    const y = (Math.floor(i / 2) - 3.5) * 190;
    // Starting places differ so that the edge of the clouds is not a straight line: cloud 0 waits
    // at -620, cloud 1 at 670, cloud 2 at -720.
    const far = side * (620 + (i % 3) * 50);
    return {
      part: i % 3 ? 'near' : 'far',
      y,
      way: [
        [0, { x: far, s: 0.9, a: 1 }],
        [360, { x: side * 170, s: 1.1, a: 1 }, 'out'],
        [620, { x: side * 190, s: 1.14 }],
        [1200, { x: far, s: 0.9, a: 1 }, 'in'],
      ],
    };
  });
  return effect({ near: cloud('#e6e0d2', 430), far: cloud('#d3cfd0', 400) }, { animation: { ms: 1200, pieces } }, 0.35);
};

/** Dust, then nothing: something has been built, dug or knocked over. */
export const dust = (): Rig =>
  effect(
    { puff: cloud('#e6d2ae', 62), bit: dot(palettes.earth, 7) },
    {
      animation: {
        ms: 1100,
        pieces: [
          ...around(
            9,
            (angle, i): Piece => ({
              part: 'puff',
              way: [
                [0, { s: 0.2, a: 0 }],
                [i * 40, { s: 0.3, a: 1 }, 'jump'],
                [i * 40 + 320, { ...towards(angle, 64), s: 1.1, a: 0.95 }, 'out'],
                [i * 40 + 700, { ...towards(angle, 88), s: 1.4, a: 0 }],
              ],
            }),
          ),
          ...around(
            8,
            (angle): Piece => ({
              part: 'bit',
              way: [
                [0, { a: 1 }],
                [300, { ...towards(angle - 30, 120), a: 1 }, 'out'],
                [620, { x: towards(angle - 30, 150).x, y: 40, a: 0 }, 'in'],
              ],
            }),
          ),
        ],
      },
    },
    1,
  );

/** The egg of a guardian: rocks, breaks, and leaves its shell. */
export const egg = (): Rig => {
  const p = palettes.gold;
  // The foot of the egg lies at the joint, so shaking rocks it on the ground and not around its
  // middle.
  const whole = 'M0 -190 Q88 -170 92 -78 Q92 0 0 2 Q-92 0 -92 -78 Q-88 -170 0 -190z';
  const spots = `<path d="M-54 -120 q18 -22 36 -4 q6 24 -14 30 q-28 0 -22 -26z M24 -80 q28 -12 36 12 q-4 24 -28 20 q-18 -12 -8 -32z M-40 -44 q14 -10 26 2 q0 18 -16 18 q-16 -4 -10 -20z M18 -146 q16 -2 18 12 q-10 12 -22 2z" fill="#5ec8a8" ${line(4, '#2f8a70')}/>`;
  // The jagged edge runs through the same seven points as that of the upper half, and the outer
  // curves are those of the whole egg. Change one of the three shapes and the halves no longer fit
  // where the whole one stood.
  const low = 'M-92 -78 L-60 -98 L-30 -70 L0 -100 L30 -72 L60 -98 L92 -78 Q92 0 0 2 Q-92 0 -92 -78z';
  const high = 'M0 -190 Q88 -170 92 -78 L60 -98 L30 -72 L0 -100 L-30 -70 L-60 -98 L-92 -78 Q-88 -170 0 -190z';
  const shell = (shape: string) => `<path d="${shape}" fill="${ball('#fffdf2', '#fbe9c4', '#d9b884')}" ${line(7)}/>`;
  const parts = {
    shadow: '<ellipse rx="92" ry="17" fill="#000" opacity=".24"/>',
    egg: shell(whole) + spots,
    low: shell(low),
    high: shell(high),
    rays: rays(p, 210, 12),
    glow: halo(p, 170),
    bit: star(p, 22),
    flash: star(p, 170, 8),
  };
  // Light and bits are drawn around 0,0, which is the foot of the egg. This lifts them to about
  // half its height of 190.
  const middle = { y: -90 };
  // In idle, two pieces of the same egg take turns: one stands until 900, the other shakes from
  // then on, wilder up to 6 degrees at 1775, and is upright again at 1900 where the loop starts
  // over. In open, the flash begins at 760, just before the whole egg gives way to its lower half
  // at 780. The upper half has shares of 1400 instead, 0.56 being 784, so these moments must be
  // moved together. Open ends with rays, shadow and lower shell, with which idle2 carries on.
  return figure(
    parts,
    {
      idle: loop(
        1900,
        breathe('glow', middle),
        still('shadow'),
        during(0, 900, still('egg')),
        during(900, 1900, shake('egg', 6)),
      ),
      open: once(
        1400,
        during(760, 1400, appear('rays', middle)),
        still('shadow'),
        during(0, 780, shake('egg', 12)),
        during(780, 1400, still('low')),
        go('high', [
          [0, { a: 0 }],
          [0.56, { a: 1 }, 'jump'],
          [0.73, { x: 60, y: -170, r: 70, a: 1 }, 'out'],
          [1, { x: 130, y: 20, r: 170, a: 0 }, 'in'],
        ]),
        during(760, 1200, flash('flash', middle)),
        during(780, 1400, scatter('bit', 10, 200, middle)),
      ),
      idle2: loop(4000, spin('rays', 0.25, middle), still('shadow'), still('low')),
    },
    0.9,
  );
};

/**
 * Barriers have no walk or talk of their own, so all these names get the one resting action.
 */
const stillBodies = ['idle', 'animation', 'stand1', 'run', 'walk', 'stun', 'talk', 'happy', 'victory'];
/**
 * Blows taken, blows dealt and jumps all end in the same short jolt. Keep these names apart from
 * the resting ones: the jolt is spread later and would replace the rest.
 */
const struckBodies = [
  'hit1',
  'hit2',
  'hit3',
  'attack1',
  'attack1Hit1',
  'attack1_1Hit1',
  'attack2',
  'skill',
  'skill1',
].concat(['jump1', 'jump1Over', 'jump2', 'jump2Start', 'jump2Over', 'enter']);

/**
 * Stakes across one cell of a map of diamonds, from its upper right to its lower left. When the wall is beaten, they fall
 * apart.
 */
export const barricade = (): Rig => {
  const [stakes, stepX, stepY] = [7, 30, 15];
  // Centred on the middle stake: index 0 gives 90,-45, index 3 gives 0,0 and index 6 gives -90,45.
  // With 30 across for 15 down, the row keeps the slope of a diamond's edge.
  const spots = range(stakes).map((i) => ({ x: ((stakes - 1) / 2 - i) * stepX, y: (i - (stakes - 1) / 2) * stepY }));
  // Takes its reach in stake steps and its height in plain units. With 3.3 and 50 the line goes
  // from 99,-99.5 to -99,-0.5, parallel to the feet of the stakes and a little past the outermost
  // ones, which stand at 3 steps.
  const along = (from: number, high: number) =>
    `M${from * stepX} ${-from * stepY - high} L${-from * stepX} ${from * stepY - high}`;
  // Both rails are one path and one part, so they turn and fall together.
  const rails = along(3.3, 50) + along(3.3, 122);
  const parts = {
    stake: `<path d="M-15 6 V-150 L0 -186 L15 -150 V6z" fill="${across('#d29a62', '#9a6238', '#6f4326')}" ${line(6)}/>`,
    rail: `<path d="${rails}" ${line(19)}/><path d="${rails}" ${line(10, '#c8502f')}/>`,
    shield: `<ellipse rx="42" ry="46" fill="${ball('#f0725a', '#c8402f', '#7d2318')}" ${line(7)}/><ellipse rx="29" ry="33" fill="none" ${line(5, '#f3cb66')}/><path d="M-14 -15 L14 15 M14 -15 L-14 15" ${line(9, '#f3cb66')}/>`,
    puff: cloud('#e6d2ae', 70),
  };
  // Every action of the barricade is built through this, so none can forget a part. The index is
  // there for moves that differ from stake to stake; rail and shield pass 0 and so move in time
  // with the first stake.
  const whole = (move: (part: string, spot: { x: number; y: number }, i: number) => Move) => [
    ...spots.map((spot, i) => move('stake', spot, i)),
    move('rail', { x: 0, y: 0 }, 0),
    move('shield', { x: -6, y: -78 }, 0),
  ];
  // Each part leans a little, stands up again, then falls to the side it leaned to: odd ones to 78
  // degrees, even ones to -72. Every stake starts 0.03 later than the one before, so stake 6 is
  // down at 0.78. The steps stay in order only while 0.6 + i * 0.03 is below 1, which holds up to
  // index 13.
  const falls = (part: string, spot: { x: number; y: number }, i: number) =>
    go(
      part,
      [
        [0, { r: 0, a: 1 }],
        [0.12, { r: i % 2 ? 5 : -5, a: 1 }],
        [0.2 + i * 0.03, { r: 0, a: 1 }],
        [0.6 + i * 0.03, { r: i % 2 ? 78 : -72, y: 20, a: 1 }, 'in'],
        [1, { r: i % 2 ? 84 : -80, y: 26, a: 0 }],
      ],
      spot,
    );
  // One step for each piece, so nothing moves and the 2000 only sets how long a round lasts.
  const rest = loop(2000, ...whole((part, spot) => still(part, spot)));
  // The jolt grows to 4 degrees at 280 of its 320 ms and ends upright, as the rest stands. In die,
  // the dust is unseen until 260 and then has the remaining 740 ms to fly, while the stakes begin
  // to fall.
  return effect(
    parts,
    {
      ...all(stillBodies, rest),
      ...all(struckBodies, once(320, ...whole((part, spot) => shake(part, 4, spot)))),
      die: once(1000, ...whole(falls), during(260, 1000, scatter('puff', 6, 150, { y: -30 }))),
    },
    0.9,
  );
};

/** A wall of stakes that bars the way and falls over when it is beaten. */
export const palisade = (): Rig => {
  // The tip is at the given height and the shoulders 22 below it; x is the middle of a stake 30
  // wide.
  const stake = (x: number, high: number) =>
    `<path d="M${x - 15} 4 V${-high + 22} L${x} ${-high} L${x + 15} ${-high + 22} V4z" fill="${across('#b9824e', '#8a5a34', '#6a4226')}" ${line(6)}/>`;
  // Later shapes cover earlier ones: four lower stakes first, three higher ones over their gaps,
  // then the rails. All of it is a single part, so unlike the barricade this wall tips over in one
  // piece.
  const wall =
    [-90, -30, 30, 90].map((x) => stake(x, 176)).join('') +
    [-60, 0, 60].map((x) => stake(x, 190)).join('') +
    `<path d="M-112 -54 H112 M-112 -118 H112" ${line(19)}/><path d="M-112 -54 H112 M-112 -118 H112" ${line(10, '#c79a5c')}/>`;
  // Inside this function the name hides the imported move of the same name: here it is a finished
  // action, not something to call with a part.
  const still: Action = {
    ms: 2000,
    loop: true,
    pieces: [{ part: 'wall', way: [[0, { s: 1 }]] }],
  };
  // These times are milliseconds, not shares as in the moves, so the last step has to be moved
  // along with the length.
  const struck: Action = {
    ms: 320,
    pieces: [
      {
        part: 'wall',
        way: [
          [0, { r: 0 }],
          [60, { r: -5, x: -6 }, 'out'],
          [150, { r: 3 }],
          [320, { r: 0 }],
        ],
      },
    ],
  };
  // The wall hits the ground at 380, springs back to -78 degrees, settles at 560 and then fades.
  // The puffs stand at negative x, where it comes down, and start at 360, 390 and 420, around the
  // moment it lands.
  return effect(
    { wall, puff: cloud('#e6d2ae', 70) },
    {
      ...all(stillBodies, still),
      ...all(struckBodies, struck),
      die: {
        ms: 900,
        pieces: [
          {
            part: 'wall',
            way: [
              [0, { r: 0, a: 1 }],
              [380, { r: -84, a: 1 }, 'in'],
              [460, { r: -78 }],
              [560, { r: -84, a: 1 }],
              [900, { a: 0 }],
            ],
          },
          ...[-150, -90, -30].map(
            (x, i): Piece => ({
              part: 'puff',
              x,
              way: [
                [0, { s: 0, a: 0 }],
                [360 + i * 30, { s: 0.3, a: 1 }],
                [640, { s: 1.2, y: -20, a: 0.9 }],
                [900, { s: 1.5, y: -30, a: 0 }],
              ],
            }),
          ),
        ],
      },
    },
    0.9,
  );
};

/** A tree that bears coins. */
/** How long the money tree is shaken. */
const SHAKING = 1700;

export const moneyTree = (): Rig => {
  const coin = `<circle r="19" fill="${ball('#fff3b0', '#f4c648', '#c98a24')}" ${line(5)}/><path d="M-6 -6 h12 v12 h-12z" fill="#8a5a18"/>`;
  // Drawn from the foot of the trunk, not from its own middle, so that it swings above the ground
  // like the top of a tree. That is why tiny angles are enough: 1.4 degrees move a point 250 up by
  // about 6.
  const crown = `<path d="M-150 -190 q-30 -60 30 -80 q4 -70 74 -62 q46 -50 100 -4 q66 0 62 66 q40 44 -8 84 q-40 40 -92 16 q-50 26 -92 0 q-56 12 -74 -20z" fill="${down('#8fd070', '#3f9c5a')}" ${line(7)}/><path d="M-110 -240 q16 -24 40 -20 M-10 -300 q26 -20 52 -6 M60 -230 q24 -20 46 -4" fill="none" ${line(6, '#c8f0a0')} opacity=".8"/>`;
  const trunk = `<path d="M-44 0 q30 -16 24 -74 q-6 -60 -40 -100 l24 -12 q24 28 36 60 q8 -40 36 -64 l22 14 q-34 44 -34 102 q-2 58 28 74z" fill="${across('#b9824e', '#7a4a2a')}" ${line(7)}/>`;
  // The turning points at 0 and 1300 are also those of the hanging coins, which go from -3 to 3
  // sideways. Change them together, or the coins drift against the leaves.
  const sway: Piece['way'] = [
    [0, { r: -1.2 }],
    [1300, { r: 1.4 }],
  ];
  // Measured from the foot of the tree, so a negative y is also the height a coin has to fall: the
  // one at -206 falls 206.
  const hanging = [
    [-96, -206],
    [-30, -250],
    [40, -200],
    [96, -244],
    [0, -176],
    [-60, -290],
    [62, -300],
  ];
  // Narrowing a coin to 0.6 of its width makes it seem to turn. Odd coins do so at 650 and even
  // ones at 1950, so they don't all turn at once.
  const idle: Action = {
    ms: 2600,
    loop: true,
    pieces: [
      { part: 'trunk', way: [[0, { s: 1 }]] },
      { part: 'crown', way: sway },
      ...hanging.map(
        ([x, y], i): Piece => ({
          part: 'coin',
          x,
          y,
          way: [
            [0, { x: -3, sx: 1 }],
            [650, { sx: i % 2 ? 0.6 : 1 }],
            [1300, { x: 3, sx: 1 }],
            [1950, { sx: i % 2 ? 1 : 0.6 }],
          ],
        }),
      ),
    ],
  };
  /** Shaken, it lets coins fall that jump once and are gone. */
  const show: Action = {
    ms: SHAKING,
    pieces: [
      { part: 'trunk', way: [[0, { s: 1 }]] },
      ...shake('crown', 3)(SHAKING),
      ...hanging.map(([x, y]): Piece => ({ part: 'coin', x, y, way: [[0, { s: 1 }]] })),
      ...[...hanging, ...hanging].map(([x, y], i): Piece => {
        // Fourteen coins start from 60 to 970, and the last is gone at 1640, just within the 1700
        // of shaking. One more place to hang from means two more coins, the last of which would
        // end at 1780, so the gaps would have to shrink.
        const start = 60 + i * 70;
        // The second round uses the same places mirrored, so coins don't fall twice along one
        // line. Steps count from the coin's own place, so -y sets it on the ground; the first coin
        // lands at 390, is 34 up at 510, lands again at 630 and has faded at 730. The hanging
        // coins are separate pieces and stay on the tree.
        return {
          part: 'coin',
          x: i < hanging.length ? x : -x,
          y,
          way: [
            [0, { s: 1, a: 0 }],
            [start, { a: 1 }, 'jump'],
            [start + 330, { y: -y, r: 160 }, 'in'],
            [start + 450, { y: -y - 34, r: 230 }, 'out'],
            [start + 570, { y: -y, r: 300, a: 1 }, 'in'],
            [start + 670, { a: 0 }],
          ],
        };
      }),
    ],
  };
  return effect({ trunk, crown, coin }, { idle, animation: idle, show }, 0.85);
};

export const coins = (): Rig => {
  const coin = `<ellipse rx="24" ry="15" fill="${down('#fff3b0', '#f4c648', '#c98a24')}" ${line(5)}/><path d="M-6 -4 h12 v8 h-12z" fill="#8a5a18"/>`;
  // Listed from the bottom row up: three, two and one. The index also sets when each coin hops, so
  // a new order changes the rhythm too.
  const heap = [
    [-50, 0],
    [0, 4],
    [50, 0],
    [-26, -14],
    [26, -14],
    [0, -28],
  ];
  // Coin 0 hops from 100 to 400, coin 5 from 1100 to 1400. The remainder brings the eighth coin
  // and later ones back to the start, so no hop ends after 1600. The glints have no such limit:
  // the fourth ends at 1770, and a fifth would run past the 2000 of the loop.
  const idle: Action = {
    ms: 2000,
    loop: true,
    pieces: [
      ...heap.map(
        ([x, y], i): Piece => ({
          part: 'coin',
          x,
          y,
          way: [
            [0, { y: 0 }],
            [((i * 200) % 1400) + 100, { y: 0 }],
            [((i * 200) % 1400) + 250, { y: -5 }],
            [((i * 200) % 1400) + 400, { y: 0 }],
          ],
        }),
      ),
      ...heap.slice(1, 5).map(
        ([x, y], i): Piece => ({
          part: 'bit',
          x: x + 12,
          y: y - 8,
          way: [
            [0, { s: 0 }],
            [i * 450, { s: 0 }],
            [i * 450 + 180, { s: 1, r: 40 }],
            [i * 450 + 420, { s: 0, r: 80 }],
            [2000, { s: 0 }],
          ],
        }),
      ),
    ],
  };
  /** More of them arrive: the heap jumps. */
  const show: Action = {
    ms: SHAKING,
    pieces: [
      ...heap.map(
        ([x, y], i): Piece => ({
          part: 'coin',
          x,
          y,
          way: [0, 1, 2, 3].flatMap((hop): Piece['way'] => [
            [hop * 400 + i * 30, { y: 0, r: 0 }],
            [hop * 400 + i * 30 + 110, { y: -26 + hop * 5, r: i % 2 ? 14 : -14 }, 'out'],
            [hop * 400 + i * 30 + 220, { y: 0, r: 0 }, 'in'],
          ]),
        }),
      ),
      ...scatter('bit', 10, 110)(SHAKING),
    ],
  };
  // In show, each coin hops four times, lower every time: 26, 21, 16, 11. The last coin comes down
  // at 1570, within the 1700.
  return effect({ coin, bit: star(palettes.gold, 15) }, { idle, animation: idle, show }, 1.2);
};

/** A fisher's rod from the shore: waiting, holding, drawing the fish out. */
export const rod = (golden: boolean): Rig => {
  // Only the colours of stick and handle depend on this; both rods move alike.
  const colour = golden ? '#e9b949' : '#8a5a34';
  // The joint is at the hand and the tip at -230,-260. The cord is a part of its own hung at that
  // tip, so a new curve here needs new places for the cord below.
  const stick = `<path d="M0 0 Q-60 -150 -230 -260" fill="none" ${line(17)}/><path d="M0 0 Q-60 -150 -230 -260" fill="none" ${line(9, colour)}/><path d="M8 18 L-14 -40" ${line(22)}/><path d="M8 18 L-14 -40" ${line(13, golden ? '#c8402f' : '#5b3524')}/>`;
  // The float hangs 210 below the tip, at -50, which is the height where the rings spread on the
  // water.
  const cord = `<path d="M0 0 V210" ${line(4, '#fff7e6')}/><circle cy="210" r="13" fill="#e0573c" ${line(5)}/><path d="M-13 210 h26" ${line(5, '#fff')}/>`;
  const fish = `<path d="M-50 0 q30 -34 70 -8 l26 -18 v52 l-26 -18 q-40 26 -70 -8z" fill="${down('#ffd878', '#f08a3c')}" ${line(6)}/><circle cx="-28" cy="-6" r="5" fill="${ink}"/>`;
  const ring = hoop(palettes.water, 34, 6, 0.4);
  // Starts and ends at the same angle, so it repeats without a jerk; its 600 must match the length
  // of the hold action.
  const pull = (r: number): Piece['way'] => [
    [0, { r }],
    [300, { r: r + 4 }],
    [600, { r }],
  ];
  // The cord doesn't follow the stick by itself. Turned by -7 degrees, the tip moves to about
  // -260,-230, hence the cord at -254,-228 in hold. The fish action takes the stick over at -7,
  // throws it to 26 and brings stick and cord back to where idle has them. The fish leaves the
  // water near the float and comes down at 10,-20, close to the hand, before it fades.
  return effect(
    { stick, cord, fish, ring },
    {
      idle: {
        ms: 2000,
        loop: true,
        pieces: [
          {
            part: 'ring',
            x: -230,
            y: -50,
            way: [
              [0, { s: 0.4, a: 1 }],
              [1500, { s: 1.4, a: 0 }],
              [2000, { s: 0.4, a: 0 }],
            ],
          },
          {
            part: 'stick',
            way: [
              [0, { r: 0 }],
              [1000, { r: 1.6 }],
            ],
          },
          {
            part: 'cord',
            x: -230,
            y: -260,
            way: [
              [0, { y: 0 }],
              [1000, { y: 6 }],
            ],
          },
        ],
      },
      hold: {
        ms: 600,
        loop: true,
        pieces: [
          {
            part: 'ring',
            x: -210,
            y: -50,
            way: [
              [0, { s: 0.6, a: 1 }],
              [500, { s: 1.6, a: 0 }],
              [600, { s: 0.6, a: 0 }],
            ],
          },
          { part: 'stick', way: pull(-7) },
          {
            part: 'cord',
            x: -254,
            y: -228,
            way: [
              [0, { r: -6, sy: 0.86 }],
              [300, { r: 6, sy: 0.82 }],
            ],
          },
        ],
      },
      fish: {
        ms: 1200,
        pieces: [
          {
            part: 'stick',
            way: [
              [0, { r: -7 }],
              [260, { r: 26 }, 'out'],
              [700, { r: 8 }],
              [1200, { r: 0 }],
            ],
          },
          {
            part: 'cord',
            x: -230,
            y: -260,
            way: [
              [0, { y: 20, sy: 0.8 }],
              [260, { x: 130, y: -30, r: -50, sy: 0.8 }, 'out'],
              [700, { x: 40, r: 12 }],
              [1200, { x: 0, y: 0, r: 0, sy: 1 }],
            ],
          },
          {
            part: 'fish',
            x: -220,
            y: -50,
            way: [
              [0, { r: -60, a: 0 }],
              [60, { a: 1 }],
              [420, { x: 130, y: -190, r: -20, a: 1 }, 'out'],
              [900, { x: 230, y: 30, r: 60, a: 1 }, 'in'],
              [1050, { a: 0 }],
            ],
          },
        ],
      },
    },
    0.8,
  );
};

/** Comes down on what is to be broken, or built. */
export const hammerBlow = (): Rig =>
  effect(
    {
      hammer: `<path d="M0 0 L70 90" ${line(24)}/><path d="M0 0 L70 90" ${line(14, '#b9824e')}/><g transform="rotate(-38)"><path d="M-58 -30 h116 v56 h-116z" fill="${down('#ffe58a', '#e0a030', '#a86a1c')}" ${line(7)}/><path d="M-34 -30 v56 M34 -30 v56" ${line(7, '#8e2418')}/></g>`,
      flash: star(palettes.gold, 90, 8),
      bit: star(palettes.gold, 18),
    },
    {
      animation: {
        ms: 620,
        pieces: [
          {
            part: 'flash',
            way: [
              [0, { s: 0, a: 0 }],
              [260, { s: 0.2, a: 1 }],
              [350, { s: 1.1, r: 20, a: 1 }, 'out'],
              [520, { s: 0.2, a: 0 }],
            ],
          },
          ...around(
            8,
            (angle): Piece => ({
              part: 'bit',
              way: [
                [0, { a: 0 }],
                [260, { a: 1 }, 'jump'],
                [560, { ...towards(angle, 120), a: 0 }, 'out'],
              ],
            }),
          ),
          {
            part: 'hammer',
            x: 40,
            y: -20,
            way: [
              [0, { x: 40, y: -40, r: 34, a: 1 }],
              [140, { r: 56, y: -56 }, 'out'],
              [260, { x: 0, y: 0, r: -14 }, 'in'],
              [360, { r: 4 }],
              [480, { a: 1 }],
              [620, { r: 10, a: 0 }],
            ],
          },
        ],
      },
    },
    1,
  );
