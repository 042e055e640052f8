// What stands on maps again and again. Each gives something for `things: { t: trees(['#7fb04e', '#93bd58']) }`.
import { circle, cloud } from '../kit/shapes';
import { bamboo, flag, pine, rock, tent, tree } from '../scenery/parts';
import { across, at, choose, down, glow, line, range, tint } from '../svg';
import type { Standing } from './index';
import { block, courses, type IsoHouse, isoHouse } from './iso';

/**
 * Without `below`, undefined is passed on and the default of 40 in `made` takes its place. `looks`
 * limits the pictures for a sign: the dice are seeded with sign and look, not with the cell, so
 * six looks give at most six pictures however many cells show that sign.
 */
const many = (looks: number, width: number, above: number, draw: Standing['draw'], below?: number): Standing => ({
  looks,
  width,
  above,
  below,
  draw,
});

/** Round trees in these colours. */
export const trees = (colours: readonly string[], size = 1.3): Standing =>
  many(6, 170 * size, 165 * size, ({ next }) =>
    tree(size * (0.92 + next() * 0.16), choose(colours, next()), Math.floor(next() * 99)),
  );

export const pines = (colours: readonly string[], size = 1.35, snow = ''): Standing =>
  many(5, 120 * size, 165 * size, ({ next }) => {
    // The order in which numbers are drawn matters: this seed takes the first and the colour the
    // second. Swapping the two lines would change the pines on existing maps.
    const seed = Math.floor(next() * 99);
    const body = pine(size, choose(colours, next()), seed);
    // Without a snow colour the plain pine is finished.
    if (!snow) return body;
    // On every tier of branches.
    const caps = range(4).map((i) => {
      // Each cap lies higher and is narrower than the one before: from y -63 and 34 to each side
      // for the first, to y -138 and 16 for the fourth.
      const [y, wide] = [-46 - i * 25 - 17, 34 - i * 6];
      return `<path d="M${-wide} ${y + 9} Q${-wide * 0.6} ${y - 9} 0 ${y - 11} Q${wide * 0.6} ${y - 9} ${wide} ${y + 9} Q${wide * 0.5} ${y + 2} ${wide * 0.2} ${y + 9} Q${-wide * 0.2} ${y + 1} ${-wide * 0.5} ${y + 9} Q${-wide * 0.8} ${y + 3} ${-wide} ${y + 9}z" fill="${snow}" ${line(2.4)}/>`;
    });
    // The caps are measured for a pine of size 1, so they are scaled here, while `pine` is given
    // the size itself.
    return body + at(0, 0, caps.join(''), size);
  });

export const bamboos = (size = 0.9): Standing =>
  many(3, 150 * size, 215 * size, ({ next }) => bamboo(size, Math.floor(next() * 99)));

export const rocks = (colour: string, size = 1.2, snow = ''): Standing =>
  many(4, 110 * size, 80 * size, ({ next }) => {
    // Three numbers are drawn in this order: one for a size within a tenth of the given one, one
    // for a tint between -0.08 and 0.08, and one for the seed.
    const body = rock(size * (0.9 + next() * 0.2), tint(colour, (next() - 0.5) * 0.16), Math.floor(next() * 70));
    return snow
      ? `${body}${at(0, 0, `<path d="M-32 -22 L-10 -43 L16 -42 L34 -16 Q24 -20 18 -28 Q8 -22 -2 -32 Q-14 -24 -32 -22z" fill="${snow}" ${line(2.6)}/>`, size)}`
      : body;
  });

/** It takes up the cells behind the one that it stands on as well: write `x` there. */
export const houses = (how: Partial<IsoHouse> & Pick<IsoHouse, 'wall' | 'tiles'>): Standing => {
  // Spread last, `how` wins over these measures. The size of the picture below comes from the
  // result, so a longer or higher house gets more room.
  const plan = { long: 1.8, deep: 1.7, walls: 62, roof: 66, ...how };
  // With the default measures the width is 126 * 3.5 * 0.62 + 90 = 363.42 and the height above the
  // foot 245.8. `made` rounds these up to 364 and 246, and adds the 50 below for a picture 296
  // high.
  return many(
    1,
    126 * (plan.long + plan.deep) * 0.62 + 90,
    60 + plan.walls + plan.roof + 34 * plan.deep,
    () => isoHouse(plan),
    50,
  );
};

/**
 * One look and no use of the dice: all cells with this sign share one picture.
 */
export const tents = (colour: string, size = 0.95): Standing =>
  many(1, 200 * size, 120 * size, () => tent(colour, size));

export const flags = (colour: string, mark = ''): Standing => many(1, 240, 180, () => flag(colour, mark, 160));

/** An iron basket with fire in it, which lights up what is around. */
export const braziers = (halo = '#ffcf6a'): Standing =>
  many(1, 220, 170, () =>
    [
      circle(0, -62, 100, glow(`${halo}77`, `${halo}2a`, `${halo}00`)),
      `<path d="M-14 2 L0 -48 L14 2 M-11 -14 H11" fill="none" ${line(9)}/><path d="M-14 2 L0 -48 L14 2 M-11 -14 H11" fill="none" ${line(4, '#7a5a4a')}/>`,
      `<path d="M-21 -52 H21 L14 -35 H-14z" fill="${down('#8a7a70', '#4b403a')}" ${line(3.4)}/>`,
      `<path d="M0 -98 q19 20 13 35 q-4 14 -13 14 q-12 0 -14 -14 q0 -10 6 -14 q0 8 4 8 q-4 -16 4 -29z" fill="${down('#fff0a0', '#f8a03a', '#e8502a')}" ${line(3)}/>`,
    ].join(''),
  );

