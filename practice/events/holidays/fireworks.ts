// Fireworks are made of powder, one or ten at a time. Whoever has made enough of them is rewarded, six times.
import { Combat } from '../../../src/data/Combat';
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { FIREWORK_POWDER, ROCKET } from '../../items/money';
import { EVENTS } from '../../items/ways';
import { answer, Deed, day, type Goods, give, gives, helps, itemInfo, type Player, take, whenDone } from '../../kit';
import { roundOf } from '../calendar';
import { events, showAgain, wasOn, withEventOn } from '../frame';
import { goals, steps } from '../goals';

const PAGE = Panel.FIREWORKS;
/**
 * The number made and the rewards taken both hang on this term, so they are cleared together when
 * it ends.
 */
const round = roundOf(PAGE);
/**
 * Serves twice: as the price of one firework and as what one fight brings. Thirty finds a day are
 * thus 60 powder, enough for thirty fireworks.
 */
const POWDER = 2;
const OPTIONS = [1, 10];
const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING } = ItemConst;

/**
 * Matched with `gifts` by position, so both lists need the same length: the third reward, at 12
 * made, is the third entry there.
 */
const needs = [1, 5, 12, 25, 40, 60];
const gifts: readonly Goods[] = [
  { [ITEM_GOLD]: 30_000, [ITEM_YINGHUN]: 1000 },
  { [ITEM_ZUANSHI]: 100, [ITEM_JINJIEGUO]: 150 },
  { [ITEM_ZHAOJINLIN]: 3, [ITEM_GOLD]: 80_000 },
  { [ITEM_ZUANSHI]: 300, [ITEM_YINGHUN]: 12_000 },
  { [ITEM_ZHAOJINLIN]: 8, [ITEM_JINJIEGUO]: 800 },
  { [ITEM_SHENJIANGLING]: 10, [ITEM_ZUANSHI]: 600 },
];
const fireworks = round.state('fireworks', () => ({ made: 0 }));
/**
 * `steps` counts places from 1, hence the - 1.
 */
const rewards = goals(PAGE, round, (player) => steps(needs, fireworks(player).made, (place) => gifts[place - 1]));

/** In so many fights a day there is powder to be found, while there is something to make of it. */
const FINDS = 30;
/**
 * How many of today's finds have been paid out already.
 */
const found = day.state('powder', () => ({ times: 0 }));
/**
 * Sweeps and campaign fights share one limit: 25 and 12 make 37, which counts as 30.
 */
const searches = (player: Player) =>
  Math.min(FINDS, day.deeds(player, Deed.SWEEP) + day.deeds(player, Deed.FIGHT, Combat.CAMPAIGN));
// Pays only the difference to what was paid before, so running it again without new fights gives
// nothing. With 4 paid and 6 counted, 2 are fresh and bring 4 powder. While the page is not on
// nothing is marked, so those fights can still pay later that day.
whenDone((player) => {
  const fresh = searches(player) - found(player).times;
  if (fresh <= 0 || !wasOn(player, PAGE)) return;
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
        rewards: rewards.listOf(player).map(({ id, items, done, of, state }) => ({
          id,
          item: items,
          needScore: of,
          nowScore: done,
          status: state,
        })),
      });
    },
    claim: (player, id) => void rewards.take(player, id),
    isRed: rewards.isReady,
  },
});

const withFireworks = withEventOn(PAGE);
answer({
  CG_ABS_ACT_COMPOUND_CAKE(player, activityId, count) {
    withFireworks(player, activityId, (event) => {
      if (!OPTIONS.includes(count)) return;
      // Ten cost 20 powder, with no discount. If the player has too little, nothing is counted or
      // given.
      if (!take(player, { [FIREWORK_POWDER]: POWDER * count })) return;
      fireworks(player).made += count;
      give(player, { [ROCKET]: count });
      // Comes last, so that the page shows the new count and rewards.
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

gives(EVENTS, () => [ROCKET]);
