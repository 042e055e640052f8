/*
 * Shows the rewards for going on in the web version and lets them be claimed there. show()
 * presents the panel, query() asks the server, and the answer is stored before answered(), because
 * onShow and btnCopy read it. Inside the app the claim buttons lead to the web version instead.
 */
import { PlatformManager } from '../../../boot/PlatformManager';
import { showRewardRow } from '../../../gamekit/widgets/showRewardRow';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { WxToH5PanelScene } from './WxToH5Panel.scene';

/** Whoever goes on in the game's web version is rewarded there on three days. In the app this leads to it. */
export class WxToH5Panel extends BasePanel<typeof WxToH5PanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WxToH5PanelScene;
  private rewards!: ReceivedFields['GC_ABS_TRANSFER_QUERY'];

  show() {
    this.present();
  }

  protected override query() {
    return Msg.CG_ABS_TRANSFER_QUERY();
  }
  GC_ABS_TRANSFER_QUERY(rewards: ReceivedFields['GC_ABS_TRANSFER_QUERY']) {
    this.rewards = rewards;
    this.answered();
  }

  protected override onFirst() {
    this.press('btnTiShen', () => PlatformManager.miniGameToH5());
    this.press('btnCopy', () => PlatformManager.webCopyString(this.rewards.account));
  }

  override onShow() {
    const { ui } = this;
    const { days, topRewards } = this.rewards;
    const isInApp = PlatformManager.isWxgame();
    ui.btnTiShen.visible = isInApp;
    ui.btnCopy.visible = !isInApp;
    ui.txtDesc.visible = !isInApp;

    const top = { items: topRewards, status: 0 };
    // The extra row comes last, wherever the days end, so it is told from them by its array and
    // not by its index. Its status is fixed, and it has no claim button.
    ui.days.show([...days.slice(0, 3), top], (row, { items, status }, i) => {
      const task = items === topRewards ? '登录3天即可领取' : Lang.getLangArg('第{1}天可获得奖励', [i + 1]);
      showRewardRow(row, { task, rewards: items, state: status });
      row.claim.visible = items !== topRewards;
      this.ask(row.claim.take, () => {
        // Days count from one: the first row has i = 0 and claims day 1. In the app nothing is
        // sent.
        if (!isInApp) return Msg.CG_ABS_TRANSFER_GET(i + 1);
        PlatformManager.miniGameToH5();
        return false;
      });
    });
  }
}
