// What a new player is shown, in which order.

import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import { campaign, FIRST_GEAR } from '../campaign';
import { FIRST_HERO } from '../draws/pools';
import { WISHING_COIN } from '../draws/wishes';
import { heroBag } from '../heroes';
import { Deed, deeds, type Goods, type Player, role } from '../kit';
import { pets } from '../pets/kept';
import { hasName } from '../profile/naming';
import { floorOf, sky } from '../towers/climb';

export interface Step {
  /** For those that clients know by their number. */
  id?: number;
  /** What the client does, and with what. */
  behavior: readonly [name: string, argument: unknown];
  /** The panel in which it happens has to be there. */
  on?: Panel;
  says?: string;
  /** The words stand at the bottom of the screen, not beside what is shown. */
  isTalk?: boolean;
  /** What has to come of it. If it has not, the player is shown it once more, from so many steps before. */
  done?(player: Player): boolean;
  back?: number;
  /** What the player is given for it. */
  gives?: Goods;
}

/** Each begins in the city, wherever the player has come to before. */
export interface Lesson {
  /** It waits until this is so. */
  isDue?(player: Player): boolean;
  /** There is nothing in it any more that the player has not done. Without this, it is enough to have begun. */
  isOver?(player: Player): boolean;
  steps: readonly Step[];
}

const hand = (panel: Panel, control: string, says?: string, more: Partial<Step> = {}): Step => ({
  behavior: ['showHand', [panel, control]],
  on: panel,
  says,
  ...more,
});
const talk = (says: string): Step => ({ behavior: ['showTalk', 0], says, isTalk: true });
const toCity = hand(Panel.MENU, 'btnCity');
const toBuilding = (building: System, says?: string): Step => ({
  behavior: ['cityHand', building],
  on: Panel.MAIN_SCREEN,
  says,
});

const hasHero = (player: Player) => heroBag(player).owned.some(({ id }) => id === FIRST_HERO);
const hasWon = (stage: number) => (player: Player) => campaign(player).stage > stage;
const hasClimbed = (player: Player) => floorOf(player, sky) > 1;
const isTrained = (player: Player) => heroBag(player).owned.some(({ lv }) => lv > 1);
const isArmed = (player: Player) => heroBag(player).owned.some(({ worn }) => worn);
const isForged = (player: Player) => heroBag(player).owned.some(({ strengthened }) => strengthened);
const hasBeast = (player: Player) => Object.keys(pets(player).awake).length > 0;
const hasArmy = (player: Player) => deeds(player, Deed.DRAW) > 10;

/** From the city into a won fight. */
const battle = (stage: number, says: string, ...lineup: readonly Step[]): readonly Step[] => [
  hand(Panel.MENU, 'btnZhengZhan', says),
  hand(Panel.CAMPAIGN, 'btnFightBoss'),
  ...lineup,
  hand(Panel.LINEUP, 'btnFight', '', { done: hasWon(stage), back: 2 + lineup.length }),
  hand(Panel.BATTLE_END, 'btnOK'),
];

/** From the city to the first hero, and back when something was done to him. */
const withFirstHero = (says: string, step: Step): readonly Step[] => [
  hand(Panel.MENU, 'btnHero', says),
  { behavior: ['heroBag', FIRST_HERO], on: Panel.HEROES },
  step,
  hand(Panel.HERO, 'btnBack'),
];

/** Something has opened with a level: the player reads what it is, by the number of its picture, and is led there. */
const opening = (lv: number, icon: number, says: string, ...steps: readonly Step[]): Lesson => ({
  isDue: (player) => role(player).lv >= lv,
  steps: [{ behavior: ['openPanel', [Panel.SYSTEM_OPENED, icon]], says }, ...steps],
});

/** Something that is worth a look at this level. */
const visit = (lv: number, ...steps: readonly Step[]): Lesson => ({
  isDue: (player) => role(player).lv >= lv,
  steps,
});

/** While it runs, the building of the towers leads into the highest one at once. */
const INTO_SKY_TOWER = 332;

