import { SceneWidget } from '../../uikit/SceneWidget';
import { ExchangeShopItemScene } from './ExchangeShopItem.scene';

/** By the kind of shop. */
const labels: Readonly<Record<number, string>> = {
  14: '折扣',
  1: '将魂',
  15: '许愿',
  2: '竞技',
  5: '斩将',
  3: '公会',
  17: '点将',
  18: '漕运',
  19: '虎符',
  20: '龙脉',
  22: '渔场',
};

/** A tab of the exchange shop. */
export class ExchangeShopItem extends SceneWidget<typeof ExchangeShopItemScene> {
  constructor() {
    super(ExchangeShopItemScene);
  }

  setData(shop: number, isSelected: boolean, hasLine: boolean) {
    const { img1, img2, txt1, txt2, imgLine } = this.ui;
    const label = labels[shop];
    if (label) txt1.text = txt2.text = label;
    img1.visible = !isSelected;
    img2.visible = isSelected;
    imgLine.visible = hasLine;
  }
}
