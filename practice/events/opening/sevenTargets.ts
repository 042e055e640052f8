// Targets for each of the first seven days: what is reached brings rewards and points, and the points open chests.
import { Combat } from '../../../src/data/Combat';
import type { SevenDayTargetDayInfo } from '../../../src/net/records';
import { filled } from '../../items/template';
import {
  answer,
  Deed,
  deeds,
  ever,
  type Given,
  type Goods,
  itemInfo,
  type Player,
  playersHere,
  reward,
  role,
  rounds,
  state,
  switches,
  take,
} from '../../kit';
import { sendUnclaimed } from '../../mail';
import { dayOf, events, nameOf, type Running, showAgain, wasOn, withEventOn } from '../frame';
import { cityIcons, goals, ItemConst, listOf, Panel } from '../kit';

const PAGE = Panel.SEVEN_DAY_TARGETS;
const round = rounds(7);
const POINTS = 10;
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_SHOULINGDAN } =
  ItemConst;

interface Subject {
  /** Clients know the names of the tabs by their numbers. */
  title: number;
  desc: string;
  place: Panel;
  count(player: Player): number;
}
const doing = (title: number, desc: string, place: Panel, deed: Deed, kind?: number): Subject => ({
  title,
  desc,
  place,
  count: (player) => deeds(player, deed, kind),
});

const WELFARE = 14;
const PACKS = 17;
const logins = doing(WELFARE, '累计登录{1}天', Panel.LOGIN_GIFTS, Deed.LOGIN);
const levels = {
  ...logins,
  desc: '主公等级达到{1}级',
  place: Panel.CAMPAIGN,
  count: (player: Player) => role(player).lv,
};
const stages = doing(15, '挑战征战关卡{1}次', Panel.CAMPAIGN, Deed.FIGHT, Combat.CAMPAIGN);
const sweeps = doing(1, '扫荡征战{1}次', Panel.SWEEP, Deed.SWEEP);
const draws = doing(9, '招募武将{1}次', Panel.RECRUITING, Deed.DRAW);
const league = doing(3, '挑战群英竞技{1}次', Panel.ARENA, Deed.FIGHT, Combat.LEAGUE);
const growth = doing(11, '武将升级{1}次', Panel.HEROES, Deed.HERO_LEVEL);
const stars = doing(13, '武将升星{1}次', Panel.HEROES, Deed.HERO_STAR);
const guild = doing(8, '公会捐献{1}次', Panel.GUILD_WORKSHOP, Deed.GUILD_DONATION);

/** What each day asks for besides that the player comes. */
const week: readonly (readonly [subject: Subject, ...of: number[]])[][] = [
  [
    [stages, 1, 3, 5],
    [draws, 1, 10, 20],
  ],
  [
    [growth, 5, 20, 50],
    [sweeps, 1, 3, 5],
  ],
  [
    [league, 1, 3, 5],
    [draws, 30, 40, 60],
  ],
  [
    [stars, 1, 2, 4],
    [stages, 10, 15, 20],
  ],
  [
    [guild, 1, 3, 5],
    [growth, 80, 120, 160],
  ],
  [
    [sweeps, 8, 12, 16],
    [league, 10, 15, 20],
  ],
  [
    [stars, 6, 8, 10],
    [draws, 80, 100, 120],
  ],
];

const targets = week.flatMap((subjects, i) =>
  ([[logins, i + 1], [levels, 5 * (i + 1)], ...subjects] as const).flatMap(([subject, ...counts]) =>
    counts.map((of) => ({ day: i + 1, subject, of })),
  ),
);

const mine = state('sevenTargets', () => ({ chests: [] as number[], packs: [] as number[], isFinished: false }));

const goodsOf = (day: number, of: number): Goods => ({
  [ITEM_ZUANSHI]: 10 * day,
  [of % 2 ? ITEM_YINGHUN : ITEM_GOLD]: of % 2 ? 600 * day : 10_000 * day,
});
const aims = goals(PAGE, ever, (player) =>
  targets.map((target, i) => ({
    ...target,
    id: i + 1,
    done: mine(player).isFinished ? target.of : Math.min(target.of, target.subject.count(player)),
    goods: goodsOf(target.day, target.of),
  })),
);

const chests = [60, 130, 220, 320, 420].map((need, i) => ({
  id: i + 1,
  need,
  goods: { [ITEM_ZUANSHI]: 100 * (i + 1), [i < 4 ? ITEM_ZHAOJINLIN : ITEM_SHENJIANGLING]: 2 * (i + 1) },
}));
interface Pack {
  day: number;
  desc: string;
  before: number;
  price: number;
  goods: Goods;
}
const packs = week.flatMap((_, i): Pack[] => {
  const day = i + 1;
  const price = (lowest: number) => lowest + 20 * day;
  return [
    {
      day,
      desc: '招募礼包',
      before: 600,
      price: price(180),
      goods: { [ITEM_ZHAOJINLIN]: 2 + day, [ITEM_GOLD]: 20_000 * day },
    },
    {
      day,
      desc: '进阶礼包',
      before: 400,
      price: price(120),
      goods: { [ITEM_JINJIEGUO]: 200 * day, [ITEM_YINGHUN]: 1000 * day },
    },
    {
      day,
      desc: '仙灵礼包',
      before: 300,
      price: price(80),
      goods: { [ITEM_SHOULINGDAN]: 100 * day, [ITEM_GOLD]: 20_000 * day },
    },
  ];
});

const todayOf = (player: Player) => Math.min(round.days, dayOf(player) + 1);
const pointsOf = (player: Player) => POINTS * aims.takenBy(player).length;
const chestState = (player: Player, { id, need }: (typeof chests)[number]) =>
  mine(player).chests.includes(id) ? 2 : Number(pointsOf(player) >= need);

