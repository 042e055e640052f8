/*
 * Turns a shop's number into a tab's words and shows one of two looks laid over each other.
 */
import { Shop } from '../../data/Shop';
import { SceneWidget } from '../../uikit/SceneWidget';
import { ExchangeShopItemScene } from './ExchangeShopItem.scene';

const labels: Readonly<Record<number, string>> = {
  [Shop.DISCOUNT]: '折扣',
  [Shop.HERO_SOULS]: '将魂',
  [Shop.WISHING]: '许愿',
  [Shop.ARENA]: '竞技',
  [Shop.DRILL]: '斩将',
  [Shop.GUILD]: '公会',
  [Shop.FOG_WAR]: '点将',
  [Shop.GRAIN]: '漕运',
  [Shop.TALLIES]: '虎符',
  [Shop.DRAGON_LAIR]: '龙脉',
  [Shop.FISHING]: '渔场',
};

/** A tab of the exchange shop. */
export class ExchangeShopItem extends SceneWidget<typeof ExchangeShopItemScene> {
  constructor() {
    super(ExchangeShopItemScene);
  }

  setData(shop: number, isSelected: boolean, hasLine: boolean) {
    const { img1, img2, txt1, txt2, imgLine } = this.ui;
    const label = labels[shop];
    // Both looks get the words, so either can be shown. A shop that the table lacks leaves the
    // text as it was, which matters when a tab is used again.
    if (label) txt1.text = txt2.text = label;
    img1.visible = !isSelected;
    img2.visible = isSelected;
    imgLine.visible = hasLine;
  }
}
