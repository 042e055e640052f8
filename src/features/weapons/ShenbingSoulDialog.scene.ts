import { GridPreset } from '../../data/GridPreset';
import {
  at,
  button,
  dialog,
  grid,
  growth,
  heading,
  mark,
  middle,
  note,
  progress,
  rays,
  scene,
  text,
} from '../../gamekit/kit';

const WIDTH = 620;

export const ShenbingSoulDialogScene = scene(
  'weapons/ShenbingSoulDialog',
  dialog(
    '兵魂',
    WIDTH,
    700,
    rays(330, { name: 'rays', x: WIDTH / 2, y: 172, alpha: 0.8 }),
    grid({ name: 'soul', type: GridPreset.ITEM1, scale: 1.3, x: (WIDTH - 143) / 2, y: 96 }),
    note({ text: '来源：', ...at(60, 240, 244, 32), align: 'right', valign: 'middle', fontSize: 20 }),
    text({ text: '活动获取', ...at(308, 240, 240, 32), valign: 'middle', fontSize: 20 }),
    heading({ label: '当前属性', x: 70, y: 280 }),
    growth('growth', 500, { x: 60, y: 330 }),
    note({ text: '当前已使用：', ...at(60, 478, 170, 40), align: 'right', valign: 'middle', fontSize: 20 }),
    progress({ name: 'bar', x: 240, y: 485, width: 300 }),
    mark({ name: 'txtCnt', ...at(240, 478, 300, 40), ...middle, fontSize: 20 }),
    note({ name: 'txtLimit', text: '使用已达上限，提升神兵等级可以提升使用上限', ...at(40, 520, 540, 40), ...middle }),
    button({ name: 'btnUse', label: '使用', x: 200, y: 572, width: 220 }),
  ),
);
