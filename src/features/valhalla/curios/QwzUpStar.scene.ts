import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  dialog,
  grid,
  group,
  image,
  middle,
  note,
  piece,
  press,
  scene,
  several,
  smallButton,
  text,
} from '../../../gamekit/kit';
import { curioBonuses, curioItem } from './curioParts';

export const QwzUpStarScene = scene(
  'valhalla/QwzUpStar',
  dialog(
    '奇物',
    640,
    930,
    piece('common/glow.png', { x: 170, y: 40, width: 300, height: 230, alpha: 0.5 }),
    curioItem('curio', { x: 220, y: 64 }),
    box({ name: 'magic', x: 320, y: 130 }),
    group(
      'owner',
      { x: 436, y: 66, width: 168, height: 196 },
      grid({ name: 'hero', x: 29, type: GridPreset.HERO2 }),
      smallButton({ name: 'btnChoose', label: '选择', tone: 'blue', x: 18, y: 116 }),
    ),
    note({ name: 'txtState', ...at(40, 250, 560, 30), ...middle, fontSize: 20 }),
    curioBonuses('bonuses', { x: 40, y: 284 }),
    group(
      'boxUp',
      { width: 640, height: 228, through: true },
      piece('common/divider.png', { x: 60, width: 520 }),
      group(
        'copies',
        { y: 18, width: 116, height: 128, solid: true },
        press(),
        image({ name: 'ground', x: 6, width: 92, height: 92 }),
        image({ name: 'icon', x: 10, y: 4, width: 84, height: 84 }),
        text({ name: 'txtCount', ...at(-8, 98, 120, 30), ...middle, fontSize: 24 }),
      ),
      several('items', 3, (i) =>
        box(
          { x: 135 * i, y: 18, width: 116, height: 128 },
          grid({ name: 'cell', type: GridPreset.ITEM1, scale: 0.9 }),
          text({ name: 'txtCount', ...at(-8, 98, 120, 30), ...middle, fontSize: 24 }),
        ),
      ),
      button({ name: 'btnUp', tone: 'jade', x: 210, y: 148, width: 220 }),
    ),
    text({ name: 'txtMax', text: '恭喜您，毕业了！', ...at(60, 0, 520, 60), ...middle, fontSize: 30 }),
  ),
);
