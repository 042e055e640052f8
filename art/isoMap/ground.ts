// The ground of a map as one painting, cut along its cells.
import { type Drawing, picture } from '../rules/rule';
import { at, dice, down, inside, line, mix, range, tint } from '../svg';
import { flat, HALF_HEIGHT, HALF_WIDTH } from './iso';
import type { Cell, Plan, Terrain } from './plan';

export interface Ground {
  /** What grows there, from its light to its dark parts. */
  land: string;
  light: string;
  /**
   * Besides its patches, it colours the outermost rim of water and is mixed into that of roads.
   */
  dark: string;
  road: string;
  paved: string;
  water: string;
  /** Where the map ends, its earth is seen. */
  earth: string;
  /** Small things that lie or grow here and there, each on its 0,0. */
  sprinkled: readonly ((next: () => number) => string)[];
  /** How many of them a cell has. */
  density?: number;
}

/** Around each picture. */
export const EDGE = 5;
/** Neighbours cover each other a little, so that no gap can be seen. */
const OVERLAP = 1.6;
/**
 * The margin has to hold the overlap: the cut in groundOf goes 3.2 beyond the cell to the left and
 * right, and 1.6 above and below.
 */
const TILE = { width: 2 * HALF_WIDTH + 2 * EDGE, height: 2 * HALF_HEIGHT + 2 * EDGE };
/**
 * Extra height for cells where the map ends. The torn lower edge uses at most 0.98 of it, so it
 * stays inside the picture.
 */
const CLIFF = 74;

const key = ({ col, row }: Cell) => `${col}/${row}`;
/**
 * A square of cells with the given one in its middle: 9 of them for 1, 25 for 2. Some may lie
 * outside of the map.
 */
const near = ({ col, row }: Cell, far = 1): Cell[] =>
  range(2 * far + 1).flatMap((x) => range(2 * far + 1).map((y) => ({ col: col + x - far, row: row + y - far })));

/** Everything winds a little. */
const bent = (cell: Cell) => {
  // Moves the point of a cell by up to 0.11 of a cell. The dice are named after the cell and not
  // after the picture being painted, so that a line can go on at the same point in the next
  // picture.
  const next = dice(`bend ${key(cell)}`);
  return [cell.col + (next() - 0.5) * 0.22, cell.row + (next() - 0.5) * 0.22] as const;
};

/** Lines from cell to cell where something goes on, and squares where it lies on all sides. */
function course(isThere: (cell: Cell) => boolean, around: Cell): string {
  const point = (cell: Cell) =>
    bent(cell)
      .map((value) => value.toFixed(2))
      .join(' ');
  // Starts from the neighbours too, because their lines run into this cell.
  return near(around)
    .filter(isThere)
    .map((cell) => {
      // Looks ahead to three neighbours; links to those behind are drawn from their side, so none
      // comes twice. The h0 gives a lonely cell its dot, since round caps show even on a line
      // without length.
      const { col, row } = cell;
      const right = { col: col + 1, row };
      const left = { col, row: row + 1 };
      const below = { col: col + 1, row: row + 1 };
      // Four cells in a square would keep a hole in their middle if there were just lines between
      // them; the closed shape fills it.
      const isWide = [right, left, below].every(isThere);
      return [
        `M${point(cell)}h0`,
        isThere(right) ? `M${point(cell)}L${point(right)}` : '',
        isThere(left) ? `M${point(cell)}L${point(left)}` : '',
        isWide ? `M${point(cell)}L${point(right)}L${point(below)}L${point(left)}z` : '',
      ].join('');
    })
    .join('');
}

