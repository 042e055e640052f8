// They fight in the arena of the capital by torchlight, and whoever has nobody to fight waits in the camp before it.
import {
  at,
  circle,
  down,
  edge,
  glow,
  house,
  line,
  mountains,
  type Pictures,
  picture,
  range,
  torch,
  view,
} from '../../../../art/draw';

const rope = (colour: string, edge: string) =>
  picture(
    8,
    8,
    () =>
      `<rect width="8" height="8" fill="${edge}"/><rect x="1.500" y="1.500" width="5" height="5" fill="${colour}"/>`,
  );

const spark = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    range(14)
      .map((i) => {
        const angle = (i / 14) * 2 * Math.PI;
        const [dx, dy] = [Math.cos(angle) * size, Math.sin(angle) * size];
        return `<path d="M${dx * 0.3} ${dy * 0.3} L${dx} ${dy}" ${line(5, colour)}/>${circle(dx * 1.14, dy * 1.14, 4.5, '#fff6d8')}`;
      })
      .join('') + circle(0, 0, size * 0.9, glow(`${colour}88`, `${colour}00`)),
  );
/** Over the roofs of the city at night. */
const fireworks = picture(540, 190, (width, height) =>
  [
    `<rect width="${width}" height="${height}" fill="${down('#141a44', '#39408a', '#8a6aa8')}"/>`,
    mountains(width, 170, 60, '#3a3f7c', '#7a6aa4', 5),
    ...range(6).map((i) =>
      at(45 + i * 90, 206 - (i % 2) * 10, house({ width: 84, roof: i % 2 ? '#2f6e62' : '#8e3426' }), 0.7),
    ),
    spark(96, 74, 42, '#ffd45a'),
    spark(272, 62, 50, '#ff7a5c'),
    spark(446, 80, 40, '#8fd0ff'),
    edge(3, 3, width - 6, height - 6, 12, '#f3cb66', 4),
  ].join(''),
);

export const pictures: Pictures = {
  'jingji/kingWarSaicheng/dianfengsai_bg.jpg': view('arena', {
    light: 'dusk',
    horizon: 0.3,
    things: [
      [0.07, 0.36, torch()],
      [0.93, 0.36, torch()],
    ],
  }),
  'jingji/kingWarSaicheng/bg_my.jpg': view('camp', { light: 'night', horizon: 0.45 }),
  'jingji/kingWarDF/bg.jpg': view('heaven', { light: 'dusk', horizon: 0.42 }),
  'jingji/kingWarDF/fireworks.png': fireworks,
  'jingji/kingWarSaicheng/line_guanjun_norma2l.png': rope('#a08a78', '#4a3428'),
  'jingji/kingWarSaicheng/line_guanjun_down1.png': rope('#ffd45a', '#8a4a12'),
};
