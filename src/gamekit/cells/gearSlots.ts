import type { ItemInfo } from '../../net/records';
import type { Grid } from './Grid';

/** `args` of equipment: a light that plays on it. */
const LIGHT = 3;
const grid = (name: string) => `grid/${name}.png`;

/** An empty place shows what belongs there. */
export function showEmptySlot(cell: Grid, slot: number, isLocked = false) {
  cell.setData(undefined);
  cell.setGridBg(grid('image_gridBgGray'));
  cell.setCenter(true, grid(isLocked ? 'image_lock1' : `image_equip${slot}`));
}

/** Something can be put there. */
export function showOpenSlot(cell: Grid) {
  cell.setData(undefined);
  cell.setGridBg(grid('image_gridBgKong'));
  cell.setCenter(true, grid('cm_icon_jia'));
}

/** What a hero wears in a place, if there is something. */
export function showWornPiece(cell: Grid, slot: number, worn: ItemInfo | undefined, isLocked = false) {
  if (!worn) {
    showEmptySlot(cell, slot, isLocked);
    return;
  }
  cell.setItemData(worn);
  const light = worn.equip[0]?.args[LIGHT];
  if (light) cell.playMagic(light);
}
