import { PlatformManager } from '../../../boot/PlatformManager';
import { BasePanel, type DailyShareInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { showPerks } from '../showPerks';
import { SimpleSharePanelScene } from './SimpleSharePanel.scene';

/** What the player gets for telling others about the game, so many times a day. */
export class SimpleSharePanel extends BasePanel<typeof SimpleSharePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SimpleSharePanelScene;
  private data?: DailyShareInfo;

  show() {
    this.present();
  }

  protected override query() {
    return Msg.CG_DAILYSHARE_QUERY();
  }

  GC_DAILYSHARE_QUERY({ shares: [share] }: ReceivedFields['GC_DAILYSHARE_QUERY']) {
    if (!share) return;
    this.data = share;
    this.answered();
  }

  protected override onFirst() {
    this.press('btnDo', () => PlatformManager.share());
  }

  override onShow() {
    const { finishCnt, maxCnt, itemData } = this.data!;
    showPerks(this.ui, itemData, finishCnt >= maxCnt);
    this.ui.txtNote.rawText = Lang.getLangArg('分享次数：{1}/{2}', [finishCnt, maxCnt]);
  }
}
