import { allows, ItemConst } from '../../../data/ItemConst';
import { DataItem, DataSuiPian, DataYuPei, type GridData } from '../../../gamekit/cells/GridData';

/** What a player can do with an item in its dialog. */
export const ItemButton = {
  /** Where it comes from. */
  LAIYUAN: 0,
  SALE: 1,
  USE: 2,
  /** Calls a hero from fragments. */
  CALL: 3,
  /** The hero whose fragment it is. */
  DETAIL: 4,
  /** What it can give. */
  PRE: 5,
  /** Puts something else in its place on the hero. */
  PUT_ON: 6,
  PUT_OFF: 7,
  XIANGQIAN: 8,
  /** Takes gems apart. */
  SPLIT: 9,
} as const;
export type ItemButton = (typeof ItemButton)[keyof typeof ItemButton];

const { LAIYUAN, SALE, USE, CALL, DETAIL, PRE, XIANGQIAN, SPLIT } = ItemButton;
const { ITEM_OP_USE, ITEM_OP_YULAN, ITEM_OP_DETAIL, ITEM_OP_USE_BATCH, ITEM_SUBTYPE_HANG_ITEM } = ItemConst;

/** Heroes of three stars have no page of their own. */
const hasHeroPage = (item: GridData) => item instanceof DataSuiPian && item.star !== 3;
/** Enough fragments for a hero. */
export const isComplete = (item: GridData, held: number): item is DataSuiPian =>
  item instanceof DataSuiPian && item.fullcnt > 0 && held >= item.fullcnt;
const isUsable = (item: GridData) => allows(item, ITEM_OP_USE) || item.panelID !== 0;

export const isIdleIncome = (item: GridData) =>
  item.mainType === ItemConst.MAINTYPE_ITEM && item.subType === ITEM_SUBTYPE_HANG_ITEM;

interface Circumstances {
  held: number;
  /** On a second server there is nowhere to go. */
  canLeave: boolean;
}

/** So many fit into the dialog. What only tells of the item goes first. */
const MOST = 3;
const LEAST_WANTED: readonly ItemButton[] = [LAIYUAN, PRE, DETAIL];

/** For an item of the bag. */
export function buttonsInBag(item: GridData, { held, canLeave }: Circumstances): ItemButton[] {
  const offers: [ItemButton, boolean][] = [
    [SALE, item.price !== 0],
    [LAIYUAN, item.getway.length > 0 && canLeave],
    [PRE, allows(item, ITEM_OP_YULAN)],
    [DETAIL, allows(item, ITEM_OP_DETAIL) && (!(item instanceof DataSuiPian) || hasHeroPage(item))],
    [USE, isUsable(item)],
    [CALL, isComplete(item, held)],
    [XIANGQIAN, item instanceof DataYuPei],
    [SPLIT, item.mainType === ItemConst.MAINTYPE_GEM],
  ];
  const buttons = offers.filter(([, isOffered]) => isOffered).map(([button]) => button);
  const dropped = LEAST_WANTED.filter((button) => buttons.includes(button)).slice(
    0,
    Math.max(0, buttons.length - MOST),
  );
  return buttons.filter((button) => !dropped.includes(button));
}

/** For an item that is only explained. */
export function buttonsInTip(item: GridData, canLeave: boolean): ItemButton[] {
  if (hasHeroPage(item) && allows(item, ITEM_OP_DETAIL)) return [DETAIL];
  if (!(item instanceof DataItem)) return [];
  if (item.getway.length) return canLeave ? [LAIYUAN] : [];
  return allows(item, ITEM_OP_YULAN) ? [PRE] : [];
}

/** How many can be used or called at once; 0 where there is nothing to choose. */
export function mostAtOnce(item: GridData, held: number): number {
  if (isComplete(item, held)) return Math.floor(held / item.fullcnt);
  const isByNumber = allows(item, ITEM_OP_USE_BATCH) || (isUsable(item) && isIdleIncome(item));
  return isByNumber ? Math.floor(held) : 0;
}

/** Only items that are used in batches go by the chosen count. */
export const countToUse = (item: GridData, held: number, chosen: number) =>
  held > 1 && allows(item, ITEM_OP_USE_BATCH) ? chosen || 1 : 1;
