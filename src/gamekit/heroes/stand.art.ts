// Where heroes show themselves: a place for each camp, and a dais of stone in front of it.
import {
  at,
  circle,
  cloth,
  dice,
  down,
  drawPlace,
  each,
  fade,
  glow,
  type LightName,
  lantern,
  line,
  mix,
  type Pictures,
  type PlaceName,
  picture,
  pole,
  tint,
  torch,
} from '../../../art/draw';

/**
 * What tells one camp's stage from another's. `stage` reads all of it, the straw puppet only the
 * colour.
 */
interface Home {
  place: PlaceName;
  light: LightName;
  /**
   * Used twice, for the landscape and for the dust, so changing it alters both.
   */
  seed: number;
  /** Of its banners, and of the carpet. */
  colour: string;
  /**
   * Picks torches instead of lanterns; left out, it counts as false.
   */
  isDark?: boolean;
}

/** By camp: the river in the east, the mountains of Shu, the halls of Wei ... */
const homes: Readonly<Record<number, Home>> = {
  1: { place: 'river', light: 'dawn', seed: 21, colour: '#c8402f' },
  2: { place: 'mountain', light: 'day', seed: 12, colour: '#3f9c5f' },
  3: { place: 'city', light: 'dusk', seed: 7, colour: '#3f6fb5' },
  4: { place: 'camp', light: 'autumn', seed: 4, colour: '#8a6a44' },
  5: { place: 'cave', light: 'fire', seed: 5, colour: '#7d49bd', isDark: true },
  6: { place: 'heaven', light: 'dawn', seed: 3, colour: '#d89a26' },
  7: { place: 'forest', light: 'spirit', seed: 9, colour: '#4d459d', isDark: true },
};

/**
 * The drawings below use 360 as the middle and other fixed positions, so another width needs those
 * changed too.
 */
const WIDTH = 720;
const HEIGHT = 1000;
/** The middle of the dais. */
const FLOOR = 872;

/**
 * `more` takes further SVG attributes, such as a stroke or an opacity.
 */
const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;

/** Two steps of stone with golden edges, and a carpet in the colour of the camp. */
function dais(colour: string): string {
  // Joints between the stones of the lower step. Dividing by 21 makes the 22 strokes include both
  // ends: the first starts at 652, 898 and the last at 68, 898. Between them the sine is positive,
  // so they follow the front rim, down to 978 at most. Each is 24 long, the height of the step's
  // side.
  const stones = Array.from({ length: 22 }, (_, i) => {
    const angle = (i / 21) * Math.PI;
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    return `M${(360 + x * 292).toFixed(1)} ${(FLOOR + 26 + y * 80).toFixed(1)} v24`;
  });
  // One curl on each side of the carpet, starting at x 240 and 480. `side` multiplies the
  // horizontal offsets, which makes the two mirror images.
  const clouds = [-1, 1].map(
    (side) =>
      `<path d="M${360 + side * 120} ${FLOOR + 4} q${side * 26} -18 ${side * 46} -2 q${side * 6} 12 ${side * -12} 12 q${side * -12} -2 ${side * -6} -10" fill="none" ${line(4, '#f3cb66')}/>`,
  );
  // Later shapes cover earlier ones, so this goes from the ground up: shadow, lower step, upper
  // step, carpet, ornaments, glow. Each step draws its side before its top, whose ellipse hides
  // the side's straight upper edge.
  return [
    ellipse(360, FLOOR + 64, 330, 84, '#1a0d06', 'opacity=".4"'),
    `<path d="M68 ${FLOOR + 26} V${FLOOR + 50} A292 80 0 0 0 652 ${FLOOR + 50} V${FLOOR + 26}z" fill="${down('#a89a86', '#6f6252')}" ${line(4.6)}/><path d="${stones.join('')}" ${line(2.6, '#4a4036')} opacity=".6"/>`,
    ellipse(360, FLOOR + 26, 292, 80, down('#efe6d4', '#cbbda2'), line(4.6)),
    ellipse(360, FLOOR + 26, 276, 73, 'none', 'stroke="#b5842f" stroke-width="5"'),
    `<path d="M120 ${FLOOR} V${FLOOR + 18} A240 62 0 0 0 600 ${FLOOR + 18} V${FLOOR}z" fill="${down('#b8aa94', '#7d705e')}" ${line(4.4)}/>`,
    ellipse(360, FLOOR, 240, 62, down('#fff6e4', '#dccfb4'), line(4.4)),
    ellipse(360, FLOOR, 214, 53, down(tint(colour, -0.1), colour, tint(colour, 0.2)), line(3.4)),
    ellipse(360, FLOOR, 200, 48, 'none', 'stroke="#f3cb66" stroke-width="4"'),
    ...clouds,
    ellipse(360, FLOOR, 150, 34, glow('#fff6d0aa', '#ffe9a022', '#ffe9a000')),
  ].join('');
}

