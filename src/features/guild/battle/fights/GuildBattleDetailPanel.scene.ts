import { at, dialog, duelRows, gold, inset, middle, note, resultMark, scene, text } from '../../../../gamekit/kit';
import { guildPlace } from '../guildPlace';

const WIDTH = 700;
const HEIGHT = 1130;

export const GuildBattleDetailPanelScene = scene(
  'guildBattle/GuildBattleDetailPanel',
  dialog(
    '战斗详情',
    WIDTH,
    HEIGHT,
    guildPlace('own', { x: 46, y: 78, width: 180, flag: 'left' }),
    guildPlace('enemy', { x: WIDTH - 226, y: 78, width: 180, flag: 'right' }),
    resultMark('ownResult', { x: 232, y: 78 }),
    resultMark('enemyResult', { x: WIDTH - 288, y: 78 }),
    text({ name: 'txtScore', ...at(292, 82, 116, 58), ...middle, fontSize: 34, color: gold }),
    note({ text: '最后获胜方以存活队伍数量为准', ...at(46, 152, WIDTH - 92, 32), ...middle, fontSize: 20 }),
    inset(30, 188, WIDTH - 60, HEIGHT - 232),
    duelRows('scroll', { x: 40, y: 198, height: HEIGHT - 252 }),
  ),
);
