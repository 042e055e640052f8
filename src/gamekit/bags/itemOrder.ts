import { ItemConst } from '../../data/ItemConst';
import { DataEquip, DataSuiPian, type GridData } from '../cells/GridData';

type CountOf = (id: number) => number;

/** Runs through the answers of several comparisons until one tells. */
const firstOf = (...differences: number[]) => differences.find((difference) => difference) ?? 0;

/** The order of the bag: fragments that make a hero come first, then what is rarest. */
export function compareItems(a: GridData, b: GridData, countOf: CountOf) {
  if (a instanceof DataSuiPian && b instanceof DataSuiPian) {
    const isComplete = ({ id, fullcnt }: DataSuiPian) => Number(countOf(id) >= fullcnt);
    return firstOf(isComplete(b) - isComplete(a), b.rare - a.rare, a.camp - b.camp, a.id - b.id);
  }
  const levels = a instanceof DataEquip && b instanceof DataEquip ? b.level - a.level : 0;
  return firstOf(b.rare - a.rare, levels, a.id - b.id);
}

const { MAINTYPE_ITEM, MAINTYPE_EQUIP, MAINTYPE_GEM } = ItemConst;
const { ITEM_SUBTYPE_COMMON, ITEM_SUBTYPE_HANG_ITEM, ITEM_SUBTYPE_SUIPIAN, EQUIP_SUBTYPE_SHENQI } = ItemConst;

/** The bag's main tabs, by their places. Gems have none of their own, only the smithy asks for them. */
export const BagTab = { EQUIPMENT: 0, ITEMS: 1, FRAGMENTS: 2, TREASURES: 3, RUNES: 4, GEMS: 10 } as const;

/** What lies under them. Runes have a bag of their own. */
const tabs: Readonly<Record<number, readonly [mainType: number, ...subTypes: number[]]>> = {
  [BagTab.EQUIPMENT]: [MAINTYPE_EQUIP, 1, 2, 3, 4],
  [BagTab.ITEMS]: [MAINTYPE_ITEM, ITEM_SUBTYPE_COMMON, ITEM_SUBTYPE_HANG_ITEM],
  [BagTab.FRAGMENTS]: [MAINTYPE_ITEM, ITEM_SUBTYPE_SUIPIAN],
  [BagTab.TREASURES]: [MAINTYPE_EQUIP, EQUIP_SUBTYPE_SHENQI],
  [BagTab.GEMS]: [MAINTYPE_GEM],
};

export function isUnderTab(tab: number, { mainType, subType }: GridData) {
  const [main, ...subs] = tabs[tab] ?? [-1];
  return mainType === main && (!subs.length || subs.includes(subType));
}
