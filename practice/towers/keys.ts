// The keys of the sky tower: each opens one floor. Some come back by themselves, others can be bought.
import { HALF_HOUR } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { gives, type Player, regrowing, take } from '../kit';
import { towers } from './climb';

const PRICE = 50;
/** They are told as a small number. */
const MOST_BOUGHT = 99;
export const KEY = 134;
export const offer = { priceItemId: ItemConst.ITEM_ZUANSHI, price: PRICE };

export const keysOf = regrowing('towerKeys', { most: 10, each: () => towers.key || HALF_HOUR });

export function buyKeys(player: Player, count: number) {
  if (count < 1) return;
  if (keysOf(player).count + count > MOST_BOUGHT) player.refuse('塔钥已经够多了');
  else if (take(player, { [offer.priceItemId]: PRICE * count })) keysOf.add(player, count);
}

gives(Panel.ILLUSION_TOWER, () => [KEY]);
