// What staying online brings: one reward after another, anew each day.
import { HOUR } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { lastSeen } from '../frame/server';
import { answer, day, type Goods, give, greet, type Player, playersHere, seconds, switches } from '../kit';
import { sendUnclaimed } from '../mail';
import { listOf } from '../role';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_ZHAOJINLIN, ITEM_JINJIEGUO } = ItemConst;
const Status = { TAKEN: 0, READY: 1, COMING: 2 } as const;

/** After so many minutes since the first login of the day. */
const gifts: readonly (readonly [minutes: number, goods: Goods])[] = [
  [1, { [ITEM_GOLD]: 20_000 }],
  [5, { [ITEM_ZUANSHI]: 50 }],
  [10, { [ITEM_YINGHUN]: 500 }],
  [20, { [ITEM_JINJIEGUO]: 20 }],
  [30, { [ITEM_ZUANSHI]: 80 }],
  [45, { [ITEM_GOLD]: 100_000 }],
  [60, { [ITEM_ZHAOJINLIN]: 1 }],
  [90, { [ITEM_ZUANSHI]: 120 }],
];

/** Since when somebody has been here today, and how many rewards that has brought. */
export const stay = day.state('online', () => ({ since: seconds(), taken: 0 }));

function sendRewards(player: Player) {
  const { since, taken } = stay(player);
  const leftOf = (minutes: number) => Math.max(0, since + minutes * 60 - seconds());
  const rewards = gifts.map(([minutes, goods], ID) => ({
    item: listOf(goods)[0],
    status: ID < taken ? Status.TAKEN : leftOf(minutes) ? Status.COMING : Status.READY,
    ID,
  }));
  const next = gifts.find(([minutes]) => leftOf(minutes));
  player.send.GC_ONLINE_REWARD_DATA({
    item: rewards[Math.min(taken, gifts.length - 1)].item,
    rewards,
    leftTime: next ? leftOf(next[0]) : 0,
    isAllGet: Number(taken >= gifts.length),
  });
}

day.ends((player) => {
  const { since, taken } = stay(player);
  const reached = gifts.filter(([minutes], i) => i >= taken && since + minutes * 60 <= lastSeen(player));
  sendUnclaimed(
    player,
    '在线奖励',
    reached.map(([, goods]) => goods),
  );
});

switches('tasks', {
  hour: {
    about: 'Everybody has been online for an hour more',
    run() {
      for (const player of playersHere()) {
        stay(player).since -= HOUR;
        sendRewards(player);
      }
    },
  },
});

greet(sendRewards);

answer({
  CG_ONLINE_REWARD_QUERY: sendRewards,
  CG_ONLINE_GET_REWARD(player, id) {
    const mine = stay(player);
    const [minutes, goods] = gifts[id] ?? [];
    if (id !== mine.taken || !goods || seconds() < mine.since + minutes! * 60) return player.refuse('还不能领取');
    mine.taken++;
    give(player, goods);
    player.send.GC_ONLINE_GET_REWARD({ isAllGet: Number(mine.taken >= gifts.length) });
    sendRewards(player);
  },
});
