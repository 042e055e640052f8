// The keys of the sky tower: each opens one floor. Some come back by themselves, others can be bought.
import { ItemConst } from '../../src/data/ItemConst';
import { type Player, seconds, state, take } from '../kit';
import { towers } from './climb';

const MOST = 10;
const HALF_HOUR = 1800;
const PRICE = 50;
/** They are told as a small number. */
const MOST_BOUGHT = 99;
export const KEY = 134;
export const offer = { priceItemId: ItemConst.ITEM_ZUANSHI, price: PRICE };

const purse = state('towerKeys', () => ({ count: MOST, since: seconds() }));

/** How many there are, and the seconds until the next one. */
export function keysOf(player: Player) {
  const mine = purse(player);
  const each = towers.key || HALF_HOUR;
  const come = Math.floor((seconds() - mine.since) / each);
  mine.since += come * each;
  mine.count = Math.max(mine.count, Math.min(MOST, mine.count + come));
  return { count: mine.count, next: mine.count < MOST ? mine.since + each - seconds() : 0 };
}

/** Whoever has had all of them waits from now on. */
export function spendKey(player: Player) {
  const { next } = keysOf(player);
  if (!next) purse(player).since = seconds();
  purse(player).count--;
}

export function buyKeys(player: Player, count: number) {
  if (count < 1) return;
  if (keysOf(player).count + count > MOST_BOUGHT) player.refuse('塔钥已经够多了');
  else if (take(player, { [offer.priceItemId]: PRICE * count })) purse(player).count += count;
}
