// Rooms. The floor begins at the horizon.
import { solid } from '../glyphs';
import { circle, goldDown, star, woodDown } from '../kit/shapes';
import { across, at, choose, dice, down, glow, inside, line, range, tint } from '../svg';
import { anvil, barrel, cell, censer, crate, dais, desk, furnace, hanging, shelf, weaponRack } from './furniture';
import { lights } from './lights';
import { bamboo, lantern, mountains, torch } from './parts';
import { type Place, type Standing, stand, type View } from './view';

/**
 * Readonly, so the `as const` tuples of the stone looks can be used as a Look too.
 */
type Colours = readonly string[];
/**
 * The two optional parts work as switches. Without `column`, room draws neither columns nor the
 * beam under the ceiling; without `carpet`, the bare floor shows.
 */
interface Look {
  /**
   * Shaded from top to bottom. A stone wall also takes its block colour from the second entry, so
   * it needs at least two.
   */
  wall: Colours;
  /**
   * The first colour, darkened, also draws the joints between the boards.
   */
  floor: Colours;
  column?: Colours;
  carpet?: Colours;
  /** What the wall is made of. */
  of: 'paper' | 'stone';
}

const red = ['#e0614a', '#b93424', '#6e1a10'];
/**
 * Keyed by the tones a View may ask for, so a tone added there will not compile until it has a
 * look here. Every look here has columns, and altar relies on that.
 */
const looks: Record<NonNullable<View['tone']>, Look> = {
  red: {
    column: red,
    wall: ['#3b1a14', '#7a3322', '#9a4a2c'],
    carpet: ['#8b2113', '#c8402f', '#d9523c'],
    floor: ['#8f5236', '#b5744a', '#d39a62'],
    of: 'paper',
  },
  jade: {
    column: ['#4fae8c', '#2f7a5e', '#174535'],
    wall: ['#12302a', '#245a4c', '#3f8570'],
    carpet: ['#1d5a48', '#2f8a6c', '#45a684'],
    floor: ['#8a8070', '#b5a994', '#d8ccb4'],
    of: 'paper',
  },
  blue: {
    column: ['#6f8fd0', '#3f5ca0', '#20305c'],
    wall: ['#161f42', '#2b3c74', '#4a62a4'],
    carpet: ['#24407c', '#3a62b0', '#5580cc'],
    floor: ['#6f7488', '#969cb2', '#bcc2d4'],
    of: 'paper',
  },
  gold: {
    column: ['#f3cf72', '#c98f2c', '#7c4f14'],
    wall: ['#4a2a14', '#8a5a26', '#b9853c'],
    carpet: ['#8b2113', '#c8402f', '#d9523c'],
    floor: ['#a8764a', '#c99a66', '#e4c08c'],
    of: 'paper',
  },
  purple: {
    column: ['#a882d8', '#6f4aa8', '#3a2262'],
    wall: ['#221238', '#452a6c', '#6a479a'],
    carpet: ['#4a2a80', '#6f48b0', '#8f66cc'],
    floor: ['#75688c', '#9a8cb4', '#beb2d2'],
    of: 'paper',
  },
};
/** Banners stand out from the walls behind them. */
const bannerTones = { red: 'blue', jade: 'red', blue: 'gold', gold: 'jade', purple: 'gold' } as const;
/**
 * Object.keys gives plain strings, hence the cast. Taking the list from `looks` puts a new tone
 * among the seeded picks by itself.
 */
const tones = Object.keys(looks) as (keyof typeof looks)[];
/**
 * A tone named in the view wins; otherwise the first roll of the seed picks one.
 */
const toneOf = ({ tone, seed }: View) => tone ?? choose(tones, dice(seed)());

/**
 * Panels repeat every 70 units: 54 of paper and a gap of 16. The bars cut each into nine equal
 * panes, 18 wide and 0.22 of the wall high. Rounding up lets the last panel run past the right
 * edge: at a width of 720 there are 11, and the last begins at 708.
 */
const paperWall = (w: number, y: number) =>
  range(Math.ceil(w / 70))
    .map(
      (i) =>
        `<rect x="${i * 70 + 8}" y="${y * 0.2}" width="54" height="${y * 0.66}" rx="3" fill="${down('#ffd98a', '#e8a04a')}" opacity=".5" ${line(3, '#5d2618')}/><path d="M${i * 70 + 26} ${y * 0.2} v${y * 0.66} M${i * 70 + 44} ${y * 0.2} v${y * 0.66} M${i * 70 + 8} ${y * 0.42} h54 M${i * 70 + 8} ${y * 0.64} h54" ${line(2.4, '#5d2618')}/>`,
    )
    .join('');

