import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  buttonRow,
  checkBox,
  dialog,
  grid,
  image,
  inset,
  middle,
  note,
  rows,
  scene,
  text,
} from '../../../gamekit/kit';

const WIDTH = 660;
const head = (label: string, x: number, width: number) =>
  note({ text: label, ...at(x, 78, width, 30), ...middle, fontSize: 20 });

export const ShopZidongListDialogScene = scene(
  'shop/ShopZidongListDialog',
  dialog(
    '自动购买列表',
    WIDTH,
    920,
    head('道具图标', 50, 130),
    head('名称', 190, 170),
    head('价格', 370, 130),
    head('自动购买', 500, 120),
    inset(36, 112, WIDTH - 72, 676),
    rows(
      'list',
      { x: 46, y: 120, width: WIDTH - 92, height: 660, rowHeight: 120 },
      grid({ name: 'cell', x: 18, y: 10, scale: 0.9, type: GridPreset.ITEM1 }),
      text({ name: 'txtName', ...at(138, 20, 176, 80), ...middle, wrap: true }),
      image({ name: 'icon', ...at(328, 40, 40, 40) }),
      text({ name: 'txtPrice', ...at(374, 40, 84, 40), valign: 'middle' }),
      box({ name: 'tick', ...at(446, 0, 122, 120) }, checkBox({ name: 'btnSelet', x: 40, y: 36, through: true })),
    ),
    ...buttonRow(
      808,
      WIDTH,
      button({ name: 'btnRecord', label: '购买记录', tone: 'blue' }),
      button({ name: 'btnSure', label: '确定' }),
    ),
  ),
);
