import { RelicCell } from '../../../../data/RelicCell';
import type { UnionRelicInfo } from '../../../../net/records';

/** So many places a floor has. */
export const PLACES = 10;

export type Cells = readonly (UnionRelicInfo | undefined)[];

/** Each cell goes to the place of its id; those beyond the last place are nowhere. */
export function mergeCells(cells: Cells, changed: readonly UnionRelicInfo[]): Cells {
  const merged = Array.from({ length: PLACES }, (_, i) => cells[i]);
  for (const cell of changed) if (cell.id >= 1 && cell.id <= PLACES) merged[cell.id - 1] = cell;
  return merged;
}

interface Touch {
  /** Nothing is asked of the server. */
  isIdle?: boolean;
  /** The player reads it. */
  says?: string;
  /** It leads into the shop of the floor. */
  isShop?: boolean;
  /** What comes of it is a fight of which the player sees only the result. */
  isQuick?: boolean;
}

const touches: Partial<Record<number, Touch>> = {
  [RelicCell.DARK]: { isIdle: true, says: '你只能翻开亮色格子' },
  [RelicCell.BARE]: { isIdle: true },
  [RelicCell.ENTRY]: { isIdle: true },
  [RelicCell.MERCHANT]: { isIdle: true, isShop: true },
  [RelicCell.DOOR]: { says: '需要战胜守关雕像获得钥匙后方可进入下一层' },
  [RelicCell.LOCKED_CHEST]: { says: '需要战胜守关雕像获得钥匙后方能开启宝箱' },
  [RelicCell.WEAK_GUARDS]: { isQuick: true },
};

/** What comes of a touch. Without anything else the cell is turned. */
export const touchOf = ({ status }: Pick<UnionRelicInfo, 'status'>): Touch => touches[status] ?? {};

const things: readonly number[] = [RelicCell.STAMINA, RelicCell.ITEM, RelicCell.HEALING, RelicCell.CHEST];
const unexplored: readonly number[] = [RelicCell.DARK, RelicCell.BRIGHT];

/** Whoever goes down leaves all this behind: asks for the greater loss only, or for nothing. */
export function leavingQuestions(cells: readonly (Pick<UnionRelicInfo, 'status'> | undefined)[]): string[] {
  const has = (kinds: readonly number[]) => cells.some((cell) => cell && kinds.includes(cell.status));
  if (has(things)) return ['您还有道具未拾取，确定进入下一层？'];
  return has(unexplored) ? ['当前还有未探索的区域，此时离开可能会造成损失？'] : [];
}
