// The land of the world war, drawn in the parts that its viewer loads: snow in the north, sand in the west, fields between two
// rivers, hills in the south and the sea in the east.
import {
  at,
  bamboo,
  boat,
  choose,
  dice,
  down,
  glow,
  line,
  type Pictures,
  picture,
  pine,
  range,
  rock,
  slant,
  tint,
  tree,
} from '../../../../art/draw';
import { coastAt, isFree, isWet, type Point, rivers, roads, wall } from './terrain.draw';
import { LAND, towns } from './towns';

const { id, size } = LAND;
/**
 * The side of one tile in units of the map. The size of the land has to be a multiple of it, as
 * `size / TILE` gives the number of rows and columns.
 */
const TILE = 500;

/** Something that stands on the land, by its foot, and how far it reaches from there. */
interface Mark {
  x: number;
  /**
   * Also decides what covers what: marks are painted from the smallest y to the greatest.
   */
  y: number;
  /**
   * Has to cover the whole drawing in every direction. If it is too small, a tile next to the mark
   * leaves it out and the drawing is cut at the border.
   */
  reach: number;
  /**
   * Already moved to x and y, so it can be painted as it is.
   */
  body: string;
}

/**
 * Rounds to whole units: [10.4, 20.6] and [30, 40] become "M10 21L30 40". The line stays open;
 * `sea` closes it by adding corners.
 */
const path = (points: readonly Point[]) => `M${points.map(([x, y]) => `${x.toFixed(0)} ${y.toFixed(0)}`).join('L')}`;

type Climate = 'snow' | 'sand' | 'field' | 'hill';
function climateAt({ 0: x, 1: y }: Point): Climate {
  // Snow is asked first, so the north-west is snow and not sand. The sines make the borders wavy:
  // this one runs between 660 and 780. For example, [100, 500] is snow, [100, 1000] is sand and
  // [1000, 2500] is hill.
  if (y < 720 + 60 * Math.sin(x / 240)) return 'snow';
  if (x < 640 + 90 * Math.sin(y / 170) && y < 1720) return 'sand';
  return y > 2180 ? 'hill' : 'field';
}

const stone: Readonly<Record<Climate, string>> = {
  snow: '#8fa5b8',
  sand: '#cf9a5c',
  field: '#7fa37c',
  hill: '#5f9a78',
};

/** Three ridges, lit from the left. */
function mountain(climate: Climate, chance: number): string {
  // One chance from 0 to 1 sets colour, height and lean together. At 0.5 the colour is unchanged,
  // the height is 113 and the lean 0; at 1 they are 130 and 13.
  const colour = tint(stone[climate], (chance - 0.5) * 0.12);
  const high = 96 + chance * 34;
  const lean = (chance - 0.5) * 26;
  const whole = `M-104 22 Q-72 -14 -56 -48 Q-48 -62 -36 -54 Q-20 ${-high} ${lean} ${-high - 4} Q16 ${-high} 34 -64 Q46 -72 56 -56 Q78 -18 108 22 Q0 44 -104 22z`;
  // Follows the right outline of `whole` point by point, so a change to one has to be made in
  // both.
  const dark = `M${lean} ${-high - 4} Q16 ${-high} 34 -64 Q46 -72 56 -56 Q78 -18 108 22 Q64 32 22 33 Q36 -4 14 -30 Q22 -60 ${lean} ${-high - 4}z`;
  const cap = `M-27 ${-high * 0.74} Q-14 ${-high - 2} ${lean} ${-high - 4} Q14 ${-high} 27 -76 L15 -82 L7 -66 L-4 -80 L-13 -66z`;
  return [
    '<ellipse cx="8" cy="24" rx="116" ry="17" fill="#2b1d1a" opacity=".16"/>',
    `<path d="${whole}" fill="${down(tint(colour, 0.34), colour, tint(colour, -0.16))}" ${line(4.4)}/>`,
    `<path d="${dark}" fill="${tint(colour, -0.42)}" opacity=".42"/>`,
    `<path d="M-62 2 Q-50 -24 -42 -34 M-22 -2 Q-18 -34 -6 -52 M62 -22 Q72 -4 84 6" fill="none" ${line(2.8, tint(colour, -0.42))}/>`,
    climate === 'snow' ? `<path d="${cap}" fill="#ffffff" ${line(2.8)}/>` : '',
  ].join('');
}

