import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  button,
  buttonRow,
  clockLine,
  dialog,
  emptyState,
  gold,
  head,
  image,
  inset,
  lineGrids,
  piece,
  rows,
  scene,
  text,
} from '../../../gamekit/kit';

const WIDTH = 680;
const ROW = 150;

export const ShipPlayerListPanelScene = scene(
  'ship/ShipPlayerListPanel',
  dialog(
    '玩家列表',
    WIDTH,
    1040,
    clockLine({ name: 'txtCount', ...at(44, 60, 592, 36), fontSize: 22, align: 'center' }),
    inset(32, 100, WIDTH - 64, 806),
    emptyState('empty', '该河道暂无可拦截船只', { centerX: 0, y: 400 }),
    rows(
      'list',
      { x: 42, y: 110, width: WIDTH - 84, height: 786, rowHeight: ROW },
      piece('common/row_on.png', { name: 'chosen', width: WIDTH - 84, height: ROW, visible: false }),
      head({ name: 'head', x: 12, y: 20 }),
      text({ name: 'txtName', ...at(134, 10, 176, 36), valign: 'middle', fontSize: 24 }),
      piece('common/icon_power.png', at(314, 14, 26, 26)),
      text({ name: 'txtPower', ...at(342, 12, 76, 32), valign: 'middle', color: gold }),
      lineGrids({ name: 'rewards', x: 134, y: 54, scale: 0.8, spaceX: -12, room: 282, type: GridPreset.ITEM2 }),
      image({ name: 'ship', ...at(426, 8, 160, 134) }),
      piece('common/check_on.png', { name: 'imgChoose', x: 548, y: 6, width: 40, height: 40, visible: false }),
    ),
    ...buttonRow(
      920,
      WIDTH,
      button({ name: 'btnRefresh', label: '刷新', tone: 'blue' }),
      button({ name: 'btnFight', label: '挑战' }),
    ),
  ),
);
