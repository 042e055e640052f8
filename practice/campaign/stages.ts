// How far players have come in the campaign, and what its stages are worth.
import { type ItemKind, iconOf } from '../../art/items';
import { ItemConst } from '../../src/data/ItemConst';
import { fieldOf } from '../fight/fields';
import { filled } from '../items/template';
import { type Goods, isNewcomer, type Player, seconds, state } from '../kit';

const MINUTE = 60;
const HOUR = 3600;
/** Nobody gathers income for longer. */
export const LONGEST = 12 * HOUR;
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
/** The level that its boss wants to see. */
export const levelFor = (stage: number) => Math.ceil(stage * 0.6);

const { ITEM_EXP, ITEM_GOLD, ITEM_YINGHUN, ITEM_XUANSHANGZHI, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN } = ItemConst;

/** What a minute brings. */
export const ratesOf = (stage: number) => ({
  exp: 10 + 5 * stage,
  gold: 60 + 20 * stage,
  souls: 8 + 3 * stage,
  bounty: 2,
});

/** There are eight pieces of equipment for each rarity. */
const RARITIES = 7;
export const GEAR = ['weapon', 'clothes', 'shoes', 'ornament'] as const satisfies readonly ItemKind[];
export const gearOf = (kind: ItemKind, chapter: number) =>
  iconOf(kind, 8 * Math.min(chapter - 1, RARITIES - 1) + (chapter % 8));

/** What may be found besides, the better the further. */
export const findsOf = (stage: number) => [
  ITEM_JINJIEGUO,
  ...GEAR.slice(0, 3).map((kind) => gearOf(kind, chapterOf(stage))),
  ITEM_ZHAOJINLIN,
];

/** What so many seconds have brought, with so many percent more. */
export function incomeOf(stage: number, time: number, bonus = 0): Goods {
  const { exp, gold, souls, bounty } = ratesOf(stage);
  const worth = (rate: number) => Math.floor((rate * time * (100 + bonus)) / 6000);
  const goods: Goods = {
    [ITEM_GOLD]: worth(gold),
    [ITEM_YINGHUN]: worth(souls),
    [ITEM_EXP]: worth(exp),
    [ITEM_XUANSHANGZHI]: worth(bounty),
  };
  findsOf(stage).forEach((item, i) => {
    const found = Math.floor(time / HOUR / (i + 1));
    if (found) goods[item] = found;
  });
  return Object.fromEntries(Object.entries(goods).filter(([, count]) => count > 0));
}
