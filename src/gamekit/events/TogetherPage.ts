import type { Part, Scene } from '../../engine/scene';
import type { Wording } from '../../engine/text/written';
import type { BuyItemInfo, ItemInfo, ItemJiaoBiaoInfo } from '../../net/records';
import { ifSure } from '../../uikit/ifSure';
import { showOldPrice, showPrice } from '../../uikit/rewards';
import { PurchaseFlow } from '../purchase/PurchaseFlow';
import { showPack } from '../widgets/showPack';
import { EventPage } from './EventPage';
import type { packsTogether } from './packsTogether';

export interface Pack {
  name?: Wording;
  items: readonly ItemInfo[];
  left: number;
  product: BuyItemInfo;
  marks?: readonly ItemJiaoBiaoInfo[];
}

const MOST = 3;
const names = ['全民礼包', '小资礼包', '尊享礼包'];
const DOUBT = '一键购买所有礼包可享折扣优惠<br/>是否坚持购买单个礼包？<br/>（购买任一礼包后优惠将会消失）';

const priceOf = ({ product }: Pick<Pack, 'product'>) => PurchaseFlow.getPriceNumber(product);
/** There is room for three. */
export const cheapest = <P extends Pick<Pack, 'product'>>(packs: readonly P[]) =>
  packs.toSorted((a, b) => priceOf(a) - priceOf(b)).slice(0, MOST);
/** What they cost one by one. */
export const sumOf = (packs: readonly Pick<Pack, 'product'>[]) =>
  packs.reduce((sum, { product }) => sum + Math.round(100 * product.cost), 0) / 100;

type Controls = typeof packsTogether<[], { ground: string }> extends (look: never) => Part<infer C> ? C : never;

/** A page of `packsTogether`. Its message says what is for sale: `this.offer(packs, all)` */
export abstract class TogetherPage<S extends Scene<Controls> = Scene<Controls>> extends EventPage<S> {
  private packs: readonly Pack[] = [];
  private all?: BuyItemInfo;

  /** `all` stands for all of them, as long as they can be bought together. */
  protected offer(packs: readonly Pack[], all?: BuyItemInfo) {
    this.packs = cheapest(packs);
    this.all = all;
    this.answered();
  }

  protected override onFirst() {
    this.press(this.ui.all.press, () => this.all && PurchaseFlow.payItem(this.all));
  }

  override onShow() {
    const { packs, boxOne, old, all } = this.ui;
    boxOne.visible = !!this.all;
    if (this.all) {
      const sum = sumOf(this.packs);
      showPrice(all, PurchaseFlow.getPrice(this.all));
      showOldPrice(old, PurchaseFlow.written(sum));
      old.visible = sum > PurchaseFlow.getPriceNumber(this.all);
    }
    packs.show(this.packs, (row, pack, i) => {
      const isSoldOut = pack.left <= 0;
      row.items.setLRIcons(pack.marks ?? [], true);
      showPack(row, pack);
      row.txtName.text = '';
      row.txtLeft.text = pack.name ?? names[i];
      row.soldOut.label = '已购买';
      row.icon.skin = `center/mslb_icon${i + 1}.png`;
      row.items.setChoose(isSoldOut);
      row.buy.press.on('tap', row, () => this.buy(pack.product));
    });
  }

  private buy(product: BuyItemInfo) {
    ifSure(this.all ? [DOUBT] : [], () => PurchaseFlow.payItem(product));
  }
}