/** Where rivers have left nothing but stone towers. */
const pillar = (chance: number) =>
  [
    '<ellipse cx="4" cy="5" rx="52" ry="9" fill="#2b1d1a" opacity=".18"/>',
    `<path d="M-42 4 Q-46 -58 -30 ${-96 - chance * 30} Q-10 ${-130 - chance * 30} 8 ${-104 - chance * 26} Q30 -74 34 4z" fill="${slant('#a9d08a', '#6aa277', '#47785f')}" ${line(4.2)}/>`,
    `<path d="M-24 -20 Q-28 -60 -18 -88 M8 -10 Q10 -50 2 -84" fill="none" ${line(2.8, '#3f6b52')}/>`,
  ].join('');

/**
 * Takes no chance, unlike the mountains: each dune has the same shape and size.
 */
const dune = `<path d="M-70 6 Q-24 -34 6 -26 Q40 -18 74 6 Q0 14 -70 6z" fill="${down('#f4dfa6', '#d9b26a')}" ${line(3)}/><path d="M6 -26 Q-4 -8 18 9 Q48 8 74 6 Q40 -18 6 -26z" fill="#a9773c" opacity=".34"/>`;

/** Terraces full of rice, as farmers see them. */
function field(next: () => number): string {
  const colours = ['#c9d873', '#a8cc6a', '#e8cf74', '#8fc4a4'];
  return range(3)
    .flatMap((row) =>
      range(3).map((column) => {
        // Plots are 50 apart, and each row lies 27 lower and 10 further right. The first begins at
        // -75, -40 and the last at 45, 14, which keeps the field around its foot.
        const [x, y] = [column * 50 - 75 + row * 10, row * 27 - 40];
        const colour = choose(colours, next());
        return `<path d="M${x} ${y} h44 l9 23 h-46z" fill="${colour}" ${line(2.6, tint(colour, -0.45))}/><path d="M${x + 7} ${y + 8} h34 M${x + 10} ${y + 15} h35" ${line(1.8, tint(colour, -0.28))}/>`;
      }),
    )
    .join('');
}

function woods(climate: Climate, chance: number, seed: number): string {
  // The same chance picks the size, from 0.4 to 0.58, and the kind of plant. In the sand, chances
  // above 0.6 are rocks, so trees there stay at or below about 0.41.
  const scale = 0.4 + chance * 0.18;
  if (climate === 'snow') return pine(scale, chance > 0.5 ? '#7fa3a0' : '#5c8c86', seed);
  if (climate === 'sand') return chance > 0.6 ? rock(0.5, '#c79a68', seed) : tree(scale * 0.8, '#b9a04c', seed);
  if (climate === 'hill') return chance > 0.7 ? bamboo(0.42, seed) : tree(scale, '#5f9e58', seed);
  return tree(scale, choose(['#7fae5a', '#8fb85c', '#e0a04c', '#f2b6c2', '#6fa552'], chance), seed);
}

