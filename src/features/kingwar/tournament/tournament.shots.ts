import { turn } from '../../../../practice/frame';
import { Touch } from '../../../engine/Touch';
import { ItemInfo, Msg, Panel, PanelManager, set } from '../../../uikit/panel';
import { opened, passed, shots } from '../../../uikit/shots';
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
import { KWDFVideoDialog } from './match/KWDFVideoDialog';

const ANSWER = 500;
/** Phases from the cheers to the first results. */
const FIRST_RESULTS = 5;

/** So many phases after the tournament has begun, with the player in it. */
async function after(phases: number, part = 'everybody') {
  turn('tournament.part', part);
  for (let phase = 0; phase < phases; phase++) turn('tournament.next', '');
  await opened(KWDFMainPanel.instacne, () => PanelManager.open(Panel.KING_WAR_PEAK), ANSWER);
}
async function tab(index: number) {
  const { tab } = KWDFMainPanel.instacne.ui;
  tab.choose(index);
  tab.emit('tap', new Touch());
  await passed(ANSWER);
}

const fame = () => opened(KWDFMingrenDialog.instance, (hall) => hall.show(), 1500);

/** A bet has come to its end. */
async function settled(result: number, cnt: number) {
  const item = set(new ItemInfo(), { id: 499, icon: 499, rare: 3, cnt });
  const notice = GodsWarGuessWinRewardPanel.instance;
  await opened(notice, () => notice.GC_KINGWAR_GOD_JINGCAI_WIN({ state: 2, item, coins: 900, result }), 1500);
}

shots({
  peakWaiting: () => after(1),
  peakOut: () => after(2, 'earned'),
  peakMatch: () => after(2),
  async peakCheers() {
    await after(1);
    await tab(1);
  },
  async peakCheer() {
    await after(1);
    await tab(1);
    await opened(KWDFZhuweiDialog.instance, (one) => one.show('crowd1'), ANSWER);
  },
  async peakCheerRecords() {
    await after(1);
    await opened(KWDFZhuRecordDialog.instance, (one) => one.open(), ANSWER);
  },
  async peakNoBets() {
    await after(0);
    await tab(1);
  },
  async peakBets() {
    await after(3);
    await tab(1);
  },
  async peakBet() {
    await after(3);
    await tab(1);
    KWDFGuessPanel.instance.ui.boxBattle.btnGuess1.emit('tap', new Touch());
    await passed(ANSWER);
  },
  peakBetWon: () => settled(1, 198),
  peakBetLost: () => settled(0, 100),
  async peakGuesses() {
    await after(3);
    await tab(1);
    const { teams } = KWDFGuessPanel.instance.bets!;
    Msg.CG_KINGWAR_GOD_JINGCAI_DO(teams[0].roleBase.roleBase.uuid, 200);
    await passed(ANSWER);
    turn('tournament.next', '');
    await opened(GodsWarMyGuessListPanel.instance, (one) => one.open(), ANSWER);
  },
  async peakGroup() {
    await after(FIRST_RESULTS);
    await tab(2);
  },
  async peakLast16() {
    await after(FIRST_RESULTS + 4 * 4, 'champion');
    await tab(2);
  },
  async peakFinals() {
    await after(FIRST_RESULTS + 4 * 6, 'champion');
    await tab(2);
  },
  async peakVideo() {
    await after(FIRST_RESULTS);
    await opened(KWDFVideoDialog.instance, () => Msg.CG_KINGWAR_GOD_COMBATVIDEO_QUERY(2, 0), ANSWER);
  },
  peakFame: fame,
  async peakFameZone() {
    await fame();
    const { ui } = KWDFMingrenDialog.instance;
    ui.tab.choose(1);
    ui.tab.emit('tap', new Touch());
    await passed(1500);
  },
  async peakFireworks() {
    await after(FIRST_RESULTS + 4 * 6 + 1, 'champion');
    await fame();
    await opened(KWDFYanhuaDialog.instance, () => Msg.CG_KINGWAR_MINGREN_LIHUA_QUERY(1), ANSWER);
  },
  peakSchedule: () => opened(KWDFSaichengDialog.instance, (one) => one.open(), ANSWER),
  peakPrizes: () => opened(GodsWarRankRewardPanel.instance, (one) => one.show(), ANSWER),
});
