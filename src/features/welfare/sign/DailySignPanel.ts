/*
 * Shows the days of sign-in and claims their rewards. The server's answer is kept as state; from
 * it onShow draws the leaf, the days and the button, and sign picks the day to claim or offers a
 * recharge instead. isClaimed ties a claim to the answer that follows it. An answer has to come
 * before onShow or sign runs, since both take state apart at once.
 */
import { PlatformManager } from '../../../boot/PlatformManager';
import { Help } from '../../../data/Help';
import { clock } from '../../../engine/clock';
import { Alert, EventPage, Lang, only, Panel, PanelManager, type ReceivedFields } from '../../../gamekit/events/page';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { countdown, momentIn } from '../../../uikit/countdown';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { font } from '../../../uikit/markup';
import { getUpperNum } from '../../../uikit/numbers';
import { toClockHMS, two } from '../../../uikit/times';
import { DailySignPanelScene } from './DailySignPanel.scene';
import { daysToSign, dayToClaimAgain, SignButton, SignDay } from './signDays';

const SHINE = 10440;
/**
 * Must equal the columns of the scene's list.
 */
const COLUMNS = 5;
const goodFor = ['召唤武将', '登台拜将', '英雄兑换', '许愿抽奖'];
/**
 * Found by buttonState. The last two read alike, but a press on the first of them offers a
 * recharge, and on the second claims.
 */
const labels = ['已签到', '签到', '再领一次', '再领一次'];

/** The month as a calendar: a reward for each day on which the player signs in. */
export class DailySignPanel extends EventPage<typeof DailySignPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DailySignPanelScene;
  private state!: ReceivedFields['GC_LOGIN_SIGN_QUERY'];
  private tomorrow = 0;
  /** A reward is on its way: some channels want to hear when it has come. */
  private isClaimed = false;

  GC_LOGIN_SIGN_QUERY(state: ReceivedFields['GC_LOGIN_SIGN_QUERY']) {
    // Asked before the flag is cleared, so that one claim leads to one call at most.
    if (this.isClaimed && PlatformManager.isKP()) PlatformManager.getEventMethod();
    this.isClaimed = false;
    this.state = state;
    this.tomorrow = momentIn(state.leftTime);
    this.answered();
  }

  protected override onFirst() {
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.SIGN_IN));
    this.ask('btnSign', () => this.sign());
  }

  override onShow() {
    const { ui, state } = this;
    const { days, today, recommendIndex, buttonState } = state;
    const date = new Date(clock.now);
    // getMonth counts from 0, so January needs the 1.
    ui.txtTitle.text = Lang.getLangArg('{1}月签到', [getUpperNum(date.getMonth() + 1)]);
    ui.txtDay.rawText = two(date.getDate());
    // The index counts from 1 and is kept within the list: 0 and 1 both give the first tip, 9
    // gives the fourth.
    ui.txtGood.text = goodFor[Math.min(Math.max(recommendIndex, 1), goodFor.length) - 1];
    this.showDays();
    // Starts at the first day ready to be signed, or today if there is none, and goes back one row
    // to keep it in view: 12 scrolls to item 7, and 5 or less to item 0.
    const [first = today] = daysToSign(days);
    ui.days.scrollToItem(Math.max(0, first - COLUMNS));
    ui.btnSign.label = labels[buttonState] ?? labels[SignButton.SIGNED];
    ui.btnSign.disabled = buttonState === SignButton.SIGNED;
    // Plain signing in is offered everywhere; the second reward is hidden where checkChargeIos
    // says so.
    ui.btnSign.visible = buttonState < SignButton.RECHARGE || !PlatformManager.checkChargeIos();
  }

  protected override onHide() {
    // An answer that comes after the page is hidden no longer counts as the result of a claim.
    this.isClaimed = false;
  }

  private showDays() {
    const { days, today, buttonState } = this.state;
    // No day has the number -1, so nothing is marked unless a second reward is at stake.
    const again = buttonState >= SignButton.RECHARGE ? dayToClaimAgain(days) : -1;
    this.ui.days.show(days, (row, { item, state }, day) => {
      const isReady = state === SignDay.READY;
      row.card.skin = `common/row${day === today ? '_on' : ''}.png`;
      row.txtDay.text = Lang.getLangArg('第{1}天', [day + 1]);
      row.cell.setItemData(item);
      row.done.visible = state === SignDay.SIGNED && day !== again;
      row.again.visible = row.txtAgain.visible = day === again;
      keepMagic(row.shine, 0, 0, isReady ? SHINE : 0, { scale: 0.9 });
      // The countdown below writes to today's row alone, so a time left in a row now used for
      // another day has to go.
      row.txtTime.rawText = '';
    });
    countdown(this.shown, 'tomorrow', this.tomorrow, (left) => {
      // Looked up at each tick, as the list may have no row for today at that moment.
      const row = this.ui.days.rowOf(today);
      if (row) row.txtTime.rawText = toClockHMS(left);
    });
  }

  private sign() {
    const { days, buttonState } = this.state;
    if (buttonState === SignButton.RECHARGE) {
      this.offerRecharge();
      return false;
    }
    const day = buttonState === SignButton.AGAIN ? dayToClaimAgain(days) : daysToSign(days)[0];
    // Day 0 is a real day, hence the test against undefined. If no day is ready, nothing is
    // claimed and the result is false.
    this.isClaimed = day !== undefined && this.claim(day);
    return this.isClaimed;
  }

  private offerRecharge() {
    const green = (text: string) => font(Lang.getLang(text), '#42b272', 24);
    const question = Lang.fill('当日{1}可{2}一次签到奖励，是否前往充值？', [green('充值任意金额'), green('额外领取')]);
    Alert.show(question, (answer) => {
      // Any other answer leaves the player on this page.
      if (answer === Alert.CONFIRM) PanelManager.open(Panel.RECHARGE);
    });
  }
}
