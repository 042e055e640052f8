// The storm pass: tasks bring tokens, and each tier that they open rewards everybody, and once more whoever has bought it.
import { DAY } from '../../../src/base/durations';
import { Combat } from '../../../src/data/Combat';
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { total } from '../../heroes/heroes';
import { STORM_TOKEN } from '../../items/money';
import { filled } from '../../items/template';
import {
  answer,
  countOf,
  Deed,
  day,
  type Goods,
  gives,
  helps,
  itemInfo,
  type Player,
  reward,
  rounds,
  seconds,
} from '../../kit';
import { product } from '../../purchases';
import { listOf } from '../../role';
import { type Duty, duties } from '../../tasks/duties';
import { events, leftOf, type Running, showAgain, wasOn, withEventOn } from '../frame';
import { cityIcons } from '../icons';

/**
 * Runs a pass of 50 tiers that are opened by tokens from daily and weekly tasks. Progress is the
 * number of tokens held beyond those the player had when the pass state was made, and the state of
 * each tier follows from it unless a claim has been stored. Buying the pass adds a second reward
 * to each tier, also to those whose free part was taken before. Requests from clients go through
 * withPass, and then to the track, a task list or the offer.
 */
const PAGE = Panel.THEME_TOKEN;
const round = rounds(28);
const TIERS = 50;
const STEP = 100;
const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING } = ItemConst;

/** What clients ask for. */
const [TRACK, DAILY, WEEKLY, OFFER] = [1, 2, 3, 4];
const offer = product(2501, 98, '超级玩家');
/** Comes with the pass at once. */
const welcome: Goods = { [ITEM_SHENJIANGLING]: 10, [ITEM_ZUANSHI]: 980, [STORM_TOKEN]: 500 };

/**
 * kind narrows the deed, for instance to campaign fights. jump goes out as panelID and is 0 for
 * the login tasks.
 */
const task = (desc: string, deed: Deed, of: number, jump: number, tokens: number, kind?: number): Duty => ({
  desc: filled(desc, of),
  deed,
  kind,
  of,
  jump,
  goods: { [STORM_TOKEN]: tokens },
});
/**
 * Keyed by the type that clients send. The weekly list counts in its own rounds of 7 days, apart
 * from the 28 days of the pass.
 */
const tasks = {
  [DAILY]: duties(
    'stormDaily',
    day,
    '风云盛典',
    [
      task('累计登录{1}天', Deed.LOGIN, 1, 0, 20),
      task('挑战征战关卡{1}次', Deed.FIGHT, 3, Panel.CAMPAIGN, 40, Combat.CAMPAIGN),
      task('扫荡征战{1}次', Deed.SWEEP, 2, Panel.SWEEP, 30),
      task('武将升级{1}次', Deed.HERO_LEVEL, 5, Panel.HEROES, 30),
      task('赠送好友礼物{1}次', Deed.GIFT, 3, Panel.FRIENDS, 20),
    ],
    (player) => wasOn(player, PAGE),
  ),
  [WEEKLY]: duties(
    'stormWeekly',
    rounds(7),
    '风云盛典',
    [
      task('累计登录{1}天', Deed.LOGIN, 5, 0, 100),
      task('挑战征战关卡{1}次', Deed.FIGHT, 20, Panel.CAMPAIGN, 150, Combat.CAMPAIGN),
      task('招募武将{1}次', Deed.DRAW, 20, Panel.RECRUITING, 150),
      task('武将升星{1}次', Deed.HERO_STAR, 2, Panel.HEROES, 100),
    ],
    (player) => wasOn(player, PAGE),
  ),
};

/** What has become of a tier. */
const Tier = { AHEAD: 0, REACHED: 1, HALF: 2, TAKEN: 3 } as const;
const pass = round.state('stormPass', (player) => ({
  isBought: false,
  /** Tokens of the last time don't count. */
  before: countOf(player, STORM_TOKEN),
  /** `Tier.HALF` or `Tier.TAKEN`, by tier. */
  taken: {} as Record<number, number>,
}));
/**
 * Claims cost no tokens, so this is progress and not a balance. Whoever began with 300 and now
 * holds 520 has 220, which opens tiers 1 and 2.
 */
const tokensOf = (player: Player) => countOf(player, STORM_TOKEN) - pass(player).before;

const tiers = Array.from({ length: TIERS }, (_, i) => i + 1);
/**
 * Every fifth tier gives ITEM_ZHAOJINLIN, the others rotate by tier % 3. Tier 7 has remainder 1
 * and gives 400 * 11 = 4400 of ITEM_YINGHUN; tier 10 gives 2 of ITEM_ZHAOJINLIN.
 */
const freeAt = (tier: number): Goods =>
  tier % 5
    ? { [[ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO][tier % 3]]: [10_000, 400, 40][tier % 3] * (tier + 4) }
    : { [ITEM_ZHAOJINLIN]: tier / 5 };
/**
 * Tier 7 gives 85 of ITEM_ZUANSHI and 1 of ITEM_ZHAOJINLIN; tier 10 gives 100 and 2 of
 * ITEM_SHENJIANGLING.
 */
const lockedAt = (tier: number): Goods => ({
  [ITEM_ZUANSHI]: 50 + 5 * tier,
  [tier % 5 ? ITEM_ZHAOJINLIN : ITEM_SHENJIANGLING]: tier % 5 ? 1 + Math.floor(tier / 10) : tier / 5,
});

