// What each of seven days brings: presents for those who come, and packs for money.
import { heroes } from '../../../art/people';
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import type { SevenDayGiftInfo, SevenDayLoginInfo } from '../../../src/net/records';
import { beginner, briefOf } from '../../heroes';
import { piecesFor, starOf } from '../../items/fragments';
import { answer, Deed, deeds, type Given, itemInfo, type Player, reward, rounds, state } from '../../kit';
import { sendUnclaimed } from '../../mail';
import { product } from '../../purchases';
import { dayOf, events, nameOf, type PracticeEvent, wasOn, withEventOn } from '../frame';
import { cityIcons } from '../icons';

const DAYS = 7;
/** So long whoever stays away on some of them finds the others. */
const STAYS = 14;
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_SHOULINGDAN } =
  ItemConst;

/** The first thing stands on the card of its day. */
type Things = readonly (readonly [item: number, count: number])[];
const infoOf = (things: Things) => things.map(([item, count]) => itemInfo(item, count));
const give = (player: Player, things: Things) => reward(player, Object.fromEntries(things));

/** All that it takes to call a hero. */
const hero = (id: number) => [id, piecesFor(id)] as const;

// Presents

interface Day {
  caption: string;
  things: Things;
}
interface Telling {
  list(player: Player, days: readonly Given<SevenDayLoginInfo>[]): void;
  taken(player: Player, day: number): void;
}

/** One for each day on which the player comes, whether or not he stays away in between. */
function presents(page: Panel, family: string, days: readonly Day[], tell: Telling): PracticeEvent {
  const mine = state(family, () => ({ taken: [] as number[] }));
  const stateOf = (player: Player, day: number) => {
    if (mine(player).taken.includes(day)) return 2;
    return day <= deeds(player, Deed.LOGIN) ? 1 : 0;
  };
  const places = days.map((_, i) => i + 1);
  rounds(STAYS).ends((player) => {
    const left = wasOn(player, page) ? places.filter((day) => stateOf(player, day) === 1) : [];
    mine(player).taken.push(...left);
    sendUnclaimed(
      player,
      nameOf(page),
      left.map((day) => Object.fromEntries(days[day - 1].things)),
    );
  });
  return {
    name: '登录有礼',
    show(player) {
      const all = days.map(({ caption, things }, i) => ({
        day: i + 1,
        state: stateOf(player, i + 1),
        desc: caption,
        item: infoOf(things),
      }));
      tell.list(player, all);
    },
    claim(player, day) {
      if (!days[day - 1] || stateOf(player, day) !== 1) return player.refuse('不能领取');
      mine(player).taken.push(day);
      give(player, days[day - 1].things);
      tell.taken(player, day);
    },
    isRed: (player) => places.some((day) => stateOf(player, day) === 1),
    isOver: (player) => places.every((day) => stateOf(player, day) === 2),
  };
}

const firstWeek: readonly Day[] = [
  {
    caption: '十连招将',
    things: [
      [ITEM_ZHAOJINLIN, 10],
      [ITEM_GOLD, 50_000],
    ],
  },
  { caption: '五星张飞', things: [hero(201002), [ITEM_YINGHUN, 3000]] },
  {
    caption: '三百元宝',
    things: [
      [ITEM_ZUANSHI, 300],
      [ITEM_YINGHUN, 5000],
      [ITEM_JINJIEGUO, 200],
    ],
  },
  {
    caption: '神将令',
    things: [
      [ITEM_SHENJIANGLING, 5],
      [ITEM_GOLD, 100_000],
    ],
  },
  {
    caption: '仙灵口粮',
    things: [
      [ITEM_SHOULINGDAN, 600],
      [ITEM_ZUANSHI, 200],
    ],
  },
  {
    caption: '十连招将',
    things: [
      [ITEM_ZHAOJINLIN, 10],
      [ITEM_JINJIEGUO, 600],
      [ITEM_YINGHUN, 10_000],
    ],
  },
  { caption: '五星嫦娥', things: [hero(605001), [ITEM_ZUANSHI, 500], [ITEM_SHENJIANGLING, 5], [ITEM_GOLD, 200_000]] },
];

const mergeWeek = Array.from(
  { length: DAYS },
  (_, i): Day => ({
    caption: i < DAYS - 1 ? '合服贺礼' : '五星女娲',
    things: [
      ...(i < DAYS - 1 ? [] : [hero(605002)]),
      [ITEM_ZUANSHI, 100 + 50 * i],
      [ITEM_ZHAOJINLIN, 1 + i],
      [ITEM_YINGHUN, 2000 * (i + 1)],
    ],
  }),
);

// Packs

