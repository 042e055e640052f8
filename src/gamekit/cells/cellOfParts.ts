import type { Node } from '../../engine/Node';
import type { GridData } from './GridData';
import type { Thing } from './GridDataFactory';
import { GridPartPool, type PartOf, partKinds } from './GridPartPool';

/** The five parts of one cell. */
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
export function addCell(box: Node): CellParts {
  const parts = partKinds.map((kind) => GridPartPool.getItemModuleByName(kind)) as unknown as CellParts;
  const [bg, icon, info, label, anim] = parts;
  // Nothing that must be read lies below a light.
  for (const part of [bg, icon, anim, info, label]) box.add(part);
  return parts;
}

export function fillCell(parts: CellParts, thing: Thing | GridData | undefined, type: number, index = -1) {
  for (const part of parts) {
    part.setType(type);
    part.setItemModuleInfo(thing, index);
  }
}
