// What the great holidays sell for money, and their free boxes.

import { FIREWORK_POWDER } from '../../items/money';
import { giftShop } from '../draws/summonGifts';
import { events, ItemConst, Panel } from '../kit';

const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_SHOULINGDAN } =
  ItemConst;

// Each entry names its panel twice, as key and as `gifts`, and the two have to agree. The first
// offers lie ten apart, from 2301 to 2331, while no shop has more than four packs, so there is
// room to add some. Wherever a pack holds ITEM_ZUANSHI, it is ten times the cost: 300 for 30, 3280
// for 328. Powder gets cheaper with the price: 12 for 6 is two for each unit of cost, 512 for 128
// is four. As a firework takes two powder, the smallest pack of the first shop is enough for six
// of them.
events({
  [Panel.NATIONAL_DAY_SHOP]: giftShop({
    gifts: Panel.NATIONAL_DAY_SHOP,
    firstOffer: 2301,
    name: '国庆商城',
    token: FIREWORK_POWDER,
    packs: [
      { cost: 6, goods: { [FIREWORK_POWDER]: 12, [ITEM_GOLD]: 60_000 } },
      { cost: 30, goods: { [FIREWORK_POWDER]: 72, [ITEM_ZUANSHI]: 300, [ITEM_YINGHUN]: 12_000 } },
      { cost: 68, goods: { [ITEM_ZHAOJINLIN]: 12, [ITEM_ZUANSHI]: 680 } },
      { cost: 128, goods: { [FIREWORK_POWDER]: 512, [ITEM_SHENJIANGLING]: 12, [ITEM_ZUANSHI]: 1280 } },
    ],
  }),
  [Panel.MERGE_GIFTS]: giftShop({
    gifts: Panel.MERGE_GIFTS,
    firstOffer: 2311,
    name: '合服商城',
    token: ITEM_SHENJIANGLING,
    packs: [
      { cost: 6, goods: { [ITEM_YINGHUN]: 8000, [ITEM_GOLD]: 50_000 } },
      { cost: 30, goods: { [ITEM_SHENJIANGLING]: 3, [ITEM_ZUANSHI]: 300 } },
      { cost: 98, goods: { [ITEM_SHENJIANGLING]: 10, [ITEM_ZUANSHI]: 980, [ITEM_SHOULINGDAN]: 300 } },
    ],
  }),
  [Panel.MERGE_GIFTS_3094]: giftShop({
    gifts: Panel.MERGE_GIFTS_3094,
    firstOffer: 2321,
    name: '特惠礼包',
    token: ITEM_ZHAOJINLIN,
    packs: [
      { cost: 12, goods: { [ITEM_ZHAOJINLIN]: 2, [ITEM_GOLD]: 100_000 } },
      { cost: 45, goods: { [ITEM_ZHAOJINLIN]: 8, [ITEM_YINGHUN]: 20_000 } },
      { cost: 98, goods: { [ITEM_ZUANSHI]: 980, [ITEM_JINJIEGUO]: 2000 } },
      { cost: 198, goods: { [ITEM_ZHAOJINLIN]: 40, [ITEM_ZUANSHI]: 1980, [ITEM_SHOULINGDAN]: 800 } },
    ],
  }),
  [Panel.MERGE_GIFTS_3095]: giftShop({
    gifts: Panel.MERGE_GIFTS_3095,
    firstOffer: 2331,
    name: '豪华礼包',
    token: ITEM_JINJIEGUO,
    packs: [
      { cost: 68, goods: { [ITEM_JINJIEGUO]: 1500, [ITEM_ZUANSHI]: 680 } },
      { cost: 198, goods: { [ITEM_SHENJIANGLING]: 20, [ITEM_ZUANSHI]: 1980 } },
      { cost: 328, goods: { [ITEM_JINJIEGUO]: 6000, [ITEM_SHENJIANGLING]: 30, [ITEM_ZUANSHI]: 3280 } },
    ],
  }),
});
