import { Combat } from '../../data/Combat';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { CombatPosInfo, CombatPosSlotInfo, CombatPosTeamInfo, set } from '../../uikit/panel';
import { opened, shots } from '../../uikit/shots';
import { LineupPanel } from './LineupPanel';

const team = (from: number) =>
  set(new CombatPosTeamInfo(), {
    netList: HeroBag.getTeamHeros()
      .slice(from, from + 5)
      .map(({ index }, i) => set(new CombatPosSlotInfo(), { pos: i + 1, bagIndex: index })),
  });

/** As if the server had sent it. */
const lineup = (type: number, more: () => Partial<CombatPosInfo>) => () =>
  opened(
    LineupPanel.instance,
    (panel) => {
      panel.curCombatType = type;
      const lineup = set(new CombatPosInfo(), { op: 1, combatType: type, isAttack: 1, ...more() });
      panel.GC_COMBAT_POS_QUERY({ lineup });
    },
    2500,
  );

const goals = {
  desc1: '战斗胜利',
  desc2: '上阵{1}名{2}武将-3-蜀',
  desc3: '{1}回合内获胜-8',
  param2: [1, 2, 3],
};

shots({
  lineup: () => opened(LineupPanel.instance, (panel) => panel.show(Combat.CAMPAIGN), 3000),
  lineupTeams: lineup(Combat.LORD_TRIAL, () => ({ list: [team(0), team(5), team(10)] })),
  lineupGoals: lineup(Combat.TRIAL_TOWER, () => ({ list: [team(0)], combatDesc: JSON.stringify(goals) })),
  lineupDefence: lineup(Combat.DEFENCE, () => ({ list: [team(0)], isAttack: 0, isQuick: -1, combatName: '防守阵容' })),
});
