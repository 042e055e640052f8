import { disconnected } from '../../base/moments';
import { PlatformManager } from '../../boot/PlatformManager';
import { priceOf } from '../../boot/platform/payment';
import { ItemConst } from '../../data/ItemConst';
import { store } from '../../engine/store';
import { after, stop } from '../../engine/timers';
import { Alert, type BuyItemInfo, Global, Lang, Msg, Panel, PanelManager, receive } from '../../uikit/panel';
import { awaitServer, isWaiting, LONGEST_WAIT, unlockOf } from '../../uikit/waiting';
import { ItemBag } from '../bags/ItemBag';

const state = store(
  class {
    /** What the player wants to buy, until the server has said that it can be bought. */
    nowItem?: BuyItemInfo;
  },
);

function forget() {
  state.nowItem = undefined;
  stop(state, 'forget');
}
disconnected.add(forget);

/**
 * All that is bought for money: `this.press(row.buy.press, () => PurchaseFlow.payItem(gift.buyItem))`. Nothing waits for the
 * payment itself: when it has been made, the server tells anew how things stand.
 */
export class PurchaseFlow {
  static payItem(item: BuyItemInfo) {
    if (Lang.checkKR() && item.notRefund === 1) PurchaseFlow.specialShopAlert(() => check(item));
    else check(item);
  }

  static getPriceNumber = priceOf;
  static getPrice(item: BuyItemInfo) {
    return PurchaseFlow.written(PurchaseFlow.getPriceNumber(item));
  }
  /** What is paid later, and what vouchers pay. */
  static getSourcePrice({ cost }: BuyItemInfo) {
    return PurchaseFlow.written(cost);
  }
  /** In the money of the region. Prices that were added up may be a hair beside a cent. */
  static written(price: number) {
    return `${Lang.PriceChar}${Math.round(100 * price) / 100}`;
  }

  /** What can't be given back again is asked for first. */
  static specialShopAlert(buy: () => void) {
    Alert.show('购买产品后无法退款/取消', (answer) => {
      if (answer === Alert.CONFIRM) buy();
    });
  }

  /** The player lacks ingots, and may want more. */
  static alert2buy() {
    Alert.show('元宝不足', (answer) => {
      if (answer === Alert.CONFIRM) PanelManager.open(Panel.RECHARGE);
    });
  }
}

/** Two taps on a slow line are one purchase. */
function check(item: BuyItemInfo) {
  if (isWaiting(state) && state.nowItem?.buyID === item.buyID) return;
  if (!Msg.CG_BUY_CHECK(item.buyID)) return;
  state.nowItem = item;
  awaitServer(state);
  after(state, 'forget', LONGEST_WAIT, forget);
}

receive({
  GC_BUY_CHECK({ code, buyItem }) {
    Global.BUY_CODE = code;
    const { nowItem } = state;
    if (nowItem?.buyID !== buyItem.buyID) return;
    unlockOf(state);
    forget();
    const vouchers = ItemBag.getCountByID(ItemConst.ITEM_DJQ);
    const pay = () => PlatformManager.pay(buyItem, 1);
    if (!vouchers || vouchers < nowItem.cost || buyItem.noCash === 1) {
      pay();
      return;
    }
    const question = ['当前剩余', String(vouchers), '张Quor币，是否使用Quor币进行购买？'].map(Lang.getLang).join('');
    Alert.show(question, (answer) => {
      if (answer === Alert.CONFIRM) Msg.CG_BUY_VOUCHER(buyItem.buyID);
      else pay();
    });
  },
});
