import { SessionHandler } from '../../boot/SessionHandler';
import { Combat } from '../../data/Combat';
import { fights } from '../../gamekit/fights/fights';
import { Match } from '../../gamekit/fights/Match';
import { showResult, showResultOf } from '../../gamekit/fights/results';
import type { CombatFinishInfo } from '../../net/records';
import { entry, Global, Panel, PanelManager, receive } from '../../uikit/panel';

/** What a match of the ladder has come to, after its last fight. */
export const showLadderResult = entry(() => PanelManager.open(Panel.KING_WAR));

const left = () => (Match.dianfengFight ? showLadderResult() : PanelManager.open(Panel.KING_WAR));

fights({
  [Combat.KING_WAR_ONE_TEAM]: { teams: 3 },
  [Combat.PEAK_LINEUP]: { closed: () => PanelManager.open(Panel.KING_WAR), left },
  [Combat.PEAK]: { hasNoWayBack: true, outcome: () => ({ shows: 'sides' }), left },
  [Combat.PEAK_TWO_TEAMS]: { left },
  [Combat.PEAK_THREE_TEAMS]: { left },
  [Combat.PEAK_TWO_TEAMS_50]: { left },
  [Combat.PEAK_THREE_TEAMS_51]: { left },
});

/** Whoever watches the fights of a match sees them without a break. */
function afterFight(result: CombatFinishInfo) {
  if (Global.IsQuickBattle && !result.isVideo) showResult(result);
  else if (Match.dianfengFight && Match.hasNext) Match.goOn();
  else {
    SessionHandler.GC_ENTER_CITY();
    left();
  }
}
function toPeak() {
  SessionHandler.GC_ENTER_CITY();
  PanelManager.open(Panel.KING_WAR_PEAK);
}

showResultOf.fill({
  [Combat.PEAK]: afterFight,
  [Combat.KING_WAR_ONE_TEAM]: toPeak,
  [Combat.KING_WAR_44]: toPeak,
  [Combat.KING_WAR_45]: toPeak,
});

receive({
  GC_KINGBATTLE_AFTER_FIGHT_TEAM: ({ videoUuid, fightCnt }) => Match.joined(Combat.PEAK, videoUuid, fightCnt),
});
