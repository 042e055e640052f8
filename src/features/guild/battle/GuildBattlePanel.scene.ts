import { dialog, scene, signButton, tabRow } from '../../../gamekit/kit';
import { finalBox } from './campaign/finalBox';
import { leagueBox } from './campaign/leagueBox';
import { restBox } from './campaign/restBox';
import { councilBox } from './council/councilBox';
import { HEIGHT, WIDTH } from './sizes';

export const GuildBattlePanelScene = scene(
  'guildBattle/GuildBattlePanel',
  dialog(
    '公会战',
    WIDTH,
    HEIGHT,
    tabRow('tabs', { x: 34, y: 70, width: 560 }, '议事大厅', '征战大厅'),
    signButton('help', { name: 'btnWenhao', x: 604, y: 70 }),
    councilBox,
    leagueBox,
    restBox,
    finalBox,
  ),
);
