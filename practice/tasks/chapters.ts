// The main tasks, chapter by chapter.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { campaign } from '../campaign';
import { guildOf } from '../guild/guild';
import { heroBag } from '../heroes';
import { levelAt, PLACES } from '../heroes/strengthening';
import {
  answer,
  Deed,
  deeds,
  follow,
  type Goods,
  greet,
  isNewcomer,
  itemInfo,
  type Player,
  playersHere,
  reward,
  role,
  state,
  switches,
} from '../kit';
import { listOf } from '../role';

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
interface Chapter {
  rewards: Goods;
  /**
   * A task is known by its position here, which is what gets stored as taken.
   */
  tasks: readonly Task[];
}
const leagueFights = (player: Player) => deeds(player, Deed.FIGHT, Combat.LEAGUE);
/**
 * Being at stage 14 counts as 13 cleared.
 */
const stages = (player: Player) => campaign(player).stage - 1;
const heroes = (player: Player) => heroBag(player).owned.length;
/**
 * Either 1 or 0, so its task asks for 1.
 */
const guilds = (player: Player) => Number(!!guildOf(player).uuid);
const level = (player: Player) => role(player).lv;
const power = (player: Player) => role(player).zhandouli;
const signIns = (player: Player) => deeds(player, Deed.GUILD_SIGN_IN);
const bestLevel = (player: Player) => Math.max(...heroBag(player).owned.map(({ lv }) => lv));
/**
 * The most places filled by one hero; what several wear isn't added up.
 */
const armed = (player: Player) =>
  Math.max(...heroBag(player).owned.map(({ worn = {} }) => PLACES.filter((place) => worn[place]).length));
/**
 * The best level among the heroes, in the first place alone.
 */
const forged = (player: Player) => Math.max(...heroBag(player).owned.map((hero) => levelAt(hero, PLACES[0])));

const task = (desc: string, done: Task['done'], of: number, panelID: number, item: number, count: number): Task => ({
  desc,
  done,
  of,
  panelID,
  item,
  count,
});

/** They lead new players from one place to the next. */
const firstChapters: readonly Chapter[] = [
  {
    rewards: { [ITEM_ZUANSHI]: 100, [ITEM_ZHAOJINLIN]: 2 },
    tasks: [
      task('通关征战第4关', stages, 4, Panel.CAMPAIGN, ITEM_GOLD, 5000),
      task('拥有10名武将', heroes, 10, Panel.RECRUITING, ITEM_YINGHUN, 400),
      task('一名武将达到5级', bestLevel, 5, Panel.HEROES, ITEM_YINGHUN, 300),
    ],
  },
  {
    rewards: { [ITEM_ZUANSHI]: 100, [ITEM_ZHAOJINLIN]: 3 },
    tasks: [
      task('通关征战第8关', stages, 8, Panel.CAMPAIGN, ITEM_GOLD, 10_000),
      task('一名武将穿戴4件装备', armed, 4, Panel.HEROES, ITEM_YINGHUN, 500),
      task('武器强化到3级', forged, 3, Panel.STRENGTHENING, ITEM_GOLD, 10_000),
      task('主公等级达到8级', level, 8, Panel.CAMPAIGN, ITEM_YINGHUN, 500),
    ],
  },
  {
    rewards: { [ITEM_ZUANSHI]: 150, [ITEM_ZHAOJINLIN]: 3 },
    tasks: [
      task('通关征战第13关', stages, 13, Panel.CAMPAIGN, ITEM_GOLD, 20_000),
      task('在群英联赛中挑战1次', leagueFights, 1, Panel.ARENA, ITEM_YINGHUN, 800),
      task('一名武将达到12级', bestLevel, 12, Panel.HEROES, ITEM_YINGHUN, 800),
    ],
  },
  {
    rewards: { [ITEM_ZUANSHI]: 200, [ITEM_ZHAOJINLIN]: 5 },
    tasks: [
      task('通关征战第20关', stages, 20, Panel.CAMPAIGN, ITEM_GOLD, 30_000),
      task('加入一个公会', guilds, 1, Panel.GUILD, ITEM_YINGHUN, 1000),
      task('主公等级达到18级', level, 18, Panel.CAMPAIGN, ITEM_JINJIEGUO, 20),
    ],
  },
];

/**
 * Progress is stored as a position in this list, so the order must stay. The four for new players
 * come first.
 */
