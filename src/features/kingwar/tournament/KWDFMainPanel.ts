import { Help } from '../../../data/Help';
import { every } from '../../../engine/timers';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { countdown } from '../../../uikit/countdown';
import type { HostedPages } from '../../../uikit/HostedPages';
import { BasePanel, Lang, Msg, only, Subject } from '../../../uikit/panel';
import { toDateTwo } from '../../../uikit/times';
import { KWDFGuessPanel } from './bets/KWDFGuessPanel';
import { KWDFMainPanelScene } from './KWDFMainPanel.scene';
import { KWDFMyPanel } from './match/KWDFMyPanel';
import { KWDFVideoDialog } from './match/KWDFVideoDialog';
import { getRoundName, getStateName, hasPhases, Stage, Tournament } from './stages';
import { KWDFProgressPanel } from './tree/KWDFProgressPanel';

/** The tabs. */
const BETS = 1;
const TREE = 2;
const SECOND = 1000;
const grounds = ['dianfengsai_bg', 'bg_my'];

/** The tournament, in which the best of the ladder knock each other out until one is left. */
export class KWDFMainPanel extends BasePanel<typeof KWDFMainPanelScene> {
  static get instacne() {
    return only(this);
  }
  readonly scene = KWDFMainPanelScene;
  private readonly tab = new Subject(0);
  private pages!: HostedPages;
  /** The one that the player sees. */
  private stage: number = Stage.UNKNOWN;

  show() {
    this.open();
  }

  protected override query() {
    return Msg.CG_KINGWAR_GOD_DOOR_QUERY();
  }

  /**
   * It comes by itself when the tournament goes on, and the open page asks what that means to it. Within a stage nothing but
   * the phase can have changed; whoever cheers asks for this himself.
   */
  GC_KINGWAR_GOD_DOOR_QUERY() {
    const { state } = Tournament;
    const isNews = this.inStage() && (state !== this.stage || hasPhases(state));
    this.answered();
    if (isNews) this.pages.shown?.onTimeUp();
  }
  GC_KINGWAR_GOD_MYMATCH_QUERY() {
    this.refresh();
  }
  GC_KINGWAR_GOD_JINGCAI() {
    this.refresh();
  }
  GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY() {
    this.refresh();
  }

  protected override onFirst() {
    const { panel, tab } = this.ui;
    this.setFull();
    this.pages = this.hostPages(panel, tab, this.tab, [
      () => KWDFMyPanel.instance,
      () => KWDFGuessPanel.instance,
      () => KWDFProgressPanel.instance,
    ]);
    this.press('btnBack', () => this.close());
    this.press('btnTips', () => CommonHelpPanel.instance.show(Help.TOURNAMENT));
  }

  override onShow() {
    const { titleBox, tab } = this.ui;
    const { state, round, end } = Tournament;
    this.stage = state;
    const stage = Lang.getLang(getStateName(state));
    titleBox.txtState.rawText = round ? Lang.fill('{1}{2}', [stage, getRoundName(round)]) : stage;
    tab.item(BETS)!.label = state === Stage.CHEERS ? '助威' : '互动竞猜';
    const isOn = state > Stage.CLOSED && state < Stage.OVER;
    const words = isOn ? '本阶段结束倒计时：{1}' : '赛季开启倒计时：{1}';
    const show = (left: number) => {
      titleBox.txtTime.rawText = left ? Lang.getLangArg(words, [toDateTwo(left)]) : Lang.getLang('同步中...');
    };
    countdown(this.shown, 'phase', end, show, () => this.follow());
  }

  /** What comes next shows the page that is open, as soon as the server knows it. */
  private follow() {
    const ask = () => this.pages.shown?.present();
    ask();
    every(this.shown, 'phase', SECOND, ask);
  }

  protected override onAppear() {
    // The tree goes back to the group of the match by itself.
    if (this.tab.wanted !== TREE) KWDFVideoDialog.instance.resume();
  }

  /** 1 is where nobody fights. */
  loadBg(kind = 0) {
    this.ui.bg.skin = `jingji/kingWarSaicheng/${grounds[kind]}.jpg`;
  }
}
