/*
 * Limits how many matches on the ladder can be fought: strength grows back over time up to 10, and
 * more can be bought a few times a day. Offer and purchase share one daily count, from which both
 * the price and what is left follow.
 */
import { ItemConst } from '../../src/data/ItemConst';
import { day, type Player, regrowing, switches, take } from '../kit';

const setting = switches('kingwar', {
  strength: { about: 'Seconds until the strength for one more match on the ladder is back', value: 7200 },
});

/** Each match takes some. */
export const strength = regrowing('kingwarStrength', { most: 10, each: () => setting.strength });

const bought = day.state('kingwarStrengthBought', () => ({ count: 0 }));
const MOST = 5;
const GAIN = 3;

/** What more of it costs, and how often it can still be bought today. */
export const offerOfStrength = (player: Player) => {
  // The price climbs with each purchase of the day: 30, 50, 70, 90, 110, and then `left` is 0.
  const { count } = bought(player);
  return { price: 30 + 20 * count, left: MOST - count };
};

export function buyStrength(player: Player): boolean {
  // Price and `left` are read before the count goes up. True comes back only when the price was
  // paid; a refusal or a failed payment changes neither count nor strength.
  const { price, left } = offerOfStrength(player);
  if (left <= 0) player.refuse('已达到每日兑换上限');
  else if (take(player, { [ItemConst.ITEM_ZUANSHI]: price })) {
    bought(player).count++;
    strength.add(player, GAIN);
    return true;
  }
  return false;
}
