// Gifts for each day on which somebody comes while an event runs.
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { FIREWORK_POWDER } from '../../items/money';
import { type Goods, type Player, reward, rounds } from '../../kit';
import { listOf } from '../../role';
import { events, type PracticeEvent } from '../frame';
import { cityIcons } from '../icons';

const round = rounds(7);
const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING } = ItemConst;

/** One gift for each day, from day 1. */
export function loginDays(name: string, giftOf: (day: number) => Goods) {
  const logins = round.state(name, () => ({ taken: [] as number[] }));
  const stateOf = (player: Player, day: number) => {
    if (logins(player).taken.includes(day)) return 2;
    return Number(day <= round(player).today + 1);
  };
  const listed = (player: Player) =>
    Array.from({ length: round.days }, (_, i) => ({
      id: i + 1,
      day: i + 1,
      items: listOf(giftOf(i + 1)),
      state: stateOf(player, i + 1),
    }));
  return {
    round,
    listed,
    claim(player: Player, day: number) {
      if (listed(player)[day - 1]?.state !== 1) return player.refuse('不能领取');
      logins(player).taken.push(day);
      reward(player, giftOf(day));
    },
    isRed: (player: Player) => listed(player).some(({ state }) => state === 1),
  };
}

function loginGifts(name: string, family: string, giftOf: (day: number) => Goods): PracticeEvent {
  const { listed, ...event } = loginDays(family, giftOf);
  return {
    ...event,
    name,
    show(player, at) {
      player.send.GC_ABS_ACT_DAY_SEVEN_QUERY({
        ...at,
        days: listed(player).map(({ state: status, ...day }) => ({ ...day, status })),
      });
    },
  };
}

cityIcons({ [Panel.RV_WELFARE]: { name: '日日有礼', order: 12 } });
events({
  [Panel.EVENT_LOGINS]: loginGifts('登录好礼', 'carnivalLogins', (day) => ({
    [ITEM_ZHAOJINLIN]: day,
    [ITEM_GOLD]: 10_000 * day,
    [ITEM_YINGHUN]: 500 * day,
  })),
  [Panel.EVENT_LOGINS_262]: loginGifts('每日登录', 'welcomeLogins', (day) => ({
    [ITEM_GOLD]: 8000 * day,
    [ITEM_JINJIEGUO]: 20 * day,
  })),
  [Panel.NATIONAL_DAY_LOGINS]: loginGifts('国庆登录', 'jubileeLogins', (day) => ({
    [FIREWORK_POWDER]: 10 + 2 * day,
    [ITEM_ZUANSHI]: 40 * day,
    [day % 3 ? ITEM_GOLD : ITEM_SHENJIANGLING]: day % 3 ? 10_000 * day : day / 3,
  })),
});
