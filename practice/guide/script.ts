// What a new player is shown, in which order.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import { campaign, FIRST_GEAR } from '../campaign';
import { idleTime } from '../campaign/stages';
import { FIRST_HERO } from '../draws/pools';
import { WISHING_COIN } from '../draws/wishes';
import { isInCity } from '../events/icons';
import { heroBag } from '../heroes';
import { Deed, deeds, type Goods, type Player, role } from '../kit';
import { serverDay } from '../notices';
import { type Opening, openings } from '../notices/openings';
import { pets } from '../pets/kept';
import { hasName } from '../profile/naming';
import { floorOf, sky } from '../towers/climb';
import { hand, type Step, talk, toBuilding, toHeroes } from './steps';

/** Each begins in the city, wherever the player has come to before. */
export interface Lesson {
  name: string;
  /** Of those that come with a level. */
  lv?: number;
  /** It waits until this is so, and others may come before it. */
  isDue?(player: Player): boolean;
  /** There is nothing in it any more that the player has not done. Without this, it is enough to have begun. */
  isOver?(player: Player): boolean;
  steps: readonly Step[];
}

const hasHero = (player: Player) => heroBag(player).owned.some(({ id }) => id === FIRST_HERO);
const hasWon = (stage: number) => (player: Player) => campaign(player).stage > stage;
const isTrained = (player: Player) => heroBag(player).owned.some(({ lv }) => lv > 1);
const isArmed = (player: Player) => heroBag(player).owned.some(({ worn }) => worn);
const hasArmy = (player: Player) => deeds(player, Deed.DRAW) > 10;
const PLACES = 6;
/** No place is empty while somebody could stand there. */
const isLineupFull = (player: Player) => {
  const { owned, lineup } = heroBag(player);
  return lineup.length >= Math.min(PLACES, owned.length);
};
const both = (one: (player: Player) => boolean, other: (player: Player) => boolean) => (player: Player) =>
  one(player) && other(player);

/** From the city into a won fight. */
const battle = (
  isWon: (player: Player) => boolean,
  says: string,
  ...lineup: readonly Step[]
): Omit<Lesson, 'name'> => ({
  isOver: isWon,
  steps: [
    hand(Panel.MENU, 'btnZhengZhan', says),
    hand(Panel.CAMPAIGN, 'btnFightBoss'),
    ...lineup,
    hand(Panel.LINEUP, 'btnFight', '', { done: isWon, back: 2 + lineup.length }),
    hand(Panel.BATTLE_END, 'btnOK'),
  ],
});
/** From the city to the first hero, and back when something was done to him. */
const withFirstHero = (says: string, step: Step): readonly Step[] => [
  toHeroes(says),
  { behavior: ['heroBag', FIRST_HERO], on: Panel.HEROES },
  step,
  hand(Panel.HERO, 'btnBack'),
];

/** The first stage of the board game, which has just opened. */
export const firstBoard: readonly Step[] = [
  { behavior: ['shenMoMap', 1], on: Panel.SMALL_GAME, says: '一关一关，登上最高的城楼！' },
  { behavior: ['battleShenMo', [2, 0]], on: Panel.SMALL_GAME_BATTLE, says: '拖动武将，先挑战比他弱的敌人。' },
  { behavior: ['battleShenMo', [2, 1]], on: Panel.SMALL_GAME_BATTLE, says: '每胜一人，实力便长一分。' },
  hand(Panel.SMALL_GAME_END, 'btnOk'),
];

