// The lands of the tower defence, seen from above: the road, the city at its end, where the enemies come in, and where heroes
// can stand. All else keeps out of their way.
import {
  at,
  bamboo,
  blur,
  circle,
  dice,
  down,
  fade,
  flag,
  glow,
  house,
  ink,
  line,
  lotus,
  mix,
  pine,
  range,
  rock,
  tent,
  tint,
  tree,
  turn,
  wall,
} from '../../../../../art/draw';
import type { Field, Land } from '../rules/maps';
import type { Road, Spot } from '../rules/roads';

/**
 * The height includes the extra strip at both ends: 1760 less twice 240 leaves 1280 for the field
 * itself, whose y runs from 0 to 1280.
 */
export const [WIDTH, HEIGHT] = [720, 1760];
/** Tall phones show so much more above the field, and below it. */
const ABOVE = 240;
/**
 * Measure for everything about the road: roadsOf makes its strips wider or narrower than this, and
 * roomAt keeps half of it, 37, and 8 more free on either side of the middle line.
 */
const ROAD = 74;

/**
 * The colours and things of one land. Without a pond colour, as in desert and ash, drawLand makes
 * no ponds at all.
 */
interface Look {
  ground: string;
  /** Patches on it, and what grows low. */
  patch: string;
  tuft: string;
  road: string;
  /** Where there is room for some. */
  pond?: string;
  /** From the most frequent to the rarest. */
  things: readonly ((seed: number) => string)[];
  /** Where its people live. */
  home: string;
  roof: string;
}

const hut = (roof: string, wall = '#f3e0b8') =>
  at(0, 0, house({ width: 92, floors: 1, storey: 46, roof, wall, steps: false }), 0.6);
/**
 * Stands on y 0 like the other things, since drawLand places and sorts them by their foot.
 */
const ruin = `<ellipse cx="2" cy="2" rx="50" ry="9" fill="${ink}" opacity=".3"/><path d="M-46 0 V-34 L-34 -42 L-26 -28 L-12 -34 L-6 -20 L8 -24 V0z" fill="${down('#a08c7e', '#6d5c54')}" ${line(4)}/><path d="M18 0 V-22 L30 -30 L40 -14 V0z" fill="${down('#8f7c70', '#5f504a')}" ${line(4)}/><path d="M-40 -12 h12 M-24 -8 h12 M-38 -24 h8" ${line(2.4, '#5a4a44')}/>`;
/**
 * Lays a white cap over a finished body, from -width to width at height y. With 15 and -70 the
 * curve is pulled towards -86.5 and its crown reaches about -78. The height does not follow the
 * body: whoever changes the scale of a tree has to move its cap too.
 */
const snowy = (body: string, width: number, y: number) =>
  `${body}<path d="M${-width} ${y} Q0 ${y - width * 1.1} ${width} ${y} Q${width * 0.5} ${y + 7} 0 ${y + 2} Q${-width * 0.5} ${y + 8} ${-width} ${y}z" fill="#ffffff" ${line(2.4)}/>`;
/**
 * All dark discs come before the coloured ones, which are smaller by 2.4. So the rim runs round
 * the whole bush, with no dark lines where its parts overlap.
 */
const bush = (colour: string) => () =>
  `<ellipse cx="2" cy="2" rx="26" ry="6" fill="${ink}" opacity=".2"/>${circle(-12, -9, 11, ink)}${circle(10, -10, 13, ink)}${circle(-1, -17, 13, ink)}${circle(-12, -9, 8.6, tint(colour, -0.1))}${circle(10, -10, 10.6, colour)}${circle(-1, -17, 10.6, tint(colour, 0.18))}`;
const reeds = () =>
  range(5)
    .map((i) => {
      // Five stalks from -14 to 14, leaning right and left in turn, 34, 41, 48, 34 and 41 high.
      const x = i * 7 - 14;
      // The brown head starts where the stalk ends; the two expressions for that tip have to
      // change together.
      return `<path d="M${x} 0 Q${x + 2} -20 ${x + (i % 2 ? 6 : -4)} ${-34 - (i % 3) * 7}" fill="none" ${line(3, '#5c8a4a')}/><path d="M${x + (i % 2 ? 6 : -4)} ${-34 - (i % 3) * 7} v9" ${line(5.4, '#8a5a34')}/>`;
    })
    .join('');
