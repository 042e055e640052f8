// What stands on the estate, and the signs that float above it.
import {
  at,
  breathe,
  circle,
  cloth,
  dice,
  down,
  drum,
  each,
  type Figures,
  fade,
  figure,
  furnace,
  glow,
  go,
  goldDown,
  halo,
  hoop,
  house,
  icons,
  lantern,
  line,
  loop,
  type Pictures,
  palettes,
  picture,
  piece,
  pole,
  range,
  rays,
  rise,
  rock,
  solid,
  spark,
  spin,
  stoneLion,
  tent,
  tint,
  tree,
  weaponRack,
} from '../../../../art/draw';
import { buildPosMap } from './buildings';

/**
 * A pair at equal distance from the middle. The thing is drawn as it should look on the left; the
 * right one is its mirror image, so both(52, -92, ...) puts one at x -52 and its reflection at x
 * 52.
 */
const both = (far: number, y: number, thing: string) =>
  at(-far, y, thing) + at(far, y, `<g transform="scale(-1 1)">${thing}</g>`);
/**
 * x and y are the foot of the pole. Upwards is negative, so the cloth hangs at 6 - high, a little
 * below the top: for a pole of 132 that is -126. The size scales pole and cloth together, and high
 * is meant before scaling.
 */
const flagOn = (x: number, y: number, high: number, colour: string, size = 1, mark = '') =>
  at(x, y, pole(high) + at(5, 6 - high, cloth(colour, mark)), size);

/** The office: three roofs, wings at its sides, and lions before the door. */
const office = () =>
  [
    at(-72, -10, house({ width: 84, floors: 1, storey: 58, roof: '#2f7f74', steps: false })),
    at(72, -10, house({ width: 84, floors: 1, storey: 58, roof: '#2f7f74', steps: false })),
    house({ width: 188, floors: 3, storey: 74, roof: '#2f8f80', taper: 44 }),
    both(52, -92, lantern(0.62)),
    both(62, 8, at(0, 0, stoneLion, 0.32)),
    at(
      0,
      -112,
      `<rect x="-44" y="-14" width="88" height="28" rx="4" fill="${down('#7d2a1c', '#4f170e')}" ${line(3.4)}/><rect x="-39" y="-9" width="78" height="18" rx="2" fill="none" ${line(2, '#f3cb66')}/>`,
    ),
  ].join('');

/**
 * x and y are the middle of the lowest coin. Each further one lies 7 higher, and every second one
 * is pushed 2 to the right so that the pile looks stacked by hand: coins(44, 14, 4) has its
 * middles at y 14, 7, 0 and -7. They are drawn from the bottom up, so that an upper coin covers
 * the one beneath it.
 */
const coins = (x: number, y: number, high: number) =>
  range(high)
    .map(
      (i) =>
        `<ellipse cx="${x + (i % 2) * 2}" cy="${y - i * 7}" rx="15" ry="6" fill="${down('#fff0a8', '#e8b23c')}" ${line(2.6)}/>`,
    )
    .join('');
/** A mint: a furnace under a roof of bronze, and what comes out of it. */
const mint = () =>
  [
    house({ width: 112, floors: 1, storey: 58, roof: '#c98a2c' }),
    at(-44, 10, furnace, 0.28),
    at(
      48,
      -104,
      `<path d="M-11 30 V-22 H11 V30z" fill="${down('#c98f74', '#85543f')}" ${line(3.6)}/><path d="M-14 -22 H14 V-13 H-14z" fill="#a8715a" ${line(3)}/>`,
    ),
    coins(44, 14, 4),
    coins(70, 16, 2),
    at(
      0,
      -58,
      `${circle(0, 0, 15, goldDown, line(3.2))}<rect x="-5" y="-5" width="10" height="10" fill="#7c4f14" ${line(2)}/>`,
    ),
  ].join('');

/**
 * y is the flat underside and r half the width, so nugget(-58, -30, 12) lies between x -70 and -46
 * and rises to y -42. The right shoulder is lower than the left, at 0.9 of r, which keeps it from
 * looking cut to measure.
 */
const nugget = (x: number, y: number, r: number) =>
  `<path d="M${x - r} ${y} L${x - r * 0.4} ${y - r} L${x + r * 0.6} ${y - r * 0.9} L${x + r} ${y}z" fill="${down('#fff3b0', '#f0b83c')}" ${line(2.6)}/>`;
