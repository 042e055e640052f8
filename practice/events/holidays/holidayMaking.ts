// Presents that players make for the holidays: in the snow, under the moon, and for the nation.
import { Combat } from '../../../src/data/Combat';
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import { LANTERN_PAPER, MOON_FILLING, SNOWBALL } from '../../items/money';
import { listOf } from '../../role';
import { duties } from '../../tasks/duties';
import { roundOf } from '../calendar';
import { giftShop } from '../draws/summonGifts';
import { events, type Running, showAgain, wasOn, withEvent } from '../frame';
import { cityIcons } from '../icons';
import { answer, Deed, day, goals, helps, itemInfo, now, Panel, type Player, steps, switches, take } from '../kit';
import { drawFor, infoOf, prize } from '../luck';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING } = ItemConst;
/**
 * The literal types make `Page`, so `made` below has to be keyed by exactly these panels.
 */
const pages = [Panel.CHRISTMAS, Panel.NEW_YEAR] as const;
type Page = (typeof pages)[number];

/**
 * What sets one holiday apart from the others. Tasks, boxes and the number made are all looked up
 * by its `theme`, so no two may share one.
 */
interface Holiday {
  name: string;
  page: Page;
  /** As clients know it. */
  theme: number;
  picture: number;
  /**
   * The item that presents are made of. The daily tasks bring the same one.
   */
  material: number;
  /** Ten at a time. */
  ten?: number;
  /**
   * Labels for making one and making ten. Without them the client is sent none.
   */
  texts?: [one: string, ten: string];
}
/**
 * The keys are also the choices of the switch below. `moon` and `nation` share a page and are told
 * apart by their themes.
 */
const holidays = {
  christmas: { name: '瑞雪迎宾', page: Panel.CHRISTMAS, theme: 1, picture: 5001, material: SNOWBALL },
  moon: {
    name: '花好月圆',
    page: Panel.NEW_YEAR,
    theme: 7,
    picture: 5057,
    material: MOON_FILLING,
    ten: 9,
    texts: ['制作月饼', '制作10个月饼'],
  },
  nation: {
    name: '普天同庆',
    page: Panel.NEW_YEAR,
    theme: 8,
    picture: 5058,
    material: LANTERN_PAPER,
    ten: 9,
    texts: ['制作彩灯', '制作10盏彩灯'],
  },
} satisfies Record<string, Holiday>;

export const making = switches('holidays', {
  which: {
    about: 'The holiday that presents are made for; all are two: winter, and the full moon in autumn or the nation',
    value: 'all',
    choices: ['all', ...Object.keys(holidays)],
  },
});
/** The moon is celebrated in September and October. */
const isAutumn = () => [8, 9].includes(new Date(now()).getMonth());
/**
 * With 'all', the Christmas page has its holiday at any time of year, and the other page goes by
 * the month; months count from 0, so 8 and 9 are September and October. With a name chosen, only
 * the page of that holiday has one: 'moon' leaves the Christmas page with nothing.
 */
const holidayOn = (page: Page): Holiday | undefined => {
  const { which } = making;
  if (which === 'all' && page === Panel.CHRISTMAS) return holidays.christmas;
  if (which === 'all') return isAutumn() ? holidays.moon : holidays.nation;
  return Object.entries(holidays).find(([name, one]) => name === which && one.page === page)?.[1];
};

/** In hundredths of a percent, all together ten thousand. */
const outcomes = [
  prize(ITEM_ZUANSHI, 666, 100),
  prize(ITEM_SHENJIANGLING, 3, 400),
  prize(ITEM_ZHAOJINLIN, 2, 1250),
  prize(ITEM_ZUANSHI, 60, 1500),
  prize(ITEM_JINJIEGUO, 120, 2000),
  prize(ITEM_YINGHUN, 2500, 2250),
  prize(ITEM_GOLD, 40_000, 2500),
];

/**
 * Here `count` is how much material a task brings, not how often it is done. All three together
 * bring 25 a day: 25 presents from snowballs, or 27 where ten cost nine, as two tens and seven
 * single ones.
 */
