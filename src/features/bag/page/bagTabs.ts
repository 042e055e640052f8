import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { BagTab } from '../../../gamekit/bags/itemOrder';
import { RuneBag } from '../../../gamekit/bags/RuneBag';
import type { GridData } from '../../../gamekit/cells/GridData';
import { BagFilter } from './BagFilter';

interface Filter {
  row: 'btnSubTab' | 'suipianSubTab' | 'fuwenSubTab';
  /** What its choices stand for. */
  values: readonly number[];
  keeps(value: number, entry: GridData): boolean;
}

const byColour = { row: 'btnSubTab', values: [6, 5, 4, 3, 2, 1], keeps: BagFilter.filter1 } as const;

export const filters: Readonly<Record<number, Filter | undefined>> = {
  [BagTab.EQUIPMENT]: byColour,
  [BagTab.FRAGMENTS]: { row: 'suipianSubTab', values: [1, 2, 3, 4, 5, 6, 7], keeps: BagFilter.filter2 },
  [BagTab.TREASURES]: byColour,
  [BagTab.RUNES]: { row: 'fuwenSubTab', values: [6, 5, 4, 3, 2], keeps: BagFilter.filter1 },
};

/** The bag never looks smaller than this. */
const LEAST = 25;

/** What lies under a tab, in the bag's order and then with empty places. Without a chosen filter (-1) it is everything. */
export function contentOf(tab: number, chosen = -1): readonly (GridData | undefined)[] {
  const filter = filters[tab];
  const value = filter?.values[chosen];
  const all: readonly GridData[] =
    tab === BagTab.RUNES ? RuneBag.getDatasByType() : ItemBag.getDatasByBagMainIndex(tab);
  const found = value === undefined ? all : all.filter((entry) => filter?.keeps(value, entry));
  return [...found, ...Array(Math.max(0, LEAST - found.length)).fill(undefined)];
}
