// Gifts for each day on which somebody comes while an event runs.
import { ItemConst } from '../../../src/data/ItemConst';
import { FIREWORK_POWDER } from '../../items/money';
import { cityIcons } from '../icons';
import { Deed, events, type Goods, goals, Panel, type Player, type PracticeEvent, roundOf, steps } from '../kit';

/**
 * Builds event pages that give one gift for each login day of a round. loginDays turns the LOGIN
 * deeds counted in the round into goals, and returns the list, the claim and the red dot;
 * loginGifts adds a name and the message that shows them. Each result is keyed by its panel, so
 * several pages can be spread into one events call.
 */
const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING } = ItemConst;

/** One gift for each day on which the player comes, from day 1. */
export function loginDays(page: Panel, giftOf: (day: number) => Goods) {
  const round = roundOf(page);
  const days = Array.from({ length: round.days }, (_, i) => i + 1);
  // What counts is the number of logins in the round, not the date: a player whose third login
  // falls on day 5 is at gift 3.
  const gifts = goals(page, round, (player) => steps(days, round.deeds(player, Deed.LOGIN), giftOf));
  return {
    round,
    listed: (player: Player) => gifts.listOf(player).map(({ id, items, state }) => ({ id, day: id, items, state })),
    claim: (player: Player, day: number) => void gifts.take(player, day),
    isRed: gifts.isReady,
  };
}

function loginGifts(page: Panel, name: string, giftOf: (day: number) => Goods) {
  // listed is kept out of the event and serves only show below.
  const { listed, ...event } = loginDays(page, giftOf);
  const about: PracticeEvent = {
    ...event,
    name,
    show(player, at) {
      player.send.GC_ABS_ACT_DAY_SEVEN_QUERY({
        ...at,
        days: listed(player).map(({ state: status, ...day }) => ({ ...day, status })),
      });
    },
  };
  return { [page]: about };
}

cityIcons({ [Panel.RV_WELFARE]: { name: '日日有礼', order: 12 } });
// On NATIONAL_DAY_LOGINS, days divisible by 3 swap gold for ITEM_SHENJIANGLING: day 4 gives 40,000
// gold, day 6 gives 2 of ITEM_SHENJIANGLING.
events({
  ...loginGifts(Panel.EVENT_LOGINS, '登录好礼', (day) => ({
    [ITEM_ZHAOJINLIN]: day,
    [ITEM_GOLD]: 10_000 * day,
    [ITEM_YINGHUN]: 500 * day,
  })),
  ...loginGifts(Panel.EVENT_LOGINS_262, '每日登录', (day) => ({
    [ITEM_GOLD]: 8000 * day,
    [ITEM_JINJIEGUO]: 20 * day,
  })),
  ...loginGifts(Panel.NATIONAL_DAY_LOGINS, '国庆登录', (day) => ({
    [FIREWORK_POWDER]: 10 + 2 * day,
    [ITEM_ZUANSHI]: 40 * day,
    [day % 3 ? ITEM_GOLD : ITEM_SHENJIANGLING]: day % 3 ? 10_000 * day : day / 3,
  })),
});
