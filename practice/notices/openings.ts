// What opens when: from here the city's locks, the announcements and the guide's lessons have it.
import { type Announcement, announcements } from '../../src/data/announcements';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import type { LevelUpInfo } from '../../src/net/records';
import { iconId } from '../events/iconIds';
import type { Given } from '../frame/wire';
import { hand, type Step, talk, toBuilding, toCity, toHeroes } from '../guide/steps';

export interface Opening {
  lv: number;
  /** Of the server, from 1. */
  day?: number;
  /** Of the campaign, to be won before. */
  stage?: number;
  /** What is closed until then: a system, or a place that is none. */
  system?: System;
  panel?: Panel;
  /** By the number of its picture. What has none is only worth a look. */
  news?: Announcement;
  about?: string;
  /** How the player is led there. Steps that can be tried again end when he has done what they are about. */
  way: readonly Step[];
}

/** While it runs, the building of the towers leads into the highest one at once. */
const INTO_SKY_TOWER = 332;
const toDungeons = [hand(Panel.MENU, 'btnCopy')];
const toContests = toBuilding(System.ARENA);
const toEvent = (panel: Panel, says?: string): readonly Step[] => [
  toCity,
  { behavior: ['yunyingIcon', iconId(panel)], on: Panel.MAIN_SCREEN, says },
];
const toGuild = [hand(Panel.MENU, 'btnFamily')];
const toTasks: Step = {
  behavior: ['mainTask', [Panel.MAIN_SCREEN, 'btnTask']],
  on: Panel.MAIN_SCREEN,
};

const toClassics = (says?: string) => [hand(Panel.MENU, 'btnZhengZhan', says), hand(Panel.CAMPAIGN, 'btnCave')];

