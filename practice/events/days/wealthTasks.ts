// What is done for the god of wealth brings hammers, and they buy his prizes, one after another.
import { Combat } from '../../../src/data/Combat';
import { Help } from '../../../src/data/Help';
import { LUCKY_HAMMER } from '../../items/money';
import { filled } from '../../items/template';
import {
  answer,
  countOf,
  Deed,
  day,
  give,
  gives,
  helps,
  itemInfo,
  type Player,
  reward,
  rounds,
  take,
  whenDone,
} from '../../kit';
import { events, ItemConst, Panel, withEventOn } from '../kit';

/**
 * Pays hammers for daily tasks and sells prizes for them on three pages. After each finished deed,
 * pay hands out what has been earned without a request from the player. Paid tasks and counted
 * sweeps are remembered for the day, bought prizes for the round. On each page the prizes must be
 * taken in order, and the last one costs nothing.
 */
const PAGE = Panel.WEALTH_GOD_TASKS;
const round = rounds(7);
const PAGES = 3;
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_SHOULINGDAN } =
  ItemConst;

interface Task {
  desc: string;
  deed: Deed;
  kind?: number;
  of: number;
  place: Panel;
  hammers: number;
}
const tasks: readonly Task[] = [
  { desc: '挑战征战关卡{1}次', deed: Deed.FIGHT, kind: Combat.CAMPAIGN, of: 3, place: Panel.CAMPAIGN, hammers: 8 },
  { desc: '扫荡征战{1}次', deed: Deed.SWEEP, of: 2, place: Panel.SWEEP, hammers: 6 },
  { desc: '招募武将{1}次', deed: Deed.DRAW, of: 10, place: Panel.RECRUITING, hammers: 10 },
  { desc: '挑战群英竞技{1}次', deed: Deed.FIGHT, kind: Combat.LEAGUE, of: 3, place: Panel.ARENA, hammers: 8 },
  { desc: '武将升级{1}次', deed: Deed.HERO_LEVEL, of: 10, place: Panel.HEROES, hammers: 6 },
  { desc: '赠送好友礼物{1}次', deed: Deed.GIFT, of: 3, place: Panel.FRIENDS, hammers: 5 },
];
/**
 * Capped at the target, so the client never sees 5 of 3.
 */
const doneOf = (player: Player, { deed, kind, of }: Task) => Math.min(of, day.deeds(player, deed, kind));

const paid = day.state('wealthTasks', () => ({ tasks: [] as number[], sweeps: 0 }));
const board = round.state('wealthPrizes', () => ({ taken: [] as number[] }));

/** Whatever the campaign brings without a fight finds a hammer now and then. */
const LUCK = 0.3;

/**
 * Rolls once for each sweep or idle income not rolled for yet. With 4 sweeps, 3 idle incomes and 5
 * rolls already noted, 2 remain, each with a chance of 0.3. The rolls are noted even when they
 * find nothing; otherwise each later deed would try the same ones again.
 */
function findHammers(player: Player): number {
  const mine = paid(player);
  const swept = day.deeds(player, Deed.SWEEP) + day.deeds(player, Deed.IDLE_INCOME) - mine.sweeps;
  mine.sweeps += swept;
  return Array.from({ length: swept }, () => Number(player.random() < LUCK)).reduce((sum, one) => sum + one, 0);
}

/** Nobody has to ask for what he has earned. */
function pay(player: Player) {
  // Pairs of task index and hammers, for tasks that are complete and not yet paid today.
  const done = tasks.flatMap((task, i) =>
    doneOf(player, task) >= task.of && !paid(player).tasks.includes(i) ? [[i, task.hammers]] : [],
  );
  const hammers = done.reduce((sum, [, count]) => sum + count, findHammers(player));
  // Each task brings some hammers, so 0 means that none was completed. A task worth 0 would not be
  // marked as paid here.
  if (!hammers) return;
  // Noted by index, which the task list also uses for its state. Changing the order of tasks would
  // mix up what is already stored for the day.
  paid(player).tasks.push(...done.map(([i]) => i));
  give(player, { [LUCKY_HAMMER]: hammers });
  player.send.GC_ABS_ACT_CAISHEN_TASK_UPDATE({ cnt: countOf(player, LUCKY_HAMMER) });
}
whenDone(pay);

