// What keys and lucky stones can be had for while the palace is open.
import { Combat } from '../../../src/data/Combat';
import { Shop } from '../../../src/data/Shop';
import { PALACE_KEY } from '../../items/money';
import { filled } from '../../items/template';
import { Deed, events, type Goods, ItemConst, Panel, type Player } from '../kit';
import { giftShop } from './summonGifts';
import { goalsPage } from './summonGoals';
import { round } from './summons';

/**
 * Registers three pages of goals and a shop that hand out PALACE_KEY and ITEM_XINGYUNSHI. Each
 * goals page measures one kind of deed, counted over the round shared with the summons, against
 * the same six steps. The pages are built by goalsPage and giftShop, so only names, amounts and
 * counters are set here.
 */
const { ITEM_ZUANSHI, ITEM_XINGYUNSHI, ITEM_YINGHUN, ITEM_JINJIEGUO } = ItemConst;

const steps = [1, 3, 5, 10, 20, 30];
/**
 * Rewards grow with the position of a step, not with its target: the third step asks for 5 and
 * gives 6 tokens and 90 of ITEM_ZUANSHI, the last asks for 30 and gives 12 and 180.
 */
const goals = (name: string, page: Panel, task: string, token: number, doneBy: (player: Player) => number) => ({
  [page]: goalsPage(page, { name }, (player) =>
    steps.map((of, i) => ({
      task: filled(task, of),
      done: doneBy(player),
      of,
      goods: { [token]: 2 + 2 * i, [ITEM_ZUANSHI]: 30 * (i + 1) } satisfies Goods,
    })),
  ),
});

// Each counter runs anew for the player on every call, so progress follows the deeds and nothing
// is stored here.
events({
  ...goals('兑换目标', Panel.DIVINE_CRAFT_GOALS, '在折扣商店兑换{1}次', PALACE_KEY, (player) =>
    round.deeds(player, Deed.EXCHANGE, Shop.DISCOUNT),
  ),
  ...goals('副本目标', Panel.DIVINE_CRAFT_GOALS_297, '参与日常副本{1}次', ITEM_XINGYUNSHI, (player) =>
    round.deeds(player, Deed.FIGHT, Combat.DAILY_DUNGEON),
  ),
  ...goals('转盘目标', Panel.DIVINE_CRAFT_GOALS_298, '转动神奇转盘{1}次', PALACE_KEY, (player) =>
    round.deeds(player, Deed.SPIN),
  ),
  [Panel.DIVINE_CRAFT_SHOP]: giftShop({
    gifts: Panel.DIVINE_CRAFT_SHOP,
    firstOffer: 2201,
    name: '神工商店',
    token: PALACE_KEY,
    packs: [
      { cost: 6, goods: { [PALACE_KEY]: 5, [ITEM_YINGHUN]: 6000 } },
      { cost: 12, goods: { [PALACE_KEY]: 10, [ITEM_ZUANSHI]: 120 } },
      { cost: 30, goods: { [ITEM_XINGYUNSHI]: 10, [ITEM_ZUANSHI]: 300 } },
      { cost: 68, goods: { [PALACE_KEY]: 60, [ITEM_JINJIEGUO]: 800 } },
      { cost: 98, goods: { [ITEM_XINGYUNSHI]: 35, [ITEM_ZUANSHI]: 980 } },
      { cost: 198, goods: { [PALACE_KEY]: 200, [ITEM_XINGYUNSHI]: 60 } },
    ],
  }),
});
