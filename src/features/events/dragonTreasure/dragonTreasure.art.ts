/*
 * Draws the pictures of the treasure hunt events and hands them out in one table from file name to
 * drawing. The small helpers return SVG markup as text, and what comes later in their lists is
 * painted over what came before, so the order of a list is the order of its layers. Each entry of
 * the table of places brings a scene, a title, colours and a sign, from which the same five files
 * are made under its id or group. The dial takes its measures from the sizes of the ring itself,
 * so its marks and its track move along when those change.
 */
import {
  at,
  ball,
  blur,
  circle,
  down,
  fade,
  glow,
  goldDown,
  type LightName,
  line,
  medallion,
  type Pictures,
  type PlaceName,
  picture,
  range,
  rect,
  solid,
  star,
  things,
  tint,
  title,
  turn,
  view,
  type Words,
} from '../../../../art/draw';
import { CELLS } from './ring';
import { DIAL, REACH, STEP, TRACK } from './sizes';

const BOARD = 568;
const MIDDLE = BOARD / 2;
const gem = (x: number, y: number, colour: string) => circle(x, y, 11, glow('#fff6e0', colour), line(3.4));

/** Jade and gold around a dark pool, on which the prizes lie. */
const board = () => {
  const inner = 158;
  // The five steps put studs at 50, 167, 284, 401 and 518. The last is as far from its edge as the
  // first, and the third lies exactly on MIDDLE, so another BOARD needs another step than 117.
  const studs = range(5).flatMap((i) =>
    [
      [50 + i * 117, 15],
      [50 + i * 117, BOARD - 15],
      [15, 50 + i * 117],
      [BOARD - 15, 50 + i * 117],
    ].map(([x, y]) => circle(x!, y!, 5, goldDown, line(2))),
  );
  // Rows of arcs, each 26 wide and 26 below the row before. Odd rows are shifted by 13, half an
  // arc, so that the arcs interlock like the scales of a fish.
  const scales = range(12).flatMap((row) =>
    range(12).map(
      (i) =>
        `<path d="M${MIDDLE - inner + 6 + i * 26 + (row % 2) * 13} ${MIDDLE - inner + 8 + row * 26} q13 18 26 0" fill="none" ${line(2, '#58a8a0')} opacity=".35"/>`,
    ),
  );
  // From the back to the front. The shadow ends at 566 and the gold plate at 560, so a strip of 6
  // shows below it. The scales must follow the pool, whose fill would cover them.
  return [
    rect(6, 12, BOARD - 12, BOARD - 14, 40, '#1a0d0655'),
    rect(4, 4, BOARD - 8, BOARD - 12, 38, goldDown, line(5)),
    rect(14, 14, BOARD - 28, BOARD - 32, 30, down('#4fae8c', '#2f7a5e', '#1f5a48'), line(4)),
    rect(26, 26, BOARD - 52, BOARD - 56, 24, down('#173f40', '#0f2c30'), line(3)),
    studs.join(''),
    rect(MIDDLE - inner, MIDDLE - inner, 2 * inner, 2 * inner, 26, goldDown, line(4.6)),
    rect(
      MIDDLE - inner + 9,
      MIDDLE - inner + 9,
      2 * inner - 18,
      2 * inner - 18,
      20,
      glow('#3f9c9a', '#1c5a62', '#0e3038'),
      line(3.4),
    ),
    scales.join(''),
    [
      [24, 24],
      [BOARD - 24, 24],
      [24, BOARD - 30],
      [BOARD - 24, BOARD - 30],
    ]
      .map(([x, y], i) => gem(x!, y!, i % 2 ? '#c8402f' : '#e89a2c'))
      .join(''),
  ].join('');
};

/** Around the prize that the light has come to. */
const light = () =>
  [
    rect(10, 10, 140, 140, 34, 'none', `stroke="#ffb03a" stroke-width="18" opacity=".35" ${blur(8)}`),
    rect(18, 18, 124, 124, 24, 'none', `stroke="#ffd45a" stroke-width="10" opacity=".8" ${blur(3)}`),
    rect(20, 20, 120, 120, 22, 'none', 'stroke="#fffbe0" stroke-width="6"'),
  ].join('');

/**
 * The highlight sits up and to the left by a share of the radius, so it keeps its place at any
 * size: with r = 16 it is moved by 5.6 and is 3.84 in radius.
 */
const pearlAt = (x: number, y: number, r: number) =>
  circle(x, y, r, ball('#ffffff', '#f4e6ff', '#b9a0dc'), line(3.6)) +
  circle(x - r * 0.35, y - r * 0.35, r * 0.24, '#ffffff');

