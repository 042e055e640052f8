// What the hall says of each contest.
import { Combat } from '../../src/data/Combat';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import type { JingJiDoorInfo } from '../../src/net/records';
import { isChosen, teamOf } from '../fight/lineups';
import { powerIn } from '../fight/rivals';
import { OPENS_AT as LAKE_OPENS, rewards as ofLake } from '../fishing/event';
import { filled } from '../items/template';
import { ladder, ladderSeason } from '../kingwar/ladder';
import { answer, day, type Given, type Player } from '../kit';
import { rewards as ofLair } from '../lair/rewards';
import { OPENS_AT as LAIR_OPENS } from '../lair/season';
import { levelAt, levelFor } from '../notices';
import { league } from './league';
import { arena } from './settings';
import { contest, teamSeason } from './teams/contest';
import { comrades, powerOf } from './teams/own';
import { trial, trialSeason } from './trial';

const SEASON = 2;

const RUNNING = 1;
const WAITING = 2;

/** A contest of seasons. */
function season(
  player: Player,
  panelID: Panel,
  seasonOf: (player: Player) => { phase?: unknown; left: number },
  more: Given<JingJiDoorInfo>,
): Given<JingJiDoorInfo> {
  const { phase, left } = seasonOf(player);
  const state = phase === 'rest' ? WAITING : RUNNING;
  return { panelID, actType: SEASON, state, leftTime: left, lv: levelAt(player, panelID), args: [1], ...more };
}

const doorsOf = (player: Player): Given<JingJiDoorInfo>[] => {
  const zhandouli = powerIn(teamOf(player, Combat.DEFENCE));
  const { own } = comrades(player);
  return [
    { panelID: Panel.LEAGUE, titleID: 1, rank: league.rankOf(player), zhandouli, zlType: 1, lv: arena.lv },
    { panelID: Panel.THRONES, lv: levelFor(player, System.THRONES) },
    season(player, Panel.LORD_TRIAL, trialSeason, {
      boardType: 9,
      rank: trial.rankOf(player),
      args: [Number(isChosen(player, Combat.LORD_TRIAL_LINEUP))],
    }),
    season(player, Panel.TEAM_ARENA, teamSeason, {
      boardType: 8,
      lv: levelFor(player, System.TEAM_ARENA),
      rank: contest.rankOf(player),
      zhandouli: own && powerOf(player, own),
      args: [Number(isChosen(player, Combat.TEAM_ARENA_LINEUP))],
    }),
    season(player, Panel.KING_WAR, ladderSeason, { boardType: 7, rank: ladder.rankOf(player) }),
    season(player, Panel.GRAIN_TRANSPORT, day, { boardType: 6 }),
    {
      panelID: Panel.DRAGON_LAIR,
      lv: levelAt(player, Panel.DRAGON_LAIR),
      desc: filled('每日{1}点开启，夺得龙脉者名扬天下', LAIR_OPENS),
      reward: ofLair.tiers[0].items,
    },
    {
      panelID: Panel.FISHING,
      lv: levelAt(player, Panel.FISHING),
      desc: filled('每日{1}点开竿，钓得越多奖励越好', LAKE_OPENS),
      reward: ofLake.tiers[0].items,
    },
  ];
};

answer({
  CG_JJC_ACT_LIST: (player) =>
    player.send.GC_JJC_ACT_LIST({ doors: doorsOf(player).map((door, id) => ({ id, ...door })) }),
});
