import { at, dialog, emptyState, inset, rows, scene, smallButton } from '../../../../gamekit/kit';
import { TEAM_ROW, teamRow } from '../teamRow';

const WIDTH = 640;
const LIST = 4 * (TEAM_ROW + 10) - 10;

export const TeamReceiveInvatePanelScene = scene(
  'jingji/team/TeamReceiveInvatePanel',
  dialog(
    '收到的邀请',
    WIDTH,
    LIST + 130,
    inset(34, 70, WIDTH - 68, LIST + 24),
    emptyState('empty', '还没有人邀请您', { centerX: 0, y: 240 }),
    rows(
      'scroll',
      { ...at(46, 82, WIDTH - 92, LIST), rowHeight: TEAM_ROW, spacingY: 10 },
      ...teamRow,
      smallButton({ name: 'btnYes', label: '同意', x: 404, y: 2 }),
      smallButton({ name: 'btnNo', label: '拒绝', tone: 'blue', x: 404, y: 64 }),
    ),
  ),
);