/** What each of these events looks for, in a square of 100. */
const shell = [
  `<path d="M50 92 Q34 92 33 80 Q4 66 7 40 Q9 30 20 31 Q22 16 37 18 Q50 6 63 18 Q78 16 80 31 Q91 30 93 40 Q96 66 67 80 Q66 92 50 92z" fill="${down('#ffe1ea', '#ff9fb8', '#d8577e')}" ${line(4.6)}/>`,
  `<path d="M43 80 Q24 60 20 33 M47 80 Q40 50 37 20 M53 80 Q60 50 63 20 M57 80 Q76 60 80 33" fill="none" ${line(3, '#a83a60')}/>`,
  pearlAt(50, 68, 16),
].join('');
/**
 * The sun comes first, so that the cloud hides its lower part.
 */
const cloudAtDawn = [
  circle(62, 38, 25, down('#fff3b0', '#ffc53a', '#f08a2c'), line(4)),
  `<path d="M18 82 Q2 80 5 65 Q8 53 21 55 Q21 37 39 38 Q52 38 56 50 Q68 42 78 52 Q84 59 81 65 Q95 64 95 75 Q94 83 82 82z" fill="${down('#ffffff', '#dff2f4', '#9fc8d8')}" ${line(4.6)}/>`,
  `<path d="M30 68 q-2 -12 10 -12 q9 2 6 10 q-4 5 -8 1 M64 70 q0 -9 9 -8 q7 3 3 9" fill="none" ${line(3, '#5f9db5')}/>`,
].join('');
const camel = at(2, 2, solid('camel', 96, '#ffd88a'));
/**
 * The mast reaches down to 72 while the hull begins at 66. As the hull is painted last, it covers
 * the foot of the mast and the lower ends of the sails stay above it.
 */
const junk = [
  `<path d="M48 12 V72" ${line(6, '#6b4526')}/>`,
  `<path d="M52 12 Q88 20 90 60 Q72 66 52 62z" fill="${down('#ffd9c8', '#e8604a', '#a8321f')}" ${line(4.4)}/><path d="M52 28 L79 32 M52 45 L88 47" fill="none" ${line(2.8, '#7c1c10')}/>`,
  `<path d="M44 24 Q18 34 14 60 Q30 65 44 62z" fill="${down('#fff6dc', '#f0d08a', '#c99a45')}" ${line(4.4)}/>`,
  `<path d="M6 66 H94 Q90 88 72 90 H28 Q10 88 6 66z" fill="${down('#b5763f', '#7a4522')}" ${line(4.6)}/><path d="M10 74 H90" fill="none" ${line(3.4, '#ffc53a')}/>`,
].join('');
const moon = [
  `<path d="M60 8 Q26 10 20 44 Q18 84 56 92 Q78 94 90 76 Q56 80 48 50 Q44 24 60 8z" fill="${down('#fffbe0', '#ffe08a', '#e8a83a')}" ${line(4.6)}/>`,
  `<path d="${star(74, 32, 15, 6.5, 5)}" fill="#ffffff" ${line(3.2)}/>`,
  `<path d="${star(78, 60, 9, 4, 5)}" fill="#ffffff" ${line(2.6)}/>`,
].join('');

/** Where each of these events is. */
const places: Readonly<
  Record<
    number,
    { place: PlaceName; light: LightName; name: Words; colour: string; water: string; group: number; sign: string }
  >
> = {
  225: {
    place: 'altar',
    light: 'spirit',
    name: ['龙宫寻宝', 'Sea hoard'],
    colour: '#7a5cd0',
    water: '#4a3a8c',
    group: 105,
    sign: shell,
  },
  278: {
    place: 'heaven',
    light: 'dawn',
    name: ['云海寻宝', 'Sea of clouds'],
    colour: '#3f9c7f',
    water: '#2f7a72',
    group: 108,
    sign: cloudAtDawn,
  },
  306: {
    place: 'plain',
    light: 'autumn',
    name: ['大漠寻宝', 'Desert hunt'],
    colour: '#b0522a',
    water: '#744a28',
    group: 301,
    sign: camel,
  },
  307: {
    place: 'river',
    light: 'day',
    name: ['沧海寻宝', 'Ocean hunt'],
    colour: '#3f7fb5',
    water: '#1f5f8a',
    group: 302,
    sign: junk,
  },
  308: {
    place: 'mountain',
    light: 'night',
    name: ['星夜寻宝', 'Starry hunt'],
    colour: '#553080',
    water: '#43346e',
    group: 303,
    sign: moon,
  },
};
/**
 * Object.keys gives text even for numeric keys, and Number turns it back into the ids by which the
 * table is typed.
 */
const places2 = Object.keys(places).map(Number);

