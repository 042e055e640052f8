import {
  at,
  badge,
  circle,
  dais,
  down,
  drawPlace,
  glow,
  goldDown,
  hanging,
  icons,
  line,
  medallion,
  type Pictures,
  picture,
  rect,
  solid,
  woodDown,
} from '../../../art/draw';

const WIDTH = 720;
const HEIGHT = 1000;
/** Where the player stands. */
const FLOOR = 872;

/** Polished bronze on a dragon's stand, as tall as whoever looks into it. */
const mirror = [
  rect(-150, -10, 300, 34, 12, woodDown, line(5)),
  circle(0, -230, 214, goldDown, line(6)),
  circle(0, -230, 190, '#7a4a1a', line(4)),
  circle(0, -230, 180, glow('#fffbe8', '#ffe9b8', '#d9a25a')),
  `<path d="M-120 -320 Q-60 -392 30 -396 L-128 -210 Q-142 -270 -120 -320z" fill="#fff" opacity=".35"/>`,
  Array.from({ length: 12 }, (_, i) => {
    const angle = (i * Math.PI) / 6;
    return circle(202 * Math.cos(angle), -230 + 202 * Math.sin(angle), 7, i % 2 ? '#c8402f' : '#3f9c7f', line(3));
  }).join(''),
].join('');

const wardrobe = () =>
  [
    drawPlace('hall', { width: WIDTH, height: HEIGHT, light: 'dusk', horizon: 0.7, seed: 30 }),
    rect(0, 0, WIDTH, HEIGHT, 0, down('#2a120caa', '#2a120c33', '#2a120c55')),
    at(360, FLOOR - 60, mirror),
    // Behind the head and the title.
    at(125, 560, hanging('blue', 206, 350)),
    at(583, 560, hanging('red', 206, 350)),
    at(360, FLOOR + 30, dais('red'), 1.5),
  ].join('');

const way = (icon: string, ground: string) => medallion(solid(icon, 100, '#fff0c8'), ground, 76);

export const pictures: Pictures = {
  'cn/roleInfo/img_shiyong.png': badge(['使用', 'In use']),
  'roleInfo/way_settings.png': way(icons.settings, '#6f7d8c'),
  'roleInfo/way_notices.png': way(icons.notice, '#c8402f'),
  'roleInfo/way_feedback.png': way(icons.task, '#3f9c7f'),
  'roleInfo/way_guide.png': way(icons.book, '#3f6fb5'),
  'roleInfo/wardrobe.jpg': picture(WIDTH, HEIGHT, wardrobe),
};
