// Tasks of the day and of the week with their boxes, and achievements.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import { answer, type Goods, greet, now, type Player, playersHere, reward, state, switches } from '../kit';
import { dotAt, sendSystems } from '../notices';
import { listOf } from '../role';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_ZHAOJINLIN } = ItemConst;
const DAILY = 1;
const WEEKLY = 2;

interface Task {
  desc: string;
  /** How often it has been done when a day or a week begins: nobody counts here. */
  done: number;
  of: number;
  jump: number;
  goods: Goods;
}
const task = (desc: string, done: number, of: number, jump: number, goods: Goods): Task => ({
  desc,
  done,
  of,
  jump,
  goods,
});

const kinds = {
  [DAILY]: {
    points: 20,
    thresholds: [20, 40, 70, 100],
    tasks: [
      task('登录游戏', 1, 1, Panel.MAIN_SCREEN, { [ITEM_GOLD]: 20_000, [ITEM_ZUANSHI]: 10 }),
      task('挑战征战关卡', 3, 3, Panel.CAMPAIGN, { [ITEM_YINGHUN]: 300 }),
      task('培养武将', 1, 3, Panel.HEROES, { [ITEM_GOLD]: 30_000, [ITEM_YINGHUN]: 200 }),
      task('赠送好友礼物', 0, 5, Panel.FRIENDS, { [ITEM_GOLD]: 20_000 }),
      task('在聊天中发言', 0, 1, Panel.CHAT, { [ITEM_ZUANSHI]: 10 }),
      task('完成公会任务', 0, 1, Panel.GUILD_TASKS, { [ITEM_ZUANSHI]: 20 }),
      task('分享游戏', 0, 1, Panel.DAILY_SHARE, { [ITEM_ZUANSHI]: 10 }),
    ],
  },
  [WEEKLY]: {
    points: 25,
    thresholds: [25, 50, 75, 100],
    tasks: [
      task('累计登录', 3, 3, Panel.MAIN_SCREEN, { [ITEM_ZUANSHI]: 50 }),
      task('挑战征战关卡', 12, 20, Panel.CAMPAIGN, { [ITEM_YINGHUN]: 2000, [ITEM_GOLD]: 200_000 }),
      task('提升武将星级', 0, 2, Panel.HEROES, { [ITEM_ZHAOJINLIN]: 2 }),
      task('赠送好友礼物', 8, 30, Panel.FRIENDS, { [ITEM_ZUANSHI]: 50 }),
    ],
  },
};
type Kind = keyof typeof kinds;
const kindOf = (kind: number): Kind => (kind === DAILY ? DAILY : WEEKLY);

const achievements = [
  task('主公等级达到30级', 36, 30, 0, { [ITEM_ZUANSHI]: 100 }),
  task('通关征战第50关', 22, 50, Panel.CAMPAIGN, { [ITEM_ZUANSHI]: 100, [ITEM_ZHAOJINLIN]: 1 }),
  task('主公等级达到60级', 36, 60, 0, { [ITEM_ZUANSHI]: 300 }),
  task('拥有武将', 14, 10, Panel.HEROES, { [ITEM_YINGHUN]: 3000 }),
];

const boxGoods = (place: number): Goods => ({ [ITEM_ZUANSHI]: 20 * (place + 1), [ITEM_GOLD]: 50_000 * (place + 1) });

/** Midnight, for the week that after Sunday. */
function endOf(kind: Kind) {
  const day = new Date(now());
  const days = kind === DAILY ? 1 : 7 - ((day.getDay() + 6) % 7);
  return day.setHours(24 * days, 0, 0, 0);
}
const begun = (kind: Kind) => ({ end: endOf(kind), all: false, taken: [] as number[], boxes: [] as number[] });

const progress = state('tasks', () => ({
  [DAILY]: begun(DAILY),
  [WEEKLY]: begun(WEEKLY),
  achieved: [] as number[],
}));

function currentOf(player: Player, kind: Kind) {
  const mine = progress(player);
  if (now() >= mine[kind].end) mine[kind] = begun(kind);
  return mine[kind];
}

