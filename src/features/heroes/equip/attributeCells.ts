import { Attr, type Attribute } from '../../../data/Attr';

/** Three lines of two. */
const CELLS = 6;
const SHORT = 2;

const isLong = ({ key }: Attribute) => (Attr.attrName[key] ?? '').length > SHORT;

/**
 * Which attribute stands in which cell. A long name begins a line; when it is the first of its line, nothing stands beside
 * it.
 */
export function attributeCells(attributes: readonly Attribute[]): (Attribute | undefined)[] {
  const cells: (Attribute | undefined)[] = Array(CELLS).fill(undefined);
  let next = 0;
  for (const one of attributes) {
    const isLeft = next % 2 === 0;
    if (isLong(one) && !isLeft) next++;
    if (next < CELLS) cells[next] = one;
    next += isLong(one) && isLeft ? 2 : 1;
  }
  return cells;
}
