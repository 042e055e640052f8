// What the hall says of each contest.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import type { JingJiDoorInfo } from '../../src/net/records';
import { isChosen } from '../fight/lineups';
import { answer, type Given, itemInfo, type Player, role } from '../kit';
import { league, seasonLeft } from './league';
import { arena } from './settings';

const SEASON = 2;
const DAY = 86_400;

const RUNNING = 1;
const WAITING = 2;

/** A contest of seasons. */
const season = (panelID: Panel, more: Given<JingJiDoorInfo>): Given<JingJiDoorInfo> => ({
  panelID,
  actType: SEASON,
  state: arena.closed ? WAITING : RUNNING,
  leftTime: seasonLeft(),
  lv: 1,
  args: [1],
  ...more,
});

const doorsOf = (player: Player): Given<JingJiDoorInfo>[] => {
  const zhandouli = role(player).zhandouli;
  return [
    { panelID: Panel.LEAGUE, titleID: 1, rank: league.rankOf(player), zhandouli, zlType: 1, lv: arena.lv },
    { panelID: Panel.THRONES, lv: 20 },
    season(Panel.LORD_TRIAL, { boardType: 9, lv: 30, args: [Number(isChosen(player, Combat.LORD_TRIAL_LINEUP))] }),
    season(Panel.TEAM_ARENA, { boardType: 8, zlType: 1, lv: 30 }),
    season(Panel.KING_WAR, { boardType: 7, lv: 30 }),
    season(Panel.GRAIN_TRANSPORT, { leftTime: seasonLeft() % DAY, lv: 30 }),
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
