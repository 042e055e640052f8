import { SoundManager } from '../../../base/SoundManager';
import { Attr } from '../../../data/Attr';
import { BR, font } from '../../../uikit/markup';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, Lang, only, type ReceivedFields } from '../../../uikit/panel';
import { PeiShiSuitActiveScene } from './PeiShiSuitActive.scene';
import { rareValue } from './pendants';

const green = '#55de39';

/** Enough pendants of a kind hang together: they give more than each by itself. */
export class PeiShiSuitActive extends BasePanel<typeof PeiShiSuitActiveScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PeiShiSuitActiveScene;
  private suit!: ReceivedFields['GC_YUPEI_SUIT_ACTIVE'];

  show(suit: ReceivedFields['GC_YUPEI_SUIT_ACTIVE']) {
    this.suit = suit;
    this.present();
  }

  protected override onFirst() {
    this.closeOnTap();
    this.setBlackMask(0.9);
  }
  protected override onAppear() {
    SoundManager.playUISound('breakout');
    turnForever(this.shown, this.ui.rays);
  }

  override onShow() {
    const { rare, count, attr } = this.suit;
    const rarity = Lang.getLang(rareValue[rare] ?? rareValue[0]);
    const conditions = [font(count, green, 27), font(rarity, green, 27)];
    this.ui.txtDesc.text =
      Lang.getLangArg('镶嵌{1}颗{2}及以上品质的佩玉激活：', conditions) + BR + font(Attr.toString2(attr), green, 27);
  }
}
