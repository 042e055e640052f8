// The calendar of the month.

import { Help } from '../../../src/data/Help';
import { whenPaid } from '../../purchases';
import { cityIcons } from '../icons';
import { day, events, helps, ItemConst, isNewcomer, itemInfo, Panel, type Player, reward, rounds } from '../kit';

/** Whoever has played for long has come on some days before. */
const SIGNED = 4;
const before = (player: Player) => (isNewcomer(player) ? 0 : SIGNED);
const month = rounds(30, { name: 'to sign', days: before });
const todayOf = (player: Player) => month(player).today;

interface Sign {
  signed: number;
  /** The days whose rewards were taken twice. */
  again: number[];
  /** The days on which the player has paid for something. */
  paid: number[];
}
const signs = month.state(
  'sign',
  (player): Sign => ({ signed: month(player).passed ? 0 : before(player), again: [], paid: [] }),
);

const gifts = [
  [ItemConst.ITEM_GOLD, 20_000],
  [ItemConst.ITEM_YINGHUN, 600],
  [ItemConst.ITEM_ZUANSHI, 60],
  [ItemConst.ITEM_JINJIEGUO, 40],
  [ItemConst.ITEM_SHOULINGDAN, 30],
] as const;
const giftOf = (day: number) => {
  const [item, count] = gifts[day % gifts.length];
  return [item, count * (1 + Math.floor(day / 10))] as const;
};

/** Signed in already, to be signed, to be taken again after a payment, or now. */
const buttonOf = ({ signed, again, paid }: Sign, today: number) => {
  if (signed <= today) return 1;
  if (again.includes(today)) return 0;
  return paid.includes(today) ? 3 : 2;
};

cityIcons({ [Panel.WELFARE]: { name: '福利', order: 1 } });
events({
  [Panel.SIGN_IN]: {
    name: '每日签到',
    show(player, { activityId }) {
      const mine = signs(player);
      const today = todayOf(player);
      player.send.GC_LOGIN_SIGN_QUERY({
        activityId,
        today,
        leftTime: day(player).left,
        recommendIndex: (today % 4) + 1,
        buttonState: buttonOf(mine, today),
        days: Array.from({ length: month.days }, (_, day) => ({
          item: itemInfo(...giftOf(day)),
          state: day < mine.signed ? 2 : day <= today ? 1 : 0,
        })),
      });
    },
    claim(player, day) {
      const mine = signs(player);
      const today = todayOf(player);
      const button = buttonOf(mine, today);
      if (button === 1 && day === mine.signed) mine.signed++;
      else if (button === 3 && day === today) mine.again.push(day);
      else return;
      const [item, count] = giftOf(day);
      reward(player, { [item]: count });
    },
    isRed: (player) => [1, 3].includes(buttonOf(signs(player), todayOf(player))),
  },
});

/** Whoever pays for something can take the day's reward once more. */
whenPaid((player) => signs(player).paid.push(todayOf(player)));

helps({
  [Help.SIGN_IN]: [
    '每日签到',
    '每天可以签到一次，错过的日子可以依次补签。',
    '当日有过充值，可以把当天的奖励再领取一次。',
    '每30天为一轮，结束后重新开始。',
  ],
});
