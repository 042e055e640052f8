/*
 * Draws the pictures and makes the sounds of the game in code, and hands them out as two tables
 * keyed by path or name. The small helpers return pieces of SVG as strings, and `picture` gives
 * such a piece its width and height. What comes later in a string covers what came earlier, so the
 * order of the lists matters. Whatever looks strewn about takes its place from `dice` with a fixed
 * seed, and one throw more or less shifts those after it.
 */
import {
  at,
  ball,
  circle,
  dice,
  down,
  drawHero,
  fade,
  glow,
  inside,
  line,
  mix,
  type Pictures,
  picture,
  range,
  rect,
  type Sounds,
  shade,
  star,
  type ThingName,
  things,
  tint,
  title,
  tree,
  turn,
} from '../../../../art/draw';
import { CARD, PLACES } from './heap';
import { FOLDER } from './tables';

const [WIDTH, HEIGHT] = [720, 1760];
/**
 * The petal pictures are numbered by this list, and both `petals` and the loops here pick with `i
 * % 3`, so a fourth colour would need those changed too.
 */
const PINKS = ['#f7a3b8', '#fbc4d0', '#f27f9d'] as const;

/** Twenty outlines in twenty colours: what is alike in one differs in the other. */
const faces: readonly (readonly [ThingName, colour: string, second?: string])[] = [
  ['peach', '#f4617c', '#5fae4a'],
  ['coin', '#f2b21d'],
  ['gourd', '#43a047', '#ffd34a'],
  ['boots', '#a5652f', '#ffd34a'],
  ['fish', '#2f86d8'],
  ['lantern', '#f0641e'],
  ['lotus', '#c052d8'],
  ['helmet', '#7d90a8', '#ffd34a'],
  ['drum', '#c62f2f'],
  ['crystals', '#2fc4d8', '#ffffff'],
  ['bow', '#7a4fc8', '#ffd34a'],
  ['wheat', '#d8981f'],
  ['shield', '#2f4fa8'],
  ['bun', '#f6e0b4'],
  ['horseshoe', '#4f5a68'],
  ['feather', '#6cc23a'],
  ['bell', '#e8c21a', '#c62f2f'],
  ['scroll', '#1f9a86', '#ffd34a'],
  ['soul', '#ff5a1f', '#ffe58a'],
  ['crown', '#e04fa0'],
];

/** A tile as thick as a finger: bone on peach wood. */
const tile = (w: number, h: number, ground: string) =>
  [
    rect(2, 8, w - 4, h - 10, 17, down('#e88a9a', '#b8506a'), line(3.4, '#6b2436')),
    rect(2, 2, w - 4, h - 14, 17, down('#fffef6', '#fdf0d8'), line(3.4, '#6b2436')),
    rect(10, 9, w - 20, h - 28, 11, mix('#fff8ea', ground, 0.3)),
    `<path d="M16 7 H${w - 18}" ${line(3, '#ffffff')}/>`,
  ].join('');

/**
 * The second colour falls back to yellow for things listed with only one, such as the coin. At
 * 0.67 and from 14,11 the thing lies on the inner panel of the tile.
 */
const face = ([thing, colour, second = '#ffd34a']: (typeof faces)[number]) =>
  picture(CARD.width, CARD.height, (w, h) => tile(w, h, colour) + at(14, 11, things[thing](colour, second), 0.67));

const petalShape = (colour: string) =>
  `<path d="M0 13 C-13 3 -10 -12 -3 -13 L0 -9 L3 -13 C10 -12 13 3 0 13z" fill="${down(tint(colour, 0.4), colour)}"/>`;

/**
 * Five petals, 72 degrees apart, close the circle. Each is pushed out by 13 and scaled by 1.05, so
 * at size 1 a blossom reaches 13 + 13 * 1.05 = 26.65 from its centre.
 */
const blossom = (size: number, colour: string) =>
  at(
    0,
    0,
    range(5)
      .map((i) => turn(i * 72, at(0, -13, turn(180, `${petalShape(colour)}`), 1.05)))
      .join('') +
      circle(0, 0, 5, '#ffe58a') +
      circle(0, 0, 2.4, '#e8604a'),
    size,
  );

