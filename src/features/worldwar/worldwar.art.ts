// What stands on the land of the war, and the places behind its dialogs.
import {
  at,
  circle,
  cloud,
  clouds,
  down,
  drawHero,
  drawPlace,
  edge,
  flag,
  glow,
  goldDown,
  house,
  icons,
  lantern,
  line,
  mist,
  mountains,
  type Pictures,
  picture,
  pine,
  range,
  rect,
  rock,
  skiff,
  slant,
  solid,
  stall,
  sun,
  tent,
  things,
  tint,
  torch,
  tree,
  wall,
} from '../../../art/draw';

/**
 * The canvas shared by the common buildings. Their parts are placed from a point at x 130, 26
 * above the lower edge, so a negative y goes up.
 */
const W = 260;
const H = 226;
/**
 * Enlarges the parts but not the shadow: something placed at x 100 stands 108 from the middle.
 */
const SIZE = 1.08;
/** The ground that all of them share, so that they stand firm on any soil. */
const plot = (body: string, height = H) =>
  picture(W, height, () =>
    [
      `<ellipse cx="${W / 2}" cy="${height - 26}" rx="124" ry="25" fill="#2b1d1a" opacity=".2"/>`,
      at(W / 2, height - 26, body, SIZE),
    ].join(''),
  );

/**
 * Stands 34 above the ground line, so that a wall painted later in the same plot comes in front of
 * its foot.
 */
const tower = (x: number, colour: string) =>
  at(x, -34, house({ width: 46, floors: 1, storey: 26, roof: colour, steps: false }));

/**
 * The order of the parts is their depth, here and in every plot: what comes later is painted over
 * what came before. The wall therefore follows both houses, and the tree stands before the wall.
 */
const town = plot(
  [
    at(-46, -20, house({ width: 62, floors: 1, storey: 34, roof: '#3a6ea5', steps: false })),
    at(42, -26, house({ width: 66, floors: 2, storey: 28, roof: '#2f6e62', steps: false })),
    at(0, -4, wall(170, 26, '#c9b48c')),
    at(78, 4, tree(0.42, '#7fae5a', 3)),
  ].join(''),
);
/**
 * The towers stand 74 to either side of the hall and share its red roof; the wall of 190 runs in
 * front of all three.
 */
const city = plot(
  [
    at(0, -38, house({ width: 104, floors: 2, storey: 32, roof: '#a8392a', steps: false })),
    tower(-74, '#a8392a'),
    tower(74, '#a8392a'),
    at(0, 0, wall(190, 40, '#c2b193')),
    at(-92, -6, flag('#c8402f', '', 104)),
  ].join(''),
);
/**
 * The wall is narrower than in the town and higher than in the city, and comes last, so that it
 * closes the gap between the two rocks.
 */
const pass = plot(
  [
    at(-66, -4, rock(1.2, '#8d9a8c', 2)),
    at(68, -2, rock(1.2, '#8d9a8c', 5)),
    at(0, -58, house({ width: 84, floors: 1, storey: 36, roof: '#5b4a6e', steps: false })),
    at(0, 2, wall(124, 62, '#a89c86')),
  ].join(''),
);
/**
 * No wall stands in front, so the house is set near the ground line and, unlike the walled ones,
 * does not switch off its `steps`.
 */
const pavilion = plot(
  [
    at(-72, 0, tree(0.62, '#f2b6c2', 4)),
    at(4, 2, house({ width: 84, floors: 3, storey: 30, roof: '#2f7f8a', wall: '#f6ecd2', taper: 18 })),
    at(82, 2, pine(0.5, '#5f9a6a', 2)),
  ].join(''),
);
/**
 * Built like the city, but wider: the towers move out to 80 and the wall grows to 204, which is
 * about 220 after scaling and still within the shadow of 248.
 */
const fortress = plot(
  [
    at(0, -46, house({ width: 116, floors: 2, storey: 36, roof: '#4a3a5e', taper: 30, steps: false })),
    tower(-80, '#4a3a5e'),
    tower(80, '#4a3a5e'),
    at(0, 2, wall(204, 52, '#8f8598')),
    at(-100, 0, flag('#5b3a8a', '', 112)),
    at(62, 2, torch(0.42)),
  ].join(''),
);
/**
 * The water is laid first, over the shared shadow. The pier is one path drawn twice: a line of 10
 * and then a brown one of 5 upon it, which leaves 2.5 of the darker line showing on each side as
 * an outline. Both copies of the path must be changed together.
 */
const port = plot(
  [
    `<ellipse cx="20" cy="2" rx="104" ry="24" fill="${down('#8fd0e4', '#4f9fc0')}" ${line(3.6, '#3f7f9a')}/>`,
    at(-42, -14, house({ width: 84, floors: 2, storey: 34, roof: '#2f6e8e', steps: false })),
    `<path d="M10 -14 H92 M28 -14 V8 M56 -14 V10 M84 -14 V8" fill="none" ${line(10)}/><path d="M10 -14 H92 M28 -14 V8 M56 -14 V10 M84 -14 V8" fill="none" ${line(5, '#b5763f')}/>`,
    at(52, 8, skiff, 0.66),
    at(86, -14, lantern(0.6)),
  ].join(''),
);
/**
 * Chest and coins are placed after the house and so lie over it. Their colours return in the chest
 * painted on the picture behind the treasury dialog, which is the same drawing at twice this size.
 */
