// What surrounds the maps, and what the dialogs show.
import {
  across,
  at,
  ball,
  circle,
  cloud,
  dice,
  down,
  drawHero,
  drawPlace,
  each,
  edge,
  fade,
  glow,
  heroRing,
  heroSign,
  type IconName,
  icons,
  type LightName,
  line,
  mapLight,
  mountains,
  type Pictures,
  type PlaceName,
  picture,
  piece,
  range,
  rect,
  solid,
  text,
  tint,
} from '../../../art/draw';

import { beam, chain, hen, paper, wheel } from './maps/finds.draw';

/** Peaks above a sea of clouds: maps float over it. It is shown at twice its size. */
const abyss = (sky: readonly string[], far: string, haze: string) =>
  picture(360, 800, (width, height) => {
    const next = dice(`abyss ${far}`);
    const layer = (y: number, high: number, colour: string, seed: number) =>
      // Their feet are lost in mist.
      mountains(width, y, high, colour, haze, seed) +
      rect(0, y - 50, width, 180, 0, down(`${haze}00`, haze, haze, `${haze}00`));
    const clouds = range(16).map((i) => {
      const size = 0.5 + next() * 1.1;
      return fade(
        0.35 + next() * 0.4,
        at(next() * width - 70, 150 + i * 42, cloud('#ffffff', tint(haze, -0.1), 1.4), size),
      );
    });
    return [
      rect(0, 0, width, height, 0, down(...sky)),
      layer(250, 190, far, 3),
      layer(420, 170, tint(far, 0.12), 8),
      layer(600, 160, tint(far, 0.24), 14),
      clouds.join(''),
    ].join('');
  });

/** Within a golden edge. */
const framed = (width: number, height: number, ...bodies: readonly string[]) =>
  [
    ...bodies,
    edge(3, 3, width - 6, height - 6, 3, '#5d3a0c', 7),
    edge(3, 3, width - 6, height - 6, 3, '#f3cb66', 3.4),
  ].join('');

/** The card of a campaign: the place, who is met there, and room for its name on the left. */
const card = (place: PlaceName, light: LightName, hero: string, seed: number) =>
  picture(648, 214, (width, height) =>
    framed(
      width,
      height,
      drawPlace(place, { width, height: height * 1.3, light, seed, horizon: 0.7 }),
      rect(0, 0, width, height, 0, across('#1f120dcc', '#1f120d66', '#1f120d00', '#1f120d00')),
      at(width - 128, height + 96, drawHero(hero, { shadow: false }), 1.16),
    ),
  );

const badge = (sign: string, colour: string) =>
  picture(50, 62, () =>
    [
      `<path d="M25 60 L16 44 H34z" fill="${colour}" ${line(3.4)}/>`,
      circle(25, 25, 22, ball(tint(colour, 0.6), colour, tint(colour, -0.25)), line(3.6)),
      text(25, 38, sign, { size: 36, fill: '#fffbe8', stroke: tint(colour, -0.6), width: 5 }),
    ].join(''),
  );

/** Each strategy has its sign before a coloured sky. */
const strategies: readonly (readonly [icon: IconName, colour: string])[] = [
  ['fire', '#c8502f'],
  ['horse', '#8a6a3a'],
  ['team', '#3f8a6a'],
  ['war', '#a83226'],
  ['ship', '#3f7fb5'],
  ['flower', '#c86a8a'],
  ['flag', '#4a6fae'],
  ['castle', '#7a5aa0'],
  ['shield', '#5f7f9a'],
  ['wind', '#3f9c8a'],
  ['target', '#b5762f'],
  ['moon', '#3a4a86'],
  ['life', '#4f9a4a'],
  ['crit', '#c8402f'],
];
const strategy = ([icon, colour]: (typeof strategies)[number], seed: number) =>
  picture(172, 120, (width, height) => {
    const next = dice(`strategy ${seed}`);
    const beams = range(12).map((i) => {
      const angle = i * 0.524 + next() * 0.1;
      const [x, y] = [86 + 150 * Math.cos(angle), 60 + 150 * Math.sin(angle)];
      return `<path d="M86 60 L${x.toFixed(0)} ${y.toFixed(0)} L${(x + 26 * Math.sin(angle)).toFixed(0)} ${(y - 26 * Math.cos(angle)).toFixed(0)}z" fill="#fff" opacity=".13"/>`;
    });
    return framed(
      width,
      height,
      rect(0, 0, width, height, 0, glow(tint(colour, 0.5), colour, tint(colour, -0.4))),
      ...beams,
      at(46, 20, solid(icons[icon], 80, '#fff3d0')),
    );
  });

/** Where the foes of a dialog stand. */
const ground = (place: PlaceName, light: LightName, seed: number) =>
  picture(568, 270, (width, height) =>
    framed(width, height, drawPlace(place, { width, height: height * 1.2, light, seed, horizon: 0.62 })),
  );

const kit = (skin: 'common/chest.png', width: number, height: number) =>
  piece(skin, width, height).body(width, height, 'cn');