function standing(): Mark[] {
  // One sequence serves everything that stands here. A draw that is added, removed or moved
  // changes all that comes after it.
  const next = dice('all under heaven');
  const marks: Mark[] = [];
  // Looks at everything placed so far, so fields keep away from mountains because those are made
  // before them.
  const isAlone = ({ 0: x, 1: y }: Point) => marks.every((mark) => Math.hypot(mark.x - x, mark.y - y) > 150);
  const crowd = (count: number, spread: number, room: number, make: (at: Point, i: number) => [number, string]) => {
    const [cx, cy] = [next() * size, next() * size];
    for (const i of range(count)) {
      // Crowds are twice as wide as they are deep: a spread of 200 reaches 200 to either side, but
      // 100 up or down.
      const place: Point = [cx + (next() - 0.5) * spread * 2, cy + (next() - 0.5) * spread];
      // Made before the place is checked, so a refused place uses up its draws as well. An empty
      // body means that nothing is to stand there.
      const [reach, body] = make(place, i);
      if (body && isFree(place, room)) marks.push({ x: place[0], y: place[1], reach, body: at(...place, body) });
    }
  };
  for (const _ of range(130)) {
    crowd(5, 200, 62, (place) => {
      const climate = climateAt(place);
      const scale = 0.62 + next() * 0.56;
      // At the greatest scale, 1.18, a mountain rises about 158 and spreads about 146 from its
      // foot, which 190 covers. The check for a pillar draws a number in the hills alone.
      return [190, at(0, 0, climate === 'hill' && next() > 0.4 ? pillar(next()) : mountain(climate, next()), scale)];
    });
  }
  for (const _ of range(110)) {
    crowd(2, 160, 50, (place) => {
      const climate = climateAt(place);
      if (climate === 'sand') return [90, dune];
      // Nothing grows in snow or within 150 of another mark. Dunes have returned before this and
      // may stand close together.
      return climate === 'snow' || !isAlone(place) ? [0, ''] : [110, field(next)];
    });
  }
  for (const patch of range(210)) {
    // Woods do not ask `isAlone`, so they may fill the gaps between mountains and around fields.
    crowd(8, 115, 12, (place, i) => [120, woods(climateAt(place), next(), patch * 7 + i)]);
  }
  // The sea has its ships.
  for (const y of [420, 1010, 1560, 2230, 2760]) {
    // Between 130 and 190 off the coast. Ships are added directly, without `isFree`.
    const x = coastAt(y) + 130 + next() * 60;
    marks.push({ x, y, reach: 130, body: at(x, y, boat, 0.62) });
  }
  // Whatever stands further south is painted later and covers what is behind it. `drawLand`
  // filters this list and so keeps the order.
  return marks.sort((a, b) => a.y - b.y);
}

/**
 * Needs a colour of six digits, to which two hexadecimal digits of alpha are added: '#e6c583' with
 * 'f2' starts as '#e6c583f2' and fades to '#e6c58300' at the rim, so patches have no hard edge.
 */
const wash = (x: number, y: number, rx: number, ry: number, colour: string, alpha: string) =>
  `<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="${rx.toFixed(0)}" ry="${ry.toFixed(0)}" fill="${glow(`${colour}${alpha}`, `${colour}${alpha}`, `${colour}00`)}"/>`;

const washes: Readonly<Record<Climate, readonly string[]>> = {
  snow: ['#ffffff', '#dbe6ec', '#c8d8dc'],
  sand: ['#f0d496', '#d8b06a', '#e8c888'],
  field: ['#cfdc8c', '#a9c878', '#e2d69a', '#bcd088'],
  hill: ['#9cc47c', '#7fb070', '#b8cf86'],
};

/** Around towns. */
const trodden: Readonly<Record<Climate, string>> = {
  snow: '#c9d3d6',
  sand: '#f2dca4',
  field: '#ecdcb0',
  hill: '#e0d8a0',
};

function soil(): string {
  // Has a sequence of its own, so changes to the soil do not move what stands on it.
  const next = dice('soil');
  // The snow ends in a see-through '#c6d494', the colour that `drawLand` lays under everything,
  // and so melts into the fields.
  const regions = [
    `<rect width="${size}" height="1000" fill="${down('#eef3f4', '#e4ecec', '#dfe8de', '#c6d49400')}"/>`,
    wash(120, 1230, 820, 640, '#e6c583', 'f2'),
    wash(1500, 2850, 2000, 800, '#93bd74', 'd0'),
  ];
  const patches = range(240).map(() => {
    const place: Point = [next() * size, next() * size];
    // The climate is that of the centre, while a patch reaches up to 300 sideways. Colours
    // therefore run over the borders between climates.
    const colour = choose(washes[climateAt(place)], next());
    return wash(...place, 110 + next() * 190, 56 + next() * 90, colour, '88');
  });
  return [...regions, ...patches].join('');
}

