import { stop } from '../../../engine/timers';
import { EventPage, type ItemInfo, Lang, only, type ReceivedFields } from '../../../gamekit/events/page';
import { countdown, endIn } from '../../../uikit/countdown';
import { keepHand } from '../../../uikit/figures/keepHand';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { lack } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { toDateTwo } from '../../../uikit/times';
import { CaishenRewardPanel } from './CaishenRewardPanel';
import { CaishenSelectPanel } from './CaishenSelectPanel';
import { CaishenMainPanelScene } from './prayer.scene';

const BLAZE = 10194;

/** The god of wealth takes something today, and sends twice as much tomorrow. */
export class CaishenMainPanel extends EventPage<typeof CaishenMainPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaishenMainPanelScene;
  private offering?: ItemInfo;
  private rewardAt = 0;

  GC_ABS_ACT_CAISHEN_QUERY({ leftTime, addItem }: ReceivedFields['GC_ABS_ACT_CAISHEN_QUERY']) {
    [this.offering] = addItem;
    this.rewardAt = endIn(leftTime);
    this.answered();
  }

  protected override onFirst() {
    this.press('imgAdd', () => CaishenSelectPanel.instance.showOver(this));
    this.press('btnRewardPre', () => CaishenRewardPanel.instance.showOver(this));
  }

  override onShow() {
    const { ui, offering } = this;
    const twice = font(Lang.getLang('双倍奖励'), lack, 28);
    ui.txtPromise.text = Lang.fill('许你一个想要的奖品，明天我将邮件送你{1}哦！', [twice]);
    ui.txtLuck.text = Lang.getLangArg('本财神当值期间，挂机扫荡都有机会获得{1}', ['幸运锤']);
    ui.imgAdd.visible = !offering;
    ui.grid.visible = !!offering;
    if (offering) ui.grid.setItemData(offering);
    keepMagic(ui.boxEff, 0, 0, offering ? BLAZE : 0, { scale: 1.4 });
    keepHand(this, offering ? undefined : ui.imgAdd);
    this.showTime();
  }

  /** When the reward is due, the server says how things stand: that is asked for once, whatever its clock says. */
  private showTime() {
    const { txtTime } = this.ui;
    stop(this.shown, 'reward');
    if (!this.offering) txtTime.text = '请选择祈愿道具';
    else {
      const show = (left: number) => {
        txtTime.text = Lang.fill('{1}后获得奖励', [toDateTwo(left)]);
      };
      if (this.rewardAt) countdown(this.shown, 'reward', this.rewardAt, show);
      else show(0);
    }
  }
}
