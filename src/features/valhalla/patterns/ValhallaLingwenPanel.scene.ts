/*
 * Lays out the master's seal with six camp seals in a ring around it, and a sheet below for his
 * bonuses and the level he needs next. The ring is centred in the room that the sheet leaves free.
 * The camps are built in the order of the patterns, so camp 1 has index 0, and the panel finds
 * them by that.
 */
import {
  at,
  box,
  figure,
  growth,
  heading,
  image,
  mark,
  middle,
  piece,
  plate,
  press,
  rays,
  scene,
  several,
  text,
} from '../../../gamekit/kit';
import { patterns } from './patterns';

/** The sheet about the master. */
const SHEET = 268;
const RING = 640;
/** Around the master's seal, from the top on. */
const placeOf = (i: number) => {
  // Steps of 60 degrees, clockwise because y grows downwards. Index 0 is at -90 degrees, which
  // gives x 280 and y -2; index 3 is opposite, at x 280 and y 426. The 80 and 88 are half of a
  // camp's 160 by 176, so its middle lies on the ellipse.
  const angle = ((i * 60 - 90) * Math.PI) / 180;
  return { x: 360 + 252 * Math.cos(angle) - 80, y: 300 + 214 * Math.sin(angle) - 88 };
};

export const ValhallaLingwenPanelScene = scene(
  'valhalla/ValhallaLingwenPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    box(
      { top: 0, bottom: SHEET, width: 720, through: true },
      box(
        { centerY: 0, width: 720, height: RING, through: true },
        image({ name: 'ring', skin: 'valhalla/ring.png', x: 360, y: 310, anchorX: 0.5, anchorY: 0.5 }),
        rays(420, { name: 'rays', x: 360, y: 310, alpha: 0.7 }),
        figure({ name: 'glow', type: 1, x: 360, y: 310 }),
        image({ skin: 'valhalla/master.png', x: 290, y: 240 }),
        mark({ text: '灵纹大师', ...at(260, 368, 200, 34), ...middle, fontSize: 24 }),
        mark({ name: 'txtMaster', ...at(270, 288, 180, 48), ...middle, fontSize: 34, color: '#ffe9a0' }),
        several('camps', 6, (i) =>
          box(
            { ...placeOf(i), width: 160, height: 176, solid: true },
            press(),
            image({ name: 'seal', skin: patterns[i].skin, x: 15 }),
            plate({ name: 'txtLv', x: 30, y: 112, width: 100, height: 34 }),
            mark({ text: patterns[i].title, ...at(-20, 146, 200, 32), ...middle, fontSize: 22 }),
          ),
        ),
      ),
    ),
    box(
      { left: 8, right: 8, bottom: 0, height: SHEET, solid: true },
      piece('common/panel.png', { left: 0, right: 0, top: 0, bottom: 0 }),
      heading({ label: '灵纹大师加成', x: 102, y: 28, width: 500 }),
      growth('growth', 520, { x: 104, y: 78 }),
      text({ name: 'txtNeed', ...at(60, 190, 584, 40), ...middle, fontSize: 22 }),
    ),
  ),
);
