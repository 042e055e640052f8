import { AttrId } from '../../data/attributes';
import { ItemConst } from '../../data/ItemConst';
import { YunyingConst } from '../../data/YunyingConst';
import { isTAMRIK } from '../../uikit/edition';
import { entries, Msg, Panel, PanelManager } from '../../uikit/panel';
import { ItemBag } from '../bags/ItemBag';

/** A kind of money: an attribute of the player, or the id of an item. */
export const Money = {
  ZUANSHI: AttrId.ZUANSHI,
  JINBI: AttrId.JINBI,
  YINHUN: ItemConst.ITEM_YINGHUN,
  JINJIEGUO: ItemConst.ITEM_JINJIEGUO,
  SHUIJING: ItemConst.ITEM_SHUIJING_UPLEVEL_ID,
  SHOULINGDAN: ItemConst.ITEM_SHOULINGDAN,
  UNIONCOIN: ItemConst.ITEM_UNION_COIN,
  ZILUOLAN: ItemConst.ITEM_ZILUOLAN,
  SHENJIANGLING: ItemConst.ITEM_SHENJIANGLING,
  HONGNI: ItemConst.ITEM_HONGNI,
  SHENGLINGJZ: ItemConst.ITEM_SHENGLINGJZ,
  SHENGLINGTM: ItemConst.ITEM_SHENGLINGTM,
  SHIKONGCHIP: ItemConst.ITEM_SHIKONGCHIP,
  TICKETS: ItemConst.ITEM_JJC_TICKET_ID,
} as const;

const items: Readonly<Record<number, number>> = {
  [Money.ZUANSHI]: ItemConst.ITEM_ZUANSHI,
  [Money.JINBI]: ItemConst.ITEM_GOLD,
};
/** The item that a kind of money is, for its picture and its count. */
export const itemOf = (type: number) => items[type] ?? type;
/** The kind of money that an item is. */
export const moneyOf = (item: number) =>
  Number(Object.keys(items).find((type) => items[Number(type)] === item) ?? item);

/** Some money is counted elsewhere: `amountOf.fill({ [Money.ZILUOLAN]: () => FiefPanel.instance.violet })` */
export const amountOf = entries((type: number) => ItemBag.getCountByID(itemOf(type)));

/** Packs that hold it are on sale, but in one edition. */
const packs = (type: number, tab: number) => () => {
  if (isTAMRIK()) Msg.CG_ITEM_PATH(type, 1);
  else PanelManager.open(Panel.RESOURCE_PACKS, [tab]);
};

/** Where there is more of it. */
export const moneySources: Readonly<Record<number, () => void>> = {
  [Money.ZUANSHI]: () => PanelManager.open(Panel.RECHARGE),
  [Money.JINBI]: () => PanelManager.open(Panel.MONEY_TREE),
  [Money.YINHUN]: packs(Money.YINHUN, YunyingConst.SPECIFIC_TYPE1),
  [Money.JINJIEGUO]: packs(Money.JINJIEGUO, YunyingConst.SPECIFIC_TYPE2),
  [Money.SHUIJING]: packs(Money.SHUIJING, YunyingConst.SPECIFIC_TYPE4),
  [Money.SHOULINGDAN]: packs(Money.SHOULINGDAN, YunyingConst.SPECIFIC_TYPE3),
  [Money.UNIONCOIN]: packs(Money.UNIONCOIN, YunyingConst.SPECIFIC_TYPE5),
  [Money.ZILUOLAN]: () => Msg.CG_GARDEN_BUY_VIOLET_QUERY(),
  [Money.SHENJIANGLING]: () => Msg.CG_ITEM_PATH(Money.SHENJIANGLING, 0),
  [Money.TICKETS]: () => Msg.CG_ITEM_COMMON_BUY_QUERY(Money.TICKETS),
};