/** A gold mine: a gallery in the rock, with a cart before it. */
const mine = () =>
  [
    '<ellipse cx="0" cy="6" rx="84" ry="13" fill="#2b1d1a" opacity=".25"/>',
    `<path d="M-84 6 L-74 -46 L-46 -92 L-8 -116 L36 -104 L66 -62 L82 6z" fill="${down('#c4b49c', '#8f806e', '#6a5d52')}" ${line(4.6)}/>`,
    `<path d="M-46 -92 L-30 -54 L-52 -20 M36 -104 L30 -70 L56 -36" fill="none" ${line(2.6, '#5f5348')}/>`,
    `<path d="M-34 6 V-42 Q0 -68 34 -42 V6z" fill="${down('#2a1c20', '#4a3128')}" ${line(4)}/>`,
    `<path d="M-38 6 V-44 M38 6 V-44 M-46 -46 H46" ${line(13)}/><path d="M-38 6 V-44 M38 6 V-44 M-46 -46 H46" ${line(7, '#b57b45')}/>`,
    at(0, -74, lantern(0.46)),
    nugget(-58, -30, 12),
    nugget(58, -18, 10),
    nugget(-16, -92, 9),
    at(
      22,
      12,
      `<path d="M-26 -26 H26 L20 -4 H-20z" fill="${down('#a8743f', '#6b4526')}" ${line(3.6)}/>${nugget(-10, -25, 11)}${nugget(10, -25, 12)}${circle(-11, -1, 6, '#8d99a6', line(3))}${circle(11, -1, 6, '#8d99a6', line(3))}`,
    ),
  ].join('');

/** A shrine for those who have fallen: their light never goes out. */
const shrine = () =>
  [
    house({ width: 104, floors: 2, storey: 46, roof: '#4a6aa8', taper: 34 }),
    at(0, -140, circle(0, 0, 34, glow('#d8f4ffdd', '#7fc4ff55', '#7fc4ff00'))),
    at(
      0,
      -126,
      `<path d="M0 -26 Q14 -10 9 4 Q0 14 -9 4 Q-14 -10 0 -26z" fill="${down('#ffffff', '#9fdcff', '#4f9fe0')}" ${line(3.2)}/>`,
    ),
    both(
      66,
      10,
      `<path d="M-9 0 V-34 L0 -44 L9 -34 V0z" fill="${down('#dfe6ec', '#9aa8b6')}" ${line(3.2)}/><path d="M-4 -28 H4 M0 -32 V-12" ${line(2.2, '#5f7086')}/>`,
    ),
  ].join('');

/** A blessing over clear water. */
const altar = () =>
  [
    '<ellipse cx="0" cy="4" rx="86" ry="16" fill="#2b1d1a" opacity=".25"/>',
    `<path d="M-84 2 Q-84 -22 0 -24 Q84 -22 84 2 Q0 26 -84 2z" fill="${down('#fbf2e0', '#bfae92')}" ${line(4.2)}/>`,
    `<ellipse cx="0" cy="-12" rx="64" ry="14" fill="${down('#c8f4ec', '#5fbcb0')}" ${line(3.4)}/>`,
    circle(0, -62, 56, glow('#f0ffe0cc', '#a8f0b855', '#a8f0b800')),
    `<path d="M-24 -14 L-30 -50 L-8 -104 L14 -56 L22 -72 L32 -36 L24 -14z" fill="${down('#f4fff0', '#9fe8b4', '#3fae80')}" ${line(4.2)}/>`,
    `<path d="M-8 -104 L-4 -14 M14 -56 L12 -14 M-30 -50 L-4 -40" fill="none" ${line(2.2, '#2f8a66')}/>`,
    both(
      66,
      0,
      `<path d="M-6 0 V-40 H6 V0z" fill="${down('#e05a44', '#9c2f20')}" ${line(3)}/>${circle(0, -46, 8, goldDown, line(2.8))}`,
    ),
  ].join('');

