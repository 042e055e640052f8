/*
 * Lays out the team hall: a field to apply by number, the list of teams with a button to apply in
 * each row, and three buttons at the bottom. The dialog's height follows from the rows it has to
 * hold.
 */
import {
  at,
  button,
  buttonRow,
  dialog,
  emptyState,
  field,
  inset,
  rows,
  scene,
  smallButton,
} from '../../../../gamekit/kit';
import { TEAM_ROW, teamRow } from '../teamRow';

const WIDTH = 640;
const TOP = 152;
/**
 * Five rows with gaps of 10 between them; the last row needs none, hence the 10 taken off.
 */
const LIST = 5 * (TEAM_ROW + 10) - 10;
/**
 * Top of the lower buttons, 14 units below the frame, which reaches 12 beyond the list.
 */
const END = TOP + LIST + 26;

export const JJTeamHallPanelScene = scene(
  'jingji/team/JJTeamHallPanel',
  dialog(
    '组队大厅',
    WIDTH,
    END + 106,
    field({ name: 'txtID', x: 46, y: 72, width: 390, prompt: '输入ID', digitsOnly: true }),
    smallButton({ name: 'btnFind', label: '申请', x: 450, y: 72 }),
    inset(34, TOP - 12, WIDTH - 68, LIST + 24),
    emptyState('empty', '还没有队伍，来创建第一支吧', { centerX: 0, y: 380 }),
    rows(
      'scroll',
      { ...at(46, TOP, WIDTH - 92, LIST), rowHeight: TEAM_ROW, spacingY: 10 },
      ...teamRow,
      smallButton({ name: 'btnApply', label: '申请', x: 406, y: 60 }),
    ),
    ...buttonRow(
      END,
      WIDTH,
      button({ name: 'btnInvite', label: '邀请', tone: 'gold' }),
      button({ name: 'btnRefresh', label: '刷新', tone: 'blue' }),
      button({ name: 'btnCreate', label: '创建' }),
    ),
  ),
);