/** With their prices in hammers; the last one is free for whoever has all others. */
const prizes = [
  [ITEM_GOLD, 80_000, 4],
  [ITEM_YINGHUN, 6000, 6],
  [ITEM_JINJIEGUO, 400, 8],
  [ITEM_ZHAOJINLIN, 3, 10],
  [ITEM_SHOULINGDAN, 600, 12],
  [ITEM_ZUANSHI, 300, 15],
  [ITEM_SHENJIANGLING, 10, 0],
] as const;
/**
 * Both arguments count from 0. The first page has ids 1 to 7, the third 21 to 27; the step of 10
 * keeps pages apart as long as none has more than 10 prizes.
 */
const idOf = (page: number, place: number) => 10 * page + place + 1;

events({
  [PAGE]: {
    name: '财神赏赐',
    round,
    // Counts and prices grow with the page: gold is 80,000 for 4 hammers on page 1 and 240,000 for
    // 12 on page 3.
    show(player, { leftTime }) {
      const { taken } = board(player);
      player.send.GC_ABS_ACT_CAISHEN_TASK_QUERY({
        leftTime,
        item: itemInfo(LUCKY_HAMMER, countOf(player, LUCKY_HAMMER)),
        groups: Array.from({ length: PAGES }, (_, page) => ({
          groupID: page + 1,
          items: prizes.map(([item, count, need], place) => ({
            dhID: idOf(page, place),
            index: place + 1,
            item: itemInfo(item, count * (page + 1)),
            state: Number(taken.includes(idOf(page, place))),
            need: need * (page + 1),
          })),
        })),
      });
    },
  },
});

const withPrizes = withEventOn(PAGE);
answer({
  CG_ABS_ACT_CAISHEN_TASK_LIST(player, activityId) {
    withPrizes(player, activityId, () =>
      player.send.GC_ABS_ACT_CAISHEN_TASK_LIST({
        tasks: tasks.map((task, i) => ({
          taskID: i + 1,
          desc: filled(task.desc, task.of),
          needCnt: task.of,
          nowCnt: doneOf(player, task),
          state: Number(paid(player).tasks.includes(i)),
          rewards: [itemInfo(LUCKY_HAMMER, task.hammers)],
          panelID: task.place,
        })),
      }),
    );
  },
  CG_ABS_ACT_CAISHEN_TASK_DH(player, activityId, groupId, exchangeId) {
    withPrizes(player, activityId, () => {
      const { taken } = board(player);
      const page = groupId - 1;
      // The first prize not yet taken on this page is the only one that can be had. That is what
      // makes the free last prize wait for the other six.
      const place = prizes.findIndex((_, i) => !taken.includes(idOf(page, i)));
      if (place < 0 || page < 0 || page >= PAGES || exchangeId !== idOf(page, place)) return player.refuse('不能领取');
      const [item, count, need] = prizes[place];
      // A price of 0 skips the payment. Otherwise the hammers must be taken before the prize is
      // noted, so a failed payment leaves the board as it was.
      if (need && !take(player, { [LUCKY_HAMMER]: need * groupId })) return;
      taken.push(exchangeId);
      reward(player, { [item]: count * groupId });
      player.send.GC_ABS_ACT_CAISHEN_TASK_DH({ groupId, exchangeId });
      player.send.GC_ABS_ACT_CAISHEN_TASK_UPDATE({ cnt: countOf(player, LUCKY_HAMMER) });
    });
  },
});

helps({
  [Help.WEALTH_GOD_TASKS]: [
    '财神大奖',
    '完成每日的财神任务，幸运锤会自动发放。',
    '用幸运锤依次兑换每页的六个奖品。',
    '六个奖品全部兑换后，可以免费领取财神大奖。',
  ],
});

gives(Panel.WEALTH_GOD_TASKS, () => [LUCKY_HAMMER]);