/**
 * One path twice: 9 wide as the outline, then 4.4 wide in the colour of the wood.
 */
const dead = () =>
  `<ellipse cx="2" cy="1" rx="22" ry="5" fill="${ink}" opacity=".3"/><path d="M0 0 Q3 -26 -2 -48 M0 -22 Q12 -30 18 -46 M0 -30 Q-12 -36 -17 -52 M12 -36 l12 -4" fill="none" ${line(9)}/><path d="M0 0 Q3 -26 -2 -48 M0 -22 Q12 -30 18 -46 M0 -30 Q-12 -36 -17 -52 M12 -36 l12 -4" fill="none" ${line(4.4, '#7d6a60')}/>`;
const embers = () =>
  `${circle(0, -8, 26, glow('#ffb03caa', '#ff6a2c00'))}<path d="M-14 0 L12 -7 M-12 -7 L14 0" ${line(9)}/><path d="M-14 0 L12 -7 M-12 -7 L14 0" ${line(4.6, '#6b4a3a')}/><path d="M-9 -5 Q-12 -18 -2 -26 Q-1 -18 4 -20 Q12 -12 8 -5z" fill="${down('#fff2a0', '#ffa03c', '#e8481e')}" ${line(2.6)}/>`;

/**
 * The type asks for an entry for each land, so a new one does not compile until it has a look. The
 * order of things decides how often they come up, and one that is listed twice, like the reeds,
 * gets both shares.
 */
const looks: Record<Land, Look> = {
  meadow: {
    ground: '#93c45c',
    patch: '#a9d36c',
    tuft: '#6f9f40',
    road: '#ecd19a',
    pond: '#5cb6dc',
    things: [
      (n) => tree(0.62, '#6fae4c', n),
      bush('#7fbf58'),
      (n) => tree(0.55, '#8cc25a', n),
      (n) => rock(0.45, '#a8a294', n),
    ],
    home: hut('#b8683c'),
    roof: '#c8402f',
  },
  blossom: {
    ground: '#a3ce74',
    patch: '#bcdd8c',
    tuft: '#7dab50',
    road: '#f2dcb0',
    pond: '#66c0de',
    things: [
      (n) => tree(0.62, '#f5a3bd', n),
      (n) => tree(0.56, '#fbc3d2', n),
      bush('#8cc866'),
      (n) => rock(0.4, '#b4aca0', n),
    ],
    home: hut('#a85a6c'),
    roof: '#c8402f',
  },
  bamboo: {
    ground: '#7db56a',
    patch: '#93c67c',
    tuft: '#568c48',
    road: '#e3cd98',
    pond: '#4fa8b8',
    things: [(n) => bamboo(0.42, n), bush('#64a552'), (n) => bamboo(0.36, n), (n) => rock(0.5, '#8f9a8c', n)],
    home: hut('#7d9a5a'),
    roof: '#3f7f6c',
  },
  autumn: {
    ground: '#d6b45a',
    patch: '#e4c670',
    tuft: '#a98838',
    road: '#f3deb0',
    pond: '#6aa8c0',
    things: [
      (n) => tree(0.62, '#dd5a30', n),
      (n) => tree(0.6, '#ee9432', n),
      bush('#cf8a34'),
      (n) => tree(0.52, '#f0bc40', n),
    ],
    home: hut('#8e5a34'),
    roof: '#a8392a',
  },
  desert: {
    ground: '#e6c27c',
    patch: '#f0d294',
    tuft: '#bb934c',
    road: '#fbe9c4',
    things: [(n) => rock(0.62, '#c98f5a', n), bush('#9aa05a'), (n) => rock(0.5, '#d8a470', n), bush('#b0a860')],
    home: at(0, 0, tent('#c8704a'), 0.62),
    roof: '#b8602c',
  },
  snow: {
    ground: '#e3edf5',
    patch: '#f6fafd',
    tuft: '#b4c8d8',
    road: '#cdb698',
    pond: '#a8d8ee',
    things: [
      (n) => snowy(pine(0.6, '#5a8f86', n), 15, -70),
      (n) => snowy(pine(0.5, '#6a9c90', n), 13, -58),
      (n) => snowy(rock(0.55, '#9aa6b4', n), 17, -17),
    ],
    home: hut('#f4f8fc', '#d8c4a4'),
    roof: '#4f76a8',
  },
  marsh: {
    ground: '#86b070',
    patch: '#9cc282',
    tuft: '#5f8a50',
    road: '#d9c492',
    pond: '#4f9fb4',
    things: [reeds, (n) => tree(0.56, '#5f9a5c', n), bush('#6aa35c'), reeds],
    home: hut('#c9a860'),
    roof: '#4a7c94',
  },
  ash: {
    ground: '#8d7a72',
    patch: '#9d8a80',
    tuft: '#65544e',
    road: '#d3bda0',
    things: [dead, (n) => rock(0.55, '#6d625f', n), embers, dead],
    home: ruin,
    roof: '#8e2f2a',
  },
};

