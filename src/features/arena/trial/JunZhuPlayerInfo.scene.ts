import { at, dialog, gold, head, piece, scene, text } from '../../../gamekit/kit';
import { STEP, teamLine } from './teamLine';

const TOP = 204;

export const JunZhuPlayerInfoScene = scene(
  'jingji/junzhu/JunZhuPlayerInfo',
  dialog(
    '玩家信息',
    700,
    TOP + 3 * STEP + 30,
    head({ name: 'head', x: 52, y: 72 }),
    text({ name: 'txtName', ...at(184, 80, 440, 44), valign: 'middle', fontSize: 30 }),
    piece('common/icon_power.png', at(182, 134, 36, 36)),
    text({ name: 'txtZdl', ...at(226, 132, 300, 40), valign: 'middle', fontSize: 26, color: gold }),
    teamLine('duiwu1', 40, TOP),
    teamLine('duiwu2', 40, TOP + STEP),
    teamLine('duiwu3', 40, TOP + 2 * STEP),
  ),
);