/** By their levels. Each level has its own, as long as there is something left; the last ones are further apart. */
export const openings: readonly Opening[] = [
  { lv: 3, system: System.DAILY_TASKS, news: 3, about: '每日都有新任务，完成即可领取丰厚奖励。', way: [toTasks] },
  {
    lv: 6,
    system: System.SMITHY,
    way: [
      ...toBuilding(System.SMITHY, '铁匠铺开张了！好兵器要千锤百炼。'),
      hand(Panel.SMITHY, 'btnTab.item1'),
      hand(Panel.SMITHY, 'btnAutoStrength', '用矿石强化装备。', { back: 1 }),
      hand(Panel.SMITHY, 'btnReturn'),
    ],
  },
  {
    lv: 7,
    system: System.FRIENDS,
    way: [
      toCity,
      hand(Panel.MAIN_SCREEN, 'btnFriend', '有人慕名而来，想与主公结交！'),
      hand(Panel.FRIENDS, 'tab.item2'),
      hand(Panel.FRIENDS, 'btnAllAdd'),
      hand(Panel.FRIENDS, 'tab.item0', '结交几位好友，互赠礼物。'),
    ],
  },
  { lv: 8, system: System.RANKINGS, way: [toCity, hand(Panel.MAIN_SCREEN, 'btnRank', '看看谁是天下第一！')] },
  {
    lv: 9,
    system: System.PETS,
    way: [
      talk('天降祥瑞，城中落下一枚仙灵蛋！'),
      { behavior: ['openPanel', [Panel.PET_HATCHING]] },
      hand(Panel.PET_HATCHING, 'btnGuide'),
      hand(Panel.PET_HATCHING, 'btnClose', '', { back: 1 }),
      talk('能量一满，它就会为您出战。'),
    ],
  },
  {
    lv: 10,
    system: System.ARENA,
    news: 2,
    about: '与各路主公一较高下，名次越高，奖励越多。',
    way: [
      ...toBuilding(System.ARENA),
      hand(Panel.ARENA, 'btnQy'),
      hand(Panel.LEAGUE, 'btnCombat', '挑个旗鼓相当的对手！'),
    ],
  },
  {
    lv: 10,
    stage: 15,
    panel: Panel.CAVE,
    news: 36,
    about: '听老兵讲过的旧事，如今可以亲身走一遭。',
    way: toClassics(),
  },
  { lv: 11, system: System.ACHIEVEMENTS, news: 11, about: '主公的功业，一件件都记在这里。', way: [toTasks] },
  {
    lv: 12,
    system: System.BOUNTIES,
    news: 5,
    about: '揭下悬赏榜，派武将外出寻宝。',
    way: toBuilding(System.BOUNTIES),
  },
  { lv: 13, system: System.EXCHANGE_SHOP, way: toBuilding(System.EXCHANGE_SHOP, '四处赢来的信物，在这里都能换宝物。') },
  {
    lv: 14,
    system: System.WISHING_POOL,
    way: toBuilding(System.WISHING_POOL, '许愿池开放了，投一枚试试手气。'),
  },
  {
    lv: 15,
    system: System.TOWERS,
    news: 4,
    about: '步步登高，每过一层都有厚礼。',
    way: [
      toCity,
      {
        id: INTO_SKY_TOWER,
        behavior: ['cityHand', System.TOWERS],
        on: Panel.MAIN_SCREEN,
        says: '通天塔开门了，去看看第一层是谁在把守。',
      },
      { behavior: ['tongTian', 0], on: Panel.ILLUSION_TOWER, says: '点一下守将，向他挑战！' },
      hand(Panel.LINEUP, 'btnFight', '', { back: 2 }),
      hand(Panel.BATTLE_END, 'btnOK', '每上一层，都有厚礼。'),
    ],
  },
  { lv: 16, system: System.GUILD, news: 6, about: '加入公会，与同伴并肩作战。', way: toGuild },
  { lv: 17, way: [toHeroes('名将齐聚一阵，另有重赏。'), hand(Panel.HEROES, 'btnRecommend')] },
  {
    lv: 18,
    system: System.FIEF,
    news: 8,
    about: '封地里的作坊日夜产出。',
    way: [...toBuilding(System.FIEF), hand(Panel.FIEF, 'fields0.ground', '先开一座作坊，日后常来收取。')],
  },
  { lv: 19, way: toBuilding(System.SHOP, '杂货铺每天都有便宜货。') },
  { lv: 20, system: System.DUNGEONS, news: 9, about: '副本里有银两、进阶果和武将。', way: toDungeons },
  { lv: 21, system: System.WEEKLY_TASKS, news: 29, about: '一周之内慢慢完成，奖励更加丰厚。', way: [toTasks] },
  {
    lv: 22,
    system: System.HERO_PROMOTION,
    news: 10,
    about: '同名武将可以合而为一，更上一层楼。',
    way: toBuilding(System.HERO_PROMOTION),
  },
  {
    lv: 23,
    way: [
      toHeroes('结识的武将都记在图鉴里，有赏可领！'),
      hand(Panel.HEROES, 'tabs.item1'),
      hand(Panel.HEROES, 'btnGetAll'),
    ],
  },
  {
    lv: 24,
    system: System.FRIEND_BOSS,
    news: 12,
    about: '搜索山野里的妖王，请好友一同讨伐。',
    way: [toCity, hand(Panel.MAIN_SCREEN, 'btnFriend')],
  },
  { lv: 25, panel: Panel.WEEKLY_DUNGEON, news: 13, about: '七座星宫，七位魔将，每周一次的试炼。', way: toDungeons },
  {
    lv: 26,
    system: System.TRIAL_TOWER,
    news: 14,
    about: '每层三颗星，攒下的信物可换珍宝。',
    way: [...toBuilding(System.TOWERS), hand(Panel.TOWERS, 'btnShilian')],
  },
  { lv: 26, stage: 45, panel: Panel.CAVE, way: toClassics('关前战鼓声声，那杯酒还温着。') },
  {
    lv: 27,
    panel: Panel.FOG_WAR,
    news: 30,
    about: '人人武将相同，胜负全看谁会挑人。',
    way: toEvent(Panel.FOG_WAR),
  },
  { lv: 28, panel: Panel.FISHING, news: 15, about: '每日傍晚开竿，钓得越多，奖励越好。', way: toContests },
  {
    lv: 29,
    system: System.BANK,
    news: 16,
    about: '三国的钱券时贱时贵，低买高卖便是生财之道。',
    way: toBuilding(System.SHOP),
  },
  { lv: 30, panel: Panel.GRAIN_TRANSPORT, news: 33, about: '押粮上路，也可以半路劫别人的船。', way: toContests },
  {
    lv: 30,
    day: 5,
    system: System.DIVINE_WEAPONS,
    news: 27,
    about: '十件上古神兵，等待配得上它们的武将。',
    way: toBuilding(System.DIVINE_WEAPONS),
  },
  { lv: 31, system: System.DRILL, news: 17, about: '十五道关卡，女神助战，一路斩过去。', way: toDungeons },
  { lv: 32, panel: Panel.RECHARGE_EVENTS, way: toEvent(Panel.RECHARGE_EVENTS, '城里又添了一份厚礼，主公去看看。') },
  {
    lv: 33,
    panel: Panel.BATTLEFIELD,
    news: 31,
    about: '三张战场，步步为营，与全服主公比战功。',
    way: toEvent(Panel.BATTLEFIELD),
  },
  { lv: 34, panel: Panel.LORD_TRIAL, news: 34, about: '三支队伍轮番上阵，考的是家底。', way: toContests },
  { lv: 35, system: System.PRISON, news: 20, about: '单人独骑，杀出重围。', way: toDungeons },
  {
    lv: 35,
    day: 7,
    system: System.HALL_OF_HEROES,
    news: 28,
    about: '为名将塑像，祭拜英灵，全军都受庇佑。',
    way: toBuilding(System.HALL_OF_HEROES),
  },
  { lv: 36, system: System.WORLD_WAR, news: 21, about: '全服并肩，共讨国贼。', way: toDungeons },
  { lv: 37, panel: Panel.MONTHLY_EVENTS, way: toEvent(Panel.MONTHLY_EVENTS, '城里这个月有新的热闹，主公去瞧瞧。') },
  {
    lv: 38,
    day: 3,
    system: System.THRONES,
    news: 26,
    about: '夺下王座，头顶王者称号。',
    way: toContests,
  },
  {
    lv: 38,
    panel: Panel.KING_WAR,
    news: 32,
    about: '一阶一阶打上去，巅峰只容得下一人。',
    way: toEvent(Panel.KING_WAR),
  },
  {
    lv: 39,
    system: System.ORIGIN_SUMMONS,
    news: 7,
    about: '登台拜将，请来传说中的英雄。',
    way: toBuilding(System.ORIGIN_SUMMONS),
  },
  { lv: 40, panel: Panel.OWN_SHOP, way: toEvent(Panel.OWN_SHOP, '城里来了一位商人，专做主公的生意。') },
  { lv: 41, panel: Panel.DRAGON_LAIR, news: 35, about: '占住龙脉，与公会同伴一同守到开奖。', way: toContests },
  {
    lv: 42,
    system: System.TEAM_ARENA,
    news: 22,
    about: '三人成队，与天下豪杰会猎。',
    way: toContests,
  },
  { lv: 43, panel: Panel.DAY_GIFTS, way: toEvent(Panel.DAY_GIFTS, '连来七日，便有神将相随。') },
  { lv: 44, system: System.GUILD_TECHNOLOGIES, news: 23, about: '同心钻研，公会上下人人受益。', way: toGuild },
  {
    lv: 45,
    way: [...toBuilding(System.SMITHY, '宝石嵌进兵器，武将更添光彩。'), hand(Panel.SMITHY, 'btnTab.item2')],
  },
  { lv: 46, panel: Panel.FUNDS, way: toEvent(Panel.FUNDS, '今日存下一份，日后取回数倍。') },
  {
    lv: 47,
    way: [
      ...toBuilding(System.HERO_PROMOTION, '用不上的武将可以在这里遣散，留下将魂。'),
      hand(Panel.HERO_PROMOTION, 'tab.item2'),
    ],
  },
  { lv: 48, stage: 135, panel: Panel.CAVE, way: toClassics('虎牢关前，三英战吕布，主公可愿亲历？') },
  { lv: 49, system: System.RUNE_REFINING, news: 24, about: '天龙符可以精炼，威力更胜从前。', way: [] },
  {
    lv: 50,
    system: System.ADVANCED_WISHING,
    news: 18,
    about: '池水更深，愿望更大，五星武将也会浮出水面。',
    way: toBuilding(System.WISHING_POOL),
  },
  { lv: 51, way: toBuilding(System.EXCHANGE_SHOP, '攒下的将魂，可以在这里请来名将。') },
  { lv: 52, system: System.TACTICS, news: 25, about: '武将可以领悟战法，越战越精。', way: [] },
  { lv: 53, panel: Panel.THEME_TOKEN, way: toEvent(Panel.THEME_TOKEN, '风云际会，一份盛典直到月末。') },
  { lv: 54, system: System.PENDANTS, news: 19, about: '十星武将可以佩玉，一身宝气。', way: toBuilding(System.SMITHY) },
  { lv: 55, way: toBuilding(System.ORIGIN_SUMMONS, '圣灵符能把武将换成同阵营的另一位。') },
  { lv: 56, way: [hand(Panel.MENU, 'btnPet', '神仙也要常常喂养，越喂越强。')] },
  { lv: 57, panel: Panel.TIMED_RECHARGE, way: toEvent(Panel.TIMED_RECHARGE, '几样好东西只卖三天，主公看看？') },
  { lv: 59, way: toBuilding(System.SMITHY, '旧兵甲别丢，三件能合成一件更好的。') },
  {
    lv: 61,
    way: [
      ...toBuilding(System.HERO_PROMOTION, '六星以上的武将可以回退，用过的材料尽数归还。'),
      hand(Panel.HERO_PROMOTION, 'tab.item1'),
    ],
  },
];

