// The guild's workshop: orders that bring coins after some hours, and donations that let it grow.
import { HOUR } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import type { UnionMillLevelInfo, UnionMillTaskInfo } from '../../src/net/records';
import { total } from '../heroes/heroes';
import {
  countOf,
  Deed,
  deed,
  type Given,
  type Goods,
  give,
  gives,
  type Player,
  playersHere,
  seconds,
  state,
  switches,
  take,
} from '../kit';
import { listOf } from '../role';
import { guildDot } from './dots';
import { answerMembers, guildOf, ofGuild, ofMember, playerIn } from './guild';
import { grow, personOf } from './membership';

const { ITEM_GOLD, ITEM_UNION_COIN, ITEM_ZUANSHI } = ItemConst;
const NOT_STARTED = 70_000;
const BETWEEN_ORDERS = 12 * HOUR;
const HIGHEST = 10;
const BEST = 5;
const DONATION = 100_000;
/** Of the first order of a batch, the second one ... */
const grades = [2, 3, 1, 4, 2, 3, 5, 1];

interface Order {
  id: number;
  star: number;
  /** When it is done, in seconds; 0 before it has begun. */
  end: number;
}

interface Level {
  lv: number;
  donations: number;
}
interface Work extends Partial<Level> {
  own?: number;
  nextOrders: number;
  orders: Order[];
}
const workshop = state('workshop', (): Work => ({ nextOrders: 0, orders: [] }));
const level = ofGuild('workshop', (player): Level => {
  // Older files keep it with each member.
  const { lv = 2, donations = 1_300_000 } = workshop(player);
  return { lv, donations };
});
/** What the player has given, which older files keep with his orders. */
const gifts = ofMember()('workshopGifts', (player) => {
  const { own = 0 } = workshop(player);
  delete workshop(player).own;
  return { gold: own };
});

const hoursOf = ({ star }: Order) => star + 1;
const isDone = ({ end }: Order) => end > 0 && end <= seconds();
const gainsOf = ({ star }: Order, lv: number): Goods => ({
  [ITEM_GOLD]: Math.round(12_000 * star * (1 + 0.05 * lv)),
  [ITEM_UNION_COIN]: 8 * star,
});
const upgradePrice = ({ star }: Order) => 20 * star;

const orderOf = (order: Order, lv: number): Given<UnionMillTaskInfo> => ({
  taskId: order.id,
  taskStar: order.star,
  taskReward: listOf(gainsOf(order, lv)),
  taskUp: Number(!order.end && order.star < BEST),
  taskUpNeed: upgradePrice(order),
  taskLeftTime: order.end ? Math.max(0, order.end - seconds()) : NOT_STARTED,
  needTime: hoursOf(order),
});

const levelOf = (lv: number, donations: number): Given<UnionMillLevelInfo> => ({
  lv,
  taskCnt: 3 + Math.floor(lv / 2),
  taskOdds: 5 * lv,
  donations,
  needDonate: lv < HIGHEST ? lv * 1_000_000 : 0,
});

function donorsOf(player: Player) {
  return guildOf(player)
    .members.map(({ uuid, post }, i) => {
      const donor = playerIn(player, uuid);
      const donations = donor ? gifts(donor).gold : ((i * 7) % 11) * DONATION;
      return { roleBase: personOf(player, uuid), donations, post };
    })
    .filter(({ donations }) => donations > 0)
    .sort((a, b) => b.donations - a.donations);
}

function sendWorkshop(player: Player) {
  const { nextOrders, orders } = workshop(player);
  const { lv, donations } = level(player);
  const next = lv < HIGHEST ? [levelOf(lv + 1, 0)] : [];
  player.send.GC_UNION_MILL_QUERY({
    tasks: orders.map((order) => orderOf(order, lv)),
    leftTime: Math.max(0, nextOrders - seconds()),
    donors: donorsOf(player),
    levels: [levelOf(lv, donations), ...next],
  });
}

guildDot('millDot', (player) => {
  const { nextOrders, orders } = workshop(player);
  return nextOrders <= seconds() || orders.some(isDone);
});

