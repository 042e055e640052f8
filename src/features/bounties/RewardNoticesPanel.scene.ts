import { GridPreset } from '../../data/GridPreset';
import { ItemConst } from '../../data/ItemConst';
import {
  at,
  button,
  clockLine,
  dialog,
  emptyState,
  grid,
  group,
  image,
  inset,
  mark,
  middle,
  piece,
  press,
  progress,
  rows,
  scene,
  signButton,
  smallButton,
  text,
} from '../../gamekit/kit';
import { itemPicture } from '../../uikit/pictures';

const X = 38;
const WIDTH = 624;
const ROW = 132;

export const RewardNoticesPanelScene = scene(
  'rewardNotices/RewardNoticesPanel',
  dialog(
    '悬赏任务',
    700,
    1150,
    image({ skin: 'rewardNotices/wall.jpg', ...at(X, 60, WIDTH, 170) }),
    signButton('help', { name: 'btnHelp', x: 590, y: 72 }),
    image({ skin: itemPicture(ItemConst.ITEM_XUANSHANGZHI), ...at(56, 78, 48, 48) }),
    progress({ name: 'bar', tone: 'gold', ...at(112, 88, 264, 30) }),
    mark({ name: 'txtPoints', ...at(112, 87, 264, 30), ...middle, fontSize: 20 }),
    clockLine({ name: 'txtRefresh', ...at(58, 132, 340, 30), color: '#fff6dc', stroke: 4, strokeColor: '#3b2118' }),
    group(
      'btnPower',
      at(56, 168, 330, 50),
      press(),
      piece('common/plate_jade.png', { width: 330, height: 50 }),
      image({ name: 'icon', skin: 'common/icon_vip.png', ...at(8, 2, 44, 44) }),
      mark({ name: 'label', ...at(56, 2, 262, 44), valign: 'middle', fontSize: 20 }),
    ),
    inset(X, 240, WIDTH, 760),
    rows(
      'list',
      { x: X + 8, y: 248, width: WIDTH - 16, height: 744, rowHeight: ROW, spacingY: 8 },
      grid({ name: 'reward', x: 16, y: 14, scale: 0.94, type: GridPreset.ITEM1 }),
      image({ name: 'ground', ...at(132, 14, 300, 46) }, press()),
      mark({ name: 'txtName', ...at(146, 14, 186, 44), valign: 'middle', fontSize: 22 }),
      mark({ name: 'txtGrade', ...at(336, 14, 76, 44), ...middle, fontSize: 20 }),
      image({ name: 'icon', ...at(136, 74, 40, 40) }),
      text({ name: 'txtTime', ...at(184, 74, 220, 40), valign: 'middle', fontSize: 24 }),
      smallButton({ name: 'btn', x: 456, y: 36 }),
      group(
        'speed',
        { x: 456, y: 28, width: 132, height: 76 },
        press(),
        piece('common/btn_gold.png', { width: 132, height: 76 }),
        image({ name: 'icon', skin: itemPicture(ItemConst.ITEM_ZUANSHI), ...at(28, 4, 32, 32) }),
        mark({ name: 'cost', ...at(62, 4, 60, 32), valign: 'middle', fontSize: 20 }),
        mark({ name: 'label', ...at(6, 34, 120, 30), ...middle, fontSize: 22 }),
      ),
    ),
    emptyState('empty', '悬赏榜上空空如也', { centerX: 0, y: 520 }),
    group(
      'held',
      { x: 52, y: 1024, width: 150, height: 60 },
      press(),
      piece('common/money.png', { y: 8, width: 150, height: 44 }),
      image({ name: 'icon', ...at(-2, 2, 54, 54) }),
      mark({ name: 'count', ...at(56, 8, 86, 42), ...middle, fontSize: 22 }),
    ),
    button({ name: 'btnRefresh', label: '刷新', ...at(250, 1014, 200, 76) }),
    group(
      'cost',
      { x: 466, y: 1026, width: 190, height: 50 },
      image({ name: 'icon', y: 2, width: 44, height: 44 }),
      text({ name: 'count', ...at(50, 0, 130, 48), valign: 'middle', fontSize: 24 }),
    ),
    text({ name: 'txtFree', text: '免费刷新', ...at(466, 1026, 190, 50), valign: 'middle', fontSize: 24 }),
  ),
);