/** Events that are there from the first day come one by one as well. */
const events: Partial<Record<number, number>> = {
  [Panel.WELFARE]: 1,
  [Panel.LOGIN_GIFTS]: 3,
  [Panel.SEVEN_DAY_TARGETS]: 5,
  [Panel.DRAW_BONUS]: 7,
  [Panel.KING_ROAD]: 11,
  [Panel.PRIVILEGES]: 14,
  [Panel.EVENTS_300]: 18,
  [Panel.EVENTS_304]: 21,
  [Panel.THOUSAND_DRAWS]: 24,
  [Panel.PUSHED_GIFTS]: 29,
  [Panel.RV_WELFARE]: 32,
};
/** What comes with its day wants to see a level, too. */
const EXPERIENCED = 10;

const bySystem = new Map(openings.map((one) => [one.system, one]));
/** Others are open from the start. */
export const openingOf = (system: number) => bySystem.get(system as System);

const byPanel = new Map(openings.map((one) => [one.panel, one]));
/** From this level on a new player finds the way there. */
export const levelOf = (panel: number) => byPanel.get(panel as Panel)?.lv ?? events[panel] ?? EXPERIENCED;
/** The stages behind which one campaign of old after another opens. */
export const classicsFrom = openings.flatMap(({ panel, stage }) => (panel === Panel.CAVE && stage ? [stage] : []));

/** What a player of this level has to look forward to. */
export function comingAt(lv: number): Given<LevelUpInfo> {
  const next = openings.find((one) => one.news && !one.day && !one.stage && one.lv > lv);
  return next?.news
    ? { noticeLv: next.lv, dialog: next.news, dialogName: announcements[next.news], content: next.about }
    : {};
}