/**
 * Lays blocks twice as wide as they are high, in rows from the ceiling down. The last row may
 * reach below the horizon, which does not show because room paints the floor afterwards.
 */
function stoneWall(w: number, y: number, colour: string, seed: number): string {
  const next = dice(seed);
  // About eleven rows, but no block lower than 26. A wall of 550 gets rows of 50; a wall of 200
  // gets eight rows of 26, which end at 208.
  const high = Math.max(26, y / 11);
  return range(Math.ceil(y / high))
    .map((r) =>
      range(Math.ceil(w / (high * 2)) + 1)
        .map((c) => {
          // Odd rows move left by half a block, so that the upright joints do not line up. That is
          // why there is one more column than the width needs: with blocks 100 wide on a wall of
          // 800, eight would end at 750 in an odd row, and the ninth closes the gap.
          const x = (c - (r % 2) / 2) * high * 2;
          // A roll from 0 to 1 becomes a change of at most 0.08 lighter or darker, enough to tell
          // the blocks apart.
          const shade = tint(colour, (next() - 0.5) * 0.16);
          return `<rect x="${x}" y="${r * high}" width="${high * 2}" height="${high}" rx="${high / 6}" fill="${down(tint(shade, 0.1), shade)}" ${line(3, tint(colour, -0.45))}/>`;
        })
        .join(''),
    )
    .join('');
}

/** Wall, floor, columns and carpet; `behind` hangs on the wall, `things` stand on the floor. */
function room(view: View, look: Look, behind: string, things: readonly Standing[] = []): string {
  const { width: w, height: h, horizon = 0.42, seed } = view;
  const y = h * horizon;
  // Sizes are drawn for a height of 1280. Below 576 the scale stays at 0.45, so small pictures
  // keep things large enough to see.
  const s = Math.max(0.45, h / 1280);
  const joint = tint(look.floor[0]!, -0.2);
  // Joints give the floor its depth. The power of 1.8 crowds the cross lines near the horizon: the
  // second lies 2% of the way down, the last 81%. The long joints stand 0.075 of the width apart
  // at the wall and 0.3 at the lower edge, fanning out from the middle one, which is upright.
  const joints = [
    ...range(9).map((i) => `M0 ${y + (i / 9) ** 1.8 * (h - y)} H${w}`),
    ...range(15).map((i) => `M${w / 2 + (i - 7) * w * 0.075} ${y} L${w / 2 + (i - 7) * w * 0.3} ${h}`),
  ];
  // `i % 3` is zero for the first and last column only. These outer two are wider and their feet
  // reach further down the floor, so they seem nearer than the inner pair.
  const columns = look.column
    ? [0.06, 0.24, 0.76, 0.94].map((x, i) => {
        const wide = (i % 3 ? 34 : 46) * s;
        return `<rect x="${w * x - wide / 2}" y="0" width="${wide}" height="${y + (i % 3 ? 10 : 50) * s}" fill="${across(...look.column!)}" ${line(4)}/><rect x="${w * x - wide * 0.7}" y="${y + (i % 3 ? -6 : 34) * s}" width="${wide * 1.4}" height="${22 * s}" rx="5" fill="${down('#e9dfcf', '#9a8a74')}" ${line(4)}/><path d="M${w * x - wide / 2} ${70 * s} h${wide} v${14 * s} h${-wide}z M${w * x - wide / 2} ${y * 0.72} h${wide} v${10 * s} h${-wide}z" fill="${goldDown}" ${line(3)}/>`;
      })
    : [];
  // Later pieces cover earlier ones, so the order matters. The ceiling beam comes after `behind`
  // and hides the upper ends of what hangs there: it reaches down to 46 * s, while hall and altar
  // hang their banners from 40 * s. Columns come after the carpet and the shadow at the foot of
  // the wall, and `things` stand in front of them.
  return [
    `<rect width="${w}" height="${y}" fill="${down(...look.wall)}"/>`,
    look.of === 'paper' ? paperWall(w, y) : stoneWall(w, y, look.wall[1]!, seed),
    behind,
    look.column
      ? `<rect width="${w}" height="${34 * s}" fill="${woodDown}" ${line(4)}/><rect y="${34 * s}" width="${w}" height="${12 * s}" fill="${goldDown}" ${line(3)}/>`
      : '',
    `<rect y="${y}" width="${w}" height="${h - y}" fill="${down(...look.floor)}"/><path d="${joints.join('')}" ${line(2.4, joint)} opacity=".6"/>`,
    look.carpet
      ? `<path d="M${w * 0.4} ${y} H${w * 0.6} L${w * 0.86} ${h} H${w * 0.14}z" fill="${down(...look.carpet)}" ${line(4)}/><path d="M${w * 0.415} ${y} L${w * 0.19} ${h} M${w * 0.585} ${y} L${w * 0.81} ${h}" ${line(5, '#f3cb66')}/>`
      : '',
    `<rect y="${y}" width="${w}" height="${30 * s}" fill="${down('#2b1d1a88', '#2b1d1a00')}"/>`,
    columns.join(''),
    stand(view, things),
  ].join('');
}

