import { ItemConst } from '../data/ItemConst';
import { ItemBag } from '../gamekit/bags/ItemBag';
import { heldOf } from '../gamekit/widgets/heldOf';
import { showGoods } from '../gamekit/widgets/showGoods';
import { momentIn, showTimeLeft } from '../uikit/countdown';
import { BasePanel, only, Toast } from '../uikit/panel';
import { GalleryGoodsScene } from './GalleryGoods.scene';

const offers = [
  { price: 300 },
  { price: 12_000, money: ItemConst.ITEM_GOLD, limit: 5, bought: 2 },
  { price: 240, off: 80 },
  { price: 60, limit: 1, bought: 1 },
  { price: 450, off: 75, limit: 10 },
];

export class GalleryGoods extends BasePanel<typeof GalleryGoodsScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GalleryGoodsScene;
  private readonly end = momentIn(200_000);

  override onShow() {
    const { goods, txtLeft } = this.ui;
    showTimeLeft(this.shown, txtLeft, this.end);
    goods.show(ItemBag.getDatasByBagMainIndex(1).slice(0, 14), (card, { source: item }, i) => {
      showGoods(card, { item, owned: heldOf, ...offers[i % offers.length] }, (count) =>
        Toast.show(`${item.name} × ${count}`),
      );
    });
  }
}
