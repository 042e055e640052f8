// The inn's wall of bounties: errands on which heroes are away for hours.
import { HOUR } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import type { BarTaskInfo } from '../../src/net/records';
import { MOST_BOUNTY } from '../campaign';
import { heroAt, heroBag, personOf } from '../heroes';
import { filled } from '../items/template';
import {
  answer,
  countOf,
  type Given,
  type Goods,
  give,
  gives,
  isNewcomer,
  itemInfo,
  type Player,
  playersHere,
  seconds,
  state,
  switches,
  take,
} from '../kit';
import { dotAt } from '../notices';
import { holds } from '../privileges/held';

const {
  ITEM_GOLD,
  ITEM_ZUANSHI,
  ITEM_YINGHUN,
  ITEM_ZHAOJINLIN,
  ITEM_JINJIEGUO,
  ITEM_XUANSHANGCHONGZHI,
  ITEM_XUANSHANGZHI,
} = ItemConst;

const TASK_POINTS = 8;
const REFRESH_COST = 20;
/** Free changes of the board until the next one comes by itself, and how many more a privilege brings. */
const FREE = 2;
const MORE_FREE = 2;
/** Of the masters of bounties: below 1, better tasks come more often. */
const MASTERY = 0.7;
/** The grades of the first tasks. */
const FIRST = [5, 3, 4, 6, 2, 1];
const EVERY = 6 * HOUR;
/** Diamonds for each hour that has not passed: the price that the board shows holds until the next one has. */
const HASTE = 15;
const Reason = { NEW: 2, REFRESHED: 5 } as const;

/** From the worst grade to the best: what it brings, and how strong heroes must be. */
const grades: readonly (readonly [item: number, count: number, hours: number, star: number])[] = [
  [ITEM_GOLD, 10_000, 1, 3],
  [ITEM_GOLD, 30_000, 2, 4],
  [ITEM_YINGHUN, 400, 3, 4],
  [ITEM_ZUANSHI, 30, 4, 5],
  [ITEM_JINJIEGUO, 60, 6, 5],
  [ITEM_ZUANSHI, 100, 8, 6],
  [ITEM_ZHAOJINLIN, 2, 12, 7],
];
const errands = [
  '护送粮草',
  '追捕山贼',
  '寻找名医',
  '打探军情',
  '修筑城墙',
  '驯服战马',
  '押运军饷',
  '看守烽火台',
  '寻访隐士',
];

interface Task {
  id: number;
  star: number;
  /** Who is on it, and when they are back, in seconds. */
  heroes: number[];
  doneAt: number;
}

const board = state('bounties', (player) => {
  const tasks = FIRST.map((star, i): Task => ({ id: i + 1, star, heroes: [], doneAt: 0 }));
  // Some have been away and are back, and some are on the way.
  if (!isNewcomer(player)) {
    Object.assign(tasks[1], { heroes: whoFits(player, tasks[1]), doneAt: seconds() });
    Object.assign(tasks[2], { heroes: whoFits(player, tasks[2]), doneAt: seconds() + HOUR });
  }
  return { next: tasks.length + 1, tasks, used: 0, refreshAt: seconds() + EVERY };
});

const hasMoreFree = (player: Player) => holds(player, Panel.SUPREME_CARD);
const isMaster = (player: Player) => holds(player, Panel.HONOUR_CARD);
const freeOf = (player: Player) => Math.max(0, FREE + (hasMoreFree(player) ? MORE_FREE : 0) - board(player).used);

function newTask(player: Player, id: number): Task {
  const luck = player.random() ** (isMaster(player) ? MASTERY : 1);
  const star = 1 + [0.12, 0.3, 0.52, 0.72, 0.87, 0.96].filter((chance) => luck > chance).length;
  return { id, star, heroes: [], doneAt: 0 };
}

switches('bounties', {
  back: {
    about: 'All heroes who are on bounties come back',
    run() {
      for (const player of playersHere()) {
        for (const task of board(player).tasks) task.doneAt = Math.min(task.doneAt, seconds());
        sendBoard(player);
      }
    },
  },
});

/** Camps and jobs by the number of the task. */
const conditionsOf = ({ id, star }: Task) => ({
  star: grades[star - 1][3],
  starCnt: 1,
  camps: [1 + (id % 4)],
  jobs: star > 2 ? [1 + (id % 3)] : [],
});

/** The first hero for each condition. */
function whoFits(player: Player, task: Task) {
  const { camps, jobs } = conditionsOf(task);
  const left = heroBag(player).owned.map(({ id, index }) => ({ index, ...personOf(id) }));
  const take = (key: 'camp' | 'job', value: number) =>
    left.splice(
      left.findIndex((hero) => hero[key] === value),
      1,
    )[0].index;
  return [...camps.map((camp) => take('camp', camp)), ...jobs.map((job) => take('job', job))];
}

function infoOf({ id: taskID, star, heroes, doneAt }: Task): Given<BarTaskInfo> {
  const [item, count, hours] = grades[star - 1];
  const needTime = hours * HOUR;
  const leftTime = heroes.length ? Math.max(0, doneAt - seconds()) : needTime;
  return {
    taskID,
    isLock: Number(heroes.length > 0),
    name: errands[taskID % errands.length],
    star,
    leftTime,
    needTime,
    item: itemInfo(item, count),
    zuanshiNeed: Math.ceil(leftTime / HOUR) * HASTE,
    heroIndex: heroes,
  };
}

