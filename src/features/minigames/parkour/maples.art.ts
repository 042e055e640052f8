// Late autumn: red maples, dusty roads, and rebels with yellow scarves.
import {
  at,
  bodyNamed,
  circle,
  down,
  drawBust,
  flag,
  house,
  inside,
  line,
  mountains,
  type Pictures,
  picture,
  range,
  rock,
  roof,
  sun,
  tree,
} from '../../../../art/draw';
import { FINISH, MONSTER } from './run';
import {
  along,
  chapterCard,
  enemy,
  type Palette,
  ROAD,
  ROAD_WIDTH,
  ROADS,
  strewn,
  WIDTH,
  worldPictures,
} from './runner.draw';

/**
 * The three autumn colours are shared by leaves, trees and a roof.
 */
const red = '#d9482b';
const orange = '#ee8a2e';
const yellow = '#f2bd3c';

/**
 * The same fields as for the ghosts, with the colours of this world. The trim returns as the
 * colour given to the chapter cards.
 */
const palette: Palette = {
  plate: ['#a8562c', '#6b2e1a'],
  trim: '#ffd76c',
  mist: '#ffdfa6',
  shine: '#ffb43a',
  arrow: ['#ffe98a', '#a8431a'],
  hero: { robe: '#2f7f6c', trim: '#ffd76c', hair: '#6a4030', bow: '#e0823a' },
  name: ['红枫驰射', 'Maple Road'],
};

/**
 * One number decides both colour and turn: 0.5 gives index 1, orange, turned by 360 degrees, and
 * 0.7 gives yellow at 504. It must stay below 1, as 1 would pick a fourth colour that does not
 * exist.
 */
const leaf = (chance: number) =>
  `<path d="M0 0 q6 -8 12 0 q-6 8 -12 0z" fill="${[red, orange, yellow][Math.floor(chance * 3)]}" opacity=".85" transform="rotate(${Math.round(chance * 720)})"/>`;
/**
 * A wheel track with x at its middle. It runs the full height, so it goes on unbroken where the
 * picture repeats.
 */
const rut = (x: number) => `<path d="M${x} 0 V${ROAD}" ${line(9, '#c99a5c')} opacity=".45"/>`;

/**
 * The order matters: tufts come before the roads, which cover those beneath, while stones and
 * leaves come after and lie on them. Eight trees at steps of 160 make 1280 on either side, the
 * right row 60 lower than the left. The remainder by 3 keeps the index within the three colours.
 */
const land = picture(WIDTH, ROAD, (w, h) =>
  [
    `<rect width="${w}" height="${h}" fill="#c8a94a"/>`,
    strewn(
      'tufts',
      90,
      0,
      w,
      (chance) =>
        `<path d="M0 0 l4 -13 l4 13 l5 -10 l3 10" fill="none" ${line(3, chance > 0.5 ? '#a3873a' : '#e0c668')}/>`,
    ),
    ROADS.map(
      (x) =>
        `<rect x="${x - 6}" width="${ROAD_WIDTH + 12}" height="${h}" fill="#9c7a3c"/><rect x="${x}" width="${ROAD_WIDTH}" height="${h}" fill="#ecc98c"/>${rut(x + 54)}${rut(x + ROAD_WIDTH - 54)}`,
    ).join(''),
    strewn('stones', 44, ROADS[0], 500, () => circle(0, 0, 4, '#d2a968')),
    strewn('leaves', 150, 0, w, leaf),
    along([
      ...range(8).map((i) => ({
        x: i % 2 ? 26 : 8,
        y: 100 + i * 160,
        body: tree(0.85, [red, orange, yellow][i % 3]!, i),
      })),
      ...range(8).map((i) => ({
        x: i % 2 ? 712 : 690,
        y: 160 + i * 160,
        body: tree(0.85, [orange, red, red][i % 3]!, i + 9),
      })),
      { x: 360, y: 150, body: rock(0.7) },
      { x: 360, y: 400, body: tree(0.5, yellow, 4) },
      { x: 352, y: 640, body: flag('#d9a52e', '', 130), size: 0.8 },
      { x: 364, y: 850, body: tree(0.5, red, 6) },
      { x: 360, y: 1090, body: rock(0.8, '#a89684', 5) },
    ]),
  ].join(''),
);

/**
 * The name chooses the body. The bust is shrunk to 0.68 and kept within a frame as wide as a
 * monster that ends at y 116.
 */
const rebel = (name: string) =>
  enemy(
    inside(
      `<path d="M0 0 H${MONSTER.width} V116 H0z"/>`,
      at(80, 103, drawBust(bodyNamed(name), 'fierce', 'low'), 0.68),
    ),
  );
/** Stakes behind which they come, with room for a number. */
const barricade = picture(MONSTER.width, 66, (w) =>
  [
    range(8)
      .map(
        (i) => `<path d="M${6 + i * 19} 62 V16 l8 -12 l8 12 V62z" fill="${down('#c98a4f', '#8a5a30')}" ${line(3.6)}/>`,
      )
      .join(''),
    `<rect x="4" y="12" width="${w - 8}" height="46" rx="7" fill="${down('#d8432f', '#8b2113')}" ${line(4)}/>`,
  ].join(''),
);

