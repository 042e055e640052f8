import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  dialog,
  gold,
  inset,
  lineGrids,
  note,
  piece,
  rewardTiers,
  scene,
  tabRow,
  text,
} from '../../../gamekit/kit';

const WIDTH = 660;
const HEIGHT = 1040;
const LIST = 376;

export const QunYingRewardPanelScene = scene(
  'jingji/qunying/QunYingRewardPanel',
  dialog(
    '奖励',
    WIDTH,
    HEIGHT,
    tabRow('tabs', { x: 34, y: 66, width: WIDTH - 68 }, '每日奖励', '赛季奖励'),
    piece('common/row_on.png', at(34, 138, WIDTH - 68, 180)),
    text({ name: 'txtNowRank', ...at(54, 148, 270, 36), valign: 'middle', fontSize: 24, color: gold }),
    note({ name: 'txtMaxRank', ...at(330, 148, 276, 36), valign: 'middle', align: 'right', fontSize: 20 }),
    text({ name: 'txt3', text: '保持当前排名您可以获得：', ...at(54, 184, 500, 30), valign: 'middle', fontSize: 20 }),
    lineGrids({ name: 'lineItems', x: 54, y: 220, scale: 0.8, room: WIDTH - 108, type: GridPreset.ITEM1 }),
    note({ name: 'txtDesc', ...at(34, 326, WIDTH - 68, 36), valign: 'middle', align: 'center', fontSize: 20 }),
    inset(34, LIST - 8, WIDTH - 68, HEIGHT - LIST - 36),
    rewardTiers('tiers', { x: 44, y: LIST, width: WIDTH - 88, height: HEIGHT - LIST - 52 }),
  ),
);