function stateOf(player: Player, tier: number) {
  const { taken } = pass(player);
  // A stored claim goes before the token count, so a tier once taken can't fall back to REACHED.
  return taken[tier] ?? (tokensOf(player) >= STEP * tier ? Tier.REACHED : Tier.AHEAD);
}
function isReady(player: Player, tier: number) {
  // The tier comes from the client. Without this check tier 0 would need 0 tokens and count as
  // reached.
  const state = tiers.includes(tier) ? stateOf(player, tier) : Tier.AHEAD;
  return state === Tier.REACHED || (state === Tier.HALF && pass(player).isBought);
}

const tasksOf = (player: Player, type: number) =>
  tasks[type].listOf(player).map(({ desc, goods, done, of, state, jump }, i) => ({
    id: i + 1,
    desc,
    curCnt: done,
    maxCnt: of,
    panelID: jump,
    status: state,
    reward: listOf(goods),
  }));
/**
 * In the order track, daily, weekly. The event itself is red when one of them is 1.
 */
const dots = (player: Player) => [
  Number(tiers.some((tier) => isReady(player, tier))),
  Number(tasks[DAILY].isReady(player)),
  Number(tasks[WEEKLY].isReady(player)),
];

/** When it has begun, and the last second of it. */
function times(leftTime: number) {
  // Both ends are derived from the time left, so the start is a whole round before the next one
  // and needn't be stored.
  const next = seconds() + leftTime;
  return { startTime: next - round.days * DAY, endTime: next - 1 };
}

const sendTrack = (player: Player, { activityId, leftTime }: { activityId: number; leftTime: number }) =>
  player.send.GC_THEMETOKEN_REWARD_QUERY({
    activityId,
    ...times(leftTime),
    desc: '完成任务获得风云令，解锁盛典奖励！',
    item: itemInfo(STORM_TOKEN, tokensOf(player)),
    rewards: tiers.map((tier) => ({
      id: tier,
      rewardFree: listOf(freeAt(tier)),
      rewardLock: listOf(lockedAt(tier)),
      status: stateOf(player, tier),
      needProcess: STEP * tier,
    })),
    buyJHS: Number(pass(player).isBought),
    dots: dots(player),
  });

const sendTasks = (player: Player, event: Running, type: number) =>
  player.send.GC_THEMETOKEN_TASK_QUERY({
    activityId: event.id,
    type,
    ...times(leftOf(player, event)),
    tasks: tasksOf(player, type),
    dots: dots(player),
  });

cityIcons({ [PAGE]: { name: '风云盛典', order: 6, hasTime: true } });
events({
  [PAGE]: {
    name: '风云盛典',
    round,
    show: sendTrack,
    isRed: (player) => dots(player).includes(1),
    offers: (player) => (pass(player).isBought ? [] : [offer]),
    // From here on, tiers at HALF are ready again for their locked part. The welcome goods hold
    // 500 tokens, worth five more tiers.
    bought(player) {
      pass(player).isBought = true;
      reward(player, welcome);
      player.send.GC_THEMETOKEN_JHS_BUY({ items: listOf(welcome) });
    },
  },
});

const withPass = withEventOn(PAGE);

answer({
  CG_THEMETOKEN_QUERY(player, activityId, type) {
    withPass(player, activityId, (event) => {
      if (type === TRACK) sendTrack(player, { activityId, leftTime: leftOf(player, event) });
      else if (type === DAILY || type === WEEKLY) sendTasks(player, event, type);
      else if (type === OFFER)
        player.send.GC_THEMETOKEN_JHS_QUERY({ activityId, items: listOf(welcome), buyItem: offer });
    });
  },
  CG_THEMETOKEN_REWARD_GET(player, activityId, tier) {
    withPass(player, activityId, (event) => {
      const { isBought, taken } = pass(player);
      if (isReady(player, tier)) {
        // Must be read before taken is written, or the tier would no longer look REACHED. A fresh
        // tier gives the free part, and the locked one too if the pass is bought; a tier at HALF
        // gives only the locked part.
        const isFresh = stateOf(player, tier) === Tier.REACHED;
        taken[tier] = isBought ? Tier.TAKEN : Tier.HALF;
        reward(player, total([isFresh ? freeAt(tier) : {}, isBought ? lockedAt(tier) : {}]));
      } else player.refuse('不能领取');
      showAgain(player, event);
    });
  },
  CG_THEMETOKEN_TASK_GET(player, activityId, type, taskId) {
    withPass(player, activityId, (event) => {
      // tasks has entries for these two types only, so another number would find no list.
      if (type !== DAILY && type !== WEEKLY) return;
      if (tasks[type].take(player, taskId - 1)) player.send.GC_THEMETOKEN_TASK_GET();
      // The list is sent whether or not something was taken, so the client shows the current
      // state.
      sendTasks(player, event, type);
    });
  },
});

helps({
  [Help.THEME_TOKEN]: [
    '风云盛典',
    '完成每日任务和每周任务，获得风云令。',
    '风云令达到要求后，可以领取对应的盛典奖励。',
    '激活超级玩家后，已达到的每一档都能再领取一份奖励。',
    '盛典结束后，未领取的奖励不再补发。',
  ],
});

gives(Panel.THEME_TOKEN_DAILY, () => [STORM_TOKEN]);
