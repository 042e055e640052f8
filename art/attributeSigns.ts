import { attrName } from '../src/data/attributes';
import { type IconName, icons } from '../src/uikit/kit/skins';
import { solid } from './glyphs';
import { at } from './svg';

/** The sign of an attribute follows from its name: the first of these words that is in it. */
const signs: readonly (readonly [words: string, icon: IconName, colour: string])[] = [
  ['免控|免疫', 'talisman', '#a07ae8'],
  ['增控', 'wind', '#a07ae8'],
  ['减伤|减免|御守', 'armour', '#7fb0d8'],
  ['暴击抵抗|暴抗|格挡|坚毅', 'shield', '#8fa0b2'],
  ['暴击伤害|暴伤', 'crit', '#e8503c'],
  ['暴击', 'crit', '#ff8a3c'],
  ['增伤|伤害增加', 'war', '#ff8a3c'],
  ['技能伤害', 'skill', '#b07af0'],
  ['神圣伤害', 'sun', '#ffc53a'],
  ['精准', 'target', '#f0a03c'],
  ['破甲', 'power', '#d0a050'],
  ['治疗', 'potion', '#5fbf7a'],
  ['能量', 'energy', '#ffd23c'],
  ['虚弱', 'skull', '#8fa0b2'],
  ['攻击|武器', 'attack', '#ef6a50'],
  ['护甲|衣服', 'defence', '#5c9ed2'],
  ['血量', 'life', '#e8504a'],
  ['速度|鞋子', 'speed', '#5fbf7a'],
  ['帽子', 'hero', '#d0a050'],

  // Of players, and what curios bring them.
  ['免费', 'ticket', '#5fbf7a'],
  ['双倍|三倍|竞猜', 'gift', '#ef6a50'],
  ['战斗力', 'power', '#d0a050'],
  ['等级|经验', 'exp', '#5fbf7a'],
  ['银两|竞技币|补差', 'coin', '#ffc53a'],
  ['元宝', 'ingot', '#ffc53a'],
  ['进阶石', 'gem', '#5c9ed2'],
  ['悬赏', 'bounty', '#d0a050'],
  ['背包', 'bag', '#d0a050'],
];

export const signOf = (name: string) => signs.find(([words]) => new RegExp(words).test(name));

/** 40 by 40. What has no name has a sign all the same. */
export function attributeSign(id: number): string {
  const [, icon, colour] = signOf(attrName[id] ?? '') ?? ['', 'power', '#d0a050'];
  return at(2, 2, solid(icons[icon], 36, colour));
}
