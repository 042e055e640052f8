// What beasts are woken with, what they eat, and what gives them other looks.
import { iconOf } from '../../art/items';
import { ItemConst } from '../../src/data/ItemConst';
import { filled, type Template } from './template';

/** Names by body. */
export const beastNames: Readonly<Record<number, string>> = {
  90000: '青鸾',
  90001: '灵狐',
  90002: '青龙',
  90003: '狻猊',
  90004: '仙鹤',
  90005: '麒麟',
  90006: '白虎',
  90007: '朱雀',
  90008: '九尾天狐',
  90009: '赤炎龙',
  90012: '紫电麒麟',
};

const common = { mainType: ItemConst.MAINTYPE_ITEM, subType: ItemConst.ITEM_SUBTYPE_COMMON };
const SOUL = 5000;
const FIRST_SKIN = 90_007;

export const SOULS_TO_WAKE = 50;

/** What wakes a beast and raises its stars; of a skin, what it is made of. */
export const soulOf = (body: number) => body + SOUL;

/** With this everybody begins: the first beast hatches from its egg. */
export const FIRST_BEAST = { [soulOf(90_000)]: SOULS_TO_WAKE };

const souls = Object.entries(beastNames).map(([body, name]): Template => {
  const id = soulOf(Number(body));
  const isSkin = Number(body) >= FIRST_SKIN;
  return {
    ...common,
    id,
    icon: id,
    name: filled(isSkin ? '{1}灵羽' : '{1}之魂', name),
    rare: isSkin ? 6 : 5,
    desc1: '神仙',
    desc2: isSkin ? '集齐后，神仙可以幻化成它的模样。' : '唤醒神仙，并提升它的星级。',
  };
});

export const CRYSTAL = iconOf('gem', 900);
const crystal: Template = {
  ...common,
  id: CRYSTAL,
  icon: CRYSTAL,
  name: '仙晶',
  rare: 5,
  desc1: '神仙',
  desc2: '蕴含灵气的晶石，永久提升全队属性。',
};

const fruit = (n: number, name: string, rare: number): Template => ({
  ...common,
  id: iconOf('food', n),
  icon: iconOf('food', n),
  name,
  rare,
  desc1: '神仙',
  desc2: '神仙吞噬之后，可以达到更高的等级。',
});
const fruits = [fruit(6, '金灵果', 4), fruit(24, '玄灵果', 4), fruit(54, '赤灵果', 4)];

/** Beasts devour any of them. */
export const FRUITS = fruits.map(({ id }) => id);

export const ofBeasts: readonly Template[] = [...souls, crystal, ...fruits];

/** What somebody has of it after playing for a while: two more beasts can be woken, and one more skin. */
export const heldForBeasts: Readonly<Record<number, number>> = {
  [ItemConst.ITEM_SHOULINGDAN]: 26_000,
  [CRYSTAL]: 12,
  [FRUITS[0]]: 8,
  [FRUITS[1]]: 5,
  [FRUITS[2]]: 3,
  ...Object.fromEntries(
    [60, 240, 90, 18, 5, 0, 52, 0, 12, 30, 0].map((count, i) => [soulOf(Number(Object.keys(beastNames)[i])), count]),
  ),
};
