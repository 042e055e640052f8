import { PopupQueue } from '../../../data/PopupQueue';
import { BasePanel, Lang, only, type ReceivedFields } from '../../../uikit/panel';
import { HappyFishGrabDialog } from '../grab/HappyFishGrabDialog';
import { HappyFishPanel } from '../lake/HappyFishPanel';
import { showBasket } from '../showBasket';
import { HappyFishCloseDialogScene } from './HappyFishCloseDialog.scene';
import { HappyFishRankDialog } from './HappyFishRankDialog';
import { HappyFishRecordDialog } from './HappyFishRecordDialog';

/** The evening is over: what it has brought. It waits until whoever is in a fight is back. */
export class HappyFishCloseDialog extends BasePanel<typeof HappyFishCloseDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HappyFishCloseDialogScene;
  override showLoading = false;
  private day!: ReceivedFields['GC_HAPPYFISH_FINISH_TIPS'];

  GC_HAPPYFISH_FINISH_TIPS(day: ReceivedFields['GC_HAPPYFISH_FINISH_TIPS']) {
    this.day = day;
    if (this.inStage()) this.refresh();
    else PopupQueue.push(this, PopupQueue.GAIN);
  }

  protected override onFirst() {
    this.press('btnSure', () => {
      const others = [HappyFishRecordDialog, HappyFishRankDialog, HappyFishGrabDialog, HappyFishPanel];
      for (const { instance } of others) if (instance.isOpened) instance.close();
      this.close();
    });
  }

  override onShow() {
    const { rewards, txtPoint, txtRank } = this.ui;
    const { items, point, rank } = this.day;
    showBasket(rewards, items);
    txtPoint.rawText = Lang.getLang('今日积分：') + point;
    txtRank.rawText = Lang.getLang('排名：') + (rank || Lang.getLang('未上榜'));
  }
}