interface Series {
  firstOffer: number;
  heroes: readonly number[];
  costs: readonly number[];
}
/** The first heroes of a kind, one a day. */
const heroesOf = (star: number) =>
  heroes.flatMap((hero) => (starOf(hero) === star && hero.camp < 5 ? hero.body : [])).slice(0, DAYS);

const lesser: Series = { firstOffer: 2101, heroes: heroesOf(4), costs: [6, 6, 12, 12, 18, 18, 30] };
const great: Series = { firstOffer: 2111, heroes: heroesOf(5), costs: [30, 30, 68, 68, 98, 98, 128] };
const ofMerger: Series = { firstOffer: 2121, heroes: heroesOf(5), costs: [6, 12, 18, 30, 30, 68, 98] };

const bought = state('dayPacks', () => ({ packs: [] as number[] }));
const todayOf = (player: Player) => Math.min(DAYS, dayOf(player) + 1);

const offersOf = ({ firstOffer, costs }: Series) => costs.map((cost, i) => product(firstOffer + i, cost, '七日神将'));
const thingsOf = ({ heroes, costs }: Series, i: number): Things => [
  hero(heroes[i]),
  [ITEM_ZUANSHI, 10 * costs[i]],
  [ITEM_YINGHUN, 500 * costs[i]],
];

const packsOf = (player: Player, series: Series) =>
  offersOf(series).map((buyMsg, i): Given<SevenDayGiftInfo> => {
    const brief = briefOf(player, beginner(series.heroes[i]));
    return {
      id: i + 1,
      giftVipExp: 10 * buyMsg.cost,
      item: infoOf(thingsOf(series, i)),
      buyMsg,
      status: Number(bought(player).packs.includes(buyMsg.buyID)),
      desc: brief.name,
      showIcon: { hero: [brief] },
    };
  });

const sale = (all: readonly Series[]): Pick<PracticeEvent, 'offers' | 'bought' | 'isOver'> => ({
  offers: (player) =>
    all.flatMap((series) =>
      offersOf(series)
        .slice(0, todayOf(player))
        .filter(({ buyID }) => !bought(player).packs.includes(buyID)),
    ),
  bought(player, buyId) {
    const series = all.findLast(({ firstOffer }) => firstOffer <= buyId)!;
    const i = buyId - series.firstOffer;
    bought(player).packs.push(buyId);
    give(player, thingsOf(series, i));
    if (series !== ofMerger) player.send.GC_SEVENDAYGIFT_UPDATE({ gift: packsOf(player, series)[i] });
  },
  isOver: (player) => all.flatMap(offersOf).every(({ buyID }) => bought(player).packs.includes(buyID)),
});

cityIcons({
  [Panel.LOGIN_GIFTS]: { name: '七日登录', order: 2 },
  [Panel.DAY_GIFTS]: { name: '七日神将', order: 8 },
  [Panel.MERGE_PRESENTS]: { name: '合服豪礼', order: 10 },
});
events({
  [Panel.LOGIN_GIFTS]: presents(Panel.LOGIN_GIFTS, 'loginGifts', firstWeek, {
    list: (player, days) => player.send.GC_PRESENT_SEVENDAY_LOGIN_QUERY({ days }),
    taken: (player, day) => player.send.GC_PRESENT_SEVENDAY_LOGIN_GIFT({ day }),
  }),
  [Panel.DAY_GIFTS]: {
    name: '七日神将',
    /** Each series is asked for by itself. */
    show() {},
    ...sale([lesser, great]),
  },
  [Panel.MERGE_LOGIN_GIFTS]: presents(Panel.MERGE_LOGIN_GIFTS, 'mergePresents', mergeWeek, {
    list: (player, days) => player.send.GC_MERGE_SEVENDAY_LOGIN_QUERY({ days }),
    taken: (player, day) => player.send.GC_MERGE_SEVENDAY_LOGIN_GIFT({ day }),
  }),
  [Panel.MERGE_DAY_GIFTS]: {
    name: '每日特惠',
    show: (player) =>
      player.send.GC_MERGE_SEVENDAYGIFT_QUERY({ today: todayOf(player), gifts: packsOf(player, ofMerger) }),
    ...sale([ofMerger]),
  },
});

const withPacks = withEventOn(Panel.DAY_GIFTS);
answer({
  CG_SEVENDAYGIFT_QUERY(player, activityId, type) {
    withPacks(player, activityId, () => {
      const series = type === 1 ? lesser : great;
      const body = String(series.heroes[DAYS - 1]);
      player.send.GC_SEVENDAYGIFT_QUERY({ today: todayOf(player), gifts: packsOf(player, series), body });
    });
  },
});
