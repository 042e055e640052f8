// What the guild wants its members to do each day.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import type { UnionDailyTaskInfo } from '../../src/net/records';
import { answer, type Given, type Goods, now, type Player, playersHere, reward, state, switches } from '../kit';
import { listOf } from '../role';
import { guildDot } from './dots';
import { guildOf } from './guild';
import { grow } from './membership';

const { ITEM_GOLD, ITEM_UNION_COIN, ITEM_ZUANSHI } = ItemConst;
const State = { RUNNING: 0, READY: 1, TAKEN: 2 } as const;

interface Task {
  desc: string;
  of: number;
  panel: number;
  needLv?: number;
  goods: Goods;
}
const tasks: readonly Task[] = [
  { desc: '公会签到', of: 1, panel: Panel.GUILD_DETAILS, goods: { [ITEM_UNION_COIN]: 30 } },
  { desc: '向工坊捐赠', of: 1, panel: Panel.GUILD_WORKSHOP_LEVEL, needLv: 2, goods: { [ITEM_UNION_COIN]: 50 } },
  { desc: '完成工坊订单', of: 3, panel: Panel.GUILD_WORKSHOP, needLv: 2, goods: { [ITEM_GOLD]: 50_000 } },
  { desc: '挑战公会副本', of: 2, panel: Panel.GUILD_DUNGEON, needLv: 3, goods: { [ITEM_UNION_COIN]: 60 } },
  { desc: '参加公会战', of: 1, panel: Panel.GUILD_BATTLE, needLv: 5, goods: { [ITEM_ZUANSHI]: 30 } },
];
/** Counts those that have been done. */
const SUMMARY = 100;
const summary: Task = { desc: '公会活跃', of: 3, panel: 0, goods: { [ITEM_ZUANSHI]: 50 } };

/** Nobody counts here: some have been done when the day begins. */
const begun = () => ({ end: new Date(now()).setHours(24, 0, 0, 0), done: [1, 1, 1, 0, 0], taken: [] as number[] });
const day = state('guildTasks', begun);

function today(player: Player) {
  const mine = day(player);
  return now() < mine.end ? mine : Object.assign(mine, begun());
}

function infoOf(player: Player, { desc, of, panel, needLv = 0, goods }: Task, id: number): Given<UnionDailyTaskInfo> {
  const { done, taken } = today(player);
  const nowCnt = id === SUMMARY ? done.filter((count, i) => count >= tasks[i].of).length : done[id - 1];
  const finished = nowCnt >= of ? State.READY : State.RUNNING;
  return {
    id,
    desc,
    needCnt: of,
    nowCnt: Math.min(nowCnt, of),
    state: taken.includes(id) ? State.TAKEN : finished,
    panelID: panel,
    needLv,
    reward: listOf(goods),
  };
}
const allOf = (player: Player) => tasks.map((task, i) => infoOf(player, task, i + 1));

function sendTasks(player: Player) {
  if (guildOf(player).uuid)
    player.send.GC_UNION_DAILY_TASK_QUERY({ tasks: allOf(player), summary: infoOf(player, summary, SUMMARY) });
  else player.refuse('尚未加入公会');
}

guildDot('taskDot', (player) =>
  [...allOf(player), infoOf(player, summary, SUMMARY)].some((task) => task.state === State.READY),
);

switches('guildTasks', {
  finish: {
    about: 'Everybody has done all that the guild wants today',
    run() {
      for (const player of playersHere()) {
        today(player).done = tasks.map(({ of }) => of);
        sendTasks(player);
      }
    },
  },
});

answer({
  CG_UNION_DAILY_TASK_QUERY: sendTasks,
  CG_UNION_DAILY_TASK_GET_REWARD(player, id) {
    const task = id === SUMMARY ? summary : tasks[id - 1];
    if (!task || infoOf(player, task, id).state !== State.READY) {
      player.refuse('任务尚未完成');
      return;
    }
    today(player).taken.push(id);
    reward(player, task.goods);
    grow(player, 20);
    sendTasks(player);
  },
});