const tasks = [
  { desc: '今日登录', deed: Deed.LOGIN, of: 1, count: 5 },
  { desc: '征战3次', deed: Deed.FIGHT, kind: Combat.CAMPAIGN, of: 3, count: 10 },
  { desc: '招将5次', deed: Deed.DRAW, of: 5, count: 10 },
];
/**
 * One set of daily tasks for each holiday, under a name of its own. The last function holds only
 * while the page is on and this very theme is shown there, so the moon's tasks do not count during
 * the nation's holiday.
 */
const dutiesOf = Object.fromEntries(
  Object.values(holidays).map(({ name, page, theme, material }) => [
    theme,
    duties(
      `holiday ${theme}`,
      day,
      name,
      tasks.map(({ count, ...task }) => ({ ...task, jump: 0, goods: { [material]: count } })),
      (player) => wasOn(player, page) && holidayOn(page)?.theme === theme,
    ),
  ]),
);

/**
 * One tally for each page, split by theme, so that two holidays on a page do not add to each
 * other's boxes.
 */
const madeOn = (page: Page) => roundOf(page).state(`holidays ${page}`, () => ({ by: {} as Record<number, number> }));
/**
 * Made once for each page and not for each holiday, since two holidays share the state of one
 * page.
 */
const made = { [Panel.CHRISTMAS]: madeOn(Panel.CHRISTMAS), [Panel.NEW_YEAR]: madeOn(Panel.NEW_YEAR) };
const madeFor = (player: Player, { page, theme }: Holiday) => made[page](player).by[theme] ?? 0;
/** Each holiday has boxes of its own, also where two take turns on one page. */
const boxesFor = (holiday: Holiday) =>
  goals(holiday.page, roundOf(holiday.page), (player) =>
    steps([5, 15, 30, 50, 80, 120], madeFor(player, holiday), (place) => ({
      [ITEM_ZUANSHI]: 80 * place,
      [ITEM_ZHAOJINLIN]: place,
    })).map((box) => ({ ...box, id: 10 * holiday.theme + box.id })),
  );
/**
 * The ids carry the theme because `goals` keeps what was taken by page: the third box is 73 for
 * the moon and 83 for the nation, so taking one leaves the other. Ten times the theme leaves room
 * for nine boxes. That third box needs 30 presents and brings 240 ITEM_ZUANSHI and 3
 * ITEM_ZHAOJINLIN.
 */
const boxesOf = Object.fromEntries(Object.values(holidays).map((holiday) => [holiday.theme, boxesFor(holiday)]));

cityIcons({
  [Panel.EVENTS_5000]: { name: '瑞雪兆丰年', order: 7, hasTime: true },
  [Panel.EVENTS_5050]: { name: '佳节同乐', order: 7, hasTime: true },
});
// Each page is one event whose content follows `holidayOn` at the moment it is asked.
for (const page of pages) {
  events({
    [page]: {
      // A getter, because the holiday of a page can change while the server runs; a plain value
      // would be settled at loading.
      get name() {
        return holidayOn(page)?.name ?? '';
      },
      get picture() {
        return holidayOn(page)?.picture;
      },
      round: roundOf(page),
      // Closes the page while the switch has chosen a holiday that belongs to the other one.
      isOver: () => !holidayOn(page),
      // Tasks are numbered from 1 here, and `CG_HOLIDAY_GET_TASK` takes that 1 off again. Boxes go
      // out with their full id and with an index from 1; the index is what the claim is reckoned
      // from. A second cost is sent only where ten have a price of their own.
      show(player: Player, { activityId, leftTime }: { activityId: number; leftTime: number }) {
        const holiday = holidayOn(page);
        if (!holiday) return;
        const { theme, material, ten, texts = [] } = holiday;
        player.send.GC_HOLIDAY_QUERY({
          panelId: page,
          activityId,
          leftTime,
          theme,
          count: madeFor(player, holiday),
          tasks: dutiesOf[theme].listOf(player).map(({ desc, done, of, state, goods }, i) => ({
            id: i + 1,
            desc,
            have: done,
            need: of,
            state,
            item: listOf(goods),
          })),
          gifts: boxesOf[theme].listOf(player).map((goal, i) => ({
            id: goal.id,
            index: i + 1,
            reward: listOf(goal.goods),
            need: goal.of,
            state: goal.state,
          })),
          costs: [itemInfo(material, 1), ...(ten ? [itemInfo(material, ten)] : [])],
          makeText: texts[0],
          makeTenText: texts[1],
        });
      },
      // Tasks and boxes are keyed by theme alike, so one check serves both.
      isRed(player: Player) {
        const holiday = holidayOn(page);
        return !!holiday && [boxesOf, dutiesOf].some((all) => all[holiday.theme].isReady(player));
      },
    },
  });
}

