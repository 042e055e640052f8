// How far players have come in the campaign, and what its stages are worth.
import { type ItemKind, iconOf } from '../../art/items';
import { HOUR, MINUTE } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { fieldOf } from '../fight/fields';
import { filled } from '../items/template';
import { countOf, type Goods, gives, isNewcomer, type Player, seconds, state } from '../kit';
import { ratesOf } from '../role/pace';

/** Nobody gathers income for longer. */
export const LONGEST = 12 * HOUR;
/** So many bounty points are kept. */
export const MOST_BOUNTY = 500;
export const STAGES_OF_CHAPTER = 10;

export const campaign = state('campaign', (player) => ({
  /** The next one to be fought. */
  stage: 1,
  /** How often the player has lost there. */
  lost: 0,
  /** The last stage of a chapter is won, and the player still stands there. */
  isAtGate: false,
  /** Stages whose rewards the player has claimed, and promises that were kept. */
  taken: [] as number[],
  gifts: 0,
  /** Since when income gathers. */
  since: seconds() - (isNewcomer(player) ? MINUTE : 2 * HOUR),
}));

/** Where the player stands. */
export const hereOf = (player: Player) => campaign(player).stage - Number(campaign(player).isAtGate);
export const idleTime = (player: Player) => Math.min(LONGEST, seconds() - campaign(player).since);

export const chapterOf = (stage: number) => Math.ceil(stage / STAGES_OF_CHAPTER);
/** Each stage is won somewhere else. */
export const groundOf = (stage: number) => fieldOf(stage - 1);
export const nameOf = (stage: number) => filled('第{1}关', stage);
/** Its place in its chapter. */
export const placeOf = (stage: number) => `${chapterOf(stage)}-${((stage - 1) % STAGES_OF_CHAPTER) + 1}`;
const { ITEM_EXP, ITEM_GOLD, ITEM_YINGHUN, ITEM_XUANSHANGZHI, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN } = ItemConst;

/** There are eight pieces of equipment for each rarity. */
const RARITIES = 7;
const PIECES = 8;
export const GEAR = ['weapon', 'clothes', 'shoes', 'ornament'] as const satisfies readonly ItemKind[];
/** All of a rarity are found in its chapter, one on each stage. */
export const gearOf = (kind: ItemKind, stage: number) =>
  iconOf(kind, PIECES * Math.min(chapterOf(stage) - 1, RARITIES - 1) + (stage % PIECES));

/** What may be found besides, the better the further. */
export const findsOf = (stage: number) => [
  ITEM_JINJIEGUO,
  ...GEAR.slice(0, 3).map((kind) => gearOf(kind, stage)),
  ITEM_ZHAOJINLIN,
  gearOf('ornament', stage),
];

/** What so many seconds have brought the player, with so many percent more. `from` is when they have begun. */
export function incomeOf(player: Player, time: number, bonus = 0, from = 0): Goods {
  const stage = hereOf(player);
  const { exp, gold, souls, bounty } = ratesOf(stage);
  const worth = (rate: number) => Math.floor((rate * time * (100 + bonus)) / 6000);
  const goods: Goods = {
    [ITEM_GOLD]: worth(gold),
    [ITEM_YINGHUN]: worth(souls),
    [ITEM_EXP]: worth(exp),
    [ITEM_XUANSHANGZHI]: Math.max(0, Math.min(worth(bounty), MOST_BOUNTY - countOf(player, ITEM_XUANSHANGZHI))),
  };
  findsOf(stage).forEach((item, i) => {
    // Whoever comes often finds as much as others.
    const findsBy = (moment: number) => Math.floor(moment / HOUR / (i + 1));
    const found = findsBy(from + time) - findsBy(from);
    if (found) goods[item] = found;
  });
  return Object.fromEntries(Object.entries(goods).filter(([, count]) => count > 0));
}

// Each of these comes from here before all else.
for (const item of [ITEM_GOLD, ITEM_YINGHUN, ITEM_EXP, ITEM_XUANSHANGZHI, ITEM_JINJIEGUO])
  gives(Panel.CAMPAIGN, () => [item]);
gives(Panel.CAMPAIGN, () => Array.from({ length: RARITIES * STAGES_OF_CHAPTER }, (_, i) => findsOf(i + 1)).flat());