// The event goes away, and what is left there comes by letter.
round.ends((player) => {
  aims.sendRest(player);
  const left = wasOn(player, PAGE) ? chests.filter((chest) => chestState(player, chest) === 1) : [];
  mine(player).chests.push(...left.map(({ id }) => id));
  sendUnclaimed(
    player,
    nameOf(PAGE),
    left.map(({ goods }) => goods),
  );
});

function listOfDay(player: Player, day: number): Given<SevenDayTargetDayInfo> {
  const ofDay = aims.listOf(player).filter((target) => target.day === day);
  const tabs = [...new Set(ofDay.map(({ subject }) => subject.title))].map((title) => {
    const inTab = ofDay.filter(({ subject }) => subject.title === title);
    const states = inTab.map(({ state }) => state);
    return {
      tagName: String(title),
      state: states.includes(1) ? 1 : states.includes(0) ? 0 : 2,
      aims: inTab.map(({ id, subject, done, of, items, state }) => ({
        id,
        desc: filled(subject.desc, of),
        items,
        state,
        panelID: subject.place,
        nowValue: done,
        maxValue: of,
      })),
    };
  });
  const offers = packs.flatMap(({ desc, before, price, goods, ...pack }, i) => {
    const isBought = mine(player).packs.includes(i + 1);
    const offer = { id: i + 1, desc, items: listOf(goods), oldPrice: before, newPrice: price, state: isBought ? 2 : 0 };
    return pack.day === day ? offer : [];
  });
  return { day, tags: [...tabs, { tagName: String(PACKS), libaos: offers }] };
}

/** The best of each day. */
const highlights = [
  ITEM_ZHAOJINLIN,
  ITEM_YINGHUN,
  ITEM_ZUANSHI,
  ITEM_JINJIEGUO,
  ITEM_SHOULINGDAN,
  ITEM_GOLD,
  ITEM_SHENJIANGLING,
];

/** Day by day, whether something can be taken there. */
function dotsOf(player: Player) {
  const ready = new Set(aims.listOf(player).flatMap(({ day, state }) => (state === 1 ? day : [])));
  return highlights.map((_, i) => i < todayOf(player) && ready.has(i + 1));
}

cityIcons({ [PAGE]: { name: '七日目标', order: 2, hasTime: true } });
events({
  [PAGE]: {
    name: '七日目标',
    round,
    isForFirstDays: true,
    show(player, { leftTime }) {
      const today = todayOf(player);
      player.send.GC_SEVENDAYTARGET_QUERY({
        leftTime,
        rewards: chests.map((chest) => ({
          id: chest.id,
          items: listOf(chest.goods),
          state: chestState(player, chest),
          needJifen: chest.need,
        })),
        jifen: pointsOf(player),
        today,
        day: listOfDay(player, today),
        dots: dotsOf(player).map(Number),
        items: highlights.map((item) => itemInfo(item, 1)),
      });
    },
    isRed: (player) => dotsOf(player).includes(true) || chests.some((chest) => chestState(player, chest) === 1),
  },
});

/** What was taken or bought on a day changes all of it, and the list of that day. */
function showDay(player: Player, event: Running, day: number) {
  showAgain(player, event);
  player.send.GC_SEVENDAYTARGET_DAY_QUERY({ day: listOfDay(player, day) });
}

const withTargets = withEventOn(PAGE);
answer({
  CG_SEVENDAYTARGET_DAY_QUERY(player, activityId, day) {
    withTargets(player, activityId, () => {
      if (day < 1 || day > todayOf(player)) player.refuse('活动未开始');
      else player.send.GC_SEVENDAYTARGET_DAY_QUERY({ day: listOfDay(player, day) });
    });
  },
  CG_SEVENDAYTARGET_AIM_GET(player, activityId, aimId) {
    withTargets(player, activityId, (event) => {
      if (targets[aimId - 1]?.day > todayOf(player)) return player.refuse('不能领取');
      if (!aims.take(player, aimId)) return;
      player.send.GC_SEVENDAYTARGET_AIM_GET({ aimId });
      showDay(player, event, targets[aimId - 1].day);
    });
  },
  CG_SEVENDAYTARGET_JIFEN_GET(player, activityId, rewardId) {
    withTargets(player, activityId, (event) => {
      const chest = chests.find(({ id }) => id === rewardId);
      if (!chest || chestState(player, chest) !== 1) return player.refuse('不能领取');
      mine(player).chests.push(rewardId);
      reward(player, chest.goods);
      player.send.GC_SEVENDAYTARGET_JIFEN_GET({ rewardId });
      showAgain(player, event);
    });
  },
  CG_SEVENDAYTARGET_LIBAO_BUY(player, activityId, giftId) {
    withTargets(player, activityId, (event) => {
      const pack = packs[giftId - 1];
      const isForSale = pack && pack.day <= todayOf(player) && !mine(player).packs.includes(giftId);
      if (!isForSale) return player.refuse('商品已下架');
      if (!take(player, { [ITEM_ZUANSHI]: pack.price })) return;
      mine(player).packs.push(giftId);
      reward(player, pack.goods);
      player.send.GC_SEVENDAYTARGET_LIBAO_BUY({ giftId });
      showDay(player, event, pack.day);
    });
  },
});

export const sevenTargets = switches('sevenTargets', {
  finish: {
    about: 'Everybody has reached all targets of the first seven days',
    run() {
      for (const player of playersHere()) mine(player).isFinished = true;
    },
  },
});
