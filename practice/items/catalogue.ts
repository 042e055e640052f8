// Everything that can lie in a bag.
import { iconOf } from '../../art/items';
import { ItemConst } from '../../src/data/ItemConst';
import type { ItemInfo } from '../../src/net/records';
import { draw } from '../frame/random';
import type { Given } from '../frame/wire';
import { spiritItems } from '../spirits/spirits';
import { weaponItems } from '../weapons/weapons';
import { heldForBeasts } from './beasts';
import { fish, useful } from './boxes';
import { fragments } from './fragments';
import { dragonRunes, gear, otherPendants } from './gear';
import { growthItems } from './growth';
import { curioItems, foundEarly, HERO_SPIRIT, hallItems } from './hall';
import { BATTLE_TOKEN, GEM_DUST, LUCKY_HAMMER, money, PALACE_KEY, tokens, WEAPON_HAMMER } from './money';
import type { Template } from './template';
import { waysTo } from './ways';

const forWeapons = weaponItems.map(([item]) => item);
export const catalogue: ReadonlyMap<number, Template> = new Map(
  [
    ...money,
    ...gear,
    ...spiritItems,
    ...fragments,
    ...useful,
    ...growthItems,
    ...hallItems,
    ...curioItems,
    ...forWeapons,
    ...dragonRunes,
    ...otherPendants,
    ...tokens,
  ].map((item) => [item.id, item]),
);

const CHEST = iconOf('box');

/** An item as the server tells of it: `itemInfo(102, 50)`. What is not in the catalogue looks like a chest. */
export const itemInfo = (id: number, cnt: number): Given<ItemInfo> => ({
  ...(catalogue.get(id) ?? { id, icon: CHEST, mainType: 1, subType: 1, rare: 1 }),
  // Read when it is sent: by then all places have said what they give.
  get getway() {
    return waysTo(id);
  },
  cnt,
});

const SOULS = 1_860_000;
const ORE = 1500;
const STONES = 300;
/** Earned all over the game, and spent in shops of their own. */
const coins = [105, 106, 107, 108, 110, 135, 183, 500, ItemConst.ITEM_WORLDMARKET, 512, 534, 540, 845, 2020];
const COINS = 2400;
const DUST = 3600;
const RUNE_IRON = 900;
const GUILD_COINS = 3000;
const GROWTH = 360;
const HAMMERS = 400;
const JADE_BALM = 600;
const PRAYERS = 60;
/** Pay for games of chance. */
const stakes = [
  ItemConst.ITEM_DRAGON_BALL,
  ItemConst.ITEM_DRAGON_BALL2,
  ItemConst.ITEM_XINGYUNSHI,
  PALACE_KEY,
  LUCKY_HAMMER,
];
const STAKES = 120;
/** Of each: enough to make a better one. */
const GEMS = 5;
const FRUITS = 1500;
/** About so many of whatever has no count of its own, by how rare it is. */
const counts = [0, 1200, 240, 180, 90, 60, 20, 5];
/** Of all that can be worn, such a part, and so many of each at most. */
const WORN = { held: 1 / 3, most: 4 };
/** An item's own, from 0 up to 1, so that no other item changes how many there are of it. */
const luckOf = (id: number) => draw({ at: id });

/** What somebody has after playing for a while: something of everything, and enough for many levels. */
export function wellFilledBag(): Record<number, number> {
  const bag: Record<number, number> = {};
  for (const { id, mainType, subType, rare, suipian } of catalogue.values()) {
    // They have bags of their own.
    if (mainType === ItemConst.MAINTYPE_FUWEN || mainType === ItemConst.MAINTYPE_QILING) continue;
    if (mainType === ItemConst.MAINTYPE_GEM) {
      bag[id] = GEMS;
      continue;
    }
    const luck = luckOf(id);
    if (mainType !== ItemConst.MAINTYPE_ITEM) {
      if (luck < WORN.held) bag[id] = 1 + Math.floor((luck / WORN.held) * WORN.most);
      continue;
    }
    const fragment = suipian?.[0]?.fullcnt ?? 0;
    // All pieces of a costume would be one already.
    const most = subType === ItemConst.ITEM_SUBTYPE_SUIPIAN_SKIN ? fragment - 1 : fragment * 2;
    bag[id] = fragment ? 1 + Math.floor(luck * most) : Math.ceil(counts[rare] * (0.5 + luck));
  }
  Object.assign(bag, heldForBeasts);
  bag[ItemConst.ITEM_YINGHUN] = SOULS;
  bag[ItemConst.ITEM_JINJIEGUO] = FRUITS;
  bag[iconOf('material', 0)] = ORE;
  bag[ItemConst.ITEM_SHUIJING_UPLEVEL_ID] = STONES;
  for (const coin of coins) bag[coin] = COINS;
  for (const stake of stakes) bag[stake] = STAKES;
  bag[GEM_DUST] = DUST;
  for (const { id } of [...growthItems, ...hallItems]) bag[id] = GROWTH;
  // One belongs to the statue, the others come with time, or at the gates where they are spent.
  for (const id of [HERO_SPIRIT, BATTLE_TOKEN, ItemConst.ITEM_ZILUOLAN, ItemConst.ITEM_GUOGUAN_ID]) delete bag[id];
  for (const { id } of curioItems) delete bag[id];
  for (const id of fish) delete bag[id];
  for (const { id, rare } of foundEarly) bag[id] = 7 - rare;
  for (const [{ id }, held] of weaponItems) bag[id] = held;
  bag[WEAPON_HAMMER] = HAMMERS;
  for (const iron of [ItemConst.ITEM_FUWENLV, ItemConst.ITEM_FUWENSHENGJIE]) bag[iron] = RUNE_IRON;
  for (const { id, rare } of otherPendants) bag[id] = 7 - rare;
  bag[ItemConst.ITEM_PEIYU] = JADE_BALM;
  bag[ItemConst.ITEM_SHENGLINGJZ] = PRAYERS;
  bag[ItemConst.ITEM_SHENGLINGTM] = 10 * PRAYERS;
  // The smithy makes better ones of them.
  bag[iconOf('weapon', 0)] = 7;
  bag[ItemConst.ITEM_UNION_COIN] = GUILD_COINS;
  return bag;
}