/** The first stage of the board game, which has just opened. */
export const firstBoard: readonly Step[] = [
  { behavior: ['shenMoMap', 1], on: Panel.SMALL_GAME, says: '一关一关，登上最高的城楼！' },
  { behavior: ['battleShenMo', [2, 0]], on: Panel.SMALL_GAME_BATTLE, says: '拖动武将，先挑战比他弱的敌人。' },
  { behavior: ['battleShenMo', [2, 1]], on: Panel.SMALL_GAME_BATTLE, says: '每胜一人，实力便长一分。' },
  hand(Panel.SMALL_GAME_END, 'btnOk'),
];

export const lessons: readonly Lesson[] = [
  { isOver: hasHero, steps: [{ behavior: ['guideLoading', 0] }] },
  { isOver: hasName, steps: [{ behavior: ['changeName', 0], on: Panel.MAIN_SCREEN, done: hasName }] },
  {
    isOver: hasHero,
    steps: [
      talk('主公，您终于来了！黄巾四起，百姓正盼着有人挺身而出。'),
      toBuilding(System.RECRUITING, '乱世用人之际，先去招将台看看。'),
      hand(Panel.RECRUITING, 'one', '第一次招将不花一文钱。', { done: hasHero }),
      { behavior: ['callHeroEffect', 0] },
      hand(Panel.RECRUITING, 'btnBack'),
    ],
  },
  {
    isOver: hasWon(1),
    steps: battle(1, '猛将在手，该出征了！', {
      behavior: ['fightHero', FIRST_HERO],
      on: Panel.LINEUP,
      says: '点一下，让关羽上阵。',
    }),
  },
  {
    isOver: isTrained,
    steps: withFirstHero(
      '旗开得胜！武将也该变强了。',
      hand(Panel.HERO_TRAINING, 'btnUp', '用英魂和银两给关羽升级。', { done: isTrained, back: 2 }),
    ),
  },
  { isOver: hasWon(2), steps: battle(2, '再战一场！') },
  {
    // Nobody goes without the gift.
    isOver: () => false,
    steps: [
      talk('两战两捷，四方豪杰都想投奔主公！'),
      { behavior: ['openPanel', [Panel.GUIDE_GIFT]] },
      hand(Panel.GUIDE_GIFT, 'btnGet', '', {
        gives: { [ItemConst.ITEM_ZHAOJINLIN]: 10 },
      }),
    ],
  },
  {
    isOver: hasArmy,
    steps: [
      toCity,
      toBuilding(System.RECRUITING, '十连招将，必有五星武将！'),
      hand(Panel.RECRUITING, 'ten', '', { done: hasArmy }),
      { behavior: ['callHeroEffect', 0] },
      hand(Panel.RECRUITING, 'btnBack'),
    ],
  },
  {
    isOver: hasWon(3),
    steps: battle(3, '兵强马壮，再去会会黄巾军！', hand(Panel.LINEUP, 'btnOneKey', '一键上阵，最强的六人就站好了。')),
  },
  { steps: [talk('将士们会一直替您征战，宝箱满了记得来取。接下来的天下就交给主公了！')] },
  opening(3, 3, '每日任务已开启，完成任务可领取丰厚奖励。', {
    behavior: ['mainTask', [Panel.MAIN_SCREEN, 'btnTask']],
    on: Panel.MAIN_SCREEN,
  }),
  {
    isDue: hasWon(FIRST_GEAR),
    isOver: isArmed,
    steps: withFirstHero(
      '缴获了兵器和甲胄，快给关羽换上！',
      hand(Panel.HERO, 'btnPut', '一键穿戴，挑的总是最好的。', { done: isArmed, back: 2 }),
    ),
  },
  {
    isDue: (player) => role(player).lv >= 6 && isArmed(player),
    isOver: isForged,
    steps: [
      toCity,
      toBuilding(System.SMITHY, '铁匠铺开张了！好兵器要千锤百炼。'),
      hand(Panel.SMITHY, 'btnTab.item1'),
      hand(Panel.SMITHY, 'btnAutoStrength', '用矿石强化装备。', { done: isForged, back: 1 }),
      hand(Panel.SMITHY, 'btnReturn'),
    ],
  },
  visit(
    7,
    toCity,
    hand(Panel.MAIN_SCREEN, 'btnFriend', '有人慕名而来，想与主公结交！'),
    hand(Panel.FRIENDS, 'tab.item2'),
    hand(Panel.FRIENDS, 'btnAllAdd'),
    hand(Panel.FRIENDS, 'tab.item0', '结交几位好友，互赠礼物。'),
  ),
  visit(8, toCity, hand(Panel.MAIN_SCREEN, 'btnRank', '看看谁是天下第一！')),
  {
    isDue: (player) => role(player).lv >= 9,
    isOver: hasBeast,
    steps: [
      talk('天降祥瑞，城中落下一枚仙灵蛋！'),
      { behavior: ['openPanel', [Panel.PET_HATCHING]] },
      hand(Panel.PET_HATCHING, 'btnGuide'),
      hand(Panel.PET_HATCHING, 'btnClose', '', { done: hasBeast }),
      talk('能量一满，它就会为您出战。'),
    ],
  },
  opening(
    10,
    2,
    '与各路主公一较高下，名次越高，奖励越多。',
    toCity,
    toBuilding(System.ARENA),
    hand(Panel.ARENA, 'btnQy'),
    hand(Panel.LEAGUE, 'btnCombat', '挑个旗鼓相当的对手！'),
  ),
  visit(11, toCity, toBuilding(System.SHOP, '杂货铺每天都有便宜货。')),
  opening(12, 5, '揭下悬赏榜，派武将外出寻宝。', toCity, toBuilding(System.BOUNTIES)),
  visit(13, toCity, toBuilding(System.EXCHANGE_SHOP, '四处赢来的信物，在这里都能换宝物。')),
  visit(
    14,
    { ...toCity, gives: { [WISHING_COIN]: 2 } },
    toBuilding(System.WISHING_POOL, '许愿池开放了，投一枚试试手气。'),
  ),
  {
    ...opening(
      15,
      4,
      '步步登高，每过一层都有厚礼。',
      toCity,
      {
        id: INTO_SKY_TOWER,
        behavior: ['cityHand', System.TOWERS],
        on: Panel.MAIN_SCREEN,
        says: '通天塔开门了，去看看第一层是谁在把守。',
      },
      { behavior: ['tongTian', 0], on: Panel.ILLUSION_TOWER, says: '点一下守将，向他挑战！' },
      hand(Panel.LINEUP, 'btnFight', '', { done: hasClimbed, back: 2 }),
      hand(Panel.BATTLE_END, 'btnOK', '每上一层，都有厚礼。'),
    ),
    isOver: hasClimbed,
  },
  opening(16, 6, '加入公会，与同伴并肩作战。', hand(Panel.MENU, 'btnFamily')),
  visit(17, hand(Panel.MENU, 'btnHero', '名将齐聚一阵，另有重赏。'), hand(Panel.HEROES, 'btnRecommend')),
  opening(
    18,
    8,
    '封地里的作坊日夜产出。',
    toCity,
    toBuilding(System.FIEF),
    hand(Panel.FIEF, 'fields0.ground', '先开一座作坊，日后常来收取。'),
  ),
  visit(
    19,
    hand(Panel.MENU, 'btnHero', '结识的武将都记在图鉴里，有赏可领！'),
    hand(Panel.HEROES, 'tabs.item1'),
    hand(Panel.HEROES, 'btnGetAll'),
  ),
  opening(20, 9, '副本里有银两、进阶果和武将。', hand(Panel.MENU, 'btnCopy')),
  visit(22, toCity, toBuilding(System.HERO_PROMOTION, '同名武将可以合而为一，更上一层楼。')),
  opening(40, 7, '登台拜将，请来传说中的英雄。'),
];