/** Hangs from the ceiling at a share of the width. */
const hung = ({ width, height }: View, x: number, y: number, drawing: string, size = 1) =>
  at(width * x, height * y, drawing, Math.max(0.45, height / 1280) * size);

/** A crest between banners, and a carpet that leads to it. */
export const hall: Place = (view) => {
  const { width: w, height: h, horizon = 0.42, seed } = view;
  const y = h * horizon;
  const s = Math.max(0.45, h / 1280);
  const tone = toneOf(view);
  // Not the plain seed, because its first roll may already have picked the tone, and the crest
  // would then go with the tone.
  const next = dice(seed + 1);
  const crest = choose(['dragon-head', 'tiger-head', 'double-dragon', 'swords-emblem'], next());
  // Light and dark for the disc behind the crest, in the banners' colour. Purple is absent because
  // no entry of `bannerTones` leads to it.
  const [light, dark] = {
    red: ['#c8402f', '#8b2113'],
    jade: ['#33896d', '#175040'],
    blue: ['#35719f', '#194464'],
    gold: ['#e2a02e', '#8a5614'],
  }[bannerTones[tone]]!;
  // The banner's length is divided by `s` because `at` scales the whole banner by `s` again, so it
  // covers 0.64 of the wall at any height. The lanterns are added after the room and so hang in
  // front of everything in it.
  return (
    room(
      view,
      looks[tone],
      circle(w / 2, y * 0.6, w * 0.4, glow('#ffe9a8cc', '#ffb04a00')) +
        at(
          w / 2,
          y * 0.56,
          circle(0, 0, 92, goldDown, line(5)) +
            circle(0, 0, 78, down(light!, dark!), line(3)) +
            at(-52, -52, solid(crest, 104, '#f3c24a')),
          s,
        ) +
        [0.15, 0.85].map((x) => at(w * x, 40 * s, hanging(bannerTones[tone], 76, (y * 0.64) / s), s)).join(''),
    ) + [0.34, 0.66].map((x) => hung(view, x, 0.03, lantern(1.5))).join('')
  );
};

/** Heaps of coins and what lies among them. */
export const treasure: Place = (view) => {
  const { width: w, height: h, horizon = 0.42 } = view;
  const y = h * horizon;
  const s = Math.max(0.45, h / 1280);
  const next = dice(view.seed);
  // One coin for every 11 units of width, so 65 at a width of 720. Sorting by height on the
  // picture paints the nearer coins over those further back.
  const coins = range(Math.round(w / 11))
    .map(() => {
      const x = next() * w;
      // Zero in the middle and a half at the edges. Coins in the middle lie at most 54 * s below
      // the horizon, at the edges up to 149 * s, so the heaps grow towards the sides.
      const far = Math.abs(x - w / 2) / w;
      return [y + (14 + next() * (40 + far * 190)) * s, x] as const;
    })
    .toSorted((a, b) => a[0] - b[0])
    .map(([top, x]) =>
      at(
        x,
        top,
        `<ellipse rx="26" ry="13" fill="${down('#fff0a8', '#f0b030')}" ${line(3)}/><ellipse cy="-1" rx="16" ry="7" fill="none" ${line(2, '#a8701e')}/>`,
        s * 1.2,
      ),
    )
    .join('');
  // Moved left by half its size and up by all of it, so the gem rests on the point where it
  // stands. The chests sink 10 units below theirs.
  const gem = (name: string, colour: string) => at(-45, -90, solid(name, 90, colour));
  const chest = (name: string) => at(-80, -150, solid(name, 160, '#c98a4f'));
  // Gold is only the default, since a tone in the view is spread over it. The treasures are not
  // given to hall but set down here, after the coins, so that they are not buried.
  return `${hall({ tone: 'gold', ...view })}<rect width="${w}" height="${h}" fill="${glow('#ffe9a055', '#5d2c0c22')}"/>${coins}${stand(
    view,
    [
      [0.14, 0.1, chest('open-treasure-chest')],
      [0.87, 0.12, chest('locked-chest')],
      [0.3, 0.08, gem('emerald', '#5fcf9c')],
      [0.7, 0.09, gem('cut-diamond', '#5ec8f0')],
    ],
  )}`;
};

