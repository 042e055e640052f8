import { ItemConst } from '../../data/ItemConst';
import { Global } from '../../uikit/panel';
import { ItemBag } from './ItemBag';

const names: Readonly<Record<number, string>> = {
  [ItemConst.ITEM_GOLD]: '银两',
  [ItemConst.ITEM_ZUANSHI]: '元宝',
  [ItemConst.ITEM_JINGHUA]: '兵符残片',
};
const flindorNames: typeof names = { [ItemConst.ITEM_GOLD]: '金币', [ItemConst.ITEM_ZUANSHI]: '钻石' };

/** What something that is paid with is called. Of most things the client only knows the name while the player has some. */
export const moneyName = (item: number) =>
  (Global.isFlindor() && flindorNames[item]) || names[item] || ItemBag.getGridDataByID(item)?.name || '道具';
