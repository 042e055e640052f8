import type { Node } from '../src/engine/Node';
import type { Area } from '../src/engine/Place';

/** Nobody sees so few pixels. */
const NOTHING = 4;

/** Where a node lies on the stage, or a part of it. */
export function onStage(
  node: Node,
  { x, y, width, height }: Area = { x: 0, y: 0, width: node.width, height: node.height },
): Area {
  const corners = [
    node.toStage(x, y),
    node.toStage(x + width, y),
    node.toStage(x, y + height),
    node.toStage(x + width, y + height),
  ];
  const [left, top] = [Math.min(...corners.map((one) => one.x)), Math.min(...corners.map((one) => one.y))];
  const [right, bottom] = [Math.max(...corners.map((one) => one.x)), Math.max(...corners.map((one) => one.y))];
  return { x: left, y: top, width: right - left, height: bottom - top };
}

/** What two areas have in common. */
export function common(a: Area, b: Area): Area {
  const x = Math.max(a.x, b.x);
  const y = Math.max(a.y, b.y);
  return {
    x,
    y,
    width: Math.max(0, Math.min(a.x + a.width, b.x + b.width) - x),
    height: Math.max(0, Math.min(a.y + a.height, b.y + b.height) - y),
  };
}

export const meets = (a: Area, b: Area, more = NOTHING) => {
  const { width, height } = common(a, b);
  return Math.min(width, height) > more;
};

export const isWithin = (inner: Area, outer: Area, slack = NOTHING) =>
  inner.x >= outer.x - slack &&
  inner.y >= outer.y - slack &&
  inner.x + inner.width <= outer.x + outer.width + slack &&
  inner.y + inner.height <= outer.y + outer.height + slack;
