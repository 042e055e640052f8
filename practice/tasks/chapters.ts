// The main tasks, chapter by chapter.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { campaign } from '../campaign';
import { guildOf } from '../guild/guild';
import { heroBag } from '../heroes';
import {
  answer,
  type Goods,
  greet,
  itemInfo,
  type Player,
  playersHere,
  reward,
  role,
  state,
  switches,
  whenDone,
} from '../kit';
import { listOf, whenGrown } from '../role';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_ZHAOJINLIN, ITEM_JINJIEGUO } = ItemConst;

interface Task {
  desc: string;
  of: number;
  panelID: number;
  item: number;
  count: number;
  /** How far the player has come. */
  done(player: Player): number;
}
const stages = (player: Player) => campaign(player).stage - 1;
const heroes = (player: Player) => heroBag(player).owned.length;
const guilds = (player: Player) => Number(!!guildOf(player).uuid);

const chapters: readonly { rewards: Goods; tasks: readonly Task[] }[] = [
  {
    rewards: { [ITEM_ZUANSHI]: 200, [ITEM_ZHAOJINLIN]: 1, [ITEM_GOLD]: 100_000 },
    tasks: [
      {
        desc: '主公等级达到20级',
        of: 20,
        panelID: Panel.CAMPAIGN,
        item: ITEM_ZUANSHI,
        count: 50,
        done: (player) => role(player).lv,
      },
      { desc: '拥有10名武将', of: 10, panelID: Panel.HEROES, item: ITEM_YINGHUN, count: 500, done: heroes },
      { desc: '通关征战第1关', of: 1, panelID: Panel.CAMPAIGN, item: ITEM_GOLD, count: 50_000, done: stages },
      {
        desc: '战力达到10万',
        of: 100_000,
        panelID: Panel.SMITHY,
        item: ITEM_JINJIEGUO,
        count: 30,
        done: (player) => role(player).zhandouli,
      },
    ],
  },
  {
    rewards: { [ITEM_ZUANSHI]: 300, [ITEM_ZHAOJINLIN]: 2 },
    tasks: [
      { desc: '通关征战第5关', of: 5, panelID: Panel.CAMPAIGN, item: ITEM_ZUANSHI, count: 80, done: stages },
      { desc: '加入一个公会', of: 1, panelID: Panel.GUILD, item: ITEM_GOLD, count: 80_000, done: guilds },
      {
        desc: '主公等级达到40级',
        of: 40,
        panelID: Panel.CAMPAIGN,
        item: ITEM_YINGHUN,
        count: 900,
        done: (player) => role(player).lv,
      },
    ],
  },
];

const progress = state('chapters', () => ({ chapter: 0, taken: [] as number[] }));

switches('tasks', {
  chapter: {
    about: 'Everybody has done all main tasks of the chapter',
    run() {
      for (const player of playersHere()) {
        progress(player).taken = chapters[progress(player).chapter]?.tasks.map((_, i) => i) ?? [];
        sendChapter(player);
      }
    },
  },
});

function chapterOf(player: Player) {
  const { chapter, taken } = progress(player);
  const now = chapters[chapter];
  const tasks = (now?.tasks ?? []).map(({ desc, of, panelID, item, count, done }, taskId) => {
    const nowCnt = Math.min(of, done(player));
    const state = taken.includes(taskId) ? 2 : Number(nowCnt >= of);
    return { taskId, desc, nowCnt, maxCnt: of, state, panelID, item: itemInfo(item, count) };
  });
  return { rewards: listOf(now?.rewards ?? {}), finishCnt: taken.length, maxCnt: tasks.length, tasks };
}

function hasNews(player: Player) {
  const { tasks, finishCnt, maxCnt } = chapterOf(player);
  return tasks.some(({ state }) => state === 1) || (tasks.length > 0 && finishCnt >= maxCnt);
}

/** Whether clients show a dot. */
const shown = new WeakMap<Player, boolean>();

function sendIcon(player: Player) {
  const isRed = hasNews(player);
  shown.set(player, isRed);
  player.send.GC_MAINTASK_ICON({ isOpen: Number(chapterOf(player).tasks.length > 0), isRed: Number(isRed) });
}

function sendChapter(player: Player) {
  const chapter = chapterOf(player);
  sendIcon(player);
  if (chapter.tasks.length) player.send.GC_MAINTASK_QUERY({ chapter });
}
greet(sendChapter);

function tellNews(player: Player) {
  if (shown.has(player) && shown.get(player) !== hasNews(player)) sendIcon(player);
}
whenDone(tellNews);
whenGrown(tellNews);

answer({
  CG_MAINTASK_QUERY: sendChapter,
  CG_MAINTASK_SUB_GET(player, taskId) {
    const task = chapterOf(player).tasks[taskId];
    if (task?.state !== 1) return player.refuse('任务尚未完成');
    progress(player).taken.push(taskId);
    reward(player, { [task.item.id!]: task.item.cnt! });
    sendChapter(player);
  },
  CG_MAINTASK_GET(player) {
    const mine = progress(player);
    const { finishCnt, maxCnt, tasks } = chapterOf(player);
    if (!tasks.length || finishCnt < maxCnt) return player.refuse('任务尚未完成');
    reward(player, chapters[mine.chapter].rewards);
    Object.assign(mine, { chapter: mine.chapter + 1, taken: [] });
    sendChapter(player);
  },
});