/** A compass of lacquer and gold, in whose middle waves run around. */
const dial = (colour: string) => {
  const center = DIAL / 2;
  // 48 marks, 7.5 degrees apart, make the full circle, which is three for each of the 16 cells.
  // Even ones are 14 long and odd ones 8, so a long one stands at every 15 degrees.
  const tick = (i: number) =>
    turn(i * 7.5, rect(center - 1.5, center - TRACK - 20, 3, i % 2 ? 8 : 14, 1, '#ffe08a'), center, center);
  // The added half step sets these stars between the prizes: with a STEP of 22.5 the first stands
  // at 11.25 degrees and the next at 33.75, while prizes lie on whole steps.
  const ring = (i: number) =>
    turn(
      i * STEP + STEP / 2,
      `<path d="${star(center, center - REACH, 10, 5, 4)}" fill="${goldDown}" ${line(2.6)}/>`,
      center,
      center,
    );
  // Two faint stars of eight points. Points are 45 degrees apart, so the 22.5 of the second one
  // brings its points into the gaps of the first. The longer reaches 172, just inside the inner
  // disc with its radius of 175.
  const rose = [
    [172, 60, 0.1],
    [132, 44, 0.16],
  ].map(([outer, inner, seen], i) =>
    fade(seen!, `<path d="${star(center, center, outer!, inner, 8, i * 22.5)}" fill="#ffffff"/>`),
  );
  // The track is a stroke 34 wide around TRACK, from 185 to 219, just as wide as the ball of the
  // pearl with its radius of 17. The ticks come after it, as it would dim them, and the inner
  // discs follow so that the waves lie on top.
  return [
    circle(center, center + 7, center - 6, '#1a0d0655'),
    circle(center, center, center - 8, goldDown, line(5)),
    circle(center, center, center - 18, glow('#8a3426', '#8a3426', '#6e2219', '#45130f'), line(4)),
    range(CELLS).map(ring).join(''),
    circle(center, center, REACH - 50, goldDown, line(4.6)),
    circle(center, center, REACH - 58, glow(tint(colour, 0.12), colour, tint(colour, -0.35)), line(3.6)),
    circle(center, center, TRACK, 'none', `stroke="${tint(colour, -0.55)}" stroke-width="34" opacity=".55"`),
    range(48).map(tick).join(''),
    circle(center, center, TRACK - 22, goldDown, line(3)),
    circle(center, center, TRACK - 27, glow(tint(colour, 0.05), tint(colour, -0.12), tint(colour, -0.42)), line(3)),
    rose.join(''),
  ].join('');
};

/**
 * The halo runs out to full transparency at its rim and, with a radius of 39 around 40, stays
 * within the picture of 80, so no hard edge shows while the pearl moves.
 */
const pearl = () =>
  [
    circle(40, 40, 39, glow('#ffffffee', '#ffe08a88', '#ffc53a00')),
    circle(40, 40, 17, ball('#ffffff', '#ffe9a8', '#e89a2c'), line(3.6)),
    circle(34, 34, 5, '#ffffff'),
  ].join('');

/**
 * The names are what the panels load by, so they must change together with those. The light is 160
 * wide because ringCell lays it at -25 over a cell of 110, which leaves 25 on each side.
 */
export const pictures: Pictures = {
  ...Object.fromEntries(
    places2.flatMap((id) => {
      // `water` tints only the dial, while `colour` is the ground of both medallions. The sign
      // appears twice, once under the id of the event and once under its group, as with 225 and
      // 105.
      const { place, light, name, colour, water, group, sign } = places[id]!;
      return [
        [`dragonTreasure/${id}.jpg`, view(place, { width: 720, height: 1200, light, horizon: 0.26 })],
        [`dragonTreasure/dial_${id}.png`, picture(DIAL, DIAL, () => dial(water))],
        [`cn/dragonTreasure/${id}.png`, title(name)],
        [`yunying/sub/${id}.png`, medallion(sign, colour)],
        [`yunying/main/${group}.png`, medallion(sign, colour)],
      ];
    }),
  ),
  'dragonTreasure/pearl.png': picture(80, 80, pearl),
  'dragonTreasure/BG_longlingduobao.jpg': view('treasure', {
    width: 720,
    height: 1200,
    light: 'fire',
    tone: 'red',
    horizon: 0.3,
  }),
  'dragonTreasure/board.png': picture(BOARD, BOARD, board),
  'dragonTreasure/light.png': picture(160, 160, light),
  'cn/dragonTreasure/113.png': title(['神龙寻宝', 'Dragon hoard']),
  'yunying/sub/113.png': medallion(things.orb('#ee9a2d', '#e8402a'), '#b8452f'),
  'yunying/main/159.png': medallion(things.orb('#ee9a2d', '#e8402a'), '#c8402f'),
};
