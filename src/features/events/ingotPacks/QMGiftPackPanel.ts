import { type DiamondBoxInfo, EventPage, type EventTab, only, type ReceivedFields } from '../../../gamekit/events/page';
import { byLeft, showPack } from '../../../gamekit/widgets/showPack';
import { ifSure } from '../../../uikit/ifSure';
import { QMGiftPackPanelScene } from './QMGiftPackPanel.scene';

/** Packs for ingots, of which each player can have a few. */
export class QMGiftPackPanel extends EventPage<typeof QMGiftPackPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QMGiftPackPanelScene;
  private packs: readonly DiamondBoxInfo[] = [];

  GC_ABS_ACT_DIAMOND_BOX_QUERY({ boxes, leftTime }: ReceivedFields['GC_ABS_ACT_DIAMOND_BOX_QUERY']) {
    this.packs = boxes.toSorted(byLeft(({ cnt }) => cnt));
    this.answered(leftTime);
  }

  protected override picturesOf({ panelID }: EventTab) {
    return {
      ground: `quanmin/packs${panelID}.jpg`,
      imgTitle: `cn/quanmin/packs${panelID}.png`,
    };
  }

  override onShow() {
    this.showPictures();
    this.showEnd(this.ui.txtEnd);
    this.ui.packs.show(this.packs, (row, { id, reward: items, price: ingots, cnt: left }) => {
      showPack(row, { items, left, ingots }, () => ifSure(['是否确认兑换？'], () => this.claim(id)));
      row.items.setChoose(left <= 0);
    });
  }
}
