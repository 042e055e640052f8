import {
  at,
  dialog,
  emptyState,
  inset,
  note,
  resultMark,
  rows,
  scene,
  smallButton,
  text,
} from '../../../../gamekit/kit';
import { guildPlace } from '../guildPlace';

const WIDTH = 680;
const HEIGHT = 960;

export const GuildBattleRecordPanelScene = scene(
  'guildBattle/GuildBattleRecordPanel',
  dialog(
    '战斗记录',
    WIDTH,
    HEIGHT,
    inset(34, 70, WIDTH - 68, HEIGHT - 118),
    emptyState('empty', '还没有战斗记录', { centerX: 0, y: 360 }),
    rows(
      'scroll',
      { x: 44, y: 80, width: WIDTH - 88, height: HEIGHT - 138, rowHeight: 104 },
      resultMark('result', { x: 10, y: 18 }),
      guildPlace('rival', { x: 80, y: 17, width: 260, flag: 'left' }),
      note({ text: '积分', ...at(346, 16, 90, 30), align: 'center', valign: 'middle', fontSize: 20 }),
      text({ name: 'txtJiFen', ...at(346, 46, 90, 40), align: 'center', valign: 'middle', fontSize: 26 }),
      smallButton({ name: 'btnMore', label: '查看', x: 448, y: 22 }),
    ),
  ),
);