const vault = plot(
  [
    at(0, -6, house({ width: 108, floors: 2, storey: 40, roof: '#d09a2c', wall: '#f7e3ac' })),
    at(-104, -56, things.chest('#a8392a', '#ffc53a'), 0.62),
    at(44, -46, things.coins('#ffc53a', '#ffd76c'), 0.56),
  ].join(''),
);
/**
 * Two equal stalls stand before the hall, and two lanterns hang at almost the same distance from
 * the middle, 96 and 92.
 */
const bazaar = plot(
  [
    at(-20, -44, house({ width: 92, floors: 1, storey: 36, roof: '#2f7f5a', steps: false })),
    at(-46, 4, stall(), 0.44),
    at(48, 6, stall(), 0.44),
    at(-96, -62, lantern(0.7)),
    at(92, -60, lantern(0.7)),
  ].join(''),
);
/**
 * Passes its own height, 168 instead of 226, so the ground line lies at 142 instead of 200. The
 * stakes reach 104 to either side, about 112 after scaling, and so stay within the 130 there are.
 */
const lair = plot(
  [
    at(-52, -10, tent('#7a5a2c', 0.84)),
    at(46, -20, tent('#7a5a2c', 0.74)),
    at(0, 6, tent('#8a3a2c', 0.8)),
    `<path d="M-104 8 L-98 -34 L-90 8 M-88 10 L-82 -30 L-74 10 M74 10 L82 -30 L88 10 M90 8 L98 -34 L104 8" fill="#8a5a34" ${line(3.6)}/>`,
    at(10, -20, flag('#e0b030', '', 96)),
    at(-30, 12, torch(0.4)),
  ].join(''),
  168,
);
/**
 * Does not go through `plot`: its wall of 296 is wider than that whole canvas. It therefore brings
 * its own shadow, and its parts are not enlarged by `SIZE`. The glow comes first, to lie behind
 * the roofs, and fades to a colour with no opacity, so that its rim cannot be seen.
 */
const palace = picture(330, 290, () =>
  [
    `<ellipse cx="165" cy="252" rx="156" ry="30" fill="#2b1d1a" opacity=".22"/>`,
    at(
      165,
      252,
      [
        circle(0, -130, 130, glow('#fff0b888', '#fff0b800')),
        at(0, -62, house({ width: 156, floors: 3, storey: 50, roof: '#d09a2c', wall: '#f3d9a8', taper: 34 })),
        at(-106, -40, house({ width: 70, floors: 2, storey: 34, roof: '#c8402f', steps: false })),
        at(106, -40, house({ width: 70, floors: 2, storey: 34, roof: '#c8402f', steps: false })),
        at(0, 4, wall(296, 52, '#c8593f')),
        at(-136, 2, flag('#e9b949', '', 124)),
      ].join(''),
    ),
  ].join(''),
);

/** A round sign of 52 by 52; what it says stands on it. */
const badge = (colour: string, rim = goldDown) =>
  picture(
    52,
    52,
    () =>
      `${circle(26, 26, 23, rim, line(3.6))}${circle(26, 26, 17, slant(tint(colour, 0.3), colour, tint(colour, -0.3)), line(2))}`,
  );

/**
 * The sign is 32 wide and starts at 13, which puts its middle at 29, the middle of the disc. The
 * outer ring with half its line reaches 26 + 1.8 = 27.8, just inside the picture.
 */
const buff = (colour: string, sign: keyof typeof icons) =>
  picture(
    58,
    58,
    () =>
      `${circle(29, 29, 26, goldDown, line(3.6))}${circle(29, 29, 20, slant(tint(colour, 0.3), colour, tint(colour, -0.3)), line(2))}${at(13, 13, solid(icons[sign], 32, '#fff6dc'))}`,
  );

/** A plain in the evening, on which any building can stand. */
const plain = (width: number, height: number, sky: readonly string[], hill: string, soil: string) =>
  [
    rect(0, 0, width, height, 0, down(...sky)),
    sun(width * 0.8, height * 0.3, 26, '#fff0c0'),
    clouds(width, 6, height * 0.3, 5, 4, '#ffffff', 0.6),
    mountains(width, height * 0.74, height * 0.5, hill, sky.at(-1)!, 6),
    mist(width, height * 0.5, height * 0.3, sky.at(-1)!),
    `<path d="M0 ${height * 0.76} Q${width / 2} ${height * 0.66} ${width} ${height * 0.76} V${height} H0z" fill="${down(tint(soil, 0.2), soil)}"/>`,
  ].join('');

/**
 * The width of a picture in a dialog of 640 that keeps 38 free on either side, as the treasury
 * does.
 */
