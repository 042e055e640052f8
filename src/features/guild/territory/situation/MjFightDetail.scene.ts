import { dialog, duelRows, emptyState, inset, resultMark, scene } from '../../../../gamekit/kit';
import { bothGuilds } from '../bothGuilds';

const WIDTH = 700;
const HEIGHT = 1130;

export const MjFightDetailScene = scene(
  'family/familyMj/TreasureDetailPanel',
  dialog(
    '战斗详情',
    WIDTH,
    HEIGHT,
    bothGuilds('guilds', { x: 34, y: 70, width: WIDTH - 68 }),
    resultMark('ownResult', { x: 196, y: 116 }),
    resultMark('enemyResult', { x: WIDTH - 196 - 56, y: 116 }),
    inset(30, 196, WIDTH - 60, HEIGHT - 240),
    emptyState('empty', '还没有战斗记录', { centerX: 0, y: 500 }),
    duelRows('scroll', { x: 40, y: 206, height: HEIGHT - 260 }),
  ),
);
