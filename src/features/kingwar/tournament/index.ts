import { SessionHandler } from '../../../boot/SessionHandler';
import { Combat } from '../../../data/Combat';
import { fights } from '../../../gamekit/fights/fights';
import { showResultOf } from '../../../gamekit/fights/results';
import { Panel, panel, receive } from '../../../uikit/panel';
import { showPrizes, showSchedule } from '../tournament';
import { GodsWarGuessBetPanel } from './bets/GodsWarGuessBetPanel';
import { GodsWarGuessWinRewardPanel } from './bets/GodsWarGuessWinRewardPanel';
import { GodsWarMyGuessListPanel } from './bets/GodsWarMyGuessListPanel';
import { KWDFGuessPanel } from './bets/KWDFGuessPanel';
import { KWDFZhuRecordDialog } from './cheers/KWDFZhuRecordDialog';
import { KWDFZhuweiDialog } from './cheers/KWDFZhuweiDialog';
import { GodsWarRankRewardPanel } from './GodsWarRankRewardPanel';
import { KWDFMainPanel } from './KWDFMainPanel';
import { KWDFSaichengDialog } from './KWDFSaichengDialog';
import { KWDFMyPanel } from './match/KWDFMyPanel';
import { KWDFVideoDialog } from './match/KWDFVideoDialog';
import { KWDFProgressPanel } from './tree/KWDFProgressPanel';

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
showSchedule.fill(() => KWDFSaichengDialog.instance.open());
showPrizes.fill(() => GodsWarRankRewardPanel.instance.show());

function backFromFight() {
  SessionHandler.GC_ENTER_CITY();
  KWDFMainPanel.instacne.comeBackFromFight();
}

fights({ [Combat.TOURNAMENT_LINEUP]: { teams: 3 } });
showResultOf.fill({
  [Combat.TOURNAMENT_LINEUP]: backFromFight,
  [Combat.TOURNAMENT_44]: backFromFight,
  [Combat.TOURNAMENT_45]: backFromFight,
});