/** The renderer ends over groups outside of a picture, and whatever has an opacity of its own is one. */
const stroke = (d: string, width: number, colour: string) =>
  `<path d="${d}" fill="${colour}" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * A patch can reach 1.45 cells from the middle of its own cell, well into others, so those of the
 * cells around are painted as well. It uses fill-opacity because an opacity of its own would make
 * it a group.
 */
function patches({ light, dark }: Ground, around: Cell): string {
  return near(around, 2)
    .map((cell) => {
      const next = dice(`patch ${key(cell)}`);
      const [col, row] = [cell.col + next() - 0.5, cell.row + next() - 0.5];
      const size = 0.35 + next() * 0.6;
      return `<ellipse cx="${col.toFixed(2)}" cy="${row.toFixed(2)}" rx="${size.toFixed(2)}" ry="${(size * (0.6 + next() * 0.4)).toFixed(2)}" fill="${next() < 0.5 ? light : dark}" fill-opacity="${(0.25 + next() * 0.3).toFixed(2)}"/>`;
    })
    .join('');
}

/**
 * Nine slabs for a cell, three by three. Each is 0.03 smaller than its third, and the darker
 * ground that painting laid before shows through as joints. Slab 5 is in the last column of the
 * middle row. Shades vary from about -0.1 to +0.12.
 */
function slabs(cells: readonly Cell[], colour: string): string {
  return cells
    .map(({ col, row }) => {
      const next = dice(`slab ${col}/${row}`);
      const size = 1 / 3;
      return range(9)
        .map((i) => {
          const x = col - 0.5 + (i % 3) * size;
          const y = row - 0.5 + Math.floor(i / 3) * size;
          return `<rect x="${(x + 0.015).toFixed(3)}" y="${(y + 0.015).toFixed(3)}" width="${(size - 0.03).toFixed(3)}" height="${(size - 0.03).toFixed(3)}" rx=".04" fill="${tint(colour, (next() - 0.45) * 0.22)}"/>`;
        })
        .join('');
    })
    .join('');
}

/**
 * Painted after the water, which runs on below, as a bridge counts as wet. It runs along the
 * columns if there is open ground, road, yard or bridge on one of those two sides, and otherwise
 * along the rows.
 */
function deck(plan: Plan, cell: Cell): string {
  const goesRight = [-1, 1].some(
    (step) => '=,_.'.includes(plan.terrainAt(cell.col + step, cell.row)) && plan.isOpen(cell.col + step, cell.row),
  );
  const { col, row } = cell;
  const boards = range(7).map((i) => {
    // Seven boards share the length: they start every 0.143 and are 0.125 wide, so a narrow gap
    // stays between them.
    const along = -0.5 + (i + 0.06) / 7;
    const board = goesRight ? [col + along, row - 0.34, 0.125, 0.68] : [col - 0.34, row + along, 0.68, 0.125];
    const [x, y, width, height] = board.map((value) => value.toFixed(3));
    return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx=".02" fill="${i % 2 ? '#b98552' : '#a8743f'}" stroke="#4a2a18" stroke-width=".025"/>`;
  });
  const rails = [-0.36, 0.36].map((aside) =>
    goesRight ? `M${col - 0.5} ${row + aside}h1` : `M${col + aside} ${row - 0.5}v1`,
  );
  // The rails are drawn twice, a dark line of 0.13 and a lighter one of 0.07 on it, which gives
  // them an outline.
  return `${boards.join('')}<path d="${rails.join('')}" fill="none" stroke="#3b2118" stroke-width=".13"/><path d="${rails.join('')}" fill="none" stroke="#8a5530" stroke-width=".07"/>`;
}

/**
 * One course is stroked again and again, from wide to narrow, so that each stroke leaves a rim of
 * the one before. From 1.04 down to 0.78 that makes a bank of 0.13 on both sides. In another order
 * the wide strokes would hide the narrow ones.
 */
function water(isWet: (cell: Cell) => boolean, around: Cell, { water: colour, earth, dark }: Ground): string {
  const d = course(isWet, around);
  if (!d) return '';
  const ripples = near(around)
    .filter(isWet)
    .map(({ col, row }) => {
      const next = dice(`ripple ${col}/${row}`);
      return range(3)
        .map(() => {
          const [x, y] = [col + (next() - 0.5) * 0.6, row + (next() - 0.5) * 0.6];
          return `M${x.toFixed(2)} ${y.toFixed(2)}l.16 -.16`;
        })
        .join('');
    })
    .join('');
  return [
    stroke(d, 1.04, dark),
    stroke(d, 0.98, tint(earth, 0.1)),
    stroke(d, 0.9, tint(earth, -0.25)),
    stroke(d, 0.84, tint(colour, 0.45)),
    stroke(d, 0.78, colour),
    stroke(d, 0.46, tint(colour, -0.08)),
    `<path d="${ripples}" fill="none" stroke="#fff" stroke-width=".035" stroke-linecap="round" stroke-opacity=".5"/>`,
  ].join('');
}

/**
 * Density may be a fraction: 1.5 gives one thing or two, about equally often, while 2 gives two.
 * Only open ground gets them, not roads, yards or water.
 */
function sprinkle(plan: Plan, { sprinkled, density = 2 }: Ground, around: Cell): string {
  const spots = near(around)
    .filter(({ col, row }) => plan.terrainAt(col, row) === '.')
    .flatMap((cell) => {
      const next = dice(`small ${key(cell)}`);
      return range(Math.floor(density + next())).map(() => {
        const [col, row] = [cell.col + (next() - 0.5) * 0.9, cell.row + (next() - 0.5) * 0.9];
        const thing = sprinkled[Math.floor(next() * sprinkled.length)]!;
        // Turned into pixels here, because these things are painted outside of flat and so keep
        // their upright shape. The thing goes on with the same dice, so what it takes from them
        // changes the ones that follow in its cell.
        return { x: HALF_WIDTH * (col - row), y: HALF_HEIGHT * (col + row), body: thing(next) };
      });
    });
  // Things further down are nearer to the viewer and have to cover those behind them.
  return spots
    .sort((a, b) => a.y - b.y)
    .map(({ x, y, body }) => at(x, y, body))
    .join('');
}

