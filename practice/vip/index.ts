// VIPs: who pays rises, and each level has its privileges and its pack.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { events } from '../events/frame';
import { sendRoom } from '../heroes';
import { roomFor } from '../heroes/room';
import { filled } from '../items/template';
import { answer, type Goods, gives, greet, isNewcomer, type Player, reward, role, state, take } from '../kit';
import { holds } from '../privileges/held';
import { product, whenPaid } from '../purchases';
import { listOf } from '../role';

const LEVELS = 12;
/** To come from a level to the next one. */
const neededFrom = (lv: number) => 100 * 2 ** lv;

const vip = state('vip', (player) => ({
  exp: isNewcomer(player) ? 0 : 320,
  packs: [] as number[],
  /** The offers that have been doubled. When all of them are, that begins anew. */
  bought: [] as number[],
  hasDoubledAll: false,
}));

const tell = (player: Player) =>
  player.send.GC_VIP_INFO({
    lv: role(player).vipLv,
    maxLv: LEVELS,
    exp: vip(player).exp,
    nextExp: neededFrom(role(player).vipLv),
  });
greet(tell);

/** Ten points for each unit of money. */
whenPaid((player, { cost = 0 }) => {
  const mine = role(player);
  const own = vip(player);
  own.exp += 10 * cost;
  while (mine.vipLv < LEVELS && own.exp >= neededFrom(mine.vipLv)) own.exp -= neededFrom(mine.vipLv++);
  tell(player);
  // Some of it is for more heroes.
  sendRoom(player);
});

const packOf = (lv: number): Goods => ({
  [ItemConst.ITEM_YINGHUN]: 500 * lv,
  [ItemConst.ITEM_JINJIEGUO]: 50 * lv,
  [ItemConst.ITEM_GOLD]: 50_000 * lv,
});
const priceOf = (lv: number) => 60 * lv;
const privileges: readonly ((lv: number) => string)[] = [
  (lv) => filled('每日可多购买{1}次军令', lv),
  (lv) => filled('挂机收益增加{1}%', 5 * lv),
  (lv) => filled('武将背包增加{1}格', roomFor(lv)),
];
/** What the supreme card brings besides each day, to a player of this level. */
export const cardExtra = (lv: number): Goods =>
  lv ? { [ItemConst.ITEM_ZUANSHI]: 20 * lv, [ItemConst.ITEM_SHOULINGDAN]: 10 * lv } : {};

function showLevel(player: Player, lv: number) {
  const state = vip(player).packs.includes(lv) ? 2 : role(player).vipLv >= lv ? 1 : 0;
  const [first, ...others] = privileges.map((say) => say(lv));
  player.send.GC_VIP_POWER_QUERY({
    lv,
    powers: [
      { id: lv, desc: first, items: listOf(packOf(lv)), fakeZuanshi: 3 * priceOf(lv), needZuanshi: priceOf(lv), state },
      { desc: others[0], items: listOf(cardExtra(lv)) },
      ...others.slice(1).map((desc) => ({ desc })),
    ],
    hasMonthCard: Number(holds(player, Panel.SUPREME_CARD)),
  });
}

answer({
  CG_VIP_POWER_QUERY: showLevel,
  CG_VIP_GIFT_BUY(player, lv) {
    const { packs } = vip(player);
    if (packs.includes(lv) || role(player).vipLv < lv) player.refuse('不能购买');
    else if (take(player, { [ItemConst.ITEM_ZUANSHI]: priceOf(lv) })) {
      packs.push(lv);
      reward(player, packOf(lv));
    }
    showLevel(player, lv);
  },
});

/** Product, price in money, ingots. */
const offers = [
  [39, 6, 60],
  [4, 30, 300],
  [5, 98, 980],
  [6, 198, 1980],
  [7, 328, 3280],
  [8, 648, 6480],
] as const;

events({
  [Panel.RECHARGE]: {
    id: 3,
    name: '元宝充值',
    show(player) {
      const { bought, hasDoubledAll } = vip(player);
      player.send.GC_TOPUP_QUERY({
        offers: offers.map(([id, cost, cnt], i) => {
          const isDouble = Number(!bought.includes(id));
          const buyItem = product(id, cost, '元宝', { isFirst: hasDoubledAll ? 0 : isDouble });
          return { id, icon: i + 1, cnt, vipExp: 10 * cost, isDouble, buyItem };
        }),
      });
    },
    offers: () => offers.map(([id, cost]) => product(id, cost, '元宝')),
    bought(player, buyId) {
      const mine = vip(player);
      const { bought } = mine;
      const cnt = offers.find(([id]) => id === buyId)?.[2] ?? 0;
      reward(player, { [ItemConst.ITEM_ZUANSHI]: bought.includes(buyId) ? cnt : 2 * cnt });
      if (!bought.includes(buyId)) bought.push(buyId);
      if (bought.length === offers.length) Object.assign(mine, { bought: [], hasDoubledAll: true });
    },
  },
});

gives(Panel.VIP, () => [packOf(1)]);
gives(Panel.RECHARGE, () => [ItemConst.ITEM_ZUANSHI]);