/** Couriers come and go: a watchtower, a stable, and a horse that waits. */
const station = () =>
  [
    at(22, 0, house({ width: 108, floors: 1, storey: 54, roof: '#8a5c38' })),
    at(
      -58,
      -2,
      `<path d="M-26 0 L-17 -132 M26 0 L17 -132 M-24 -40 L22 -80 M24 -40 L-20 -80 M-22 -84 L18 -124 M22 -84 L-18 -124" ${line(10)}/><path d="M-26 0 L-17 -132 M26 0 L17 -132 M-24 -40 L22 -80 M24 -40 L-20 -80 M-22 -84 L18 -124 M22 -84 L-18 -124" ${line(4.6, '#c08a50')}/><path d="M-34 -132 H34 V-146 H-34z" fill="${down('#d59a5c', '#9a6234')}" ${line(3.6)}/><path d="M-28 -146 V-176 M28 -146 V-176" ${line(8)}/><path d="M-28 -146 V-176 M28 -146 V-176" ${line(3.6, '#c08a50')}/>`,
    ),
    at(
      -58,
      -176,
      `<path d="M-48 0 Q-20 -10 0 -42 Q20 -10 48 0 Q0 14 -48 0z" fill="${down('#d05a3c', '#8e3a2c')}" ${line(4)}/>`,
    ),
    flagOn(-22, -150, 66, '#c8402f', 0.56),
    at(56, 14, `<g transform="translate(-24 -52)">${solid(icons.horse, 50, '#b57b45')}</g>`),
  ].join('');

/** A blade from heaven in the rock, and nobody has drawn it yet. */
const swords = () =>
  [
    '<ellipse cx="0" cy="4" rx="104" ry="18" fill="#2b1d1a" opacity=".25"/>',
    `<path d="M-102 2 L-86 -26 H86 L102 2 Q0 18 -102 2z" fill="${down('#f0e6d6', '#a89878')}" ${line(4.2)}/>`,
    `<path d="M-72 -26 L-60 -46 H60 L72 -26z" fill="${down('#fbf4e6', '#c4b496')}" ${line(4)}/>`,
    circle(0, -112, 74, glow('#e8dcffcc', '#a07ae055', '#a07ae000')),
    at(0, -44, rock(0.9, '#9a92a8', 4)),
    at(
      0,
      -52,
      `<path d="M0 12 L-11 -8 V-86 H11 V-8z" fill="${down('#ffffff', '#dcd0ff', '#a48be8')}" ${line(4)}/><path d="M0 4 V-84" ${line(2.4, '#8a6cd0')}/><path d="M-28 -86 Q0 -96 28 -86 L24 -74 Q0 -82 -24 -74z" fill="${goldDown}" ${line(3.8)}/><path d="M-5 -94 V-122 H5 V-94z" fill="#5a3a8f" ${line(3.4)}/>${circle(0, -126, 7, '#f3cb66', line(3))}`,
    ),
    both(78, -8, at(0, 0, weaponRack, 0.36)),
  ].join('');

/** Where recruits learn to stand their ground. */
const barracks = () =>
  [
    at(-16, -6, tent('#3f7fb5', 0.86)),
    at(30, 4, tent('#c8402f', 0.7)),
    at(-62, 12, drum, 0.34),
    at(
      66,
      16,
      `<path d="M0 0 V-46 M-20 -34 H20" ${line(11)}/><path d="M0 0 V-46 M-20 -34 H20" ${line(5.4, '#c99a5c')}/>${circle(0, -54, 11, '#ecd098', line(3.2))}<path d="M-13 -40 H13 V-16 H-13z" fill="${down('#b8c4d0', '#7d8c9c')}" ${line(3.2)}/>`,
    ),
    flagOn(2, -62, 78, '#e9b949', 0.6),
  ].join('');

/** The marshal's banner, seen from the whole camp. */
const banner = () =>
  [
    '<ellipse cx="0" cy="4" rx="100" ry="17" fill="#2b1d1a" opacity=".25"/>',
    `<path d="M-96 2 L-80 -20 H80 L96 2 Q0 16 -96 2z" fill="${down('#f0e6d6', '#a89878')}" ${line(4.2)}/>`,
    `<path d="M-64 -20 L-54 -38 H54 L64 -20z" fill="${down('#d8523c', '#8e2a1c')}" ${line(4)}/>`,
    flagOn(-58, -18, 104, '#3f9c7f', 0.66),
    flagOn(34, -18, 104, '#3f7fb5', 0.62),
    flagOn(-6, -36, 132, '#c8402f', 0.98, circle(46, 26, 15, 'none', line(5, '#fff0c8'))),
    both(84, 4, at(0, -30, lantern(0.5))),
  ].join('');

