import { at, dialog, gold, head, piece, scene, several, TEAM_STEP, teamLine, text } from '../../../gamekit/kit';

const TOP = 204;

export const JunZhuPlayerInfoScene = scene(
  'jingji/junzhu/JunZhuPlayerInfo',
  dialog(
    '玩家信息',
    700,
    TOP + 3 * TEAM_STEP + 30,
    head({ name: 'head', x: 52, y: 72 }),
    text({ name: 'txtName', ...at(184, 80, 440, 44), valign: 'middle', fontSize: 30 }),
    piece('common/icon_power.png', at(182, 134, 36, 36)),
    text({ name: 'txtZdl', ...at(226, 132, 300, 40), valign: 'middle', fontSize: 26, color: gold }),
    several('teams', 3, (i, name) => teamLine(name, { x: 40, y: TOP + i * TEAM_STEP })),
  ),
);