/**
 * Every fourth spot is enough for the line, and the last is added so that the road reaches the
 * gate: of 10 spots it takes 0, 4, 8 and 9.
 */
const lineOf = ({ spots }: Road) =>
  `M${spots
    .filter((_, i) => i % 4 === 0 || i === spots.length - 1)
    .map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`)
    .join('L')}`;

/** Chevrons on the road, from one spot on, as it runs there. */
const chevron = ({ spots }: Road, i: number, colour: string, width: number) => {
  // The direction comes from three spots before to three after, which evens out small bends. Both
  // have to exist, so i must be at least 3 and at most the length less 4.
  const [from, to] = [spots[i - 3], spots[i + 3]];
  // The chevron is drawn pointing right, which is 0 degrees; a road that runs down the picture
  // gives 90.
  const angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  return at(
    spots[i].x,
    spots[i].y,
    turn(Math.round(angle), `<path d="M-9 -17 L9 0 L-9 17" fill="none" ${line(width, colour)}/>`),
  );
};

function roadsOf({ roads }: Field, { road, ground }: Look) {
  const lines = roads.map(lineOf);
  // Draws all roads in one width before the next width begins. Road by road instead, the dark edge
  // of one would cut across another where they meet.
  const stroke = (width: number, colour: string, more = '') =>
    lines.map((d) => `<path d="${d}" fill="none" ${line(width, colour)} ${more}/>`).join('');
  const next = dice('pebbles');
  // One spot in seven gets a pebble, moved by up to 28 each way and with a radius from 1.6 to 3.8.
  const pebbles = roads
    .flatMap(({ spots }) => spots.filter((_, i) => i % 7 === 3))
    .map(({ x, y }) =>
      circle(x + (next() - 0.5) * 56, y + (next() - 0.5) * 56, 1.6 + next() * 2.2, mix(road, '#8a6a44', 0.35)),
    )
    .join('');
  // Where two roads run together, one shows the way.
  const isShared = (one: Road, i: number) =>
    roads
      .slice(0, roads.indexOf(one))
      .some(({ spots }) => spots.some(({ x, y }) => Math.hypot(x - one.spots[i].x, y - one.spots[i].y) < 20));
  // An arrow every 75 spots from the 70th on. A road of 300 spots gets them at 70, 145, 220 and
  // 295; the limit keeps the three spots that chevron needs beyond each. Only earlier roads count
  // as sharing, so the first one keeps its arrows.
  const arrows = roads.flatMap((one) =>
    range(Math.floor(one.spots.length / 75))
      .map((i) => 75 * i + 70)
      .filter((i) => i < one.spots.length - 4 && !isShared(one, i))
      .map((i) => chevron(one, i, tint(road, -0.16), 7)),
  );
  // Three red ones near the entrance, at spots 26, 37 and 48. The last looks ahead to 51, so each
  // road needs at least 52 spots.
  const warnings = roads.flatMap((one) => range(3).map((i) => chevron(one, 26 + 11 * i, '#d8402c', 10)));
  // From the bottom up: strips of 90, 80, 70 and 40, each leaving the rim of the one below in
  // sight, then pebbles, then the signs.
  return [
    stroke(ROAD + 16, mix(ground, '#4a2f1c', 0.45)),
    stroke(ROAD + 6, mix(road, '#8a6238', 0.45)),
    stroke(ROAD - 4, road),
    stroke(ROAD - 34, tint(road, 0.16), 'opacity=".6"'),
    pebbles,
    ...arrows,
    ...warnings,
  ].join('');
}

/** A round stone with a rim of jade and gold, on which a hero can stand. */
export const drawStand = [
  `<ellipse cx="3" cy="11" rx="50" ry="21" fill="${ink}" opacity=".28"/>`,
  `<path d="M-45 0 V9 A45 19 0 0 0 45 9 V0z" fill="${down('#b9aa92', '#857765')}" ${line(4)}/>`,
  `<ellipse rx="45" ry="19" fill="${down('#fbf3de', '#d9cbb0')}" ${line(4)}/>`,
  `<ellipse rx="35" ry="13.6" fill="none" ${line(6, '#2f8a70')}/><ellipse rx="35" ry="13.6" fill="none" ${line(2.4, '#8ff0cc')}/>`,
  `<path d="M-10 0 H10 M0 -5.4 V5.4" ${line(6, '#2f8a70')}/>`,
].join('');

/** Its gate lies at 0,0. */
export const drawCity = (roof: string) =>
  [
    circle(0, -40, 150, glow('#fff2b0aa', '#ffe08a44', '#ffe08a00')),
    `<ellipse cx="4" cy="0" rx="92" ry="17" fill="${ink}" opacity=".28"/>`,
    at(0, -44, house({ width: 116, floors: 2, storey: 44, taper: 40, roof, steps: false }), 0.62),
    at(-54, -46, flag('#e9b949', '', 120), 0.44),
    at(46, -46, flag('#e9b949', '', 120), 0.44),
    at(0, 0, wall(196, 84, '#c9b594'), 0.76),
  ].join('');

/** Stakes and a black banner beside the road, where it comes into the land. */
function camp({ spots }: Road, points: readonly Spot[]) {
  // The camp goes to the edge nearer to the road's first spot, at x 30 or 690, whatever that
  // spot's exact x is.
  const isLeft = spots[0].x < WIDTH / 2;
  const [x, y] = [isLeft ? 30 : WIDTH - 30, spots[0].y];
  const skull = at(
    52,
    20,
    `<path d="M-13 0 Q-13 -14 0 -14 Q13 -14 13 0 Q13 6 7 8 V14 H-7 V8 Q-13 6 -13 0z" fill="#fff4e4"/>${circle(-5, -1, 3.4, '#3a1a20')}${circle(5, -1, 3.4, '#3a1a20')}`,
  );
  // On the right the banner is mirrored by a negative horizontal scale.
  const banner = at(0, 0, flag('#5a1f2e', skull, 150), isLeft ? 0.56 : '-0.56 0.56');
  const spikes = range(4)
    .map((i) => `<path d="M${i * 15 - 24} 4 l-5 -30 l13 28z" fill="${down('#a8774c', '#6b4526')}" ${line(3)}/>`)
    .join('');
  // It hides no place for a hero.
  const isBelow = points.some((point) => Math.abs(point.x - x) < 90 && point.y < y && point.y > y - 160);
  // The glow is kept apart because it lies flat under the stands, while the things are sorted
  // among all that stands upright. If a place for a hero is just above, the banner leaves the
  // upper stakes and goes 134 below the road.
  return {
    glow: circle(isLeft ? 0 : WIDTH, y, 130, glow('#e03a2c99', '#e03a2c44', '#e03a2c00')),
    things: [
      { x, y: y - 46, body: isBelow ? spikes : spikes + banner },
      { x, y: y + 76, body: spikes },
      ...(isBelow ? [{ x, y: y + 134, body: banner }] : []),
    ],
  };
}

interface Thing extends Spot {
  readonly body: string;
}

/** How much room there is around a place. */
function roomAt({ roads, points }: Field, gate: Spot, x: number, y: number) {
  // Starts at the most it will answer; each obstacle can only lower it. The result is negative
  // inside one.
  let room = 400;
  for (const { spots } of roads) {
    // Looks at every fourth spot, which is close enough for a distance. A spot 100 away leaves 100
    // - 37 - 8 = 55.
    for (let i = 0; i < spots.length; i += 4)
      room = Math.min(room, Math.hypot(spots[i].x - x, spots[i].y - y) - ROAD / 2 - 8);
  }
  // Stands are flat, so distance up and down counts one and a half times: 80 beside one leaves 24,
  // 80 below it leaves 64.
  for (const point of points) room = Math.min(room, Math.hypot(point.x - x, (point.y - y) * 1.5) - 56);
  // The city is a box, 96 to either side of the gate, 150 up and 10 down. Being outside in one
  // direction is enough, hence the larger of the two. Straight above the gate by 100, they are -96
  // and -50, so the answer is -50.
  return Math.min(room, Math.max(Math.abs(gate.x - x) - 96, Math.max(y - gate.y - 10, gate.y - 150 - y)));
}

export function drawLand(field: Field, seed: number): string {
  const look = looks[field.land];
  // All chance in this function comes from this one generator, in order. One more or one fewer
  // call shifts everything placed after it, and so changes the look of the land.
  const next = dice(`land ${seed}`);
  // The city stands where the first road ends, and room is kept only there; the other roads should
  // end at the same gate.
  const gate = field.roads[0].spots.at(-1)!;
  const room = (x: number, y: number) => roomAt(field, gate, x, y);
  // In the field's own measures, so y runs from -240 to 1520 and covers the strips above and below
  // too.
  const anywhere = () => ({ x: next() * WIDTH, y: next() * HEIGHT - ABOVE });
  const patches = range(34).map(() => {
    const { x, y } = anywhere();
    return `<ellipse cx="${x}" cy="${y}" rx="${50 + next() * 90}" ry="${22 + next() * 40}" fill="${look.patch}" opacity=".55" ${blur(6)}/>`;
  });
  const ponds: (Spot & { size: number })[] = [];
  // Tries are limited, since a narrow field may have no room for seven; then there are fewer.
  for (let i = 0; look.pond && i < 400 && ponds.length < 7; i++) {
    const { x, y } = anywhere();
    // As large as the place allows, up to 105, with 30 left between ponds: 200 away from one of
    // size 80, at most 90 remains. What comes to 46 or less is dropped.
    const size = Math.min(room(x, y), 105, ...ponds.map((pond) => Math.hypot(pond.x - x, pond.y - y) - pond.size - 30));
    if (size > 46 && x > 20 && x < WIDTH - 20) ponds.push({ x, y, size });
  }
  const water = ponds.map(({ x, y, size }) => {
    const wave = (dx: number, dy: number) =>
      `<path d="M${dx} ${dy} q8 -5 16 0 t16 0" fill="none" ${line(3, '#ffffff')} opacity=".7"/>`;
    // Narrower and flatter than the circle that was kept free, so the bank drawn around it has
    // some of that room.
    const [wide, high] = [size * 0.95, size * 0.6];
    return at(
      x,
      y,
      [
        `<ellipse cy="4" rx="${wide + 9}" ry="${high + 8}" fill="${mix(look.ground, '#5a4028', 0.4)}"/>`,
        `<ellipse rx="${wide}" ry="${high}" fill="${down(tint(look.pond!, -0.18), look.pond!, tint(look.pond!, 0.25))}" ${line(3, tint(look.pond!, -0.4))}/>`,
        wave(-wide * 0.5, -high * 0.3) + wave(wide * 0.1, high * 0.2) + wave(-wide * 0.3, high * 0.5),
        field.land === 'snow'
          ? ''
          : at(wide * 0.4, -high * 0.2, lotus(0.5)) + at(-wide * 0.45, high * 0.25, lotus(0.4)),
      ].join(''),
    );
  });
  const tufts = range(260).map(() => {
    const { x, y } = anywhere();
    // A tuft without room is left out and not tried again, so 260 is the most there can be.
    if (room(x, y) < 6 || ponds.some((pond) => Math.hypot(pond.x - x, (pond.y - y) * 1.5) < pond.size + 8)) return '';
    const isFlower = next() < 0.2 && field.land !== 'snow' && field.land !== 'ash';
    return isFlower
      ? circle(x, y, 3.4, next() < 0.5 ? '#fffdf0' : '#ffd95e', line(1, look.tuft))
      : `<path d="M${x - 5} ${y} l2 -7 l3 7 l3 -9 l3 9" fill="none" ${line(2.4, look.tuft)}/>`;
  });
  const things: Thing[] = [];
  // Somebody lives there.
  for (let i = 0; i < 900 && things.length < 9; i++) {
    const { x, y } = anywhere();
    const isAlone = things.every((one) => Math.hypot(one.x - x, one.y - y) > 130);
    const isDry = ponds.every((pond) => Math.hypot(pond.x - x, pond.y - y) > pond.size + 50);
    // A house rises from its foot, so the points 45 and 80 above it need room as well; otherwise
    // its roof could cover the road or a stand.
    if (x > 50 && x < WIDTH - 50 && isAlone && isDry && [0, 45, 80].every((high) => room(x, y - high) > 42))
      things.push({ x, y, body: look.home });
  }
  // The homes are in the same list and count towards the 120. As they are already there, trees and
  // rocks keep their distance from them.
  for (let i = 0; i < 2400 && things.length < 120; i++) {
    const { x, y } = anywhere();
    // The power pushes the number towards 0, and so towards the front of the list. With four
    // things the first comes up in about 42 of 100 cases and the last in about 16.
    const kind = look.things[Math.floor(next() ** 1.6 * look.things.length)];
    const isClear = [0, 30, 58].every((high) => room(x, y - high) > 16);
    const isAlone = things.every((one) => Math.hypot(one.x - x, (one.y - y) * 1.5) > 50);
    const isDry = ponds.every((pond) => Math.hypot(pond.x - x, (pond.y - y) * 1.4) > pond.size + 20);
    if (isClear && isAlone && isDry) things.push({ x, y, body: kind(1 + Math.floor(next() * 60)) });
  }
  const camps = field.roads.map((road) => camp(road, field.points));
  // Sorted by their foot, so that what stands lower in the picture is drawn later and covers what
  // is behind it. The gate takes part as an entry of its own, for which the city is drawn, so
  // trees before it and behind it overlap it rightly.
  const standing = [...things, ...camps.flatMap((one) => one.things), { ...gate, body: '' }]
    .sort((a, b) => a.y - b.y)
    .map(({ x, y, body }) => (body ? at(x, y, body) : at(x, y, drawCity(look.roof))));
  // The ground and the light fill the whole picture; everything between is moved down by ABOVE,
  // from the field's measures to those of the picture. Flat things come first, then stands, then
  // what rises, and the light lies over all.
  return [
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="${look.ground}"/>`,
    at(
      0,
      ABOVE,
      [
        ...patches,
        ...water,
        ...tufts,
        roadsOf(field, look),
        ...camps.map((one) => one.glow),
        ...field.points.map(({ x, y }) => at(x, y, drawStand)),
        ...standing,
      ].join(''),
    ),
    fade(0.5, `<rect width="${WIDTH}" height="${HEIGHT}" fill="${slantLight}"/>`),
  ].join('');
}

/** Evening sun from above on the left. */
const slantLight = 'url(#slant-fff4c866-fff4c800-2a1c4433)';
