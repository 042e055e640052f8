import { at, dialog, gold, note, piece, scene, several, TEAM_STEP, text } from '../../../../gamekit/kit';
import { memberLine } from '../memberLine';

const TOP = 130;

export const JJTeamInfoPanelScene = scene(
  'jingji/team/JJTeamInfoPanel',
  dialog(
    '队伍信息',
    700,
    TOP + 3 * TEAM_STEP + 34,
    piece('common/icon_power.png', at(46, 72, 40, 40)),
    text({ name: 'txtZdl', ...at(94, 70, 260, 44), valign: 'middle', fontSize: 30, color: gold }),
    note({ name: 'txtID', ...at(450, 70, 204, 44), valign: 'middle', align: 'right', fontSize: 20 }),
    several('lines', 3, (i, name) => memberLine(name, { x: 40, y: TOP + i * TEAM_STEP })),
  ),
);