/**
 * The scale `-1 1` flips pole and cloth together, so that a pair of banners can face each other.
 */
const banner = (x: number, colour: string, turned: boolean) =>
  at(x, FLOOR + 18, pole(330) + at(5, -322, cloth(colour), 1.15), turned ? '-1 1' : 1);

/** Fire in bowls on stone feet, where there is no daylight; lanterns elsewhere. */
const light = (x: number, isDark: boolean) =>
  isDark
    ? at(x, FLOOR + 30, torch(1.7))
    : at(
        x,
        FLOOR - 250,
        `<path d="M0 -16 V250" ${line(9)}/><path d="M0 -16 V250" ${line(4, '#9a6a44')}/>${lantern(1.3)}`,
      );

/**
 * Draws the whole background for one camp. The camp must have an entry in `homes`; for another
 * number the destructuring throws.
 */
function stage(camp: number): string {
  const { place, light: name, seed, colour, isDark = false } = homes[camp]!;
  // Each speck of dust draws four numbers in a fixed order: x, y, radius, opacity. One more or one
  // fewer call to `next` would shift all the specks after it. For numbers from 0 to 1, y lies
  // between 260 and 820 and the opacity between 0.25 and 0.75.
  const next = dice(seed);
  const dust = Array.from({ length: 26 }, () =>
    circle(
      next() * WIDTH,
      260 + next() * 560,
      1.4 + next() * 2.4,
      '#fff3c0',
      `opacity="${(0.25 + next() * 0.5).toFixed(2)}"`,
    ),
  );
  // Painted from back to front. The tint and the glow lie over the landscape only, the dais covers
  // the feet of the banners, and the two shades come last so that they darken everything beneath
  // the writing.
  return [
    drawPlace(place, { width: WIDTH, height: HEIGHT, light: name, horizon: 0.66, seed }),
    // The place steps back behind whoever stands there.
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="${mix(colour, '#2a120c', 0.6)}" opacity=".24"/>`,
    fade(0.9, circle(360, 560, 420, glow('#fff6d8cc', '#ffe9b055', '#ffe9b000'))),
    [-1, 1].map((side) => light(360 + side * 318, isDark)).join(''),
    banner(92, colour, false),
    banner(628, colour, true),
    dais(colour),
    dust.join(''),
    // Names and numbers stand above.
    `<rect width="${WIDTH}" height="330" fill="${down('#1f0d08e6', '#1f0d0899', '#1f0d0800')}"/>`,
    `<rect y="${HEIGHT - 90}" width="${WIDTH}" height="90" fill="${down('#1f0d0800', '#1f0d08aa')}"/>`,
  ].join('');
}

/** A dummy of straw in the colour of its camp. */
const puppet = (colour: string) =>
  [
    ellipse(75, 206, 52, 9, '#1a0d06', 'opacity=".35"'),
    `<path d="M75 200 V90" ${line(16)}/><path d="M75 200 V90" ${line(8, '#9a6a44')}/>`,
    `<path d="M20 96 H130" ${line(20)}/><path d="M20 96 H130" ${line(12, '#d9b56a')}/>`,
    `<path d="M44 84 H106 L114 168 H36z" fill="${down('#f0d28a', '#c99a4a')}" ${line(5)}/><path d="M40 128 H110" ${line(12, colour)}/>`,
    circle(75, 50, 34, down('#f6dfa4', '#d0a050'), line(5)),
    `<path d="M58 44 l10 10 m0 -10 l-10 10 M82 44 l10 10 m0 -10 l-10 10 M62 68 H88" fill="none" ${line(4, '#5d3a1c')}/>`,
    `<path d="M42 36 Q75 8 108 36 L102 22 Q75 0 48 22z" fill="${colour}" ${line(4)}/>`,
  ].join('');

/**
 * Both lists of camps must stay within the keys of `homes`, because the lookups assume an entry. A
 * new camp needs a home and its number in each list.
 */
export const pictures: Pictures = {
  ...each('heroSystem/img_kuilei*.png', [1, 2, 3, 4, 5, 6, 7], (camp) =>
    picture(150, 216, () => puppet(homes[camp]!.colour)),
  ),
  ...each('stand/camp*.jpg', [1, 2, 3, 4, 5, 6, 7], (camp) => picture(WIDTH, HEIGHT, () => stage(camp))),
};