switches('workshop', {
  finish: {
    about: 'All orders of the workshop that have begun are done, and there are new ones',
    run() {
      for (const player of playersHere()) {
        const mine = workshop(player);
        mine.nextOrders = 0;
        for (const order of mine.orders) if (order.end) order.end = seconds();
        sendWorkshop(player);
      }
    },
  },
});

function withOrder(player: Player, id: number, run: (order: Order, lv: number) => void) {
  const order = workshop(player).orders.find((one) => one.id === id);
  if (order) run(order, level(player).lv);
  else player.refuse('订单已不存在');
}

/** What they have brought is the player's, and they are gone. */
function submit(player: Player, done: readonly Order[]) {
  if (!done.length) return;
  const mine = workshop(player);
  const gains = total(done.map((order) => gainsOf(order, level(player).lv)));
  mine.orders = mine.orders.filter((order) => !done.includes(order));
  give(player, gains);
  deed(player, Deed.GUILD_ORDER, done.length);
  player.send.GC_UNION_MILL_SUBMIT({ items: listOf(gains) });
}

answerMembers({
  CG_UNION_MILL_QUERY: sendWorkshop,
  CG_UNION_MILL_TASK_GET(player) {
    const mine = workshop(player);
    if (mine.nextOrders > seconds()) return player.refuse('还没有新的订单');
    const { lv } = level(player);
    const { taskCnt = 0 } = levelOf(lv, 0);
    submit(player, mine.orders.filter(isDone));
    mine.nextOrders = seconds() + BETWEEN_ORDERS;
    // Whoever is at work on an order goes on with it.
    const begun = mine.orders.filter(({ end }) => end > 0);
    const ids = Array.from({ length: begun.length + taskCnt }, (_, i) => i + 1);
    const free = ids.filter((id) => !begun.some((order) => order.id === id));
    mine.orders = [...begun, ...grades.slice(0, taskCnt).map((star, i) => ({ id: free[i], star, end: 0 }))];
    player.send.GC_UNION_MILL_TASK_GET({ tasks: mine.orders.map((order) => orderOf(order, lv)) });
  },
  CG_UNION_TASK_START: (player, id) =>
    withOrder(player, id, (order, lv) => {
      order.end ||= seconds() + hoursOf(order) * HOUR;
      player.send.GC_UNION_TASK_START({ task: orderOf(order, lv) });
    }),
  CG_UNION_MILL_TASK_UP: (player, id) =>
    withOrder(player, id, (order, lv) => {
      if (order.end || order.star >= BEST) player.refuse('订单不能再升级');
      else if (take(player, { [ITEM_ZUANSHI]: upgradePrice(order) })) {
        order.star++;
        player.send.GC_UNION_MILL_TASK_UP({ task: orderOf(order, lv) });
      }
    }),
  CG_UNION_MILL_SUBMIT: (player, id) =>
    withOrder(player, id, (order) => {
      if (!isDone(order)) {
        player.refuse('订单尚未完成');
        return;
      }
      submit(player, [order]);
    }),
  CG_UNION_MILL_DONATE(player, count) {
    const mine = level(player);
    const times = count === 10 ? 10 : 1;
    if (countOf(player, ITEM_GOLD) < times * DONATION || !take(player, { [ITEM_GOLD]: times * DONATION })) {
      player.send.GC_UNION_MILL_DONATE({ result: 0 });
      return;
    }
    gifts(player).gold += times * DONATION;
    mine.donations += times * DONATION;
    deed(player, Deed.GUILD_DONATION, times);
    for (let need = levelOf(mine.lv, 0).needDonate!; need && mine.donations >= need; ) {
      mine.donations -= need;
      mine.lv++;
      need = levelOf(mine.lv, 0).needDonate!;
    }
    grow(player, 50 * times);
    player.send.GC_UNION_MILL_DONATE({ result: 1 });
  },
});

gives(Panel.GUILD_WORKSHOP, () => [gainsOf({ id: 1, star: 1, end: 0 }, 1)]);
