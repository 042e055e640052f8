import type { Owner } from '../../engine/owner';
import { store } from '../../engine/store';
import { updateHeldCounts } from '../cells/heldCounts';

interface Coins {
  item: number;
  count: number;
}

const secrets = store(
  class {
    readonly of = new Map<Owner, Coins>();
  },
);

/** Money that has come, while something still turns and the player shall not know how much: no purse tells. */
export function hideMoney(owner: Owner, item: number, count: number) {
  secrets.of.set(owner, { item, count });
  updateHeldCounts();
}

export function revealMoney(owner: Owner) {
  if (secrets.of.delete(owner)) updateHeldCounts();
}

export function hiddenOf(item: number) {
  let sum = 0;
  for (const coins of secrets.of.values()) if (coins.item === item) sum += coins.count;
  return sum;
}
