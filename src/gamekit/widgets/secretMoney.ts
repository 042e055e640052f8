import type { Owner } from '../../engine/owner';
import { store } from '../../engine/store';
import type { ItemInfo } from '../../net/records';
import { updateHeldCounts } from '../cells/heldCounts';
import { amountOf, moneyOf } from './moneySources';

/** So many of an item. */
export type Coins = Pick<ItemInfo, 'id' | 'cnt'>;

const secrets = store(
  class {
    readonly of = new Map<Owner, readonly Coins[]>();
  },
);

/** They have come, while something still turns and the player shall not know which they are: no purse tells. */
export function hideMoney(owner: Owner, coins: readonly Coins[]) {
  secrets.of.set(owner, coins);
  updateHeldCounts();
}

export function revealMoney(owner: Owner) {
  if (secrets.of.delete(owner)) updateHeldCounts();
}

/** How many of an item the player has, as far as he shall know: for everything that shows it. */
export function knownOf(item: number) {
  let sum = amountOf(moneyOf(item));
  for (const coins of secrets.of.values()) for (const { id, cnt } of coins) if (id === item) sum -= cnt;
  return Math.max(0, sum);
}