/** By their pictures: what is drawn, and how high that is. */
const drawings: Readonly<Record<number, readonly [draw: () => string, size: number]>> = {
  1101: [office, 0.9],
  2201: [mint, 0.65],
  3201: [mine, 0.72],
  4201: [shrine, 0.62],
  5301: [altar, 0.74],
  6301: [station, 0.72],
  7301: [swords, 0.8],
  8301: [barracks, 0.69],
  9301: [banner, 0.71],
};

/**
 * The number has to be in both tables, drawings and buildPosMap: a building that is added to only
 * one of them fails here when its entry is taken apart.
 */
const building = (number: number) => {
  // The picture gets the very size that buildPosMap gives the building on its plot, so a change
  // there changes the canvas too. The drawing does not grow with it; that is what the size in
  // drawings is for.
  const { width, height } = buildPosMap[number];
  const [draw, size] = drawings[number];
  // Drawings have their foot at 0, in the middle. It is set 16 above the lower edge to leave room
  // for what lies before the door. For the mint in its picture of 119 by 113 the foot is at 59.5,
  // 97; its front coins reach 22 below the foot, which at a size of 0.65 is 14.3 and still fits.
  return picture(width, height, () => at(width / 2, height - 16, draw(), size));
};

/** What lies around a building, the finer the larger it is: trodden earth, a yard with a fence, a terrace with flowers. */
const yards = {
  // Without a border or posts: the smaller, lighter ellipse lies within the larger one, and both
  // let the ground shine through, so that the earth fades out at its edge. Like the other yards it
  // is laid out for a picture of 260 by 104, with its middle at x 130.
  1: () =>
    `<ellipse cx="130" cy="54" rx="120" ry="44" fill="#c9a86a" opacity=".75"/><ellipse cx="130" cy="50" rx="104" ry="36" fill="#dcc084" opacity=".8"/>`,
  // This has to stay a function: posts is a constant declared further down, and reading it while
  // yards is being made would throw. The call comes from pictures, when posts is already there.
  2: () =>
    `<ellipse cx="130" cy="58" rx="124" ry="44" fill="#6f7f42" opacity=".5"/><ellipse cx="130" cy="52" rx="122" ry="44" fill="${down('#efe0b8', '#cbb284')}" ${line(4, '#7a6238')}/><ellipse cx="130" cy="52" rx="100" ry="34" fill="none" ${line(3, '#b79a64')}/>${posts(12, 118, 40, '#c08a50')}`,
  // The darker ellipse lies 12 lower than the light one of the same size, and what stays visible
  // of it is the side of the terrace. Its foot, 62 + 42, comes to 104, which is the whole height
  // of the picture, so the terrace cannot be made thicker without a higher picture.
  3: () =>
    `<ellipse cx="130" cy="62" rx="126" ry="42" fill="${down('#b8a684', '#8a7858')}" ${line(4)}/><ellipse cx="130" cy="50" rx="126" ry="42" fill="${down('#fffaf0', '#e2d6bc')}" ${line(4)}/><ellipse cx="130" cy="50" rx="106" ry="33" fill="none" ${line(5, '#e9b949')}/>${blossoms}${posts(10, 120, 38, '#d1493a')}`,
} as const;
/**
 * Spread evenly round an ellipse whose middle, 130 and 52, is fixed here; wide and high are its
 * two radii, not the measures of a post. Posts are drawn in the order of their angle.
 */
const posts = (count: number, wide: number, high: number, colour: string) =>
  range(count)
    .map((i) => {
      // Begins at the right and goes on by the front, since y grows downwards. With 12 posts the
      // fourth has a quarter turn and stands at 130, 92 for a height of 40.
      const angle = (i / count) * Math.PI * 2;
      const [x, y] = [130 + Math.cos(angle) * wide, 52 + Math.sin(angle) * high];
      // The same stroke twice: first broad in the outline's colour, then narrower in the post's
      // own. What remains of the first, 1.9 on either side, is the outline. The order matters, as
      // the broad one would hide the other.
      return `<path d="M${x.toFixed(0)} ${y.toFixed(0)} v-15" ${line(7.4)}/><path d="M${x.toFixed(0)} ${y.toFixed(0)} v-15" ${line(3.6, colour)}/>`;
    })
    .join('');
