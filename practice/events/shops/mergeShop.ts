// Two servers have become one, and sell what they have at a discount.
import { iconOf } from '../../../art/items';
import { cityIcons, events, exchange, ItemConst, Panel, rounds } from '../kit';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_JINJIEGUO, ITEM_YINGHUN } = ItemConst;

// The icon is that of the group, which has another panel than the shop below.
cityIcons({ [Panel.EVENTS_3090]: { name: '合服活动', order: 10 } });
// The page has no `show` or `claim` written here: `exchange` makes it from the list. Each offer
// sets an item and its count against one kind of money, ingots or gold, and its rounds are of five
// days.
events({
  [Panel.MERGE_SHOP_3092]: exchange({
    name: '合服特惠',
    round: rounds(5),
    offers: [
      { item: ITEM_SHENJIANGLING, count: 5, money: ITEM_ZUANSHI, price: 580, limit: 2, off: 50 },
      { item: ITEM_ZHAOJINLIN, count: 1, money: ITEM_ZUANSHI, price: 150, limit: 10, off: 75 },
      { item: ITEM_JINJIEGUO, count: 500, money: ITEM_GOLD, price: 120_000, limit: 5, off: 80 },
      { item: ITEM_YINGHUN, count: 8000, money: ITEM_GOLD, price: 96_000, limit: 5, off: 60 },
      { item: iconOf('box', 4), count: 1, money: ITEM_ZUANSHI, price: 680, limit: 1, off: 85 },
      { item: iconOf('box', 26), count: 1, money: ITEM_ZUANSHI, price: 120, limit: 6, off: 80 },
    ],
  }),
});
