/*
 * Runs the page for cheers and bets, which KWDFMainPanel hosts as one of its tabs. query() decides
 * by the stage of the tournament which of the two to ask for, and the replies fill either the list
 * of players or the match. onShow() then draws cheers, a match, or a text when there is no match.
 * When the stage changes to or from cheers, the open page presents itself again and so asks anew.
 * Smaller messages about odds and bets change the stored match in place and redraw.
 */
import { Help } from '../../../../data/Help';
import { CommonHelpPanel } from '../../../../gamekit/tips/CommonHelpPanel';
import { Pieces } from '../../../../net/Pieces';
import type { KingWarZhuweiInfo } from '../../../../net/records';
import { numberFix } from '../../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, set, Toast } from '../../../../uikit/panel';
import { showPlace } from '../../../../uikit/rewards';
import { KWDFZhuRecordDialog } from '../cheers/KWDFZhuRecordDialog';
import { KWDFZhuweiDialog } from '../cheers/KWDFZhuweiDialog';
import type { KWDFMainPanel } from '../KWDFMainPanel';
import { DuelView } from '../match/DuelView';
import { Phase, Stage, Tournament } from '../stages';
import { GodsWarGuessBetPanel } from './GodsWarGuessBetPanel';
import { GodsWarMyGuessListPanel } from './GodsWarMyGuessListPanel';
import { KWDFGuessPanelScene } from './KWDFGuessPanel.scene';
import { oddsBars, oddsText } from './odds';

type Bets = ReceivedFields['GC_KINGWAR_GOD_JINGCAI'];

