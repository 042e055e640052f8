// Fireworks are made of powder, one or ten at a time. Whoever has made enough of them is rewarded, six times.
import { Combat } from '../../../src/data/Combat';
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { FIREWORK_POWDER, ROCKET } from '../../items/money';
import {
  answer,
  Deed,
  day,
  type Goods,
  give,
  helps,
  itemInfo,
  type Player,
  reward,
  rounds,
  take,
  whenDone,
} from '../../kit';
import { listOf } from '../../role';
import { events, showAgain, withEventOn } from '../frame';

const PAGE = Panel.FIREWORKS;
const round = rounds(7);
const POWDER = 2;
const OPTIONS = [1, 10];
const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING } = ItemConst;

const rewards: readonly [need: number, goods: Goods][] = [
  [1, { [ITEM_GOLD]: 30_000, [ITEM_YINGHUN]: 1000 }],
  [5, { [ITEM_ZUANSHI]: 100, [ITEM_JINJIEGUO]: 150 }],
  [12, { [ITEM_ZHAOJINLIN]: 3, [ITEM_GOLD]: 80_000 }],
  [25, { [ITEM_ZUANSHI]: 300, [ITEM_YINGHUN]: 12_000 }],
  [40, { [ITEM_ZHAOJINLIN]: 8, [ITEM_JINJIEGUO]: 800 }],
  [60, { [ITEM_SHENJIANGLING]: 10, [ITEM_ZUANSHI]: 600 }],
];
const fireworks = round.state('fireworks', () => ({ made: 0, taken: [] as number[] }));
const stateOf = (player: Player, id: number) => {
  const { made, taken } = fireworks(player);
  return taken.includes(id) ? 2 : Number(made >= rewards[id - 1]?.[0]);
};

/** In so many fights a day there is powder to be found. */
const FINDS = 30;
const found = day.state('powder', () => ({ times: 0 }));
const searches = (player: Player) =>
  Math.min(FINDS, day.deeds(player, Deed.SWEEP) + day.deeds(player, Deed.FIGHT, Combat.CAMPAIGN));
whenDone((player) => {
  const fresh = searches(player) - found(player).times;
  if (fresh <= 0) return;
  found(player).times += fresh;
  give(player, { [FIREWORK_POWDER]: POWDER * fresh });
});

events({
  [PAGE]: {
    name: '制作烟花',
    round,
    show(player, { leftTime }) {
      player.send.GC_ABS_ACT_CAKE_QUERY({
        leftTime,
        material: itemInfo(FIREWORK_POWDER, POWDER),
        rewards: rewards.map(([needScore, goods], i) => ({
          id: i + 1,
          item: listOf(goods),
          needScore,
          nowScore: fireworks(player).made,
          status: stateOf(player, i + 1),
        })),
      });
    },
    claim(player, id) {
      if (stateOf(player, id) !== 1) return player.refuse('不能领取');
      fireworks(player).taken.push(id);
      reward(player, rewards[id - 1][1]);
    },
    isRed: (player) => rewards.some((_, i) => stateOf(player, i + 1) === 1),
  },
});

const withFireworks = withEventOn(PAGE);
answer({
  CG_ABS_ACT_COMPOUND_CAKE(player, activityId, count) {
    withFireworks(player, activityId, (event) => {
      if (!OPTIONS.includes(count)) return;
      if (!take(player, { [FIREWORK_POWDER]: POWDER * count })) return;
      fireworks(player).made += count;
      give(player, { [ROCKET]: count });
      showAgain(player, event);
    });
  },
});

helps({
  [Help.FIREWORKS]: [
    '制作烟花',
    '用烟花火药制作烟花，每次制作一个或十个。',
    '每制作一个烟花，另得一枚冲天礼花，可在礼花满天中燃放。',
    '累计制作的数量达到要求后，可以领取对应的奖励。',
    '活动结束后，制作数量清零。',
  ],
  [Help.FIREWORKS_PRIZES]: [
    '烟花火药',
    '征战与扫荡时都能找到烟花火药，每日前三十次有效。',
    '国庆登录、国庆礼包和国庆商城也能得到烟花火药。',
  ],
});
