// What the hall says of each contest.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import type { JingJiDoorInfo } from '../../src/net/records';
import { isChosen } from '../fight/lineups';
import { ladderSeason } from '../kingwar/ladder';
import { answer, day, type Given, itemInfo, type Player, role } from '../kit';
import { league } from './league';
import { arena } from './settings';
import { contest, teamSeason } from './teams/contest';
import { comrades, powerOf } from './teams/own';
import { trialSeason } from './trial';

const SEASON = 2;

const RUNNING = 1;
const WAITING = 2;

/** A contest of seasons. */
function season(
  player: Player,
  panelID: Panel,
  more: Given<JingJiDoorInfo>,
  seasonOf: typeof trialSeason | typeof teamSeason | typeof ladderSeason = trialSeason,
): Given<JingJiDoorInfo> {
  const { phase, left } = seasonOf(player);
  const state = phase === 'rest' ? WAITING : RUNNING;
  return { panelID, actType: SEASON, state, leftTime: left, lv: 1, args: [1], ...more };
}

const doorsOf = (player: Player): Given<JingJiDoorInfo>[] => {
  const { zhandouli } = role(player);
  const { own } = comrades(player);
  return [
    { panelID: Panel.LEAGUE, titleID: 1, rank: league.rankOf(player), zhandouli, zlType: 1, lv: arena.lv },
    { panelID: Panel.THRONES, lv: 20 },
    season(player, Panel.LORD_TRIAL, {
      boardType: 9,
      lv: 30,
      args: [Number(isChosen(player, Combat.LORD_TRIAL_LINEUP))],
    }),
    season(
      player,
      Panel.TEAM_ARENA,
      {
        boardType: 8,
        lv: 30,
        rank: contest.rankOf(player),
        zhandouli: own && powerOf(player, own),
        args: [Number(isChosen(player, Combat.TEAM_ARENA_LINEUP))],
      },
      teamSeason,
    ),
    season(player, Panel.KING_WAR, { boardType: 7, lv: 30 }, ladderSeason),
    season(player, Panel.GRAIN_TRANSPORT, { state: RUNNING, boardType: 6, leftTime: day(player).left, lv: 30 }),
    {
      panelID: Panel.DRAGON_LAIR,
      desc: '每日12点开启，夺得龙脉者名扬天下',
      reward: [itemInfo(ItemConst.ITEM_ZUANSHI, 200)],
    },
    { panelID: Panel.FISHING, desc: '每日19点开竿，钓得越多奖励越好', reward: [itemInfo(ItemConst.ITEM_GOLD, 50_000)] },
  ];
};

answer({
  CG_JJC_ACT_LIST: (player) =>
    player.send.GC_JJC_ACT_LIST({ doors: doorsOf(player).map((door, id) => ({ id, ...door })) }),
});