/** Wood across the water, wherever a road meets it. */
function bridges(road: readonly Point[]): string {
  const over = road.filter((point) => isWet(point, -2));
  if (over.length < 1) return '';
  // `filter` keeps the same point objects, so `indexOf` finds the first wet one by identity.
  const at = road.indexOf(over[0]!);
  // Takes one dry point on either side, so that the deck rests on the banks: with wet points 5 to
  // 7 it runs from 4 to 8. The wet points have to follow one another. `Math.max` keeps a road that
  // starts in the water from counting back from its end.
  const deck = path(road.slice(Math.max(0, at - 1), at + over.length + 1));
  return `<path d="${deck}" fill="none" ${line(44)}/><path d="${deck}" fill="none" ${line(35, '#b5763f')}/><path d="${deck}" fill="none" stroke="#7d4a24" stroke-width="35" stroke-dasharray="3 12"/><path d="${deck}" fill="none" ${line(21, '#d9a066')}/><path d="${deck}" fill="none" stroke="#a8743f" stroke-width="21" stroke-dasharray="2.500 12.500"/>`;
}

/**
 * Uses `shore`, which is declared after it; that works because `sea` is first called when a
 * picture is drawn. A greater `away` moves the whole shape east, for deeper water.
 */
const sea = (away: number, colour: string) =>
  `<path d="${path(shore)}L3300 3200L3300 -100z" fill="${colour}" transform="translate(${away} 0)"/>`;

/**
 * From y -50 to 3100 in steps of 50, so the line starts above the upper edge.
 */
const shore = range(64).map((i): Point => [coastAt(i * 50 - 50), i * 50 - 50]);

/** Shallow water is as light as the rivers that come into it. */
function waterways(): string {
  const beach = path(shore);
  // Rivers end where they pass the coast by `away`; a negative number ends them inland.
  const upTo = (away: number) => rivers.map((river) => path(river.filter(([x, y]) => x < coastAt(y) + away)));
  const waves = (away: string, width: number, dashes: string, alpha: number) =>
    `fill="none" stroke="#ffffff" stroke-width="${width}" stroke-linecap="round" stroke-dasharray="${dashes}" stroke-opacity="${alpha}" transform="translate(${away})"`;
  // Later strokes cover earlier ones: banks first, then dark outlines, then water. Rivers of width
  // 93 are painted after the sea, in its colour and 20 beyond the coast, which hides the outline
  // across their mouths.
  return [
    ...upTo(0).map((river) => `<path d="${river}" fill="none" ${line(128, '#efe2b4')}/>`),
    `<path d="${beach}" fill="none" ${line(74, '#f2e4b2')}/>`,
    ...upTo(0).map((river) => `<path d="${river}" fill="none" ${line(104, '#3f7f9a')}/>`),
    `<path d="${beach}" fill="none" ${line(10, '#3f7f9a')}/>`,
    sea(0, '#74bcd6'),
    ...upTo(20).map((river) => `<path d="${river}" fill="none" ${line(93, '#74bcd6')}/>`),
    ...upTo(-70).map((river) => `<path d="${river}" fill="none" ${line(46, '#8fcfe2')}/>`),
    sea(110, '#64b0cd'),
    sea(210, '#549fc0'),
    `<path d="${beach}" ${waves('20 0', 6, '70 60', 0.8)}/><path d="${beach}" ${waves('64 0', 5, '60 110', 0.6)}/><path d="${beach}" ${waves('150 0', 4, '40 160', 0.5)}/>`,
    ...upTo(-40).map((river) => `<path d="${river}" ${waves('0 -20', 4, '46 90', 0.7)}/>`),
    ...upTo(-60).map((river) => `<path d="${river}" ${waves('30 18', 4, '30 120', 0.6)}/>`),
  ].join('');
}