/** The gate of the next town, over both roads. */
const gate = picture(FINISH.width, FINISH.height, (w, h) =>
  [
    range(24)
      .map(
        (i) =>
          `<rect x="${(i * w) / 24}" y="${h - 34}" width="${w / 24}" height="16" fill="${i % 2 ? '#2b1d1a' : '#fffdf0'}"/><rect x="${(i * w) / 24}" y="${h - 18}" width="${w / 24}" height="16" fill="${i % 2 ? '#fffdf0' : '#2b1d1a'}"/>`,
      )
      .join(''),
    [24, w / 2, w - 24]
      .map(
        (x) =>
          `<rect x="${x - 13}" y="66" width="26" height="${h - 70}" fill="${down('#d8432f', '#8b2113')}" ${line(5)}/>`,
      )
      .join(''),
    `<rect x="10" y="80" width="${w - 20}" height="26" fill="${down('#e9b949', '#a8692c')}" ${line(5)}/>`,
    at(w / 2, 74, roof(w - 4, 62, '#3f7f6c')),
  ].join(''),
);

/**
 * A card 300 wide with sun, mountains and a field. The seed gives each chapter other mountains,
 * and more is drawn last so that it stands on the field.
 */
const hill = (seed: number, more: string) =>
  `${sun(230, 46, 22)}${mountains(300, 130, 70, '#c87a5a', '#ffd9a0', seed)}<path d="M0 120 Q150 92 300 124 V170 H0z" fill="${down('#e0b850', '#b88a36')}"/>${more}`;
const sky = down('#f6a05a', '#ffe0a0');
/**
 * In the order of the chapters, from open country to a large house. The index plus 1 makes the
 * file name.
 */
const cards = [
  hill(1, at(70, 140, tree(0.45, red, 2)) + at(236, 146, tree(0.4, orange, 3))),
  hill(
    2,
    at(150, 148, house({ width: 96, floors: 1, storey: 34, roof: red }), 0.8) + at(56, 146, tree(0.4, yellow, 5)),
  ),
  hill(
    3,
    at(90, 150, flag('#d9a52e', '', 130), 0.8) + at(210, 150, flag('#d9a52e', '', 130), 0.8) + at(150, 150, rock(0.7)),
  ),
  hill(4, at(150, 152, house({ width: 130, floors: 2, storey: 34, taper: 26, roof: '#3f7f6c' }), 0.85)),
];

/**
 * As in the other world, 1760 high and centred behind a page of 1280, so that taller screens still
 * find hills and sky.
 */
const start = picture(WIDTH, 1760, (w, h) => {
  // 240, the height in the picture at which the page begins.
  const top = h / 2 - 640;
  // The road climbs from the bottom edge, and its bends lie behind the chapter buttons: the first
  // at 540, 1000 on the page, where the first button has its middle at 520, 1030. Moving a button
  // in pages means moving its bend too. It is stroked twice, 92 wide and then 76, which leaves a
  // dark border of 8.
  const way = `M360 ${h} C340 ${top + 1180} 640 ${top + 1130} 540 ${top + 1000} C420 ${top + 880} 140 ${top + 940} 190 ${top + 800} C260 ${top + 700} 600 ${top + 780} 530 ${top + 620} C460 ${top + 520} 160 ${top + 580} 190 ${top + 440} L230 ${top + 330}`;
  return [
    `<rect width="${w}" height="${h}" fill="${down('#e0643a', '#f6a25a', '#ffdf9c', '#ffe9b8')}"/>`,
    sun(560, top + 130, 60),
    mountains(w, top + 400, 260, '#b8624a', '#ffcf94', 3),
    `<path d="M0 ${top + 350} Q360 ${top + 270} ${w} ${top + 360} V${h} H0z" fill="${down('#e8c05a', '#c8983c', '#a8742e')}"/>`,
    `<path d="${way}" fill="none" ${line(92, '#a87a3a')}/><path d="${way}" fill="none" ${line(76, '#f2d49a')}/>`,
    range(16)
      .map((i) => [i % 2 ? 40 + ((i * 37) % 90) : 610 + ((i * 53) % 100), top + 420 + i * 66, i] as const)
      .map(([x, y, i]) => at(x, y, tree(0.7 + i * 0.03, [red, orange, yellow][i % 3]!, i)))
      .join(''),
  ].join('');
});

/**
 * Keyed by the same file names as the ghosts, since the page changes only the folder between
 * worlds.
 */
export const pictures: Pictures = worldPictures('Parkour', palette, {
  'FightMap.jpg': land,
  'Chapter_Bg.jpg': start,
  'Enemy_Bg.png': barricade,
  'Enemy_1.png': rebel('张角'),
  'Enemy_2.png': rebel('孙坚'),
  'Finish_1.png': gate,
  ...Object.fromEntries(cards.map((card, i) => [`Chapter_Image_${i + 1}.png`, chapterCard('#ffd76c', sky, card)])),
});
