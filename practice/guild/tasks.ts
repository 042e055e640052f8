// What the guild wants its members to do each day.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import type { UnionDailyTaskInfo } from '../../src/net/records';
import { Deed, day, deed, type Given, type Player, playersHere, reward, switches } from '../kit';
import { listOf } from '../role';
import { duties } from '../tasks/duties';
import { guildDot } from './dots';
import { answerMembers } from './guild';
import { grow } from './membership';

const { ITEM_GOLD, ITEM_UNION_COIN, ITEM_ZUANSHI } = ItemConst;
const State = { RUNNING: 0, READY: 1, TAKEN: 2 } as const;
const coins = (count: number) => ({ [ITEM_UNION_COIN]: count });

const tasks = duties('guildTasks', day, '公会任务', [
  { desc: '公会签到', deed: Deed.GUILD_SIGN_IN, of: 1, jump: Panel.GUILD_DETAILS, goods: coins(30) },
  { desc: '向工坊捐赠', deed: Deed.GUILD_DONATION, of: 1, jump: Panel.GUILD_WORKSHOP_LEVEL, goods: coins(50) },
  { desc: '完成工坊订单', deed: Deed.GUILD_ORDER, of: 3, jump: Panel.GUILD_WORKSHOP, goods: { [ITEM_GOLD]: 50_000 } },
  {
    desc: '挑战公会副本',
    deed: Deed.FIGHT,
    kind: Combat.GUILD_DUNGEON,
    of: 2,
    jump: Panel.GUILD_DUNGEON,
    goods: coins(60),
  },
  { desc: '参加公会战', deed: Deed.GUILD_WAR, of: 1, jump: Panel.GUILD_BATTLE, goods: { [ITEM_ZUANSHI]: 30 } },
]);
/** Levels that the guild needs for them. */
const needLvs = [0, 2, 2, 3, 5];

/** Counts those that have been done. */
const SUMMARY = 100;
const summary = { desc: '公会活跃', of: 3, jump: 0, goods: { [ITEM_ZUANSHI]: 50 } };
const bonus = day.state('guildBonus', () => ({ isTaken: false }));

type Shown = ReturnType<typeof tasks.listOf>[number];
const infoOf = (
  id: number,
  { desc, of, done, state, jump, goods }: Omit<Shown, 'deed'>,
): Given<UnionDailyTaskInfo> => ({
  id,
  desc,
  needCnt: of,
  nowCnt: done,
  state,
  panelID: jump,
  needLv: needLvs[id - 1],
  reward: listOf(goods),
});
const allOf = (player: Player) => tasks.listOf(player).map((task, i) => infoOf(i + 1, task));
function summaryOf(player: Player) {
  const done = Math.min(summary.of, tasks.listOf(player).filter(({ state }) => state !== State.RUNNING).length);
  const isReady = done === summary.of;
  const state = bonus(player).isTaken ? State.TAKEN : isReady ? State.READY : State.RUNNING;
  return infoOf(SUMMARY, { ...summary, done, state });
}

tasks.sendRest((player) => (summaryOf(player).state === State.READY ? [summary.goods] : []));

function sendTasks(player: Player) {
  player.send.GC_UNION_DAILY_TASK_QUERY({ tasks: allOf(player), summary: summaryOf(player) });
}

guildDot('taskDot', (player) => [...allOf(player), summaryOf(player)].some((task) => task.state === State.READY));

switches('guildTasks', {
  finish: {
    about: 'Everybody has done all that the guild wants today',
    run() {
      for (const player of playersHere()) {
        tasks.finish(player);
        sendTasks(player);
      }
    },
  },
});

function takeBonus(player: Player) {
  const isReady = summaryOf(player).state === State.READY;
  if (isReady) {
    bonus(player).isTaken = true;
    reward(player, summary.goods);
  } else player.refuse('任务尚未完成');
  return isReady;
}

answerMembers({
  CG_UNION_DAILY_TASK_QUERY: sendTasks,
  CG_UNION_DAILY_TASK_GET_REWARD(player, id) {
    if (id === SUMMARY ? !takeBonus(player) : !tasks.take(player, id - 1)) return;
    grow(player, 20);
    if (id !== SUMMARY) deed(player, Deed.GUILD_TASK);
    sendTasks(player);
  },
});