/** Before the tournament, everybody cheers for those of his own server; then one match of each stage is there to bet on. */
export class KWDFGuessPanel extends BasePanel<typeof KWDFGuessPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KWDFGuessPanelScene;
  /**
   * The wanted value is what query() asked for last, the shown one is what onShow() draws by.
   */
  private readonly isCheering = this.subject(false);
  private host?: KWDFMainPanel;
  private duel!: DuelView;
  /** The match that is there to bet on, as the server has told it last. */
  bets?: Bets;
  /**
   * The players may come in several messages; the page counts as answered when take() reports
   * true.
   */
  private readonly list = new Pieces<KingWarZhuweiInfo>();
  private cheers!: Pick<ReceivedFields['GC_KINGWAR_ZHUWEI_QUERY'], 'maxCnt' | 'cheeredUuid' | 'records'>;

  protected override onHosted(host: BasePanel) {
    // The cast relies on KWDFMainPanel being the host; onShow() needs its loadBg().
    this.host = host as KWDFMainPanel;
  }

  protected override query() {
    // Set before anything is asked, because the handlers compare what comes in with this value.
    this.isCheering.wanted = Tournament.state === Stage.CHEERS;
    if (!this.isCheering.wanted) return Msg.CG_KINGWAR_GOD_JINGCAI();
    // Its answer does not say how long that goes on.
    return Msg.CG_KINGWAR_GOD_DOOR_QUERY() && Msg.CG_KINGWAR_ZHUWEI_QUERY();
  }

  /** The time for cheers has begun, or is over. */
  GC_KINGWAR_GOD_DOOR_QUERY() {
    // query() itself asks for this message while cheers are on. Without the comparison each such
    // reply would present the page again and ask once more without end.
    if (this.isCheering.wanted !== (Tournament.state === Stage.CHEERS)) this.askForOther();
  }
  private askForOther() {
    // A page that is not open asks for nothing.
    if (this.isOpened) this.present();
  }

  GC_KINGWAR_GOD_JINGCAI(bets: Bets) {
    this.bets = bets;
    // If the server still speaks of cheers, the page asks again. A match that comes in while
    // cheers are wanted is kept, but does not count as the answer.
    if (bets.state === Stage.CHEERS) this.askForOther();
    else if (!this.isCheering.wanted) this.answered();
  }
  /** Odds move also for those who have not seen the match yet. */
  GC_KINGWAR_GOD_JINGCAI_CHECK({ odds }: ReceivedFields['GC_KINGWAR_GOD_JINGCAI_CHECK']) {
    if (this.bets) set(this.bets, { odds });
    this.refresh();
  }
  GC_KINGWAR_GOD_JINGCAI_DO({ odds, side, coins }: ReceivedFields['GC_KINGWAR_GOD_JINGCAI_DO']) {
    if (this.bets) {
      // The chosen side disables both bet buttons on the redraw. The coins lie one level deeper,
      // so their count is set separately.
      set(this.bets, { odds, side });
      this.bets.coins.cnt = coins;
    }
    this.refresh();
  }

  GC_KINGWAR_ZHUWEI_QUERY(told: ReceivedFields['GC_KINGWAR_ZHUWEI_QUERY']) {
    this.cheers = told;
    if (this.list.take(told.players, told.isEnd) && this.isCheering.wanted) this.answered();
  }

  /** There is nothing to bet on, and the server knows why. */
  GC_HELP_MISC_QUERY({ helpId, content }: ReceivedFields['GC_HELP_MISC_QUERY']) {
    // The same message serves other help texts too, so its id is checked first.
    if (helpId === Help.TOURNAMENT_NEXT_BETS && this.inStage()) this.ui.boxText.txtGuess.text = content;
  }

  protected override onFirst() {
    const { boxBattle: battle, boxZhu } = this.ui;
    this.duel = new DuelView(battle.duel);
    [battle.btnGuess1, battle.btnGuess2].forEach((button, i) => {
      // The match is read at the moment of the tap, so the panel for the bet gets the latest one.
      // Here i is 0 for the left side and 1 for the right.
      this.press(button, () => this.bets && GodsWarGuessBetPanel.instance.show(this.bets, i));
    });
    this.press(battle.btnGuess, () => GodsWarMyGuessListPanel.instance.open());
    this.press(battle.btnHelpGuess, () => CommonHelpPanel.instance.show(Help.TOURNAMENT_BETS));
    this.ask(battle.btn_video, () => {
      const { bets } = this;
      // Without a match this is false, and no video is asked for.
      return !!bets && Msg.CG_KINGWAR_GOD_COMBATVIDEO_QUERY(bets.state, bets.pairIndex);
    });
    this.press(boxZhu.btn_record, () => KWDFZhuRecordDialog.instance.open());
  }

  override onShow() {
    const { boxBattle, boxZhu, boxText } = this.ui;
    const isCheering = this.isCheering.shown;
    // A reply without teams counts as no match, and the text box shows instead.
    const match = !isCheering && this.bets?.teams.length ? this.bets : undefined;
    boxZhu.visible = isCheering;
    boxBattle.visible = !!match;
    boxText.visible = !isCheering && !match;
    this.host?.loadBg(boxText.visible ? 1 : 0);
    // The text for the third case is not at hand yet; it is asked for on each such redraw and
    // filled in by GC_HELP_MISC_QUERY().
    if (isCheering) this.showCheers();
    else if (match) this.showBets(match);
    else Msg.CG_HELP_MISC_QUERY(Help.TOURNAMENT_NEXT_BETS);
  }

  private showBets({ teams, win, phase, side, odds, coins }: Bets) {
    const { boxBattle: view } = this.ui;
    this.duel.show(teams, win);
    view.txtMoney.rawText = coins.cnt;
    view.btn_video.visible = phase >= Phase.FIGHTS;
    [view.btnGuess1, view.btnGuess2].forEach((button, i) => {
      // Here side counts from 1, with 0 for no bet, unlike the index that the panel for the bet
      // takes. One bet closes both buttons, and the button of the chosen side says so.
      button.disabled = phase !== Phase.BETS || side > 0;
      button.label = side === i + 1 ? '已下注' : '下注';
    });
    [view.txtPeiLv1, view.txtPeiLv2].forEach((label, i) => {
      label.rawText = Lang.getLangArg('赔率：{1}', [oddsText(odds[i])]);
    });
    const [left, right] = oddsBars(odds);
    view.hong_per.width = left;
    // The blue bar starts where the red one ends: with the red one at 140 and 300 wide, it starts
    // at 440.
    set(view.lan_per, { x: view.hong_per.x + left, width: right });
  }

  private showCheers() {
    const { boxZhu: view } = this.ui;
    const { maxCnt, cheeredUuid, records } = this.cheers;
    view.txtNone.visible = !this.list.all.length;
    view.listPanel.show(this.list.all, (row, { rank, role, cnt, totalCnt }) => {
      const { roleBase } = role;
      showPlace(row.place, rank);
      row.head.setRole(roleBase);
      row.txtName.rawText = roleBase.name;
      row.txtPower.rawText = numberFix(roleBase.zhandouli);
      // The level stops at its maximum, so 7 cheers with a maximum of 5 read 5/5, while the column
      // of times gives the total.
      row.txtLevel.rawText = `${Math.min(cnt, maxCnt)}/${maxCnt}`;
      row.txtTimes.rawText = Lang.getLangArg('{1}次', [totalCnt]);
      // Only the player already cheered for turns grey, but after one cheer a tap on any row
      // brings the hint. The button still takes taps, so that the hint can appear.
      row.btnZhu.grey = roleBase.uuid === cheeredUuid;
      this.press(row.btnZhu, () => {
        if (cheeredUuid) Toast.show('今天已助威');
        else KWDFZhuweiDialog.instance.show(roleBase.uuid);
      });
    });
    [view.record1, view.record2].forEach((line, i) => {
      // With fewer than two records the line is emptied, so no older text stays.
      line.text = records[i]?.desc ?? '';
    });
  }
}