/** A branch that grows to the right from 0,0, with blossoms and buds. */
const branch = (seed: number) => {
  // Each blossom takes four throws, in this order: x, y, turn and size. Another seed gives other
  // blossoms, though the wood stays the same.
  const next = dice(seed);
  // One stem and two twigs in a single path, which is stroked twice below: 17 wide in dark, then
  // 10 wide in brown, which leaves a dark rim of 3.5 on either side.
  const way = 'M-60 -10 Q60 26 130 6 T300 40 M70 16 Q110 60 180 74 M170 10 Q220 -30 270 -34';
  const spots = [
    [30, 10],
    [84, 18],
    [130, 6],
    [176, 12],
    [228, 32],
    [296, 40],
    [120, 54],
    [180, 74],
    [222, -18],
    [270, -34],
  ] as const;
  return [
    `<path d="${way}" fill="none" ${line(17, '#4a2a24')}/><path d="${way}" fill="none" ${line(10, '#8b5a44')}/>`,
    spots
      .map(([x, y], i) =>
        at(x + next() * 10, y + next() * 12, turn(next() * 70, blossom(1 + next() * 0.7, PINKS[i % 3]!))),
      )
      .join(''),
  ].join('');
};

const scattered = (count: number, width: number, height: number, seed: string) => {
  const next = dice(seed);
  return range(count)
    .map((i) => at(next() * width, next() * height, turn(next() * 360, petalShape(PINKS[i % 3]!)), 0.5 + next() * 0.6))
    .join('');
};

/** The lawn below the trees, from above, where the cards lie: calm in the middle. */
const lawn = picture(WIDTH, HEIGHT, (w, h) => {
  // The blades and then the patches of light draw from the same dice: 240 blades use up 480 throws
  // before the first patch gets its place. The petals have a seed of their own.
  const next = dice('lawn');
  const blades = range(240)
    .map(() => {
      const [x, y] = [next() * w, next() * h];
      return `<path d="M${x.toFixed(0)} ${y.toFixed(0)} q3 -11 8 -14 M${x.toFixed(0)} ${y.toFixed(0)} q-2 -10 -6 -12" fill="none" ${line(2, '#5f9f6e')} opacity=".4"/>`;
    })
    .join('');
  const light = range(16)
    .map(() => circle(next() * w, next() * h, 40 + next() * 90, glow('#f8ffd055', '#f8ffd000')))
    .join('');
  // 1760 / 2 - 640 = 240: the top of a band 1280 high in the centre of the picture, not the centre
  // itself. The garden measures from the same height.
  const middle = h / 2 - 640;
  return [
    `<rect width="${w}" height="${h}" fill="${down('#a8d8a0', '#8cc898', '#78b890')}"/>`,
    light,
    blades,
    fade(0.8, scattered(60, w, h, 'lawn petals')),
    at(-40, middle + 40, branch(3), 0.9),
    at(w + 40, middle + 130, `<g transform="scale(-1 1)">${branch(5)}</g>`, 0.8),
  ].join('');
});

const back = at(0, 0, tile(CARD.width, CARD.height, '#f7a3b8'));
/** Cards that lie about, as somebody has dropped them. */
const pile = () => {
  const next = dice('pile');
  return range(18)
    .map((i) => {
      // Steps of 7 through twenty faces don't repeat within 18 cards, as 7 and 20 share no factor:
      // 0, 7, 14, then 21 % 20 = 1.
      const [thing, colour, second = '#ffd34a'] = faces[(i * 7) % faces.length]!;
      const card = tile(CARD.width, CARD.height, colour) + at(14, 11, things[thing](colour, second), 0.67);
      return at(
        -240 + (i % 6) * 82 + next() * 20,
        -70 + Math.floor(i / 6) * 44,
        turn((next() - 0.5) * 44, card, 47, 50),
      );
    })
    .join('');
};

