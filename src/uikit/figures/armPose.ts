import { Global } from '../../base/Global';
import type { Node } from '../../engine/Node';
import type { Area, Point } from '../../engine/Place';
import { TextNode } from '../../engine/text/TextNode';

/** Where a fingertip touches, and how the arm lies. */
export interface Pose extends Point {
  scaleX: number;
  rotation: number;
}

/** What the hand covers, in circles from the tip of its finger. */
const hand = [
  { x: 0, y: 0, r: 8 },
  { x: 20, y: 30, r: 16 },
  { x: 66, y: 72, r: 50 },
  { x: 89, y: 125, r: 40 },
];
/** To the lower right, as it is drawn; then to the side, and from above. */
const turns = [0, -75, -150];
const poses = turns.flatMap((turn) => [1, -1].map((scaleX) => ({ scaleX, rotation: turn * scaleX })));
/** From the edge to where a finger still touches a control whose middle has words. */
const INSET = 8;

function areaOn(layer: Node, node: Node, { x, y, width, height }: Area): Area {
  const from = node.toStage(x, y);
  const to = node.toStage(x + width, y + height);
  return { ...layer.fromStage(from.x, from.y), width: to.x - from.x, height: to.y - from.y };
}

const wordsIn = (node: Node): TextNode[] => {
  if (!node.visible) return [];
  return [...(node instanceof TextNode && node.text ? [node] : []), ...node.children.flatMap(wordsIn)];
};

function circlesOf({ x, y, scaleX, rotation }: Pose, size: number) {
  const [sin, cos] = [Math.sin((rotation * Math.PI) / 180), Math.cos((rotation * Math.PI) / 180)];
  return hand.map((part) => {
    const partX = part.x * scaleX;
    return {
      x: x + size * (partX * cos - part.y * sin),
      y: y + size * (partX * sin + part.y * cos),
      r: size * part.r,
    };
  });
}

const distance = (at: number, from: number, length: number) => Math.max(from - at, 0, at - from - length);

/** Words that lie around a control matter so much less than its own. */
const AROUND = 0.1;

interface Words extends Area {
  weight: number;
}
function wordsAround(control: Node, layer: Node): Words[] {
  let page = control;
  while (page.parent && !Global.ui2panel.has(page)) page = page.parent;
  return wordsIn(page).map((text) => ({
    ...areaOn(layer, text, text.textArea),
    weight: control.contains(text) ? 1 : AROUND,
  }));
}

/** How much of the words is covered, and how much of the hand is lost beyond the edges. */
function costOf(pose: Pose, size: number, words: readonly Words[]) {
  let cost = 0;
  for (const { x, y, r } of circlesOf(pose, size)) {
    for (const { weight, ...area } of words) {
      const away = Math.hypot(distance(x, area.x, area.width), distance(y, area.y, area.height));
      cost += weight * Math.max(0, r - away);
    }
    cost += distance(x, r, Global.STAGE_WIGTH - 2 * r) + distance(y, r, Global.SIGHT_HEIGHT - 2 * r);
  }
  return cost;
}

/**
 * How a hand on `layer` points at a control: at its middle, or where that has words at its edge, with the arm where the
 * screen has room for it. `offset` says where else than at the middle.
 */
export function armPose(control: Node, layer: Node, offset: Point = { x: 0, y: 0 }, size = 1): Pose {
  const { x, y, width, height } = areaOn(
    layer,
    control,
    control.hitArea ?? { x: 0, y: 0, width: control.width, height: control.height },
  );
  const [middleX, middleY] = [x + width / 2, y + height / 2];
  const tips = [
    { x: middleX + offset.x, y: middleY + offset.y },
    { x: middleX, y: y + height - INSET },
    { x: x + width - INSET, y: middleY },
    { x: middleX, y: y + INSET },
  ];
  const words = wordsAround(control, layer);
  let [best, least]: [Pose, number] = [{ ...tips[0], ...poses[0] }, Number.POSITIVE_INFINITY];
  for (const tip of tips) {
    for (const way of poses) {
      const pose = { ...tip, ...way };
      const cost = costOf(pose, size, words);
      if (cost < least) [best, least] = [pose, cost];
    }
  }
  return best;
}