/**
 * No column and no carpet, so room leaves out the ceiling beam as well.
 */
const soot = {
  wall: ['#3a2a2c', '#5d4540', '#6f564c'],
  floor: ['#6b4a3a', '#8f6a52', '#b08a68'],
  of: 'stone',
} as const satisfies Look;

/** Where blades are made. */
export const forge: Place = (view) => {
  const { width: w, height: h, horizon = 0.42, seed } = view;
  const y = h * horizon;
  const next = dice(seed);
  // Hung at half the horizon, which is the middle of the wall. The shift of -40 is half the sign's
  // size and centres it.
  const tool = (x: number, sign: string) => hung(view, x, horizon * 0.5, at(-40, -40, solid(sign, 80, '#b9c4cf')));
  // Sparks fly between 0.5 and 1.12 of the wall's height, so some fall past the horizon in front
  // of the furnace. They are added last, above the darkening and the glow.
  const sparks = range(26)
    .map(() => circle(w * (0.34 + next() * 0.32), y * (0.5 + next() * 0.62), 1.6 + next() * 2.4, '#ffe27a'))
    .join('');
  return `${room(view, soot, tool(0.16, 'hammer-nails') + tool(0.84, 'flanged-mace'), [
    [0.5, 0.03, furnace, 0.95],
    [0.13, 0.03, weaponRack],
    [0.87, 0.03, weaponRack],
    [0.24, 0.17, anvil],
    [0.8, 0.14, barrel],
    [0.93, 0.17, crate],
  ])}<rect width="${w}" height="${h}" fill="${down('#1a0d1288', '#1a0d1200', '#1a0d1200')}"/>${circle(w / 2, y, w * 0.55, glow('#ffb04a55', '#ff8a3c22', '#ff8a3c00'))}${sparks}`;
};

/** Books, a desk, and a round window. */
export const study: Place = (view) => {
  const { width: w, height: h, horizon = 0.42, seed } = view;
  const y = h * horizon;
  const light = lights[view.light];
  const r = y * 0.3;
  const [cx, cy] = [w / 2, y * 0.46];
  // `inside` cuts the sky, mountains and bamboo to the round pane; the frame, 18 wider, lies
  // beneath, and the rim and bars go on top. The mountains are made for a strip that starts at
  // zero, so they are moved to the pane's left edge.
  const window = `${circle(cx, cy, r + 18, woodDown, line(5))}${inside(
    `<circle cx="${cx}" cy="${cy}" r="${r}"/>`,
    `<rect x="${cx - r}" y="${cy - r}" width="${r * 2}" height="${r * 2}" fill="${down(...light.sky)}"/>${at(cx - r, 0, mountains(r * 2, cy + r * 0.7, r, light.near, light.haze, seed))}${at(cx + r * 0.55, cy + r, bamboo(r / 120, seed))}`,
  )}${circle(cx, cy, r, 'none', line(5))}<path d="M${cx - r} ${cy} H${cx + r} M${cx} ${cy - r} V${cy + r}" ${line(7)} opacity=".8"/>`;
  // Setting both parts to undefined switches them off in the gold look, because room only asks
  // whether they are there.
  return room(view, { ...looks.gold, carpet: undefined, column: undefined }, window, [
    [0.15, 0.02, shelf, 1.05],
    [0.85, 0.02, shelf, 1.05],
    [0.5, 0.09, desk],
  ]);
};

const dungeonLook = {
  wall: ['#262634', '#43435a', '#55556e'],
  floor: ['#3c3a4c', '#57546a', '#716d84'],
  of: 'stone',
} as const satisfies Look;

/** Cells behind bars. */
export const dungeon: Place = (view) =>
  `${room(view, dungeonLook, '', [
    [0.17, 0, cell],
    [0.5, 0, cell, 1.1],
    [0.83, 0, cell],
    [0.335, 0.04, torch(1.3)],
    [0.665, 0.04, torch(1.3)],
    [0.08, 0.2, barrel],
    [0.93, 0.16, crate],
  ])}<rect width="${view.width}" height="${view.height}" fill="${glow('#14102800', '#14102888')}"/>`;

