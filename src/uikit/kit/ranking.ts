import type { Image } from '../../engine/Image';
import { group, type Part, type Props } from '../../engine/scene';
import { piece } from './frames';
import { mark } from './texts';

/**
 * The place in a ranking, at the left of a row, and a ground for the first three: `place('place', 624, 104)` before the
 * row's other parts, `showPlace(row.place, 4, 10)`. Leave 100 beside it.
 */
export const place = <const N extends string>(name: N, width: number, height: number) =>
  group(
    name,
    { width, height },
    piece('common/row_gold.png', { name: 'ground', width, height, visible: false }),
    piece('common/medal_1.png', { name: 'medal', x: 18, y: Math.round(height / 2) - 36, visible: false }),
    mark({ name: 'number', x: 8, width: 84, height, align: 'center', valign: 'middle', fontSize: 30 }),
  );

/** The player's own line below a ranking, with the same parts as the rows above. */
export const ownRow = <const N extends string, const C extends Part[]>(name: N, props: Props<Image>, ...parts: C) =>
  group(name, props, piece('common/row_on.png', { width: props.width, height: props.height }), ...parts);
