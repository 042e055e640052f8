import { GridPreset } from '../../../data/GridPreset';
import { at, button, dialog, grid, group, middle, piece, scene, text } from '../../../gamekit/kit';
import { curioBonuses, curioItem } from './curioParts';

export const QWZTipScene = scene(
  'valhalla/QWZTip',
  dialog(
    '奇物',
    640,
    790,
    piece('common/glow.png', { x: 170, y: 40, width: 300, height: 230, alpha: 0.5 }),
    curioItem('curio', { x: 220, y: 64 }),
    group(
      'owner',
      { x: 426, y: 76, width: 180, height: 160 },
      grid({ name: 'hero', x: 35, type: GridPreset.HERO2 }),
      text({ name: 'txtOwner', ...at(0, 114, 180, 32), ...middle, fontSize: 20 }),
    ),
    curioBonuses('bonuses', { x: 40, y: 270 }),
    button({ name: 'btnMax', label: '满级属性', tone: 'gold', x: 220 }),
    button({ name: 'btnFirst', label: '初始属性', tone: 'blue', x: 220 }),
  ),
);
