import type { PremiumGiftInfo } from '../../../net/records';

/** One of the packs may stand for all others together. It goes when none of it is left. */
export function splitOffer(packs: readonly PremiumGiftInfo[], oneKeyId: number) {
  const all = oneKeyId ? packs.find(({ id }) => id === oneKeyId) : undefined;
  return { packs: packs.filter((pack) => pack !== all), all: all && all.cnt > 0 ? all.buyMsg : undefined };
}
