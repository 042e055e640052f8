import type { Node } from '../../engine/Node';
import { at, button, costs, group, note, type Props, redDot } from '../../gamekit/kit';

/** What the next step takes, and the button that does it, on the bench of a page. */
export const nextStep = <const N extends string, const B extends string>(
  name: N,
  btnName: B,
  { material, label, ...props }: Props<Node> & { material: string; label: string },
) =>
  group(
    name,
    { width: 720, height: 130, through: true, ...props },
    note({ text: material, ...at(46, 0, 90, 90), valign: 'middle' }),
    costs('costs', { x: 140 }),
    button({ name: btnName, label, x: 468, y: 14, width: 190 }),
    redDot({ name: 'red', x: 636, y: 8 }),
  );