/**
 * Worked out once, when the module is loaded, and then used as a finished string. It has to come
 * before pictures, where the third yard is drawn.
 */
const blossoms = (() => {
  // All flowers take their numbers from this one dice in turn, so one more call of next in the
  // loop would shift those that follow.
  const next = dice('yard');
  return range(26)
    .map((i) => {
      // 26 flowers in three colours: the last has index 25 and is yellow, the first is pink, so no
      // two neighbours are alike even where the ring closes.
      const angle = (i / 26) * Math.PI * 2;
      // Between 0.9 and 0.96 of the radii, which is about 101 to 107 across. That keeps the
      // flowers on the golden ring of 106 by 33 and inside the posts, which stand at 120.
      const far = 0.9 + next() * 0.06;
      return circle(
        130 + Math.cos(angle) * 112 * far,
        51 + Math.sin(angle) * 36 * far,
        4.4,
        ['#ff8fa6', '#ffd65a', '#ffffff'][i % 3],
        line(1.6, '#5f8a3c'),
      );
    })
    .join('');
})();

/** Ground that waits for a workshop, or for a hall. */
const free = (isField: boolean) =>
  picture(164, 96, () =>
    [
      '<ellipse cx="82" cy="54" rx="76" ry="36" fill="#5f7436" opacity=".45"/>',
      `<ellipse cx="82" cy="49" rx="74" ry="35" fill="${isField ? down('#c08f58', '#9a6c3c') : down('#f2e6c8', '#cdb98e')}" ${line(4)}/>`,
      isField
        ? range(5)
            .map(
              (i) =>
                `<path d="M${24 + Math.abs(2 - i) * 8} ${30 + i * 10} Q82 ${24 + i * 10} ${140 - Math.abs(2 - i) * 8} ${30 + i * 10}" fill="none" ${line(4, '#7d5530')}/>`,
            )
            .join('')
        : `<ellipse cx="82" cy="49" rx="52" ry="23" fill="none" ${line(3.4, '#b79a64')}/><path d="M30 49 H134 M82 26 V72" ${line(2.6, '#b79a64')}/>`,
      ...[
        [14, 50],
        [150, 50],
        [44, 22],
        [120, 22],
      ].map(
        ([x, y]) =>
          `<path d="M${x} ${y} v-18" ${line(7)}/><path d="M${x} ${y} v-18" ${line(3.6, '#d9a066')}/><path d="M${x} ${y - 18} l12 5 l-12 5z" fill="#e8503a" ${line(2)}/>`,
      ),
    ].join(''),
  );

/**
 * The box ends at y 68 and its point comes down to 82, at x 42, the middle of the picture.
 * Whatever is laid on the bubble has to be centred on the box and not on the whole height of 86.
 * The golden line runs 5 inside the edge and leaves the point out.
 */
const bubble = picture(84, 86, () =>
  [
    `<path d="M14 4 H70 Q80 4 80 14 V58 Q80 68 70 68 H52 L42 82 L32 68 H14 Q4 68 4 58 V14 Q4 4 14 4z" fill="${down('#fffdf2', '#f2dfb4')}" ${line(4)}/>`,
    `<path d="M15 9 H69 Q75 9 75 15 V57 Q75 63 69 63 H15 Q9 63 9 57 V15 Q9 9 15 9z" fill="none" ${line(2, '#e9b949')}/>`,
  ].join(''),
);
/**
 * The post is drawn first and begins at y 56, while the plate over it is 62 high: the 6 they share
 * hide the upper end of the post. The post ends with the picture, so its foot is the middle of the
 * lower edge.
 */
const signboard = picture(
  136,
  74,
  () =>
    `<path d="M68 56 V74" ${line(9)}/><path d="M68 56 V74" ${line(4.4, '#a8743f')}/>${at(0, 0, piece('common/plate_light.png', 136, 62).body(136, 62, 'cn'))}`,
);

/**
 * One colour makes the whole disc, lighter at the top and darker at the foot. The sign is 30 wide
 * and begins at 9, so its middle is 24, the same as that of the disc. With half its outline the
 * disc reaches 23.3 and just stays within the 48.
 */
