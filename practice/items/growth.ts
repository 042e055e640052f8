// What heroes need for their souls, tactics and talents.
import { iconOf } from '../../art/items';
import { ItemConst } from '../../src/data/ItemConst';
import type { Template } from './template';

export const SOUL_STONE = iconOf('material', 48);
export const STAR_DUST = iconOf('spirit', 500);
export const TACTICS_SCROLL = iconOf('scroll', 49);
export const TALENT_BOOK = iconOf('scroll', 51);
/** What weapon spirits are fed with, with the experience that one gives. */
export const SPIRIT_DEW = iconOf('spirit', 501);
export const SPIRIT_FIRE = iconOf('spirit', 502);
export const spiritFood: Readonly<Record<number, number>> = { [SPIRIT_DEW]: 10, [SPIRIT_FIRE]: 100 };

const forFighters: Material[] = [
  [SOUL_STONE, '铸魂石', 5, '在装备中铸入战魂所需。'],
  [STAR_DUST, '星魂砂', 5, '觉醒与淬炼武魂所需。'],
];
const forLearners: Material[] = [
  [TACTICS_SCROLL, '战法残卷', 5, '武将领悟与升级战法所需。'],
  [TALENT_BOOK, '天赋秘籍', 5, '激活与升级天赋所需。'],
];
const forSpirits: Material[] = [
  [SPIRIT_DEW, '灵露', 3, '为器灵增加10点经验。'],
  [SPIRIT_FIRE, '灵焰', 5, '为器灵增加100点经验。'],
];

export type Material = [id: number, name: string, rare: number, about: string];
export const materialsOf = (all: readonly Material[]): readonly Template[] =>
  all.map(([id, name, rare, desc2]) => ({
    id,
    icon: id,
    name,
    rare,
    desc2,
    desc1: '材料',
    mainType: ItemConst.MAINTYPE_ITEM,
    subType: ItemConst.ITEM_SUBTYPE_COMMON,
  }));
export const growthItems = materialsOf([...forFighters, ...forLearners, ...forSpirits]);
