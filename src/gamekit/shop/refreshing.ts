/*
 * Shows what new goods cost on the refresh button, and asks the player before that price is paid.
 * `RefreshQuestion` does not pay by itself: it hands the stock to the caller's `refresh`, at once
 * or after a confirmed question.
 */
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import { gain } from '../../uikit/kit/colours';
import { font } from '../../uikit/markup';
import { numberFix } from '../../uikit/numbers';
import { Alert, Lang, Toast } from '../../uikit/panel';
import { itemPicture } from '../../uikit/pictures';
import { centerRow } from '../../uikit/places';
import { ItemBag } from '../bags/ItemBag';
import { moneyName } from '../bags/moneyName';
import type { Stock } from './showStock';

type RefreshButton = Node & { press: Node; txtWord: Label; icon: Image; price: Label };

/** Without a price it is free. */
export function showRefresh(
  { press, txtWord, icon, price }: RefreshButton,
  word: string,
  cost?: [item: number, count: number],
) {
  txtWord.text = word;
  icon.visible = price.visible = !!cost;
  if (cost) {
    icon.skin = itemPicture(cost[0]);
    price.rawText = numberFix(cost[1]);
  }
  // Comes last, since the word and the price set above decide how wide the row is.
  centerRow([txtWord, icon, price], press.width, 8);
}

/**
 * Only shop, item and price are compared, not the goods. Without a stock it is undefined, which
 * never equals the price that was asked about.
 */
const priceOf = (stock?: Stock) => stock && [stock.shopType, stock.refreshItemId, stock.refreshPrice].join();

/** Asks whether new goods are worth their price, until the player does not want to be asked any more. */
export class RefreshQuestion {
  /**
   * Lives as long as this object: a new one asks again.
   */
  private isAsked = true;

  /** The shop may have another price when the player answers: then nothing is paid. */
  ask(stockNow: () => Stock | undefined, refresh: (stock: Stock) => void) {
    const stock = stockNow();
    if (!stock) return;
    if (!this.isAsked) {
      refresh(stock);
      return;
    }
    const { refreshItemId, refreshPrice } = stock;
    const held = ItemBag.getCountByID(refreshItemId);
    const question = Lang.getLangArg('是否花费{1}{2}（拥有：{3}）进行刷新？', [
      font(refreshPrice, gain, 24),
      moneyName(refreshItemId),
      font(numberFix(held), gain, 24),
    ]);
    const answered = (answer: number, isTicked: boolean) => {
      // Noted before the answer is looked at, so a tick counts with either button.
      this.isAsked = !isTicked;
      if (answer !== Alert.CONFIRM) return;
      // `stockNow` is called a second time because the stock may have been replaced while the
      // question was open.
      if (priceOf(stockNow()) === priceOf(stock)) refresh(stock);
      else Toast.show('商品已刷新');
    };
    Alert.show(question, answered, Alert.TWO, true);
  }
}