/** A round dais in a beam of light: for calls, oaths and great things. */
export const altar: Place = (view) => {
  const { width: w, height: h, horizon = 0.42, seed } = view;
  const y = h * horizon;
  const s = Math.max(0.45, h / 1280);
  const tone = view.tone ?? 'purple';
  const look = looks[tone];
  // The upper end follows the width, the foot follows `s` like the dais it falls on. At 720 by
  // 1280 the beam opens from 115 to 340.
  const beam = `<path d="M${w * 0.42} 0 H${w * 0.58} L${w * 0.5 + 170 * s} ${y + 90 * s} H${w * 0.5 - 170 * s}z" fill="${down('#ffffffaa', '#fff6d044', '#fff6d000')}"/>`;
  const next = dice(seed);
  const motes = range(24)
    .map(
      () =>
        `<path d="${star(w * (0.3 + next() * 0.4), y * (0.2 + next()), (3 + next() * 7) * s, 1.6, 4)}" fill="#fffbe0"/>`,
    )
    .join('');
  // Two more digits are added to the column's colour as its opacity, so that colour must be
  // written with six. Beam and motes come after the room and shine over the dais.
  return `${room(
    view,
    { ...look, carpet: undefined },
    circle(w / 2, y * 0.52, w * 0.42, glow('#fff6d0aa', `${look.column![0]}55`, `${look.column![0]}00`)) +
      [0.15, 0.85].map((x) => at(w * x, 40 * s, hanging(bannerTones[tone], 76, (y * 0.64) / s, 'lotus'), s)).join(''),
    [
      [0.5, 0.13, dais(tone)],
      [0.14, 0.12, censer],
      [0.86, 0.12, censer],
    ],
  )}${beam}${motes}`;
};

export const cave: Place = (view) => {
  const { width: w, height: h, horizon = 0.42, seed } = view;
  // One row of rolls serves the gem, then the spikes, then the patches on the floor. A roll added
  // early changes everything drawn after it.
  const next = dice(seed);
  const y = h * horizon;
  const s = Math.max(0.5, h / 1300);
  const gem = choose(['#5ec8e8', '#b07af0', '#6fe0a0', '#ff9a5a'], next());
  // `way` turns the points: 1 lets them hang, -1 would make them rise. The length is between a
  // quarter and the whole of `most`. The caller starts them at -4 to keep their upper outline out
  // of the picture.
  const spikes = (from: number, way: number, colour: string, most: number) =>
    range(Math.ceil(w / 80) + 1)
      .map((i) => {
        const x = i * 80 + next() * 30 - 20;
        const l = (0.25 + next() * 0.75) * most;
        return `<path d="M${x - 46} ${from} Q${x - 8} ${from + way * l * 0.3} ${x} ${from + way * l} Q${x + 10} ${from + way * l * 0.3} ${x + 50} ${from}z" fill="${colour}" ${line(3.6)}/>`;
      })
      .join('');
  const crystal = (x: number, foot: number, size: number) =>
    at(
      x,
      foot,
      `${circle(0, -30, 90, glow(`${gem}99`, `${gem}00`))}<path d="M-30 4 L-40 -34 L-26 -50 L-12 -30 L-8 -84 L8 -100 L20 -82 L20 -30 L34 -56 L46 -38 L34 4z" fill="${down(tint(gem, 0.6), gem, tint(gem, -0.35))}" ${line(4)}/><path d="M8 -100 V0 M-26 -50 V0 M34 -56 L30 0" ${line(2.2, '#fff')} opacity=".7"/>`,
      size,
    );
  // Painted from back to front. The floor's edge bends up by 13 in the middle, half of the 26
  // given to its control point. The crystals lower in the picture are larger, as they stand
  // nearer.
  return [
    `<rect width="${w}" height="${h}" fill="${down('#1a1626', '#3c3450', '#5a4a62')}"/>`,
    circle(w / 2, y * 0.8, w * 0.55, glow(`${tint(gem, 0.4)}cc`, `${gem}55`, `${gem}00`)),
    mountains(w, y, y * 0.6, '#4a4060', '#6a5a7c', seed),
    spikes(-4, 1, down('#2a2438', '#4a3f5c'), y * 0.7),
    `<path d="M0 ${y} Q${w / 2} ${y - 26} ${w} ${y} V${h} H0z" fill="${down('#6f6078', '#54485f', '#332b40')}" ${line(4)}/>`,
    range(18)
      .map(
        () =>
          `<ellipse cx="${next() * w}" cy="${y + 30 + next() * (h - y)}" rx="${40 + next() * 70}" ry="${7 + next() * 10}" fill="#2a2438" opacity=".35"/>`,
      )
      .join(''),
    crystal(w * 0.1, y + 46 * s, 1.2 * s),
    crystal(w * 0.9, y + 60 * s, 1.4 * s),
    crystal(w * 0.02, h * 0.86, 2 * s),
    crystal(w * 0.98, h * 0.94, 2.1 * s),
    [0.3, 0.7].map((x) => at(w * x, y + 16 * s, torch(0.9 * s))).join(''),
  ].join('');
};
