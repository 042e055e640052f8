// What a new player is shown, in which order.

import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import { campaign } from '../campaign';
import { FIRST_HERO } from '../draws/pools';
import { heroBag } from '../heroes';
import type { Goods, Player } from '../kit';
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
  /** It waits until the place has been announced that opens with this level. */
  after?: number;
  /** There is nothing in it any more that the player has not done. */
  isOver(player: Player): boolean;
  steps: readonly Step[];
}

const hand = (panel: Panel, control: string, says?: string, more: Partial<Step> = {}): Step => ({
  behavior: ['showHand', [panel, control]],
  on: panel,
  says,
  ...more,
});
const talk = (says: string): Step => ({ behavior: ['showTalk', 0], says, isTalk: true });

const hasHero = (player: Player) => heroBag(player).owned.some(({ id }) => id === FIRST_HERO);
const hasWon = (stage: number) => (player: Player) => campaign(player).stage > stage;
const hasClimbed = (player: Player) => floorOf(player, sky) > 1;
const isTrained = (player: Player) => heroBag(player).owned.some(({ lv }) => lv > 1);

const TOWERS_OPEN = 15;

/** Places that open with a level, and are worth an announcement: by the numbers of their pictures. */
export const openings: readonly { lv: number; icon: number; says: string }[] = [
  { lv: 3, icon: 3, says: '每日任务已开启，完成任务可领取丰厚奖励。' },
  { lv: 10, icon: 2, says: '与各路主公一较高下，名次越高，奖励越多。' },
  { lv: 12, icon: 5, says: '揭下悬赏榜，派武将外出寻宝。' },
  { lv: TOWERS_OPEN, icon: 4, says: '步步登高，每过一层都有厚礼。' },
  { lv: 16, icon: 6, says: '加入公会，与同伴并肩作战。' },
  { lv: 18, icon: 8, says: '封地里的作坊日夜产出。' },
  { lv: 20, icon: 9, says: '副本里有银两、进阶果和武将。' },
  { lv: 40, icon: 7, says: '登台拜将，请来传说中的英雄。' },
];

/** While it runs, the building of the towers leads into the highest one at once. */
const INTO_SKY_TOWER = 332;

export const lessons: readonly Lesson[] = [
  { isOver: hasHero, steps: [{ behavior: ['guideLoading', 0] }] },
  { isOver: hasName, steps: [{ behavior: ['changeName', 0], on: Panel.MAIN_SCREEN, done: hasName }] },
  {
    isOver: hasHero,
    steps: [
      talk('主公，您终于来了！黄巾四起，百姓正盼着有人挺身而出。'),
      {
        behavior: ['cityHand', System.RECRUITING],
        on: Panel.MAIN_SCREEN,
        says: '乱世用人之际，先去招将台看看。',
      },
      hand(Panel.RECRUITING, 'one', '第一次招将不花一文钱。', { done: hasHero }),
      { behavior: ['callHeroEffect', 0] },
      hand(Panel.RECRUITING, 'btnBack'),
    ],
  },
  {
    isOver: hasWon(1),
    steps: [
      hand(Panel.MENU, 'btnZhengZhan', '猛将在手，该出征了！'),
      hand(Panel.CAMPAIGN, 'btnFightBoss', '黄巾渠帅就在前面。'),
      { behavior: ['fightHero', FIRST_HERO], on: Panel.LINEUP, says: '点一下，让关羽上阵。' },
      hand(Panel.LINEUP, 'btnFight', '', { done: hasWon(1), back: 3 }),
      hand(Panel.BATTLE_END, 'btnOK', '旗开得胜！'),
    ],
  },
  {
    isOver: isTrained,
    steps: [
      hand(Panel.MENU, 'btnHero', '打了胜仗，武将也该变强了。'),
      { behavior: ['heroBag', FIRST_HERO], on: Panel.HEROES },
      hand(Panel.HERO_TRAINING, 'btnUp', '用英魂和银两给关羽升级。', { done: isTrained, back: 2 }),
      hand(Panel.HERO, 'btnBack'),
    ],
  },
  {
    isOver: hasWon(2),
    steps: [
      hand(Panel.MENU, 'btnZhengZhan', '再战一场！'),
      hand(Panel.CAMPAIGN, 'btnFightBoss'),
      hand(Panel.LINEUP, 'btnFight', '', { done: hasWon(2), back: 2 }),
      hand(Panel.BATTLE_END, 'btnOK'),
    ],
  },
  {
    // Nobody goes without the gift.
    isOver: () => false,
    steps: [
      talk('将士们会一直替您征战，宝箱满了记得来取。'),
      { behavior: ['openPanel', [Panel.GUIDE_GIFT]] },
      hand(Panel.GUIDE_GIFT, 'btnGet', '去招将台试试十连，接下来的天下就交给主公了！', {
        gives: { [ItemConst.ITEM_ZHAOJINLIN]: 10 },
      }),
    ],
  },
  {
    after: TOWERS_OPEN,
    isOver: hasClimbed,
    steps: [
      {
        id: INTO_SKY_TOWER,
        behavior: ['cityHand', System.TOWERS],
        on: Panel.MAIN_SCREEN,
        says: '通天塔开门了，去看看第一层是谁在把守。',
      },
      { behavior: ['tongTian', 0], on: Panel.ILLUSION_TOWER, says: '点一下守将，向他挑战！' },
      hand(Panel.LINEUP, 'btnFight', '', { done: hasClimbed, back: 2 }),
      hand(Panel.BATTLE_END, 'btnOK', '每上一层，都有厚礼。'),
    ],
  },
];
