import { type BuyItemInfo, EventPage, type ItemInfo, Lang } from '../../../gamekit/events/page';
import { burst } from '../../../gamekit/growth/celebrate';
import { PurchaseFlow } from '../../../gamekit/purchase/PurchaseFlow';
import { discountText } from '../../../gamekit/widgets/showGoods';
import type { Deed } from './cardRules';
import type { CardScene } from './cards.scene';

interface Offer {
  /** What the upper row shows, and what stands above it. */
  title: string;
  items: readonly ItemInfo[];
  /** What the lower row shows, where there is one. */
  daily?: readonly ItemInfo[];
  vipExp: number;
  deed: Deed;
  product?: BuyItemInfo;
  /** In money, before the discount; 0 for none. */
  oldPrice?: number;
  /** In things, instead of money. */
  cost?: ItemInfo;
}

const labels: Readonly<Partial<Record<Deed, string>>> = { activate: '激活', claim: '领取', taken: '已领取' };

/** A privilege that is bought once. Each card says what it offers now; all of them look and act alike. */
export abstract class CardPage extends EventPage<CardScene> {
  /** What the player could do when it was shown last. */
  private before?: Deed;
  protected abstract get offer(): Offer;
  protected abstract activate(): boolean;

  protected override onFirst() {
    const { first, second, btnDeed } = this.ui;
    for (const { items } of [first, second]) items.setCenterX(first.width / 2);
    this.ask(btnDeed, () => this.act());
  }

  private act() {
    const { deed, product } = this.offer;
    if (deed === 'activate') return this.activate();
    if (deed === 'claim') return this.claim(0);
    if (deed === 'buy' && product) PurchaseFlow.payItem(product);
    return false;
  }

  override onShow() {
    const { ui, offer } = this;
    const { title, items, daily, vipExp, deed, product, cost } = offer;
    ui.first.title.label = title;
    ui.first.items.setDatas(items);
    ui.second.visible = !!daily;
    ui.second.items.setDatas(daily);
    ui.exp.visible = deed === 'buy' && vipExp > 0;
    ui.exp.label = Lang.fill('+{1}VIP经验', [vipExp]);
    ui.cost.visible = deed === 'activate' && !!cost;
    if (cost) ui.cost.setCost(cost.id, cost.cnt);
    ui.btnDeed.visible = deed !== 'bought' && (deed !== 'buy' || !!product);
    ui.btnDeed.disabled = deed === 'taken';
    ui.btnDeed.label = labels[deed] ?? (product ? PurchaseFlow.getPrice(product) : '');
    ui.done.visible = deed === 'bought';
    this.showDiscount();
    if ((this.before === 'buy' || this.before === 'activate') && deed !== this.before) {
      burst(ui.first, { isGolden: true, scale: 0.8 });
    }
    this.before = deed;
  }

  protected override onHide() {
    this.before = undefined;
  }

  private showDiscount() {
    const { ui, offer } = this;
    const { deed, product, oldPrice = 0 } = offer;
    const price = product ? PurchaseFlow.getPriceNumber(product) : 0;
    const isCheaper = deed === 'buy' && price > 0 && oldPrice > price;
    ui.old.visible = ui.discount.visible = isCheaper;
    if (!isCheaper) return;
    ui.txtOld.rawText = PurchaseFlow.written(oldPrice);
    ui.discount.label = discountText(Math.round((100 * price) / oldPrice));
  }
}