/** Three friends below the peach trees, on a morning in spring. */
const garden = picture(WIDTH, HEIGHT, (w, h) => {
  const middle = h / 2 - 640;
  const next = dice('garden');
  const far = range(11)
    .map((i) =>
      at(i * 74 - 10, middle + 600 + next() * 16, tree(0.9 + next() * 0.35, ['#f9c0cf', '#f7adc0'][i % 2], i)),
    )
    .join('');
  // Nine rays fan out from one point, 16 degrees apart from -64 to 64, so the middle one stands
  // upright. The point lies 10 above the centre of the glow.
  const rays = range(9)
    .map((i) =>
      turn(
        -64 + i * 16,
        `<path d="M360 ${middle + 430} l-40 -1100 h80z" fill="#fff" opacity=".13"/>`,
        360,
        middle + 430,
      ),
    )
    .join('');
  // From back to front: sky, rays, glow, hills, trees, lawn, heroes, cards. The petals get their
  // opening tag through `replace`, which puts it before the string, and the next entry closes it,
  // so the two have to stay together.
  return [
    `<rect width="${w}" height="${h}" fill="${down('#7cc6e4', '#a8dcea', '#fde4e0', '#ffd8d4')}"/>`,
    rays,
    circle(360, middle + 440, 330, glow('#fffbe4ee', '#ffeec066', '#ffeec000')),
    `<path d="M-20 ${middle + 610} Q130 ${middle + 420} 280 ${middle + 590} Q450 ${middle + 400} 760 ${middle + 600} V${h} H-20z" fill="${down('#c8b4dc', '#e8c8d8')}"/>`,
    far,
    `<path d="M-20 ${middle + 640} Q360 ${middle + 560} 740 ${middle + 640} V${h + 10} H-20z" fill="${down('#b4dc98', '#8cc88a', '#5fa878')}" ${line(4, '#4f8f68')}/>`,
    at(40, middle + 760, tree(2.5, PINKS[0], 3)),
    at(690, middle + 770, tree(2.6, PINKS[2], 7)),
    shade(360, middle + 806, 300, 26),
    at(196, middle + 800, drawHero('关羽'), 0.98),
    at(532, middle + 800, drawHero('张飞'), 0.98),
    at(364, middle + 826, drawHero('刘备'), 1.06),
    shade(360, middle + 938, 300, 34),
    at(364, middle + 872, pile()),
    scattered(70, w, 900, 'garden petals').replace(/^/, `<g transform="translate(0 ${middle + 700})">`),
    '</g>',
    at(-40, middle + 14, branch(11), 1.25),
    at(w + 50, middle + 60, `<g transform="scale(-1 1)">${branch(8)}</g>`, 1.2),
  ].join('');
});

/** The shop and the bag: silk with a pattern of blossoms. */
const silk = picture(WIDTH, HEIGHT, (w, h) => {
  // 84 blossoms make 12 rows of 7. Odd rows are shifted by 56, half the gap of 112, and the last
  // row lies at 11 * 150 + 40 = 1690, still within the 1760.
  const pattern = range(84)
    .map((i) => at((i % 7) * 112 + (Math.floor(i / 7) % 2) * 56, Math.floor(i / 7) * 150 + 40, blossom(1.5, '#ffffff')))
    .join('');
  return [
    `<rect width="${w}" height="${h}" fill="${down('#f9c4cf', '#f3a4b6', '#d87f9c')}"/>`,
    fade(0.2, pattern),
    circle(w / 2, h / 2 - 420, 460, glow('#fff6e0cc', '#fff6e000')),
    at(-40, h / 2 - 600, branch(21), 1.1),
    at(w + 40, h / 2 - 560, `<g transform="scale(-1 1)">${branch(24)}</g>`, 1.1),
  ].join('');
});

/**
 * The lit face runs from 3 below the top to 11 above the bottom and leaves the dark board showing
 * beneath as its thickness. Its centre is therefore 4 above that of the picture, which is the -4
 * of `labelY` in `plank`.
 */
const board = (width: number, height: number) =>
  picture(width, height, (w, h) =>
    [
      rect(3, 9, w - 6, h - 12, h * 0.34, '#8a2f48', line(5, '#5a1c30')),
      rect(3, 3, w - 6, h - 14, h * 0.34, down('#ffb0a8', '#ee6a80', '#d84a6c'), line(5, '#5a1c30')),
      rect(11, 10, w - 22, h * 0.28, h * 0.14, '#ffffff', 'opacity=".35"'),
      at(w * 0.1, h * 0.44, blossom(h / 110, '#fff0f0')),
      at(w * 0.9, h * 0.44, blossom(h / 110, '#fff0f0')),
    ].join(''),
  );

const paper = (width: number, height: number, fill = down('#fffdf2', '#fdeedd')) =>
  picture(width, height, (w, h) =>
    [
      rect(3, 8, w - 6, h - 11, 26, '#b8506a', line(5, '#6b2436')),
      rect(3, 3, w - 6, h - 14, 26, fill, line(5, '#6b2436')),
      rect(12, 12, w - 24, h - 32, 18, 'none', line(2.4, '#f0a8b4')),
    ].join(''),
  );

