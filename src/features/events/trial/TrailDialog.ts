import { Combat } from '../../../data/Combat';
import { Help } from '../../../data/Help';
import { tween } from '../../../engine/tweens';
import { showEventEnd } from '../../../gamekit/events/showEventEnd';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { endIn } from '../../../uikit/countdown';
import { roleName } from '../../../uikit/names';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, EventBus, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { setDot, showCamp } from '../../../uikit/rewards';
import { LineupPanel } from '../../lineup/LineupPanel';
import { ARROW } from './sizes';
import { TrailRankPanel } from './TrailRankPanel';
import { TrailTaskPanel } from './TrailTaskPanel';
import { TrailDialogScene } from './trial.scene';

/** Where the camps stand when there is one, or two. */
const CAMPS = { one: 255, two: 220 };

/** A boss whom everybody hits as hard as he can. */
export class TrailDialog extends BasePanel<typeof TrailDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = TrailDialogScene;
  private trial!: ReceivedFields['GC_HEROSHILIAN_QUERY'];
  private end = 0;
  private hasReward = false;
  /** Of the camps, the one that the player has asked about. */
  private asked = -1;

  show() {
    this.present();
  }

  protected override query() {
    return Msg.CG_HEROSHILIAN_QUERY();
  }

  GC_HEROSHILIAN_QUERY(trial: ReceivedFields['GC_HEROSHILIAN_QUERY']) {
    this.trial = trial;
    this.end = endIn(trial.leftTime);
    this.asked = -1;
    this.answered();
  }

  GC_HEROSHILIAN_RED({ isRed }: ReceivedFields['GC_HEROSHILIAN_RED']) {
    this.hasReward = isRed === 1;
    if (this.inStage()) setDot(this.ui.btnTask, this.hasReward);
  }

  protected override onFirst() {
    this.setFull();
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.TRIAL_EVENT));
    this.press('btnTask', () => TrailTaskPanel.instance.open());
    this.press('btnRank', () => TrailRankPanel.instance.show(this.end));
    this.press('btnFight', () => LineupPanel.instance.show(Combat.TRIAL_EVENT));
    for (const [i, camp] of this.ui.camps.entries()) this.press(camp, () => this.askAboutCamp(i));
  }

  protected override onAppear() {
    EventBus.event('open_menu', this);
    for (const { arrow } of this.ui.camps) {
      arrow.y = ARROW;
      tween(this.shown, arrow, { y: ARROW - 10 }, 500, { times: Number.POSITIVE_INFINITY, back: true });
    }
  }

  override onShow() {
    const { ui } = this;
    const { boss, ranks, buffs, rank, maxHurt, items } = this.trial;
    ui.boss.greet(boss.body);
    ui.first.forEach((line, i) => {
      const one = ranks[i];
      if (one) line.txtName.rawText = roleName(one.roleBase);
      else line.txtName.text = '虚位以待';
    });
    ui.txtRank.text = rank > 0 ? rank : '未上榜';
    ui.txtHurt.text = maxHurt > 0 ? numberFix(maxHurt) : '无';
    ui.txtGains.visible = items.length > 0;
    ui.rewards.setDatas(items);
    ui.boxCamp.visible = buffs.length > 0;
    ui.boxCamp.x = buffs.length > 1 ? CAMPS.two : CAMPS.one;
    ui.camps.forEach((camp, i) => {
      camp.visible = i in buffs;
      showCamp(camp.sign, buffs[i]?.icon ?? 0);
    });
    setDot(ui.btnTask, this.hasReward);
    this.showBonus();
    showEventEnd(this, ui.txtEnd, this.end);
  }

  private askAboutCamp(camp: number) {
    this.asked = this.asked === camp ? -1 : camp;
    this.showBonus();
  }

  private showBonus() {
    const bonus = this.trial.buffs[this.asked];
    this.ui.boxTip.visible = !!bonus;
    if (bonus) this.ui.txtTip.text = bonus.desc;
  }
}
