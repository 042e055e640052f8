/*
 * Connects the tournament with the rest of the client when it is loaded. It registers the main
 * panel under its key, signs up the panels that take server messages, fills the entries other
 * features call, and says how the tournament's fights are set up and left.
 */
import { SessionHandler } from '../../../boot/SessionHandler';
import { Combat } from '../../../data/Combat';
import { RewardCommonYanhuaPanel } from '../../../gamekit/dialogs/RewardCommonYanhuaPanel';
import { fights } from '../../../gamekit/fights/fights';
import { showResultOf } from '../../../gamekit/fights/results';
import { Panel, panel, receive } from '../../../uikit/panel';
import { showFamous, showPrizes, showSchedule } from '../entries';
import { GodsWarGuessBetPanel } from './bets/GodsWarGuessBetPanel';
import { GodsWarGuessWinRewardPanel } from './bets/GodsWarGuessWinRewardPanel';
import { GodsWarMyGuessListPanel } from './bets/GodsWarMyGuessListPanel';
import { KWDFGuessPanel } from './bets/KWDFGuessPanel';
import { KWDFZhuRecordDialog } from './cheers/KWDFZhuRecordDialog';
import { KWDFZhuweiDialog } from './cheers/KWDFZhuweiDialog';
import { KWDFMingrenDialog } from './fame/KWDFMingrenDialog';
import { KWDFYanhuaDialog } from './fame/KWDFYanhuaDialog';
import { GodsWarRankRewardPanel } from './GodsWarRankRewardPanel';
import { KWDFMainPanel } from './KWDFMainPanel';
import { KWDFSaichengDialog } from './KWDFSaichengDialog';
import { KWDFMyPanel } from './match/KWDFMyPanel';
import { KWDFVideoDialog } from './match/KWDFVideoDialog';
import { KWDFProgressPanel } from './tree/KWDFProgressPanel';

// The other panels have no key here; they open through server answers, the entries below or calls
// from one another.
panel(KWDFMainPanel, { [Panel.KING_WAR_PEAK]: (main) => main.show() });
receive(KWDFMyPanel);
receive(KWDFGuessPanel);
receive(GodsWarGuessBetPanel);
receive(GodsWarMyGuessListPanel);
receive(GodsWarGuessWinRewardPanel);
receive(KWDFZhuweiDialog);
receive(KWDFZhuRecordDialog);
receive(KWDFProgressPanel);
receive(KWDFVideoDialog);
receive(KWDFSaichengDialog);
receive(GodsWarRankRewardPanel);
// The hall and the fireworks dialog both take GC_KINGWAR_MINGREN_LIHUA_DO: one redraws and lights
// the sky, the other closes. Both must stay registered.
receive(KWDFMingrenDialog);
receive(KWDFYanhuaDialog);
/** Whoever takes a gift in the city need not know the hall. */
receive({
  GC_KINGWAR_MINGREN_LIHUA_GET: ({ content, items }) => RewardCommonYanhuaPanel.instance.show(items, true, content),
});
// The entries come from a shared module, so callers can open these panels without importing them.
showFamous.fill(() => KWDFMingrenDialog.instance.show());
showSchedule.fill(() => KWDFSaichengDialog.instance.open());
showPrizes.fill(() => GodsWarRankRewardPanel.instance.show());

function backFromFight() {
  SessionHandler.GC_ENTER_CITY();
  KWDFMainPanel.instacne.show();
}

// Three teams match the three team tabs of a duel and the three fights in the record of a match.
fights({ [Combat.TOURNAMENT_LINEUP]: { teams: 3 } });
// All three kinds of fight end in the same function.
showResultOf.fill({
  [Combat.TOURNAMENT_LINEUP]: backFromFight,
  [Combat.TOURNAMENT_44]: backFromFight,
  [Combat.TOURNAMENT_45]: backFromFight,
});