interface Rampart {
  /**
   * In pixels, like the heights of blocks.
   */
  high: number;
  /** Of its thickness, in cells. */
  thick: number;
  colour: string;
  /**
   * Left out, it reaches `block` as undefined, and the default there lightens `colour` instead.
   */
  top?: string;
  /** On its sides, from the lower left corner of each. */
  side?: (width: number) => string;
  /** On the top of what stands at corners and ends. */
  post?: (high: number) => string;
}

/** Goes on from cell to cell wherever its sign does. */
export function rampart({ high, thick, colour, top, side, post }: Rampart): Standing {
  // Arms are centred on the lines through the middle of the cell, so they reach this far to either
  // side of it.
  const half = thick / 2;
  // The extra 90 is room for posts and for what `side` draws above the upper edge. The tower of
  // `wallOf` is 122 high and its rear corner lies about 26 further up, which fits into 96 + 90 =
  // 186.
  return {
    isJoined: true,
    width: 160,
    above: high + 90,
    draw({ joins: { before, after, above, below } }) {
      // An arm runs from the edge of the cell, 0.5 from its middle, across the whole central
      // square. Arms of neighbours therefore meet at the edge, and those within one cell overlap
      // without a gap.
      const arm = (from: readonly [number, number], to: readonly [number, number]) =>
        block({ from, to, high, colour, top, left: side, right: side });
      // Only a wall that passes straight through goes without a post. Corners, ends, crossings and
      // a single cell with no neighbour of its sign get one.
      const isStraight = (before && after && !above && !below) || (above && below && !before && !after);
      // Painted from back to front: first the arms to the upper left and upper right, then those
      // towards the viewer, and the post over all of them. The central square is drawn by itself
      // only if neither rear arm has covered it, so a lone cell still shows a block.
      return [
        before ? arm([-0.5, -half], [half, half]) : '',
        above ? arm([-half, -0.5], [half, half]) : '',
        before || above ? '' : arm([-half, -half], [half, half]),
        after ? arm([-half, -half], [0.5, half]) : '',
        below ? arm([-half, -half], [half, 0.5]) : '',
        isStraight || !post ? '' : post(high),
      ].join('');
    },
  };
}

/** Sharpened logs side by side. */
export const palisade = (colour = '#9a6636'): Standing =>
  rampart({
    high: 48,
    thick: 0.16,
    colour: tint(colour, -0.3),
    top: tint(colour, -0.3),
    // A side of 0.58 cells is 36.54 pixels wide and gets four logs; the narrow end, about 10 wide,
    // gets one. At least one is drawn however short the side is.
    side: (width) =>
      range(Math.max(1, Math.round(width / 10)))
        .map((i, _, all) => {
          // Dividing the real width by the rounded count makes the logs fill the side exactly
          // instead of stopping short or running over.
          const step = width / all.length;
          const x = (i + 0.5) * step;
          // A little under half a step, which leaves a narrow gap where the darker block shows
          // between the logs.
          const r = step * 0.46;
          return `<path d="M${(x - r).toFixed(1)} 2 V-56 L${x.toFixed(1)} -74 L${(x + r).toFixed(1)} -56 V2z" fill="${across(tint(colour, 0.25), colour, tint(colour, -0.3))}" ${line(2.4)}/>`;
        })
        .join(''),
  });

/** A wall of stone with teeth, and a tower wherever it turns. */
export const wallOf = (colour: string, snow = ''): Standing => {
  // Wall, teeth and tower all take their height from here, so they have to change together.
  const high = 96;
  // One tooth for about 24 pixels: an arm of 0.78 cells is 49.14 wide and gets two, each 62% of
  // its step of 24.57. They start 2 below the upper edge of the wall, so that no gap opens there.
  const teeth = (width: number) =>
    range(Math.max(1, Math.round(width / 24)))
      .map((i, _, all) => {
        const step = width / all.length;
        return `<path d="M${(i * step + step * 0.16).toFixed(1)} ${-high + 2} v-17 h${(step * 0.62).toFixed(1)} v17" fill="${tint(colour, 0.1)}" ${line(2.8)}/>`;
      })
      .join('');
  return rampart({
    high,
    thick: 0.56,
    colour,
    top: snow || tint(colour, 0.3),
    side: (width) => courses(high, 17, tint(colour, -0.3))(width) + teeth(width),
    // It stands on the ground rather than on the wall and ignores the height it is given. At 0.84
    // of a cell it is wider than the wall of 0.56, so it encloses the joint. The courses get the
    // tower's own height, which makes seven rows instead of the wall's five.
    post: () =>
      block({
        from: [-0.42, -0.42],
        to: [0.42, 0.42],
        high: high + 26,
        colour: tint(colour, 0.04),
        top: snow || tint(colour, 0.34),
        left: courses(high + 26, 17, tint(colour, -0.3)),
        right: courses(high + 26, 17, tint(colour, -0.3)),
      }),
  });
};

/** Clouds beside the map, which floats on them: `' ': billows('#ffffff')` */
export const billows = (colour: string): Standing =>
  many(6, 320, 110, ({ next }) => {
    // `at` enlarges the lines of a cloud too, so their width is divided by the size first: 2 comes
    // out as 2 whether the puff is large or small.
    const puff = (x: number, size: number) => at(x, -50 * size, cloud(colour, tint(colour, -0.14), 2 / size), size);
    // Between 1 and 1.9. The large puff moves further left as it grows, and a smaller one of 0.5
    // to 0.9 is painted over it.
    const size = 1 + next() * 0.9;
    return puff(-60 * size + 30 - next() * 60, size) + puff(-130 + next() * 160, 0.5 + next() * 0.4);
  });
