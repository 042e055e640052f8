import { Global } from '../base/Global';
import type { List } from '../engine/controls/List';
import type { Node } from '../engine/Node';
import type { Point } from '../engine/Place';
import { HEAD_ROOM, MENU_ROOM } from './kit/room';

/** From the first point to the second, in degrees: 0 is to the right, 90 down. */
export const getAngle = (x1: number, y1: number, x2: number, y2: number) =>
  (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI;

export const getLength = (x1: number, y1: number, x2: number, y2: number) => Math.hypot(x2 - x1, y2 - y1);

/** The middle of a node, on the stage. */
export const ToGlobal = (node: Node): Point => node.toStage(node.width / 2, node.height / 2);

/** The top left corner of a node, in the coordinates of another one. */
export function getChildPos(node: Node, target: Node): Point {
  const { x, y } = node.toStage(0, 0);
  return target.fromStage(x, y);
}

/** How much more of the stage a tall screen shows. */
export const getDY = () => Global.SIGHT_HEIGHT - Global.STAGE_HEIGHT;

/** Puts what can be seen of these below each other, from `y` on, and says where the last one ends. */
export function stack(nodes: readonly Node[], y: number, gap = 0): number {
  let end = y;
  for (const node of nodes) {
    if (!node.visible) continue;
    node.y = end + (end > y ? gap : 0);
    end = node.y + node.height;
  }
  return end;
}

/** Puts what can be seen of these beside each other, in the middle of a width. */
export function centerRow(nodes: readonly Node[], width: number, gap = 20) {
  const seen = nodes.filter((node) => node.visible);
  const step = (node: Node) => node.width * node.scaleX + gap;
  let x = (width - seen.reduce((sum, node) => sum + step(node), -gap)) / 2;
  for (const node of seen) {
    node.x = x;
    x += step(node);
  }
}

/** The cells of a list stand in its middle if one row is enough for them. Call it before they are shown. */
export function centerCells(list: Cells, count: number) {
  const { width, cellWidth, spacingX } = list;
  const step = cellWidth + spacingX;
  const inRow = Math.min(count, list.columns || Math.floor((width + spacingX) / step));
  list.paddingLeft = (width - inRow * step + spacingX) / 2;
}
type Cells = Pick<List, 'width' | 'cellWidth' | 'spacingX' | 'columns' | 'paddingLeft'>;

/** Neither the bars nor the edges of the screen hide what the player has dropped. */
export function keepInSight(node: Node, screen: Node) {
  node.x = Math.max(0, Math.min(node.x, screen.width - node.width));
  node.y = Math.max(HEAD_ROOM, Math.min(node.y, screen.height - MENU_ROOM - node.height));
}