/** What lies around a cell, painted in the measures of the whole map: its first cell is at 0,0. */
function painting(plan: Plan, ground: Ground, cell: Cell): string {
  // Makes a test for cells out of a list of terrains, to be handed to filter, some and course.
  const isOf =
    (...terrains: Terrain[]) =>
    ({ col, row }: Cell) =>
      terrains.includes(plan.terrainAt(col, row));
  // Rivers run on over the edge of the map.
  const isWet = (one: Cell) => isOf('~', '=')(one) || (isOf(' ')(one) && near(one).some(isOf('~')));
  const { land, road, paved } = ground;
  // Empty when there is no road around; the strokes below then give empty texts too.
  const ways = course(isOf(','), cell);
  const yard = near(cell).filter(isOf('_'));
  // The land is a square of four by four cells with this cell in its middle, larger than what the
  // cut in groundOf leaves. On it follow patches, roads, water, yards and bridges, so later ones
  // cover earlier ones where they meet.
  const [x, y] = [cell.col - 2, cell.row - 2];
  return [
    flat(
      [
        `<rect x="${x}" y="${y}" width="4" height="4" fill="${land}"/>`,
        patches(ground, cell),
        ways && stroke(ways, 0.86, mix(land, ground.dark, 0.6)),
        ways && stroke(ways, 0.78, tint(road, -0.22)),
        ways && stroke(ways, 0.7, road),
        ways && stroke(ways, 0.34, tint(road, 0.09)),
        water(isWet, cell, ground),
        yard
          .map(
            ({ col, row }) =>
              `<rect x="${col - 0.53}" y="${row - 0.53}" width="1.06" height="1.06" fill="${tint(paved, -0.42)}"/>`,
          )
          .join(''),
        slabs(yard, paved),
        near(cell)
          .filter(isOf('='))
          .map((one) => deck(plan, one))
          .join(''),
      ].join(''),
    ),
    sprinkle(plan, ground, cell),
  ].join('');
}

function cliffs(plan: Plan, { earth }: Ground, { col, row }: Cell): string {
  const middle = EDGE + HALF_WIDTH;
  const [top, low] = [EDGE + HALF_HEIGHT, EDGE + 2 * HALF_HEIGHT];
  // One side of the cell, -1 for the left and 1 for the right. Its lower edge goes in five points
  // from the outer corner to the middle, each between 0.62 and 0.98 of CLIFF below the cell's own
  // edge, so 46 to 72.5.
  const wall = (side: 1 | -1, isThere: boolean) => {
    if (!isThere) return '';
    const next = dice(`cliff ${side} ${col}/${row}`);
    const out = middle + side * HALF_WIDTH;
    const steps = range(5).map((i) => {
      const share = i / 4;
      return `${(out + (middle - out) * share).toFixed(1)} ${(top + (low - top) * share + CLIFF * (0.62 + next() * 0.36)).toFixed(1)}`;
    });
    // The right wall is darker, as if the light came from the left.
    const colour = side < 0 ? earth : tint(earth, -0.3);
    const shape = `M${out} ${top}L${steps.join('L')}L${middle} ${low}z`;
    const strata = range(3).map((i) => {
      const y = 14 + i * 17 + next() * 6;
      return `M${out} ${top + y}L${middle} ${low + y}`;
    });
    // Alpha digits are appended to the last two colours, so tint has to give six hex digits there.
    // The wall fades out downwards. Strata can reach deeper than the torn edge, so they are cut to
    // its shape.
    return `<path d="${shape}" fill="${down(tint(colour, 0.12), colour, `${tint(colour, -0.2)}ff`, `${tint(colour, -0.35)}00`)}"/>${inside(`<path d="${shape}"/>`, `<path d="${strata.join('')}" fill="none" ${line(3, tint(colour, -0.28))} stroke-opacity=".5"/>`)}`;
  };
  const isEnd = (x: number, y: number) => plan.terrainAt(x, y) === ' ';
  return wall(-1, isEnd(col, row + 1)) + wall(1, isEnd(col + 1, row));
}

/** The picture of one cell; below the edge of the map it is higher. */
export function groundOf(plan: Plan, ground: Ground, cell: Cell): Drawing {
  const { col, row } = cell;
  // Asks for the same two neighbours as cliffs does. The two tests have to agree, or a wall would
  // be drawn into a picture without room for it.
  const isEdge = [plan.terrainAt(col, row + 1), plan.terrainAt(col + 1, row)].includes(' ');
  const [x, y] = [EDGE + HALF_WIDTH, EDGE + HALF_HEIGHT];
  const [wide, high] = [HALF_WIDTH + 2 * OVERLAP, HALF_HEIGHT + OVERLAP];
  const diamond = `<path d="M${x - wide} ${y}L${x} ${y - high}L${x + wide} ${y}L${x} ${y + high}z"/>`;
  // The painting is in the measures of the map, so it is moved until this cell's middle lies at x,
  // y: for cell 3/1 by 2 half widths and 4 half heights. The cliffs come first, so that the
  // ground, which is cut a little larger, covers their upper edge.
  return picture(TILE.width, TILE.height + (isEdge ? CLIFF : 0), () =>
    [
      cliffs(plan, ground, cell),
      inside(diamond, at(x - HALF_WIDTH * (col - row), y - HALF_HEIGHT * (col + row), painting(plan, ground, cell))),
    ].join(''),
  );
}
