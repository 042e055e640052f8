// What is found in the prison and stays there: potions, and what makes the five stronger.
import { iconOf } from '../../../art/items';
import { AttrId } from '../../../src/data/attributes';
import { ItemConst } from '../../../src/data/ItemConst';
import type { ItemInfo } from '../../../src/net/records';
import { filled } from '../../items/template';
import { type Given, type Goods, itemInfo } from '../../kit';

const supply = (id: number, icon: number, name: string, rare: number, desc2: string) => ({
  id,
  icon,
  name,
  rare,
  desc2,
  desc1: '单骑破阵',
  mainType: ItemConst.MAINTYPE_ITEM,
  subType: ItemConst.ITEM_SUBTYPE_COMMON,
});

/** The hero on the field gets so much of his life back, in percent. */
const potion = (id: number, icon: number, name: string, rare: number, heals: number) => ({
  ...supply(id, icon, name, rare, filled('场上武将恢复{1}%的血量，只能在单骑破阵中使用。', heals)),
  heals,
});
export const potions = [
  potion(140, iconOf('potion', 8), '金创药', 2, 30),
  potion(141, iconOf('potion', 3), '续命汤', 4, 60),
  potion(142, iconOf('potion', 1), '还魂酒', 5, 100),
];

/** Each one makes them stronger by so many percent. */
const boost = (id: number, icon: number, name: string, desc: string, key: number, each: number) => ({
  ...supply(id, icon, name, 4, filled(desc, each)),
  key,
  each,
});
export const MOST_BOOSTS = 10;
export const boosts = [
  boost(143, iconOf('treasure', 3), '破阵鼓', '每面使五将的攻击提高{1}%，副本结束后失效。', AttrId.ATK_RATE, 3),
  boost(144, iconOf('treasure', 7), '护心盾', '每面使五将的血量提高{1}%，副本结束后失效。', AttrId.HP_RATE, 3),
  boost(145, iconOf('material', 4), '踏雪蹄', '每副使五将的速度提高{1}%，副本结束后失效。', AttrId.SPEED_RATE, 3),
];

export const supplies = [...potions, ...boosts];

/** As the server tells of it, whether it stays in the prison or not. */
export function infoOf(id: number, cnt: number): Given<ItemInfo> {
  const own = supplies.find((one) => one.id === id);
  return own ? { ...own, cnt } : itemInfo(id, cnt);
}
export const listOf = (goods: Goods) => Object.entries(goods).map(([id, count]) => infoOf(Number(id), count));
