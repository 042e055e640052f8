import { at, dialog, emptyState, inset, rows, scene, smallButton } from '../../../../gamekit/kit';
import { teamRow } from '../teamRow';

const WIDTH = 640;
/** Two answers stand below each other. */
const ROW = 178;
const LIST = 3 * (ROW + 10) - 10;

export const TeamReceiveInvatePanelScene = scene(
  'jingji/team/TeamReceiveInvatePanel',
  dialog(
    '收到的邀请',
    WIDTH,
    LIST + 130,
    inset(34, 70, WIDTH - 68, LIST + 24),
    emptyState('empty', '还没有人邀请您', { centerX: 0, y: 220 }),
    rows(
      'scroll',
      { ...at(46, 82, WIDTH - 92, LIST), rowHeight: ROW, spacingY: 10 },
      ...teamRow,
      smallButton({ name: 'btnYes', label: '同意', x: 406, y: 44 }),
      smallButton({ name: 'btnNo', label: '拒绝', tone: 'blue', x: 406, y: 110 }),
    ),
  ),
);
