/*
 * Lays out a tall dialog whose scrolling duel rows start and end 10 units inside their frame.
 */
import { dialog, duelRows, inset, scene } from '../../../gamekit/kit';

const WIDTH = 700;
const HEIGHT = 1006;

export const JJTeamFightDetailPanelScene = scene(
  'jingji/team/JJTeamFightDetailPanel',
  dialog(
    '战斗详情',
    WIDTH,
    HEIGHT,
    inset(30, 70, WIDTH - 60, HEIGHT - 118),
    duelRows('scroll', { x: 40, y: 80, height: HEIGHT - 138 }),
  ),
);
