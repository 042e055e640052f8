import type { Node } from '../../engine/Node';
import { group, type Props } from '../../engine/scene';
import { rows } from '../../uikit/kit/lines';
import { ownRow, place } from '../../uikit/kit/ranking';
import { note, text } from '../../uikit/kit/texts';
import { head } from '../cells/headPart';

const ROW = 104;
const GAP = 8;
const EDGE = 20;
const VALUE = 180;
const NAME = 206;

const line = (width: number) => {
  const value = width - VALUE - EDGE;
  const name = { x: NAME, width: value - NAME - 8, valign: 'middle' } as const;
  return [
    place('place', width, ROW),
    head({ name: 'head', x: 108, y: 10, scale: 0.76 }),
    text({ name: 'txtName', height: 36, fontSize: 24, ...name }),
    note({ name: 'txtNote', y: 56, height: 30, ...name }),
    text({ name: 'txtValue', x: value, width: VALUE, height: ROW, align: 'right', valign: 'middle', fontSize: 24 }),
  ] as const;
};

/**
 * Players in their places, and the player's own below them: `ranking('ranks', 624, { x: 48, top: 184, bottom: 144 })`.
 * `showRanking` fills it.
 */
export const ranking = <const N extends string>(name: N, width: number, props: Props<Node>) =>
  group(
    name,
    { ...props, width },
    rows('list', { width, top: 0, bottom: ROW + GAP, rowHeight: ROW, spacingY: GAP }, ...line(width)),
    ownRow('own', { bottom: 0, width, height: ROW }, ...line(width)),
  );