/** Where three of a kind meet: seven hollows in peach wood. */
const socket = picture(708, 124, (w, h) =>
  [
    rect(3, 10, w - 6, h - 13, 28, '#6b2f28', line(5, '#3c1a18')),
    rect(3, 3, w - 6, h - 16, 28, down('#e0a070', '#b56a48'), line(5, '#3c1a18')),
    range(PLACES)
      .map((i) => {
        const x = (w - PLACES * CARD.width) / 2 + i * CARD.width;
        return rect(x + 3, 10, CARD.width - 6, 88, 16, '#5a2a24', 'opacity=".55"');
      })
      .join(''),
  ].join(''),
);

const way = (path: string) =>
  `<path d="${path}" fill="none" ${line(17)}/><path d="${path}" fill="none" ${line(9, '#fff8e0')}/>`;
const tip = (x: number, y: number, angle: number) =>
  at(x, y, turn(angle, `<path d="M-13 7 L0 -13 L13 7z" fill="#fff8e0" ${line(4.4)}/>`));
/**
 * 19 and 20 are about the middle 47,50 of a tile at 0.4 of its size, so the card turns in place.
 */
const small = (x: number, y: number, angle: number) => at(x, y, turn(angle, at(0, 0, back, 0.4), 19, 20));

/**
 * The place in this list gives the picture its number, and the table of items counts on it: entry
 * 0 becomes item1.png, the one for stamina. The second shows three cards and an arrow up, the
 * third a way back.
 */
const signs = [
  ['#ff9a5a', at(16, 14, things.bun('#fff0cc', '#ffd34a'), 0.7)],
  ['#5fb8d8', small(12, 50, 0) + small(31, 50, 0) + small(50, 50, 0) + way('M50 46 V26') + tip(50, 22, 0)],
  ['#8fcf5a', way('M30 66 H58 Q76 64 74 48 Q72 34 54 34 H40') + tip(34, 34, -90)],
  ['#b48ae8', way('M22 36 H36 L62 66 H70 M22 66 H36 L62 36 H70') + tip(74, 36, 90) + tip(74, 66, 90)],
  ['#ff7a94', at(16, 14, things.lotus('#ffe0ea', '#ffd34a'), 0.7)],
] as const;

const sign = ([colour, drawing]: (typeof signs)[number]) =>
  picture(100, 100, () =>
    [
      circle(50, 52, 45, tint(colour, -0.45), line(4, '#5a1c30')),
      circle(50, 48, 44, ball(tint(colour, 0.5), colour, tint(colour, -0.2)), line(4, '#5a1c30')),
      drawing,
    ].join(''),
  );

/**
 * The tag is not closed here: the stamina picture adds the fill, the outline and the closing `/>`.
 */
const bolt = '<path d="M56 8 L22 56 H46 L38 92 L78 40 H54z"';

/**
 * The paths have to match the skins that `plank`, `purse`, `petals` and `itemSkin` build. Faces
 * count from 1 but kinds from 0, so kind 3 is game4.png. In the picture of a loss the frame is
 * drawn last, over the edge where the scene is cut off.
 */
