import { Combat } from '../../data/Combat';
import { ReceiveOrder } from '../../net/receive';
import { Panel, PanelManager, receive } from '../../uikit/panel';
import { fights } from '../lineup/fights';
import { BattleEndCrossPanel } from '../lineup/result/BattleEndCrossPanel';
import { BattleEndCrossTeamPanel } from '../lineup/result/BattleEndCrossTeamPanel';
import { BattleEndPanel } from '../lineup/result/BattleEndPanel';
import { Match } from '../lineup/result/Match';

const FIGHTS = 2;

fights({
  [Combat.LEAGUE]: {
    outcome: ({ values: [own, other, ownChange, otherChange] }) => ({
      shows: 'sides',
      points: [
        [own, ownChange],
        [other, otherChange],
      ],
      canShare: true,
    }),
  },
  [Combat.LORD_TRIAL_LINEUP]: { teams: 3, sent: () => PanelManager.open(Panel.LORD_TRIAL) },
  [Combat.LORD_TRIAL]: { teams: 3, isDuel: true, outcome: () => ({ shows: 'sides' }) },
  [Combat.TEAM_ARENA_LINEUP]: { sent: () => PanelManager.open(Panel.TEAM_ARENA, [FIGHTS]) },
  [Combat.TEAM_ARENA]: { outcome: () => ({ shows: 'sides' }) },
  [Combat.THRONES]: { outcome: ({ isWon }) => ({ shows: isWon ? 'sides' : undefined }) },
});

// Results know of their fights before any page of the arena does.
receive(
  {
    GC_JJC_AFTER_FIGHT: ({ items }) => BattleEndPanel.instance.setBoxDatas(items),
    GC_THE_STARS_CHALLENGE: ({ role: self, target, result: ret }) =>
      BattleEndPanel.instance.tell(Combat.THRONES, { self, target, ret }),
    GC_JJC_CROSS_AFTER_FIGHT(fight) {
      BattleEndCrossPanel.instance.GC_JJC_CROSS_AFTER_FIGHT(fight);
      if (fight.fightCnt) Match.playChampionCombat(Combat.LORD_TRIAL, fight.fightCnt, fight.items);
      else BattleEndCrossPanel.instance.open();
    },
    GC_JJC_CROSS_AFTER_FIGHT_TEAM(fight) {
      BattleEndCrossTeamPanel.instance.GC_JJC_CROSS_AFTER_FIGHT_TEAM(fight);
      if (fight.fightCnt) Match.playChampionCombat(Combat.TEAM_ARENA, fight.fightCnt);
      else BattleEndCrossTeamPanel.instance.open();
    },
  },
  ReceiveOrder.STORES,
);
