import {
  at,
  button,
  buttonRow,
  clockLine,
  dialog,
  emptyState,
  gold,
  inset,
  type Part,
  piece,
  rows,
  scene,
  text,
} from '../../uikit/kit';
import { head } from '../cells/headPart';

const WIDTH = 680;
const ROW = 150;

/**
 * Players of whom one can be attacked, and others in their place. `more` stands on each row of 596 by 150, below the name and
 * the power, right of the head.
 */
export const targetsScene = <const C extends Part[]>(
  path: string,
  { none, fight }: { none: string; fight: string },
  ...more: C
) =>
  scene(
    path,
    dialog(
      '玩家列表',
      WIDTH,
      1040,
      clockLine({ name: 'txtCount', ...at(44, 60, 592, 36), fontSize: 22, align: 'center' }),
      inset(32, 100, WIDTH - 64, 806),
      emptyState('empty', none, { centerX: 0, y: 400 }),
      rows(
        'list',
        { x: 42, y: 110, width: WIDTH - 84, height: 786, rowHeight: ROW },
        piece('common/row_on.png', { name: 'chosen', width: WIDTH - 84, height: ROW, visible: false }),
        head({ name: 'head', x: 12, y: 20 }),
        text({ name: 'txtName', ...at(134, 6, 176, 36), valign: 'middle', fontSize: 24 }),
        piece('common/icon_power.png', at(314, 10, 26, 26)),
        text({ name: 'txtPower', ...at(342, 8, 76, 32), valign: 'middle', color: gold }),
        ...more,
        piece('common/check_on.png', { name: 'imgChoose', x: 548, y: 102, width: 40, height: 40, visible: false }),
      ),
      ...buttonRow(
        920,
        WIDTH,
        button({ name: 'btnRefresh', label: '刷新', tone: 'blue' }),
        button({ name: 'btnFight', label: fight }),
      ),
    ),
  );