function tasksOf(player: Player, kind: Kind) {
  const { all, taken, boxes, end } = currentOf(player, kind);
  const { points, tasks, thresholds } = kinds[kind];
  const huoyue = taken.length * points;
  return {
    kind,
    leftTime: Math.ceil((end - now()) / 1000),
    huoyue,
    tasks: tasks.map(({ desc, done, of, jump, goods }, taskID) => ({
      taskID,
      desc,
      finishCnt: all ? of : done,
      maxCnt: of,
      itemData: listOf(goods),
      isGet: Number(taken.includes(taskID)),
      jump,
    })),
    boxes: thresholds.map((needHuoYue, boxID) => ({
      boxID,
      needHuoYue,
      isGet: Number(boxes.includes(boxID)),
      items: listOf(boxGoods(boxID)),
    })),
  };
}

function achievementOf(player: Player, groupID: number) {
  const { desc, done, of, jump, goods } = achievements[groupID];
  const canGet = progress(player).achieved.includes(groupID) ? 2 : Number(done >= of);
  return { groupID, desc, curCnt: done, maxCnt: of, canGet, order: groupID, items: listOf(goods), link: jump };
}
const achievementsOf = (player: Player) => achievements.map((_, groupID) => achievementOf(player, groupID));

function hasNews(player: Player, kind: Kind) {
  const { tasks, boxes, huoyue } = tasksOf(player, kind);
  return (
    tasks.some(({ isGet, finishCnt, maxCnt }) => !isGet && finishCnt >= maxCnt) ||
    boxes.some(({ isGet, needHuoYue }) => !isGet && needHuoYue <= huoyue)
  );
}
dotAt(System.DAILY_TASKS, (player) => hasNews(player, DAILY));
dotAt(System.WEEKLY_TASKS, (player) => hasNews(player, WEEKLY));
dotAt(System.ACHIEVEMENTS, (player) => achievementsOf(player).some(({ canGet }) => canGet === 1));

switches('tasks', {
  finish: {
    about: 'Everybody has done all tasks of the day and the week',
    run() {
      for (const player of playersHere()) {
        for (const kind of [DAILY, WEEKLY] as const) {
          currentOf(player, kind).all = true;
          player.send.GC_DAILYTASK_QUERY(tasksOf(player, kind));
        }
        sendSystems(player);
      }
    },
  },
});

greet((player) => player.send.GC_CHENGJIU_QUERY({ groups: achievementsOf(player) }));

answer({
  CG_DAILYTASK_QUERY: (player, kind) => player.send.GC_DAILYTASK_QUERY(tasksOf(player, kindOf(kind))),
  CG_DAILYTASK_GET_REWARD(player, asked, taskId) {
    const kind = kindOf(asked);
    const wanted = tasksOf(player, kind).tasks.find(({ taskID }) => taskID === taskId);
    if (!wanted || wanted.isGet || wanted.finishCnt < wanted.maxCnt) {
      player.refuse('任务尚未完成');
      return;
    }
    currentOf(player, kind).taken.push(taskId);
    reward(player, kinds[kind].tasks[taskId].goods);
    player.send.GC_DAILYTASK_QUERY(tasksOf(player, kind));
    sendSystems(player);
  },
  CG_DAILYTASK_GET_HUOYUEBOX(player, asked, boxId) {
    const kind = kindOf(asked);
    const { boxes, huoyue } = tasksOf(player, kind);
    const wanted = boxes.find(({ boxID }) => boxID === boxId);
    if (!wanted || wanted.isGet || wanted.needHuoYue > huoyue) {
      player.refuse('活跃值不足');
      return;
    }
    currentOf(player, kind).boxes.push(boxId);
    reward(player, boxGoods(boxId));
    player.send.GC_DAILYTASK_GET_HUOYUEBOX({ kind, boxId });
    sendSystems(player);
  },
  CG_CHENGJIU_GET(player, groupId) {
    if (!achievements[groupId] || achievementOf(player, groupId).canGet !== 1) {
      player.refuse('任务尚未完成');
      return;
    }
    progress(player).achieved.push(groupId);
    reward(player, achievements[groupId].goods);
    player.send.GC_CHENGJIU_UPDATE({ group: achievementOf(player, groupId) });
    sendSystems(player);
  },
});
