/*
 * Connects the ladder with the rest of the game as soon as it is loaded: the panel that opens for
 * its id, the panels that receive messages, and the way out of each kind of fight. A message about
 * a match opens something only while the player is still on the ladder's stage. After a fight of
 * the ladder itself, `afterFight` shows the result, goes on to the next fight, or leaves for the
 * end panel or the ladder.
 */
import { SessionHandler } from '../../boot/SessionHandler';
import { Combat } from '../../data/Combat';
import { arePopupsHeld } from '../../data/PopupQueue';
import { fights } from '../../gamekit/fights/fights';
import { Match } from '../../gamekit/fights/Match';
import { showResult, showResultOf } from '../../gamekit/fights/results';
import { type CombatFinishInfo, Global, Panel, PanelManager, panel, receive } from '../../uikit/panel';
import { LineupPanel } from '../lineup/LineupPanel';
import { KingWarMainPanel } from './main/KingWarMainPanel';
import { KingWarEndPanel } from './match/KingWarEndPanel';
import { KingWarMatchPanel } from './match/KingWarMatchPanel';
import { KingWarOrderBuyPanel } from './order/KingWarOrderBuyPanel';
import { KingWarOrderPanel } from './order/KingWarOrderPanel';
import { KingWarRecordPanel } from './rewards/KingWarRecordPanel';
import { KingWarRewardPanel } from './rewards/KingWarRewardPanel';
import { kingwarShopPanel } from './shop/kingwarShopPanel';

panel(KingWarMainPanel, { [Panel.KING_WAR]: (main) => main.show() });
receive(KingWarRewardPanel);
receive(KingWarRecordPanel);
receive(KingWarOrderPanel);
receive(KingWarOrderBuyPanel);
receive(kingwarShopPanel);

// The way to a fight. Whoever has gone elsewhere meanwhile stays there.

const NO_LINEUP = 1;
receive({
  GC_KINGBATTLE_MATCH({ role, target }) {
    if (KingWarMainPanel.instance.inStage()) KingWarMatchPanel.instance.start(role, target);
  },
  // Only a missing lineup is answered here, by opening the panel where it can be set; other codes
  // do nothing in this handler.
  GC_KINGBATTLE_MATCH_ERR({ code }) {
    if (code === NO_LINEUP && KingWarMainPanel.instance.inStage()) LineupPanel.instance.show(Combat.LADDER_LINEUP);
  },
  GC_KINGBATTLE_AFTER_FIGHT_TEAM: ({ videoUuid, fightCnt }) => Match.joined(Combat.LADDER, videoUuid, fightCnt),
});

// From fight to fight, and back

const toLadder = () => PanelManager.open(Panel.KING_WAR);
/**
 * Match.dianfengFight decides where a player lands: at the end panel while it is set, otherwise
 * back on the ladder.
 */
const left = () => (Match.dianfengFight ? KingWarEndPanel.instance.show() : toLadder());
// Given as a function, so that it can be asked anew each time; popups wait as long as the end
// panel is open.
arePopupsHeld.when(() => KingWarEndPanel.instance.isOpened);

fights({
  [Combat.LADDER_LINEUP]: { teams: 3, closed: toLadder, left },
  [Combat.LADDER]: { hasNoWayBack: true, outcome: () => ({ shows: 'sides' }), left },
  [Combat.LADDER_TWO_TEAMS]: { left },
  [Combat.LADDER_THREE_TEAMS]: { left },
  [Combat.LADDER_TWO_TEAMS_50]: { left },
  [Combat.LADDER_THREE_TEAMS_51]: { left },
});

/** Whoever watches the fights of a match sees them without a break. */
function afterFight(result: CombatFinishInfo) {
  // A replay never stops here, even in quick battle: it falls through to the next fight of its
  // match, or to the way out.
  if (Global.IsQuickBattle && !result.isVideo) showResult(result);
  else if (Match.dianfengFight && Match.hasNext) Match.goOn();
  else {
    // The city is entered first, and only then does `left` open the panel to which the player
    // returns.
    SessionHandler.GC_ENTER_CITY();
    left();
  }
}

showResultOf.fill({ [Combat.LADDER]: afterFight });