function greatWall(): string {
  const crest = path(wall);
  // Every eighth point bears a tower, beginning with the fifth: 4, 12, 20 and so on, counted from
  // 0.
  const towers = wall
    .filter((_, i) => i % 8 === 4)
    .map(([x, y]) =>
      at(
        x,
        y + 16,
        `<path d="M-21 4 V-44 H21 V4z" fill="${down('#e0d2b4', '#a8967a')}" ${line(4)}/><path d="M-25 -44 v-13 h10 v7 h10 v-7 h10 v7 h10 v-7 h10 v13z" fill="#d2c2a2" ${line(3.6)}/><path d="M-6 -12 v-12 q6 -8 12 0 v12z" fill="#5b3524"/>`,
      ),
    );
  // The same line, ever narrower: the outline of 36, the stones of 28 with their joints, and the
  // light walk of 12. Towers come last to stand on it.
  return `<path d="${crest}" fill="none" ${line(36)}/><path d="${crest}" fill="none" ${line(28, '#c2b193')}/><path d="${crest}" fill="none" stroke="#8f7f66" stroke-width="28" stroke-dasharray="3 17"/><path d="${crest}" fill="none" ${line(12, '#e6dabc')}/>${towers.join('')}`;
}

/**
 * Made with the first picture and then kept, so that the small map and all tiles show the same
 * land.
 */
let land: { ground: string; marks: readonly Mark[] } | undefined;

function makeLand() {
  // The order is what covers what. All roads get their wide edge before any gets its light middle,
  // so crossings stay open. Water then cuts the roads, and bridges lead them over it.
  const ground = [
    soil(),
    ...Object.values(towns).map(({ x, y }) => wash(x, y + 20, 190, 120, trodden[climateAt([x, y])], 'e0')),
    ...roads.map((road) => `<path d="${path(road)}" fill="none" ${line(32, '#b99c62')}/>`),
    ...roads.map((road) => `<path d="${path(road)}" fill="none" ${line(23, '#f0e2ba')}/>`),
    waterways(),
    ...roads.map(bridges),
    greatWall(),
  ].join('');
  return { ground, marks: standing() };
}

/** The part that begins at x, y. */
function drawLand(width: number, height: number, x: number, y: number, scale = 1): string {
  land ??= makeLand();
  // The far corner in units of the land: a tile of 500 that begins at 1000 ends at 1500, while the
  // small map at scale 0.1 reaches the whole size.
  const [right, bottom] = [x + width / scale, y + height / scale];
  // Leaves out what cannot reach into this part. The ground is not filtered and goes whole into
  // each picture.
  const seen = land.marks.filter(
    (mark) =>
      mark.x > x - mark.reach && mark.x < right + mark.reach && mark.y > y - mark.reach && mark.y < bottom + mark.reach,
  );
  const body = `${land.ground}${seen.map((mark) => mark.body).join('')}`;
  // The renderer ends over whole shapes that are see-through and lie outside of the picture.
  const inked = body.replace(/ opacity="([.\d]+)"/g, ' fill-opacity="$1" stroke-opacity="$1"');
  // The move is applied before the scale, so x and y are in units of the land: in a tile that
  // begins at 1000, a point at 1200 is drawn at 200.
  return `<rect width="${width}" height="${height}" fill="#c6d494"/><g transform="scale(${scale}) translate(${-x} ${-y})">${inked}</g>`;
}

const folder = `res/map/${id}` as const;
const tiles = range(size / TILE);

/**
 * One small map at a tenth of the size, and the tiles, named by row before column: 2_3.jpg begins
 * at x 1500 and y 1000.
 */
export const pictures: Pictures = {
  [`${folder}/${id}.jpg`]: picture(size / 10, size / 10, (width, height) => drawLand(width, height, 0, 0, 0.1)),
  ...Object.fromEntries(
    tiles.flatMap((row) =>
      tiles.map((column) => [
        `${folder}/${row}_${column}.jpg`,
        picture(TILE, TILE, (width, height) => drawLand(width, height, column * TILE, row * TILE)),
      ]),
    ),
  ),
};

export const files = {
  /** The size of the map, as its viewer reads it. */
  [`${folder}/${id}.dat`]() {
    // Three numbers of four bytes. The first stays 0, and the two sizes follow with the high byte
    // first, as `setInt32` writes them unless told otherwise.
    const numbers = new DataView(new ArrayBuffer(12));
    numbers.setInt32(4, size);
    numbers.setInt32(8, size);
    return new Uint8Array(numbers.buffer);
  },
};