export const pictures: Pictures = {
  [`${FOLDER}/Login/login_bg.jpg`]: garden,
  [`${FOLDER}/Game/game_bg.jpg`]: lawn,
  [`${FOLDER}/Shop/shop_bg.jpg`]: silk,
  [`cn/${FOLDER}/Login/title.png`]: title(['桃园三连', 'Peach Trio'], 600, 170),
  [`cn/${FOLDER}/Login/shop.png`]: title(['商店', 'Shop'], 400, 130),
  [`cn/${FOLDER}/Login/bag.png`]: title(['背包', 'Bag'], 400, 130),
  ...Object.fromEntries(faces.map((one, i) => [`${FOLDER}/Game/game${i + 1}.png`, face(one)])),
  ...Object.fromEntries(signs.map((one, i) => [`${FOLDER}/Public/item${i + 1}.png`, sign(one)])),
  ...Object.fromEntries(
    PINKS.map((colour, i) => [`${FOLDER}/Public/petal${i}.png`, picture(30, 30, () => at(15, 15, petalShape(colour)))]),
  ),
  [`${FOLDER}/Public/light.png`]: picture(160, 160, () =>
    [
      circle(80, 80, 78, glow('#fffbe0', '#fff0a099', '#fff0a000')),
      `<path d="${star(80, 80, 78, 26, 8)}" fill="#fffdf0" opacity=".7"/>`,
    ].join(''),
  ),
  [`${FOLDER}/Public/plank_start.png`]: board(340, 116),
  [`${FOLDER}/Public/plank_large.png`]: board(240, 88),
  [`${FOLDER}/Public/plank_small.png`]: board(150, 68),
  [`${FOLDER}/Public/purse.png`]: picture(180, 56, (w, h) =>
    rect(3, 3, w - 6, h - 6, 25, down('#fffdf2', '#fbe4d4'), line(4, '#6b2436')),
  ),
  [`${FOLDER}/Public/gold.png`]: picture(60, 60, () => at(3, 3, things.coin('#f2b21d'), 0.54)),
  [`${FOLDER}/Public/stamina.png`]: picture(60, 60, () =>
    at(3, 3, `${bolt} fill="${down('#d8ffb0', '#5fc84a', '#2f9a4a')}" ${line(7)}/>`, 0.54),
  ),
  [`${FOLDER}/Public/add.png`]: picture(56, 56, () =>
    [
      circle(28, 28, 24, ball('#c8f4a0', '#5fb84a', '#2f8a4a'), line(4, '#1f4f2c')),
      `<path d="M28 16 V40 M16 28 H40" ${line(8, '#fffdf0')}/>`,
    ].join(''),
  ),
  [`${FOLDER}/Public/prop.png`]: paper(192, 88),
  [`${FOLDER}/Game/socket.png`]: socket,
  [`${FOLDER}/Game/loss.png`]: picture(640, 640, (w, h) =>
    [
      paper(w, h).body(w, h, 'cn'),
      inside(
        rect(24, 24, w - 48, 280, 18, '#fff'),
        [
          `<rect width="${w}" height="320" fill="${down('#8fb0d0', '#c0c8e0')}"/>`,
          at(90, 320, tree(1.7, '#d8a0b8', 3)),
          at(560, 330, tree(1.8, '#c890b0', 6)),
          at(320, 330, drawHero('张飞', { mood: 'hurt' }), 1.05),
          range(PLACES)
            .map((i) => at(60 + i * 74, 238 + (i % 2) * 10, turn((i % 3) * 8 - 8, back, 47, 50), 0.78))
            .join(''),
          scattered(24, w, 300, 'loss'),
        ].join(''),
      ),
      rect(24, 24, w - 48, 280, 18, 'none', line(4, '#6b2436')),
    ].join(''),
  ),
  [`${FOLDER}/Shop/item_content.png`]: paper(640, 156),
  [`${FOLDER}/Shop/shop_box.png`]: paper(640, 290),
  [`${FOLDER}/Shop/cell.png`]: paper(176, 176),
  [`${FOLDER}/Shop/chosen.png`]: picture(176, 176, (w, h) =>
    rect(8, 8, w - 16, h - 24, 22, 'none', line(8, '#ffb01f')),
  ),
};

export const sounds: Sounds = {
  // A tile of bone on wood.
  'miniGame/tile': [
    0.16,
    (track) => {
      track.drum(0, 320, 0.4, 0.08);
      track.pluck(0, 1240, 0.22, 0.12);
      track.noise(0, 0.03, 0.4, 4200, 1800, 0.01);
    },
    0.6,
  ],
  'miniGame/triple': [
    0.9,
    (track) => {
      // 587, 740 and 880 make a D major chord, struck 0.06 apart. The pluck joins the last of them
      // at 0.12, an octave above the first.
      for (const [i, frequency] of [587, 740, 880].entries()) track.bell(i * 0.06, frequency, 0.26, 0.7);
      track.pluck(0.12, 1174, 0.24, 0.6);
    },
    0.6,
  ],
  'miniGame/deal': [
    0.62,
    (track) => {
      // Nine taps, the last of them at 8 * 0.055 = 0.44. The pitch goes through 900, 960, 1020 and
      // 1080 and starts over.
      for (let i = 0; i < 9; i++) {
        track.noise(i * 0.055, 0.05, 0.3, 3800, 1500, 0.01);
        track.pluck(i * 0.055, 900 + 60 * (i % 4), 0.1, 0.08);
      }
    },
    0.5,
  ],
};
