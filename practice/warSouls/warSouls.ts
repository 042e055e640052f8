// What war souls are: five stars each, and what it takes to awaken and refine them.
import { AttrId } from '../../src/data/attributes';
import { ItemConst } from '../../src/data/ItemConst';
import type { AttrInfo } from '../../src/net/records';
import { effectOf, knack, knackInfo } from '../fight/effects';
import type { Need } from '../heroes/stars';
import { STAR_DUST } from '../items/growth';
import type { Goods } from '../kit';

const { ATK, HP, DEF, SPEED } = AttrId;

/** By their looks, from 1 on. */
const souls = [
  {
    name: '青龙',
    stars: ['角宿', '亢宿', '氐宿', '房宿', '心宿'],
    skill: knack('龙吟', 'all attack', 1),
  },
  {
    name: '白虎',
    stars: ['奎宿', '娄宿', '胃宿', '昴宿', '毕宿'],
    skill: knack('虎啸', 'strike harm', 4),
  },
  { name: '朱雀', stars: ['井宿', '鬼宿', '柳宿', '星宿', '张宿'], skill: knack('浴火', 'turn heal', 1) },
  { name: '玄武', stars: ['斗宿', '牛宿', '女宿', '虚宿', '危宿'], skill: knack('龟甲', 'always spared', 3) },
  {
    name: '麒麟',
    stars: ['天枢', '天璇', '天玑', '天权', '玉衡'],
    skill: knack('祥瑞', 'greatDone energy', 6),
  },
];

export const STARS = 5;
export const LEVELS = 5;
/** The hero needs so many stars for the first star, and one more for each other. */
export const FIRST_STARS = 6;
const FIRST_ICON = 9401;

export const lookOf = (heroId: number) => 1 + (heroId % souls.length);
export const nameOf = (look: number) => souls[look - 1].name;
export const starName = (look: number, star: number) => souls[look - 1].stars[star - 1];
export const iconOf = (look: number, star: number) => FIRST_ICON + (look - 1) * STARS + star - 1;
export const icons = souls.flatMap((_, look) => Array.from({ length: STARS }, (_, i) => iconOf(look + 1, i + 1)));

/** One skill, which each full star makes stronger. */
export const skillOf = (look: number, star: number) => knackInfo(iconOf(look, star), souls[look - 1].skill, star);
export const effectAt = (look: number, stars: number) => effectOf(souls[look - 1].skill, stars);

const kinds = [ATK, HP, DEF, SPEED];
const worth: Record<number, number> = { [ATK]: 240, [HP]: 2600, [DEF]: 110, [SPEED]: 9 };
/** The last level brings the skill instead. */
export const bonusOf = (star: number, level: number): AttrInfo =>
  level < LEVELS ? { key: kinds[level - 1], value: worth[kinds[level - 1]] * star } : { key: 0, value: 0 };

/** Of the step to the next level. Every second one takes a copy of the hero as well. */
export const dustFor = (star: number, level: number): Goods => ({ [STAR_DUST]: 8 * star + 4 * level });
export const needsOf = (id: number, camp: number, level: number): Need[] =>
  level % 2 ? [{ type: 1, id, camp, star: 5, cnt: 1 }] : [];

/** Refining */

const STEP = 5;
export const HIGHEST = STEP * (STARS + 1);
/** Full stars let it go further. */
export const capOf = (fullStars: number) => STEP * (fullStars + 1);
export const refinedAt = (level: number): AttrInfo[] => [
  { key: ATK, value: 90 * level },
  { key: HP, value: 980 * level },
];
export const priceOfLevel = (level: number): Goods => ({
  [STAR_DUST]: 3 + level,
  [ItemConst.ITEM_GOLD]: 4000 * (level + 1),
});
