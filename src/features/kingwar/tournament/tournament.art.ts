// They fight in the arena of the capital by torchlight, and whoever has nobody to fight waits in the camp before it.
import { type Pictures, picture, torch, view } from '../../../../art/draw';

const rope = (colour: string, edge: string) =>
  picture(
    8,
    8,
    () =>
      `<rect width="8" height="8" fill="${edge}"/><rect x="1.500" y="1.500" width="5" height="5" fill="${colour}"/>`,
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
  'jingji/kingWarSaicheng/line_guanjun_norma2l.png': rope('#a08a78', '#4a3428'),
  'jingji/kingWarSaicheng/line_guanjun_down1.png': rope('#ffd45a', '#8a4a12'),
};
