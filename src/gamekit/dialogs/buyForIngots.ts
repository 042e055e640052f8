import { Lang } from '../../base/Lang';
import { ItemConst } from '../../data/ItemConst';
import { Msg } from '../../net/Msg';
import type { ItemInfo } from '../../net/records';
import { itemPicture } from '../../uikit/pictures';
import { Toast } from '../../uikit/Toast';
import { ItemBag } from '../bags/ItemBag';
import { CommonBuyPanel } from './CommonBuyPanel';
import { mostFor } from './prices';

const MOST = 99;
const ingots = () => ItemBag.getCountByID(ItemConst.ITEM_ZUANSHI);

/** The server offers an item for ingots. */
export function buyForIngots(item: ItemInfo, price: number) {
  const held = ingots();
  const most = mostFor(held, price, MOST);
  CommonBuyPanel.instance.setMaxCnt(most);
  const buy = (count: number) => {
    if (count && ingots() && count * price <= ingots()) Msg.CG_ITEM_COMMON_BUY(item.id, count);
    else Toast.show(Lang.getLangArg('{1}不足', ['元宝']));
  };
  const currency = itemPicture(ItemConst.ICON_ZUANSHI);
  // The dialog begins with none where there is only one to have.
  CommonBuyPanel.instance.show(item, currency, price, held, buy, 1, false, false, most === 1);
}