const chapters: readonly Chapter[] = [
  ...firstChapters,
  {
    rewards: { [ITEM_ZUANSHI]: 200, [ITEM_ZHAOJINLIN]: 1, [ITEM_GOLD]: 100_000 },
    tasks: [
      task('主公等级达到20级', level, 20, Panel.CAMPAIGN, ITEM_ZUANSHI, 50),
      task('拥有30名武将', heroes, 30, Panel.RECRUITING, ITEM_YINGHUN, 1500),
      task('通关征战第30关', stages, 30, Panel.CAMPAIGN, ITEM_GOLD, 50_000),
      task('战力达到10万', power, 100_000, Panel.SMITHY, ITEM_JINJIEGUO, 30),
    ],
  },
  {
    rewards: {
      [ITEM_ZUANSHI]: 300,
      [ITEM_ZHAOJINLIN]: 2,
      [ITEM_GOLD]: 200_000,
      [ITEM_YINGHUN]: 5000,
    },
    tasks: [
      task('通关征战第40关', stages, 40, Panel.CAMPAIGN, ITEM_ZUANSHI, 80),
      task('在公会中签到3次', signIns, 3, Panel.GUILD, ITEM_GOLD, 80_000),
      task('主公等级达到40级', level, 40, Panel.CAMPAIGN, ITEM_YINGHUN, 900),
    ],
  },
];

/**
 * Newcomers start at 0. Others start at 4, the first chapter after those that lead new players.
 * taken holds positions of tasks in the present chapter, so it has no meaning in another.
 */
const progress = state('chapters', (player) => ({
  chapter: isNewcomer(player) ? 0 : firstChapters.length,
  taken: [] as number[],
}));

switches('tasks', {
  chapter: {
    about: 'Everybody has done all main tasks of the chapter',
    run() {
      for (const player of playersHere()) {
        // Marks the tasks as taken without paying their goods; the reward of the chapter is still
        // to be fetched. Whoever is past the last chapter gets an empty list.
        progress(player).taken = chapters[progress(player).chapter]?.tasks.map((_, i) => i) ?? [];
        sendChapter(player);
      }
    },
  },
});

/**
 * Builds what the client sees from the stored progress and the present counts. State is 0 for
 * unfinished, 1 for ready, 2 for taken. Past the last chapter there is no entry, which gives no
 * tasks and no rewards instead of an error.
 */
function chapterOf(player: Player) {
  const { chapter, taken } = progress(player);
  const now = chapters[chapter];
  const tasks = (now?.tasks ?? []).map(({ desc, of, panelID, item, count, done }, taskId) => {
    // The stages cleared are a total that doesn't start anew with a chapter: with 13 cleared, the
    // task for 8 is ready at once, shown as 8 of 8.
    const nowCnt = Math.min(of, done(player));
    const state = taken.includes(taskId) ? 2 : Number(nowCnt >= of);
    return { taskId, desc, nowCnt, maxCnt: of, state, panelID, item: itemInfo(item, count) };
  });
  // finishCnt is the length of taken, so a task may be in there just once.
  return { rewards: listOf(now?.rewards ?? {}), finishCnt: taken.length, maxCnt: tasks.length, tasks };
}

/**
 * News is a task to collect, or a chapter whose tasks are all collected. The check for length
 * matters past the last chapter, where 0 >= 0 would otherwise keep the icon red.
 */
function hasNews(player: Player) {
  const { tasks, finishCnt, maxCnt } = chapterOf(player);
  return tasks.some(({ state }) => state === 1) || (tasks.length > 0 && finishCnt >= maxCnt);
}

/**
 * isOpen falls to 0 once the last chapter is through, as there are no tasks then.
 */
const iconOf = (player: Player) => ({
  isOpen: Number(chapterOf(player).tasks.length > 0),
  isRed: Number(hasNews(player)),
});
follow(iconOf, (player, icon) => player.send.GC_MAINTASK_ICON(icon));

function sendChapter(player: Player) {
  const chapter = chapterOf(player);
  if (chapter.tasks.length) player.send.GC_MAINTASK_QUERY({ chapter });
}
greet(sendChapter);

answer({
  CG_MAINTASK_QUERY: sendChapter,
  CG_MAINTASK_SUB_GET(player, taskId) {
    const task = chapterOf(player).tasks[taskId];
    // State 1 alone passes, so an unknown task or a second try is refused, and taken gets no
    // duplicates from here.
    if (task?.state !== 1) return player.refuse('任务尚未完成');
    progress(player).taken.push(taskId);
    reward(player, { [task.item.id!]: task.item.cnt! });
    sendChapter(player);
  },
  CG_MAINTASK_GET(player) {
    const mine = progress(player);
    const { finishCnt, maxCnt, tasks } = chapterOf(player);
    // Reaching the aims isn't enough: finishCnt counts tasks marked as taken. The check for length
    // refuses players past the last chapter, who have no rewards to read below.
    if (!tasks.length || finishCnt < maxCnt) return player.refuse('任务尚未完成');
    // Has to come before the chapter moves on, or the rewards of the next would be paid.
    reward(player, chapters[mine.chapter].rewards);
    // Both change together, since positions left in taken would mark tasks of the new chapter.
    Object.assign(mine, { chapter: mine.chapter + 1, taken: [] });
    sendChapter(player);
  },
});