const beginning: readonly Lesson[] = [
  { name: 'story', isOver: hasHero, steps: [{ behavior: ['guideLoading', 0] }] },
  {
    name: 'name',
    isOver: hasName,
    steps: [{ behavior: ['changeName', 0], on: Panel.MAIN_SCREEN, done: hasName }],
  },
  {
    name: 'first hero',
    isOver: hasHero,
    steps: [
      talk('主公，您终于来了！黄巾四起，百姓正盼着有人挺身而出。'),
      ...toBuilding(System.RECRUITING, '乱世用人之际，先去招将台看看。'),
      hand(Panel.RECRUITING, 'one', '第一次招将不花一文钱。', { done: hasHero }),
      { behavior: ['callHeroEffect', 0] },
      hand(Panel.RECRUITING, 'btnBack'),
    ],
  },
  {
    name: 'first fight',
    ...battle(hasWon(1), '猛将在手，该出征了！', {
      behavior: ['fightHero', FIRST_HERO],
      on: Panel.LINEUP,
      says: '点一下，让关羽上阵。',
    }),
  },
  {
    name: 'first level',
    isOver: isTrained,
    steps: withFirstHero(
      '旗开得胜！武将也该变强了。',
      hand(Panel.HERO_TRAINING, 'btnUp', '用英魂和银两给关羽升级。', { done: isTrained, back: 2 }),
    ),
  },
  { name: 'second fight', ...battle(hasWon(2), '再战一场！') },
  {
    // Nobody goes without the gift.
    name: 'gift',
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
    name: 'army',
    isOver: hasArmy,
    steps: [
      ...toBuilding(System.RECRUITING, '十连招将，必有五星武将！'),
      hand(Panel.RECRUITING, 'ten', '', { done: hasArmy }),
      { behavior: ['callHeroEffect', 0] },
      hand(Panel.RECRUITING, 'btnBack'),
    ],
  },
  {
    name: 'line-up',
    ...battle(
      both(hasWon(3), isLineupFull),
      '兵强马壮，再去会会黄巾军！',
      hand(Panel.LINEUP, 'btnOneKey', '一键上阵，最强的六人就站好了。'),
    ),
  },
  { name: 'income', steps: [talk('将士们会一直替您征战，宝箱满了记得来取。接下来的天下就交给主公了！')] },
];

/** What has to be so before somebody is led to what has opened, and what he may have found out himself. */
const about: Partial<Record<System, Pick<Lesson, 'isDue' | 'isOver'> & { gives?: Goods }>> = {
  [System.SMITHY]: {
    isDue: isArmed,
    isOver: (player) => heroBag(player).owned.some(({ strengthened }) => strengthened),
  },
  [System.PETS]: { isOver: (player) => Object.keys(pets(player).awake).length > 0 },
  [System.WISHING_POOL]: { gives: { [WISHING_COIN]: 2 } },
  [System.TOWERS]: { isOver: (player) => floorOf(player, sky) > 1 },
};

/** Something has opened: the player reads what it is, by the number of its picture, and is led there. */
function lessonOf({ lv, day = 1, stage = 0, system, panel, news, about: says, way }: Opening): Lesson {
  const { isDue, isOver, gives } = (system && about[system]) ?? {};
  const isEvent = way.some(({ behavior: [name] }) => name === 'yunyingIcon');
  const announced: readonly Step[] = news ? [{ behavior: ['openPanel', [Panel.SYSTEM_OPENED, news]], says }] : [];
  return {
    name: [lv, system ?? panel].join('/'),
    lv,
    isDue: (player) =>
      role(player).lv >= lv &&
      serverDay(player) >= day &&
      hasWon(stage)(player) &&
      // Nobody is led to an event that is over.
      (!isEvent || isInCity(player, panel!)) &&
      (isDue?.(player) ?? true),
    isOver,
    steps: [
      ...announced,
      ...way.map((step, i) => ({ ...step, ...(step.back && { done: isOver }), ...(!i && { gives }) })),
    ],
  };
}

/** Whoever has not opened the chest of the campaign by then does not know it. */
const LONG = 2700;

export const lessons: readonly Lesson[] = [
  ...beginning,
  {
    name: 'chest',
    isDue: (player) => idleTime(player) > LONG,
    isOver: (player) => campaign(player).since > role(player).createTime,
    steps: [
      hand(Panel.MENU, 'btnZhengZhan', '将士们打回来的东西，宝箱都快装不下了！'),
      hand(Panel.CAMPAIGN, 'baoxiangTx', '银两、英魂和经验，点一下全都归您。'),
    ],
  },
  {
    name: 'first gear',
    isDue: hasWon(FIRST_GEAR),
    isOver: isArmed,
    steps: withFirstHero(
      '缴获了兵器和甲胄，快给关羽换上！',
      hand(Panel.HERO, 'btnPut', '一键穿戴，挑的总是最好的。', { done: isArmed, back: 2 }),
    ),
  },
  ...openings.map(lessonOf),
];
