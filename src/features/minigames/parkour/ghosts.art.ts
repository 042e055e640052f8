// Midnight over the river of the dead: bridges of jade, lotus lamps, and those who never found their way.
import {
  at,
  ball,
  circle,
  cloud,
  down,
  fade,
  glow,
  line,
  type Pictures,
  picture,
  range,
  rock,
  tint,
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
 * Must stay a six-digit colour, because the gate appends 00 to it for a transparent end of its
 * gradient.
 */
const jade = '#5ff0d0';

/**
 * The colours that worldPictures needs for this world, besides the pictures drawn below. The same
 * fields are filled for the maples, except that only this hero has a tail.
 */
const palette: Palette = {
  plate: ['#3a3f86', '#1a1c4a'],
  trim: jade,
  mist: '#2a2a66',
  shine: '#ff8ad0',
  arrow: ['#c8fff0', '#1f8f9a'],
  hero: { robe: '#d84a7a', trim: '#ffe9f4', hair: '#5a4aa8', bow: '#8ff0e0', hasTail: true },
  name: ['冥河夜行', 'Ghost River'],
};

/** A lamp that floats. */
const lotus = `${circle(0, -14, 62, glow('#ff9ad888', '#ff6ac022', '#ff6ac000'))}<path d="M-40 -4 Q-36 -30 -20 -22 Q-14 -44 0 -46 Q14 -44 20 -22 Q36 -30 40 -4 Q20 14 0 12 Q-20 14 -40 -4z" fill="${down('#ffd8ee', '#f080b8', '#a83a86')}" ${line(4.2)}/><path d="M-20 -22 Q-18 -4 -6 8 M20 -22 Q18 -4 6 8 M0 -46 Q-14 -22 0 8 Q14 -22 0 -46" fill="none" ${line(2.8, '#8a2a6a')}/><path d="M0 -34 q10 12 0 22 q-10 -10 0 -22z" fill="#fff6c0"/>`;

/** Bare, and without shade. */
const deadTree = (lean: number) =>
  `<path d="M0 0 Q${lean * 0.3} -70 ${lean * 0.6} -130 Q${lean} -180 ${lean * 1.8} -200 M${lean * 0.5} -100 Q${-lean * 0.4} -140 ${-lean} -160 M${lean * 0.8} -150 Q${lean * 1.6} -150 ${lean * 2} -130" fill="none" ${line(22, '#0c0c26')}/><path d="M0 0 Q${lean * 0.3} -70 ${lean * 0.6} -130 Q${lean} -180 ${lean * 1.8} -200 M${lean * 0.5} -100 Q${-lean * 0.4} -140 ${-lean} -160" fill="none" ${line(11, '#4a4682')}/>`;

/**
 * One stone of a bridge, with x and y at the corner of its cell. It is inset 4 on either side and
 * fills 74 of the 80 that the road steps by, so a dark joint of 6 stays between two stones. The
 * short light stroke near the top makes its edge shine.
 */
const slab = (x: number, y: number) =>
  `<rect x="${x + 4}" y="${y + 3}" width="${ROAD_WIDTH - 8}" height="74" rx="10" fill="${down('#6a78b8', '#4a5696')}" ${line(3, '#2a2f66')}/><path d="M${x + 16} ${y + 13} H${x + ROAD_WIDTH - 30}" ${line(4, '#8f9cd8')} opacity=".7"/>`;

/**
 * Painted from the back to the front: water, ripples, the bridges, then whatever stands beside
 * them. The ripples may fall anywhere, since the bridges cover those beneath. The fight repeats
 * this picture as a pattern, so the rows are spaced to go round: 16 stones of 80 and 4 trees or
 * lamps of 320 both make 1280. Left trees start at 200, right ones at 60 and the lamps between at
 * 120, which keeps them from standing in one line.
 */
const land = picture(WIDTH, ROAD, (w, h) =>
  [
    `<rect width="${w}" height="${h}" fill="#141a48"/>`,
    strewn(
      'ripples',
      120,
      -20,
      w,
      (chance) =>
        `<path d="M0 0 q14 -7 28 0 q14 7 28 0" fill="none" ${line(3, chance > 0.5 ? '#3a6aa8' : '#5a4aa8')} opacity=".6"/>`,
    ),
    ROADS.map((x) =>
      [
        `<rect x="${x - 20}" width="${ROAD_WIDTH + 40}" height="${h}" fill="${jade}" opacity=".12"/>`,
        `<rect x="${x - 8}" width="${ROAD_WIDTH + 16}" height="${h}" fill="#20245a"/>`,
        range(16)
          .map((i) => slab(x, i * 80))
          .join(''),
        `<path d="M${x - 4} 0 V${h} M${x + ROAD_WIDTH + 4} 0 V${h}" ${line(7, jade)} opacity=".85"/>`,
      ].join(''),
    ).join(''),
    along([
      ...range(4).map((i) => ({ x: 20 + (i % 2) * 20, y: 200 + i * 320, body: deadTree(i % 2 ? 26 : 18) })),
      ...range(4).map((i) => ({ x: 700 - (i % 2) * 24, y: 60 + i * 320, body: deadTree(i % 2 ? -22 : -28) })),
      ...range(4).map((i) => ({ x: 360 + (i % 2 ? 16 : -14), y: 120 + i * 320, body: lotus, size: 0.95 })),
      ...range(3).map((i) => ({ x: i % 2 ? 50 : 676, y: 330 + i * 400, body: lotus, size: 0.7 })),
      { x: 360, y: 300, body: rock(0.6, '#4a4c86', 2) },
      { x: 364, y: 930, body: rock(0.7, '#4a4c86', 4) },
    ]),
  ].join(''),
);

/** It has no feet, and does not mean well. */
const ghost = (light: string, dark: string, head: string) =>
  enemy(
    [
      circle(80, 64, 78, glow(`${light}88`, `${light}22`, `${light}00`)),
      `<path d="M30 110 Q22 18 80 14 Q138 18 130 110 Q114 98 102 112 Q90 98 80 112 Q68 98 58 112 Q46 98 30 110z" fill="${down('#ffffff', light, dark)}" ${line(5)}/>`,
      `<path d="M50 48 L70 58 M110 48 L90 58" ${line(6)}/>`,
      `<ellipse cx="62" cy="64" rx="9" ry="11" fill="#1a1030"/><ellipse cx="98" cy="64" rx="9" ry="11" fill="#1a1030"/>${circle(64, 61, 4, '#ff5a5a')}${circle(96, 61, 4, '#ff5a5a')}`,
      head,
    ].join(''),
  );
/**
 * Horns and teeth for the first ghost, in the same coordinates as its body. Both are mirrored
 * about x 80, as 42 and 118 are, so moving one side means moving the other.
 */
const horns = `<path d="M42 34 Q20 22 26 -2 Q38 14 60 18z M118 34 Q140 22 134 -2 Q122 14 100 18z" fill="${down('#fff0c0', '#d89a4a')}" ${line(4.4)}/><path d="M60 82 H100 L94 92 L88 82 L80 92 L72 82 L66 92z" fill="#fff" ${line(3)}/>`;
/**
 * A paper strip on the brow and a tongue, for the second ghost. The strip ends at y 54, where the
 * eyes begin, and it is laid over the inner ends of the brows because ghost draws the head last.
 */
const charm = `<path d="M64 4 H96 V54 H64z" fill="${down('#ffe98a', '#f0b83a')}" ${line(4)}/><path d="M80 12 V46 M72 20 H88 M72 32 H88" ${line(4, '#c8302f')}/><path d="M68 82 Q80 74 92 82 V98 Q80 108 74 96z" fill="#e8405a" ${line(3.4)}/>`;

/**
 * As wide as a monster and 66 high, like the barricade of the maples, since both are stored under
 * the same name. The pale arc keeps to the upper edge and leaves the middle plain. The glow has a
 * radius of 76 and so reaches past the edges of the picture.
 */
const grave = picture(MONSTER.width, 66, (w) =>
  [
    circle(w / 2, 36, 76, glow('#8a5aff66', '#8a5aff00')),
    `<path d="M5 62 V24 Q8 6 32 8 Q${w / 2} -2 ${w - 32} 8 Q${w - 8} 6 ${w - 5} 24 V62z" fill="${down('#8a6ad8', '#4a2f96')}" ${line(4.6)}/>`,
    `<path d="M16 22 Q${w / 2} 6 ${w - 16} 22" fill="none" ${line(3.4, '#c8b0ff')}/>`,
  ].join(''),
);

/** The moon stands over the last bridge. */
const gate = picture(FINISH.width, FINISH.height, (w, h) =>
  [
    `<rect y="${h - 40}" width="${w}" height="38" fill="${down(`${jade}00`, jade, `${jade}00`)}"/>`,
    circle(w / 2, 92, 92, glow('#fffbe0', '#fff2b088', '#fff2b000')),
    circle(w / 2, 92, 52, ball('#ffffff', '#fff6c8', '#f0d88a')),
    [30, w - 30]
      .map(
        (x) =>
          `<path d="M${x - 16} ${h - 6} L${x - 11} 44 H${x + 11} L${x + 16} ${h - 6}z" fill="${down('#8a78e0', '#3a2f86')}" ${line(5)}/>${circle(x, 30, 18, ball('#ffffff', jade, '#1f9a8a'), line(4.4))}`,
      )
      .join(''),
    `<path d="M30 66 Q${w / 2} 150 ${w - 30} 66" fill="none" ${line(12)}/><path d="M30 66 Q${w / 2} 150 ${w - 30} 66" fill="none" ${line(6, '#ff8ad0')}/>`,
    range(5)
      .map((i) => {
        // Five lanterns at 100 to 500. Their middle is 300, so they hang evenly only under a
        // finish 600 wide.
        const x = 100 + i * 100;
        // A parabola that follows the sagging cord. In the middle the lantern hangs at 104 + 24 =
        // 128 and its thread starts at 114, just under the cord, whose lowest point is 108. At 200
        // from the middle the square is about 0.59, which leaves 104 + 10 = 114.
        return at(
          x,
          104 + 24 * (1 - ((x - w / 2) / 260) ** 2),
          `<path d="M0 -14 V0" ${line(4)}/><ellipse cy="14" rx="16" ry="18" fill="${ball('#fff6d0', '#ff8a5a', '#c8302f')}" ${line(4)}/>`,
        );
      })
      .join(''),
  ].join(''),
);

/**
 * One sky for all four chapter cards, which lies behind what river draws.
 */
const night = down('#1a1c52', '#4a3a8a');
/**
 * Moon, water and ripples on a card 300 wide. Only the moon moves with x. Its disc ends at y 74,
 * well above the water, which begins at 112. What is passed as more comes last and so stands in
 * front, with its foot at about 140 to 160.
 */
const river = (x: number, more: string) =>
  `${circle(x, 50, 60, glow('#fff6c888', '#fff6c800'))}${circle(x, 50, 24, '#fffbe0')}<path d="M0 112 H300 V170 H0z" fill="${down('#2f6a9a', '#161c52')}"/><path d="M20 128 h60 M120 140 h90 M210 124 h60" ${line(3, jade)} opacity=".6"/>${more}`;
/**
 * In the order of the chapters: the first becomes Chapter_Image_1.png and belongs to chapter 0.
 * The page asks for as many cards as CHAPTERS says, so a further chapter needs a further card here
 * and among the maples.
 */
const cards = [
  river(80, at(200, 138, lotus, 0.9)),
  river(220, at(90, 150, deadTree(24), 0.62) + at(190, 146, lotus, 0.7)),
  river(150, at(50, 150, deadTree(20), 0.6) + at(250, 150, deadTree(-20), 0.6) + at(150, 150, rock(0.9, '#5a5c9a'))),
  river(
    150,
    `<path d="M10 150 Q150 60 290 150" fill="none" ${line(26)}/><path d="M10 150 Q150 60 290 150" fill="none" ${line(16, '#8a78e0')}/>` +
      at(150, 158, lotus, 0.6),
  ),
];

/**
 * The page centres this picture behind a box 1280 high. The 480 beyond that are spare sky and
 * water, which show on taller screens. Clouds, water and lamps are therefore measured from top,
 * while the background fills the whole height. The ripples take their places from remainders:
 * number 4 starts at 692 % 640 = 52, so they look scattered but are the same at each drawing.
 */
const start = picture(WIDTH, 1760, (w, h) => {
  // 880 - 640 = 240, where the centred box begins. Adding it turns a height on the page into one
  // in the picture.
  const top = h / 2 - 640;
  // At 690 on the page, among the chapter buttons, which reach from 400 to 1040.
  const moon = top + 690;
  return [
    `<rect width="${w}" height="${h}" fill="${down('#0c0e34', '#1f1f62', '#4a3590', '#1c2a6a', '#0e1440')}"/>`,
    strewn('stars', 90, 0, w, (chance) => circle(0, 0, 1 + chance * 2.4, '#fff', 'opacity=".7"')),
    circle(w / 2, moon, 420, glow('#fff2c0aa', '#c8a0ff44', '#c8a0ff00')),
    circle(w / 2, moon, 190, ball('#ffffff', '#fff4cc', '#e8cc94')),
    circle(w / 2 - 60, moon - 40, 34, '#e8d0a0', 'opacity=".5"') +
      circle(w / 2 + 70, moon + 60, 24, '#e8d0a0', 'opacity=".5"'),
    range(9)
      .map((i) => fade(0.35, at(i % 2 ? 420 : -80, top + 260 + i * 110, cloud('#8a78d8', '#3a2f86', 3), 1.8)))
      .join(''),
    `<rect y="${top + 1110}" width="${w}" height="${h - top - 1110}" fill="${down('#2f5a9a', '#101644')}"/>`,
    range(12)
      .map(
        (i) =>
          `<path d="M${(i * 173) % 640} ${top + 1130 + i * 24} h${60 + ((i * 31) % 60)}" ${line(4, i % 2 ? jade : '#ffe9b0')} opacity=".5"/>`,
      )
      .join(''),
    at(70, top + 1150, deadTree(30), 1.5),
    at(660, top + 1160, deadTree(-30), 1.5),
    at(250, top + 1290, lotus, 1.2),
    at(520, top + 1340, lotus, 1.5),
  ].join('');
});

/**
 * The names must be those that the page builds its skins from, and the same as in the maples,
 * because the two worlds differ there only by folder. The cards are numbered from 1, though
 * chapters count from 0.
 */
export const pictures: Pictures = worldPictures('Parkour2', palette, {
  'FightMap.jpg': land,
  'Chapter_Bg.jpg': start,
  'Enemy_Bg.png': grave,
  'Enemy_1.png': ghost('#d8c8ff', '#7a5ad8', horns),
  'Enemy_2.png': ghost('#c8fff0', tint('#3fa89a', -0.1), charm),
  'Finish_1.png': gate,
  ...Object.fromEntries(cards.map((card, i) => [`Chapter_Image_${i + 1}.png`, chapterCard(jade, night, card)])),
});
