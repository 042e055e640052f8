import { Component } from './Component';
import { guard } from './errors';
import type { Node } from './Node';
import type { Area } from './Place';
import { eachFrame, stop } from './timers';

const FRAME = 1000 / 60;
const moving: Body[] = [];
/** New contacts of this step, in pairs. */
const begun: Body[] = [];
const mine: Area = { x: 0, y: 0, width: 0, height: 0 };
const its: Area = { x: 0, y: 0, width: 0, height: 0 };

/**
 * A box that moves by its own speed and says which other boxes it runs into. Nothing is pushed or held up. Scripts extend
 * it.
 */
export class Body extends Component {
  /** Pixels in a sixtieth of a second. */
  speedX = 0;
  speedY = 0;
  /** What it is, as bits, and what it can meet. Two bodies meet when each can meet the other. */
  kind = 1;
  meets = -1;
  readonly touching = new Set<Body>();

  /** Once for each other body, when the two begin to overlap. */
  onContact?(other: Node): void;

  override onEnable() {
    moving.push(this);
    if (moving.length === 1) eachFrame(moving, 'move', move);
  }

  override onDisable() {
    moving.splice(moving.indexOf(this), 1);
    for (const other of this.touching) other.touching.delete(this);
    this.touching.clear();
    if (!moving.length) stop(moving, 'move');
  }
}

/** Slow frames are taken in steps, or fast bodies would jump over each other. */
function move(ms: number) {
  for (let left = ms / FRAME; left > 0.01; left--) {
    const share = Math.min(left, 1);
    for (const { node, speedX, speedY } of moving) {
      if (speedX) node.x += speedX * share;
      if (speedY) node.y += speedY * share;
    }
    meet();
  }
}

function meet() {
  for (let i = 0; i < moving.length; i++) {
    const body = moving[i];
    for (let k = i + 1; k < moving.length; k++) {
      const other = moving[k];
      if (!(body.kind & other.meets) || !(other.kind & body.meets)) continue;
      if (!overlap(boxOnStage(body.node, mine), boxOnStage(other.node, its))) {
        body.touching.delete(other);
        other.touching.delete(body);
      } else if (!body.touching.has(other)) {
        body.touching.add(other);
        other.touching.add(body);
        begun.push(body, other);
      }
    }
  }
  // Told afterwards: most bodies leave the stage on their first contact, and have no second one then.
  for (let i = 0; i < begun.length; i += 2) {
    const body = begun[i];
    const other = begun[i + 1];
    if (!body.node.live || !other.node.live) continue;
    guard(() => body.onContact?.(other.node));
    guard(() => other.onContact?.(body.node));
  }
  begun.length = 0;
}

export const overlap = (a: Area, b: Area) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

/** A node's touch area on the stage, as long as nothing around it is rotated. */
function boxOnStage(node: Node, box: Area): Area {
  const { hitArea } = node;
  box.x = hitArea?.x ?? 0;
  box.y = hitArea?.y ?? 0;
  box.width = hitArea?.width ?? node.width;
  box.height = hitArea?.height ?? node.height;
  for (let at: Node | null = node; at?.parent; at = at.parent) {
    const { scaleX, scaleY } = at;
    box.x = (box.x - at.pivotX) * scaleX + at.x + Math.min(0, box.width * scaleX);
    box.y = (box.y - at.pivotY) * scaleY + at.y + Math.min(0, box.height * scaleY);
    box.width *= Math.abs(scaleX);
    box.height *= Math.abs(scaleY);
  }
  return box;
}