/** Their prices, and how many of the materials they bring: the dearer, the cheaper each. */
const packs = [
  [6, 12],
  [30, 72],
  [68, 180],
  [128, 512],
] as const;
/** Whoever wants more of the materials can buy them. */
const shop = (gifts: Panel, firstOffer: number, name: string, ...materials: number[]) =>
  giftShop({
    gifts,
    firstOffer,
    name,
    token: materials[0],
    packs: packs.map(([cost, count]) => ({
      cost,
      goods: { ...Object.fromEntries(materials.map((item) => [item, count])), [ITEM_ZUANSHI]: 10 * cost },
    })),
  });
// The autumn shop puts the full number of both materials into each pack, as its page may show
// either holiday: the pack for 6 has 12 fillings, 12 papers and 60 ITEM_ZUANSHI.
events({
  [Panel.PREMIUM_GIFTS_5002]: { ...shop(Panel.PREMIUM_GIFTS_5002, 2961, '冬日礼包', SNOWBALL), picture: 104012 },
  [Panel.PREMIUM_GIFTS_5052]: {
    ...shop(Panel.PREMIUM_GIFTS_5052, 2971, '佳节礼包', MOON_FILLING, LANTERN_PAPER),
    picture: 104014,
  },
});

/**
 * Finds the holiday behind an activity. Nothing runs if the event is on another panel or its page
 * has no holiday now, so the handlers below need not ask.
 */
function withHoliday(player: Player, activityId: number, run: (holiday: Holiday, event: Running) => void) {
  withEvent(player, activityId, (event) => {
    const page = pages.find((one) => one === event.panelId);
    const holiday = page && holidayOn(page);
    if (holiday) run(holiday, event);
  });
}

answer({
  CG_HOLIDAY_MAKE(player, activityId, kind) {
    withHoliday(player, activityId, (holiday, event) => {
      // Only 2 stands for ten; any other kind makes one.
      const count = kind === 2 ? 10 : 1;
      // Ten cost nine fillings or papers, but ten snowballs, since Christmas sets no price for
      // ten.
      const price = count === 1 ? 1 : (holiday.ten ?? count);
      if (!take(player, { [holiday.material]: price })) return;
      // Counts presents and not material: ten made from nine bring the boxes ten nearer.
      made[holiday.page](player).by[holiday.theme] = madeFor(player, holiday) + count;
      drawFor(player, outcomes, count);
      showAgain(player, event);
    });
  },
  // The page numbers tasks from 1, `duties` from 0.
  CG_HOLIDAY_GET_TASK(player, activityId, id) {
    withHoliday(player, activityId, ({ theme }, event) => {
      if (dutiesOf[theme].take(player, id - 1)) showAgain(player, event);
    });
  },
  CG_HOLIDAY_GET_GIFT(player, activityId, index) {
    withHoliday(player, activityId, ({ theme }, event) => {
      // Puts the id together as `boxesFor` does: theme 7 and index 3 give 73. An index without a
      // box finds no goal and is refused.
      if (boxesOf[theme].take(player, 10 * theme + index)) showAgain(player, event);
    });
  },
  CG_HOLIDAY_REWARD_QUERY(player) {
    // The weights are sent in hundredths of a percent, as in the table: 100 is one in a hundred.
    player.send.GC_HOLIDAY_REWARD_QUERY({
      rewards: outcomes.map((one, i) => ({ id: i + 1, weight: one.chance, item: infoOf(one) })),
    });
  },
});

const rules = ['每制作一份礼物，必得一份奖励。', '制作的礼物越多，能打开的礼盒越多。', '完成每日任务可以得到材料。'];
helps({
  [Help.CHRISTMAS]: ['瑞雪迎宾', ...rules],
  [Help.NEW_YEAR]: ['佳节同乐', ...rules],
});