const icon = (name: keyof typeof icons, colour: string) =>
  picture(
    48,
    48,
    () =>
      circle(24, 24, 22, down(tint(colour, 0.35), colour, tint(colour, -0.3)), line(2.6)) +
      at(9, 9, solid(icons[name], 30, '#fff6dc')),
  );

/** Both lands side by side, as a painter of plans sees them. */
const site = picture(584, 280, (width, height) =>
  [
    `<rect width="${width}" height="${height}" rx="14" fill="${down('#9fdcdc', '#e4f2cc', '#c4dc8a', '#9cc264')}"/>`,
    range(9)
      .map((i) => at(i * 74 - 6, 130 + (i % 2) * 8, tree(0.5 + (i % 3) * 0.06, i % 3 ? '#7fb254' : '#f2f2dc', i + 2)))
      .join(''),
    `<path d="M0 168 Q146 146 292 166 T584 160 V280 H0z" fill="${down('#c4dc8a', '#9cc264')}"/>`,
    fade(0.6, `<path d="M292 120 V280" ${line(3, '#f7ead0')}/>`),
  ].join(''),
);

/**
 * Shared by three of the figures below, so a change of its size or colour shows in each of them.
 */
const glint = spark(palettes.gold, 12);

/**
 * Others ask for these by name, so a renamed key leaves an empty place there: buildingPicture puts
 * together fief/building/ and a number, and the upgrade panel fief/icon_ and a sign's name. The
 * keys of drawings come back as strings and are made numbers again for building. Three grades of a
 * building share one picture and differ by the terrace beneath, which is why there are three of
 * those.
 */
export const pictures: Pictures = {
  ...each('fief/building/*.png', Object.keys(drawings).map(Number), building),
  ...each('fief/terrace*.png', [1, 2, 3] as const, (grade) => picture(260, 104, () => yards[grade]())),
  'fief/fd_kongdi_zyjz.png': free(true),
  'fief/fd_kongdi_gnjz.png': free(false),
  'fief/bubble.png': bubble,
  'fief/sign.png': signboard,
  'fief/site.jpg': site,
  'fief/icon_1.png': icon('forge', '#c98a2c'),
  'fief/icon_2.png': icon('temple', '#c8402f'),
  'fief/icon_3.png': icon('ship', '#3f7fb5'),
  'fief/icon_4.png': icon('sail', '#3f9c7f'),
  'fief/icon_5.png': icon('draw', '#8a5cc0'),
  'fief/icon_zjcc.png': icon('life', '#3f9c7f'),
  'fief/icon_qita.png': icon('star', '#e2a02e'),
  'fief/icon_kong.png': icon('bag', '#8d857b'),
};

/**
 * The loops are built to begin again unseen. In 10514 the ring swells from 0.7 to 1.15 and has
 * faded by 0.9 of the round, so its leap back to the small size happens while it is invisible. The
 * glint of 2002 does the same by its size, which is 0 at both ends while it turns from 45 to 90
 * degrees in the second half.
 */
export const figures: Figures = {
  // A free plot calls
  '10514': () =>
    figure(
      { ring: hoop(palettes.gold, 78, 8, 0.46), glint },
      {
        animation: loop(
          2600,
          go('ring', [
            [0, { s: 0.7, a: 0 }],
            [0.2, { s: 0.8, a: 0.9 }],
            [0.9, { s: 1.15, a: 0 }],
            [1, { a: 0 }],
          ]),
          rise('glint', 5, 66, 90),
        ),
      },
    ),
  // A store can hold no more
  '10515': () =>
    figure(
      { ring: hoop(palettes.gold, 72, 9, 0.42), glint },
      { animation: loop(2200, breathe('ring'), rise('glint', 8, 60, 150)) },
    ),
  // Something can be taken
  '2001': () => figure({ light: halo(palettes.gold, 52) }, { animation: loop(900, breathe('light')) }),
  '2002': () =>
    figure(
      { light: halo(palettes.fire, 62), rays: rays(palettes.gold, 64, 10), glint },
      {
        animation: loop(
          1400,
          breathe('light'),
          spin('rays', 0.25),
          go(
            'glint',
            [
              [0, { s: 0 }],
              [0.5, { s: 1.3, r: 45 }],
              [1, { s: 0, r: 90 }],
            ],
            { x: 30, y: -28 },
          ),
        ),
      },
    ),
};