const jewel = (x: number, y: number) => circle(x, y, 8, ball('#fff', '#e8503a', '#8e2418'), line(2.6));

const chicken = `<ellipse cx="85" cy="128" rx="78" ry="26" fill="${down('#f7fbff', '#b8c8d6')}" ${line(5)}/><ellipse cx="85" cy="122" rx="60" ry="17" fill="#e6eef4" ${line(3)}/><path d="M28 100 Q26 52 84 46 Q140 50 142 98 Q120 128 84 126 Q48 126 28 100z" fill="${ball('#f8cf7a', '#d98a34', '#8a4a1a')}" ${line(5)}/><path d="M118 96 q34 -6 40 -30 q14 -2 8 12 q10 8 -6 12 q-12 28 -38 26z" fill="${ball('#f8cf7a', '#d98a34', '#9a561f')}" ${line(5)}/><path d="M54 66 Q76 52 100 58" fill="none" ${line(6, '#fff0c0')} opacity=".8"/><path d="M46 30 q-12 -12 2 -24 M84 28 q-12 -14 2 -28 M122 32 q-12 -12 2 -24" fill="none" ${line(5, '#ffffff')} opacity=".7"/>`;
const nectar = `${circle(85, 85, 82, glow('#d8ffe8cc', '#8fe0b866', '#8fe0b800'))}<path d="M66 36 H104 L98 58 Q140 80 132 118 Q126 154 85 154 Q44 154 38 118 Q30 80 72 58z" fill="${ball('#ffffff', '#cfeae2', '#5fa893')}" ${line(5)}/><path d="M42 102 Q85 118 128 102" fill="none" ${line(5, '#3f9c7f')}/><path d="M88 36 Q100 8 134 10 M80 36 Q66 10 40 16" fill="none" ${line(5, '#5f8a3c')}/><path d="M134 10 q16 8 14 24 q-16 -2 -14 -24z M112 14 q12 12 6 24 q-14 -8 -6 -24z M40 16 q-14 12 -8 26 q14 -8 8 -26z" fill="#8fc46a" ${line(3.4)}/>`;

/** As they lie on the ground. */
const finds = [hen, at(0, -50, beam), at(0, -30, chain), wheel, paper];

export const pictures: Pictures = {
  'res/cave/bg/1.jpg': abyss(['#7fb0c8', '#b8d6d8', '#e6ead2', '#f3ecd0'], '#8fb0b4', '#e6ece0'),
  'res/cave/bg/2.jpg': abyss(['#5f86b0', '#9fc0d8', '#dce6e0'], '#7fa0b8', '#dce8ea'),
  'caves/shade1001.png': mapLight('#fff0a8', '#4a3a1a'),
  'caves/shade1002.png': mapLight('#a8c8ff', '#0a1438'),
  'caves/shade1003.png': mapLight('#ffb060', '#2a0a14'),
  ...each('caves/shade100*.png', [4, 5, 6, 7], () => mapLight('#fff6d8', '#2a2a3a')),
  'cave/iconzuobiaodian.png': heroSign,
  'cave/jyzn_img_quan.png': heroRing,
  'cave/frame_wenhao.png': badge('?', '#3f8ac8'),
  'cave/frame_gantanhao.png': badge('!', '#e8742f'),
  'cave/cavebg_1.png': card('farm', 'day', '张角', 4),
  'cave/cavebg_2.png': card('mountain', 'snow', '华雄', 9),
  'cave/cavebg_3.png': card('camp', 'fire', '吕布', 2),
  'cave/cavebg_4.png': card('river', 'dusk', '颜良', 5),
  'cave/cavebg_5.png': card('city', 'night', '曹操', 7),
  'caves/chest1.png': picture(100, 92, () => kit('common/chest.png', 100, 92)),
  'caves/chest2.png': picture(
    100,
    92,
    () =>
      `${circle(50, 46, 46, glow('#ffb0a0aa', '#ff5a3a00'))}${kit('common/chest.png', 100, 92)}${jewel(50, 40)}${jewel(24, 26)}${jewel(76, 26)}`,
  ),
  'caves/foes1.jpg': ground('camp', 'day', 3),
  'caves/foes2.jpg': ground('camp', 'dusk', 5),
  'caves/foes3.jpg': ground('mountain', 'fire', 7),
  'caves/chicken.png': picture(170, 170, () => chicken),
  'caves/nectar.png': picture(170, 170, () => nectar),
  'caves/passed.png': picture(420, 320, () =>
    [
      at(130, 306, drawHero('关羽', { shadow: false }), 0.86),
      at(300, 306, drawHero('张飞', { shadow: false }), 0.86),
      at(214, 316, drawHero('刘备', { shadow: false }), 0.92),
    ].join(''),
  ),
  ...Object.fromEntries(strategies.map((one, i) => [`ui/caveTrophy/${i + 1}.png`, strategy(one, i)])),
  ...Object.fromEntries(
    finds.map((body, i) => [`equipment/9800${i + 1}.png`, picture(100, 100, () => at(50, 88, body, 0.42))]),
  ),
};
