import type { Node } from '../../engine/Node';
import type { GridData } from './GridData';
import type { Thing } from './GridDataFactory';
import { GridPartPool, type PartOf, partKinds } from './GridPartPool';

/** The five parts of one cell, from bottom to top. */
export type CellParts = readonly [
  PartOf<'GridBg'>,
  PartOf<'GridIcon'>,
  PartOf<'GridInfo'>,
  PartOf<'GridLabel'>,
  PartOf<'GridAnim'>,
];

/**
 * Puts a cell of parts from the pool into a box: `const [bg, , info] = addCell(ui.slots)`. The box gives them back with
 * `GridPartPool.recycleAllItemModule`.
 */
export const addCell = (box: Node): CellParts =>
  partKinds.map((kind) => box.add(GridPartPool.getItemModuleByName(kind))) as unknown as CellParts;

export function fillCell(parts: CellParts, thing: Thing | GridData | undefined, type: number, index = -1) {
  for (const part of parts) {
    part.setType(type);
    part.setItemModuleInfo(thing, index);
  }
}
