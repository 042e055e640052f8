import {
  at,
  button,
  buttonRow,
  clockLine,
  dialog,
  emptyState,
  gold,
  head,
  inset,
  note,
  piece,
  rows,
  scene,
  text,
} from '../../../gamekit/kit';
import { basket } from '../basket';

const WIDTH = 680;
const ROW = 150;

export const HappyFishGrabDialogScene = scene(
  'happyFish/HappyFishGrabDialog',
  dialog(
    '玩家列表',
    WIDTH,
    1040,
    clockLine({ name: 'txtCount', ...at(44, 60, 592, 36), fontSize: 22, align: 'center' }),
    inset(32, 100, WIDTH - 64, 806),
    emptyState('empty', '湖边只有你一个人', { centerX: 0, y: 400 }),
    rows(
      'list',
      { x: 42, y: 110, width: WIDTH - 84, height: 786, rowHeight: ROW },
      piece('common/row_on.png', { name: 'chosen', width: WIDTH - 84, height: ROW, visible: false }),
      head({ name: 'head', x: 12, y: 20 }),
      text({ name: 'txtName', ...at(134, 6, 190, 34), valign: 'middle', fontSize: 24 }),
      piece('common/icon_power.png', at(330, 10, 26, 26)),
      text({ name: 'txtPower', ...at(360, 8, 90, 30), valign: 'middle', color: gold }),
      note({ name: 'txtPoints', ...at(452, 8, 130, 30), align: 'right', valign: 'middle', fontSize: 20 }),
      basket('fish', { x: 130, y: 42, width: 446 }),
      piece('common/check_on.png', { name: 'imgChoose', x: 548, y: 100, width: 40, height: 40, visible: false }),
    ),
    ...buttonRow(
      920,
      WIDTH,
      button({ name: 'btnRefresh', label: '刷新', tone: 'blue' }),
      button({ name: 'btnGrab', label: '抢鱼' }),
    ),
  ),
);