const INNER = 564;

/**
 * Keys are the paths by which scenes and signs name their pictures, so a renamed key must be
 * renamed there too. The numbers of the buildings carry meaning as well: `lookOf` treats 9 and 10
 * apart from the rest. The vault and the bazaar are drawn at just the size that their dialogs give
 * them, 564 by 540 and 628 by 200; a change of one side would stretch or shrink the picture.
 */
export const pictures: Pictures = {
  'worldwar/1.png': town,
  'worldwar/2.png': city,
  'worldwar/3.png': pass,
  'worldwar/4.png': pavilion,
  'worldwar/5.png': fortress,
  'worldwar/6.png': port,
  'worldwar/7.png': vault,
  'worldwar/8.png': bazaar,
  'worldwar/9.png': lair,
  'worldwar/10.png': palace,
  'worldwar/icon_jiang.png': badge('#d8432f'),
  'worldwar/icon_zhan.png': badge('#3f9c7f'),
  'worldwar/icon_gantanhao.png': badge('#7c7488', '#b9b2ae'),
  'worldwar/icon_1.png': buff('#c8402f', 'attack'),
  'worldwar/icon_2.png': buff('#3f9c7f', 'life'),
  'worldwar/wenzidi.png': {
    ...picture(60, 32, (width, height) =>
      rect(1.5, 1.5, width - 3, height - 3, 9, down('#fff6dc', '#ecd3a0'), line(3, '#5b3524')),
    ),
  },
  'worldwar/cloud.png': picture(400, 150, () =>
    [
      at(6, 58, cloud('#e4edf4', 'none'), 1.7),
      at(214, 64, cloud('#e4edf4', 'none'), 1.5),
      at(76, 6, cloud('#ffffff', 'none'), 2.3),
      `<ellipse cx="190" cy="112" rx="140" ry="26" fill="#ffffff"/>`,
      at(30, 72, cloud('#ffffff', 'none'), 1.5),
      at(196, 78, cloud('#ffffff', 'none'), 1.3),
    ].join(''),
  ),
  'worldwar/siege.jpg': picture(INNER, 236, (width, height) =>
    plain(width, height, ['#e8925c', '#f6c98a', '#fbe6bc'], '#a98a8c', '#b98f58'),
  ),
  'worldwar/throne.jpg': picture(INNER, 360, (width, height) =>
    [
      plain(width, height, ['#5b2a4a', '#b8503c', '#f0a050', '#fbd890'], '#7a4a5a', '#8a5a3c'),
      at(44, height - 6, torch(0.9)),
      at(width - 44, height - 6, torch(0.9)),
    ].join(''),
  ),
  'worldwar/image_guankacatu3.jpg': picture(INNER, 300, (width, height) =>
    [
      plain(width, height, ['#7fb8d8', '#bfe0e8', '#f0f2da'], '#8fb0a8', '#8fb870'),
      at(70, height - 4, tree(1, '#f2b6c2', 7)),
      at(width - 66, height - 8, tree(0.9, '#f2b6c2', 9)),
    ].join(''),
  ),
  'worldwar/frame_wendoubishi.jpg': picture(INNER, 240, (width, height) =>
    [
      drawPlace('hall', { width, height, light: 'day', horizon: 0.5, seed: 4 }),
      at(470, height + 34, drawHero('诸葛亮'), 0.98),
      rect(16, 18, 366, 204, 16, down('#fffaf0', '#f6e8c8'), line(4)),
      `<path d="M380 96 L412 112 L380 128z" fill="#faf0da" ${line(4)}/><rect x="372" y="94" width="9" height="36" fill="#faf0da"/>`,
    ].join(''),
  ),
  'worldwar/vault.jpg': picture(INNER, 540, (width, height) =>
    [
      drawPlace('treasure', { width, height, light: 'night', horizon: 0.36, seed: 6 }),
      rect(0, 0, width, height, 0, down('#1a0b0866', '#1a0b0822', '#1a0b0899')),
      circle(width / 2, 130, 150, glow('#ffe08a99', '#ffe08a00')),
      at(width / 2 - 62, 70, things.chest('#a8392a', '#ffc53a'), 1.24),
    ].join(''),
  ),
  'worldwar/bazaar.jpg': picture(628, 200, (width, height) =>
    [
      drawPlace('market', { width, height, light: 'dusk', horizon: 0.5, seed: 9 }),
      at(96, height + 30, drawHero('小乔'), 0.84),
    ].join(''),
  ),
  'worldwar/shrine.jpg': picture(632, 232, (width, height) =>
    [
      drawPlace('hall', { width, height, light: 'dusk', horizon: 0.6, seed: 8, tone: 'red' }),
      circle(width / 2, 104, 170, glow('#ffe9a8cc', '#ffd76c55', '#ffd76c00')),
      edge(5, 5, width - 10, height - 10, 12, '#f3cb66', 5),
      ...range(2).map((i) => at(90 + i * 452, height + 4, torch(0.86))),
    ].join(''),
  ),
};