/** The board changes by itself every few hours. */
function current(player: Player) {
  const mine = board(player);
  if (mine.refreshAt <= seconds()) {
    Object.assign(mine, { refreshAt: seconds() + EVERY, used: 0 });
    renewOpen(player);
  }
  return mine;
}

/** New tasks in the places of those that nobody has accepted. */
function renewOpen(player: Player) {
  const mine = board(player);
  mine.tasks = mine.tasks.map((task) => (task.heroes.length ? task : newTask(player, mine.next++)));
}

function sendBase(player: Player) {
  const { refreshAt } = current(player);
  player.send.GC_BARTASK_QUERY_BASE({
    leftTime: refreshAt - seconds(),
    refreshItem: itemInfo(ITEM_XUANSHANGCHONGZHI, 1),
    refreshCost: REFRESH_COST,
    needPoints: TASK_POINTS,
    nowPoints: countOf(player, ITEM_XUANSHANGZHI),
    maxPoints: MOST_BOUNTY,
    freeCnt: freeOf(player),
    hasRefreshPower: Number(hasMoreFree(player)),
    hasMasterPower: Number(isMaster(player)),
  });
}

function sendBoard(player: Player) {
  sendBase(player);
  player.send.GC_BARTASK_QUERY_LIST({ tasks: current(player).tasks.map(infoOf) });
}

const taskAt = (player: Player, id: number) => current(player).tasks.find((task) => task.id === id);

dotAt(System.BOUNTIES, (player) =>
  current(player).tasks.some(({ heroes, doneAt }) => heroes.length > 0 && doneAt <= seconds()),
);

function finish(player: Player, task: Task) {
  const mine = board(player);
  const [item, count] = grades[task.star - 1];
  mine.tasks = mine.tasks.filter((one) => one !== task);
  player.send.GC_BARTASK_DEL({ reason: 1, taskId: task.id });
  give(player, { [item]: count });
  player.send.GC_BARTASK_FINISH_TASK({ item: itemInfo(item, count) });
  const next = newTask(player, mine.next++);
  mine.tasks.unshift(next);
  player.send.GC_BARTASK_ADD({ reason: Reason.NEW, task: infoOf(next) });
}

answer({
  CG_BARTASK_QUERY: sendBoard,
  CG_BARTASK_GET_QUERY(player, id) {
    const task = taskAt(player, id);
    if (task) player.send.GC_BARTASK_GET_QUERY(conditionsOf(task));
    else player.refuse('任务已不存在');
  },
  CG_BARTASK_GET_DO(player, id, heroes) {
    const mine = current(player);
    const task = taskAt(player, id);
    if (!task || task.heroes.length) return player.refuse('任务已不存在');
    const { camps, jobs } = conditionsOf(task);
    const isFree = (index: number) => !mine.tasks.some((one) => one.heroes.includes(index));
    const isEnough = heroes.length === camps.length + jobs.length && new Set(heroes).size === heroes.length;
    if (!isEnough || !heroes.every((index) => heroAt(player, index) && isFree(index))) {
      return player.refuse('武将不符合任务条件');
    }
    if (!take(player, { [ITEM_XUANSHANGZHI]: TASK_POINTS })) return;
    task.heroes = [...heroes];
    task.doneAt = seconds() + grades[task.star - 1][2] * HOUR;
    player.send.GC_BARTASK_UPDATE({ task: infoOf(task), nowPoints: countOf(player, ITEM_XUANSHANGZHI) });
  },
  CG_BARTASK_FINISH_TASK(player, id) {
    const task = taskAt(player, id);
    if (task?.heroes.length && task.doneAt <= seconds()) finish(player, task);
    else player.refuse('任务尚未完成');
  },
  CG_BARTASK_QUICK_FINISH(player, id) {
    const task = taskAt(player, id);
    if (!task?.heroes.length) return player.refuse('任务尚未完成');
    if (take(player, { [ITEM_ZUANSHI]: infoOf(task).zuanshiNeed! })) finish(player, task);
  },
  CG_BARTASK_REFRESH(player) {
    const mine = current(player);
    const open = mine.tasks.filter(({ heroes }) => !heroes.length);
    if (!open.length) return player.refuse('当前不可刷新');
    const price: Goods = countOf(player, ITEM_XUANSHANGCHONGZHI)
      ? { [ITEM_XUANSHANGCHONGZHI]: 1 }
      : { [ITEM_ZUANSHI]: REFRESH_COST };
    if (freeOf(player)) mine.used++;
    else if (!take(player, price)) return;
    renewOpen(player);
    for (const { id } of open) player.send.GC_BARTASK_DEL({ reason: Reason.REFRESHED, taskId: id });
    for (const task of mine.tasks) {
      if (!task.heroes.length) player.send.GC_BARTASK_ADD({ reason: Reason.REFRESHED, task: infoOf(task) });
    }
    sendBoard(player);
  },
  CG_BARTASK_POWER_QUERY: (player) =>
    player.send.GC_BARTASK_POWER_QUERY({
      powers: [
        {
          isActive: Number(hasMoreFree(player)),
          desc: filled('每次更新多得<span color="#24774b">{1}次</span>免费刷新', MORE_FREE),
          panelID: Panel.SUPREME_CARD,
        },
        {
          isActive: Number(isMaster(player)),
          desc: '稀有和史诗任务出现的机会更大',
          panelID: Panel.HONOUR_CARD,
        },
      ],
    }),
});

gives(Panel.BOUNTIES, () => grades.map(([item]) => item));
