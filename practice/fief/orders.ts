// Military orders: every fight of the fief costs one. Couriers bring new ones, and more can be bought.
import { HALF_HOUR } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { Building } from '../../src/features/fief/kinds';
import { answer, countOf, day, give, gives, itemInfo, type Player, role, seconds, state, take } from '../kit';
import { allBuilt, estate } from './state';

export const ORDER = ItemConst.ITEM_ZILUOLAN;
const MOST = 10;
const AT_ONCE = 5;
const PRICE = 40;
const PURCHASES = 3;

/** What a relay station adds on each level: couriers of its own, and room. */
export const stationAt = (lv: number) => ({ every: Math.max(300, HALF_HOUR - 150 * lv), room: 2 * lv });

const stations = (player: Player) => allBuilt(player).filter(({ kind }) => kind === Building.GARDEN_VIOLET_WELL);
export const mostOrders = (player: Player) =>
  stations(player).reduce((most, { lv }) => most + stationAt(lv).room, MOST + estate(player).lv - 1);

/** Whoever comes for the first time finds as many as couriers leave. */
const couriers = state('fiefCouriers', () => ({ since: 0 }));

/** Those that have come meanwhile. True when there are any: everybody who counts them has heard of it. */
export function receiveOrders(player: Player) {
  const mine = couriers(player);
  const ways = [HALF_HOUR, ...stations(player).map(({ lv }) => stationAt(lv).every)];
  const every = 1 / ways.reduce((sum, time) => sum + 1 / time, 0);
  const come = Math.floor((seconds() - mine.since) / every);
  const missing = mostOrders(player) - countOf(player, ORDER);
  mine.since = missing > come ? mine.since + come * every : seconds();
  const count = Math.min(come, missing);
  if (count > 0) give(player, { [ORDER]: count });
  return count > 0;
}

/** Takes so many, or says that there are too few. */
export function spendOrders(player: Player, count = 1) {
  const isEnough = countOf(player, ORDER) >= count;
  if (isEnough) give(player, { [ORDER]: -count });
  else player.refuse('军令不足');
  return isEnough;
}

const today = day.state('ordersBought', () => ({ count: 0 }));

answer({
  CG_GARDEN_BUY_VIOLET_QUERY(player) {
    const { count } = today(player);
    if (count >= PURCHASES + role(player).vipLv) player.refuse('今日购买次数已用完');
    else player.send.GC_GARDEN_BUY_VIOLET_QUERY({ price: PRICE * (count + 1), item: itemInfo(ORDER, AT_ONCE) });
  },
  CG_GARDEN_BUY_VIOLET(player) {
    const mine = today(player);
    if (mine.count >= PURCHASES + role(player).vipLv) return;
    if (!take(player, { [ItemConst.ITEM_ZUANSHI]: PRICE * (mine.count + 1) })) return;
    mine.count++;
    give(player, { [ORDER]: AT_ONCE });
  },
});

gives(Panel.FIEF, () => [ORDER]);
