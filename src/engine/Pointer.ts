import { clock } from './clock';
import { guard } from './errors';
import type { Node } from './Node';
import type { Point } from './Place';
import { Touch } from './Touch';

const TOUCH_EVENTS = ['tap', 'press', 'release', 'drag', 'leave'] as const;
const point = { x: 0, y: 0 };

/** The topmost node on the stage that catches a touch at a point. */
export const nodeAt = (stage: Node, x: number, y: number) => nodeIn(stage, x + stage.x, y + stage.y);

/** The topmost node in another one that catches a touch, with the point in the coordinates of that one's parent. */
function nodeIn(node: Node, x: number, y: number): Node | null {
  if (!node.visible || node.ghost) return null;
  point.x = x;
  point.y = y;
  node.inwards(point);
  const innerX = point.x;
  const innerY = point.y;
  if (node.clip && !(innerX >= 0 && innerY >= 0 && innerX < node.width && innerY < node.height)) return null;
  for (let i = node.children.length - 1; i >= 0; i--) {
    const found = nodeIn(node.children[i], innerX, innerY);
    if (found) return found;
  }
  return !node.through && catchesTouches(node) && node.covers(innerX, innerY) ? node : null;
}

/** Where a finger aims that wants to touch a node, on the stage. */
export function aimAt(node: Node): Point {
  const { x, y, width, height } = node.hitArea ?? { x: 0, y: 0, width: node.width, height: node.height };
  return node.toStage(x + width / 2, y + height / 2);
}

/** Fingers are wider than small controls: these are touched on so many pixels, where nothing else lies beside them. */
const FINGER = 60;

/** What a finger means at a point of the stage: the node under it, or a small control close by that this node holds. */
export function touchedAt(stage: Node, x: number, y: number): Node {
  const hit = nodeAt(stage, x, y) ?? stage;
  const place = hit.fromStage(x, y);
  return smallIn(hit, place.x, place.y) ?? hit;
}

function smallIn(node: Node, x: number, y: number): Node | null {
  for (let i = node.children.length - 1; i >= 0; i--) {
    const child = node.children[i];
    if (!child.visible || child.ghost || child.disabled || child.locked) continue;
    point.x = x;
    point.y = y;
    child.inwards(point);
    const innerX = point.x;
    const innerY = point.y;
    if (child.clip && !child.covers(innerX, innerY)) continue;
    const found = smallIn(child, innerX, innerY);
    if (found) return found;
    if (!child.through && isControl(child) && reaches(child, innerX, innerY)) return child;
  }
  return null;
}

/** The second half of a double tap comes within this time, as close to the first. */
const DOUBLE_TAP = 250;
const NEAR = 40;

/** What a player sees who touches a node: all that it lies in, and what that is about. */
function meaningOf(target: Node) {
  const meaning: unknown[] = [];
  for (let node: Node | null = target; node; node = node.parent) meaning.push(node, node.about);
  return meaning;
}

const isControl = (node: Node) => node.has('tap') || node.has('press');

/** Whether a finger at a point, in the node's coordinates, can mean it. */
function reaches(node: Node, x: number, y: number) {
  if (node.hitArea || !isControl(node)) return node.covers(x, y);
  const besideX = Math.max(0, (FINGER - node.width) / 2);
  const besideY = Math.max(0, (FINGER - node.height) / 2);
  return node.covers(x, y) || (Math.max(-x, x - node.width) < besideX && Math.max(-y, y - node.height) < besideY);
}

function catchesTouches(node: Node) {
  if (node.solid || node.disabled || node.locked) return true;
  for (const event of TOUCH_EVENTS) if (node.has(event)) return true;
  return false;
}

/** Follows the finger from press to release and tells the nodes that it was pressed on, innermost first. */
export class Pointer {
  readonly touch = new Touch();
  private path: Node[] = [];
  private readonly left = new Set<Node>();
  private down = false;
  /** It was meant for what is not there any more. */
  private isVain = false;
  /** The control that hears a tap at this moment. */
  tapped?: Node;
  /** The last tap, what the player meant by it, and whether that is gone. */
  private last = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY, meaning: [] as unknown[], isGone: false };

  constructor(private readonly root: Node) {}

  get isDown() {
    return this.down;
  }

  press(x: number, y: number) {
    if (this.down) this.release(x, y);
    const touch = this.touch;
    touch.x = touch.startX = x;
    touch.y = touch.startY = y;
    touch.dragged = false;
    this.isVain = this.isSecondHalf(x, y);
    touch.target = touchedAt(this.root, x, y);
    // Fixed now: a handler may move the control that was touched.
    this.path = enabledPath(touch.target);
    if (this.isVain) {
      touch.target = this.root;
      // Whoever goes on to pull the list means that.
      this.path = this.path.filter((node) => node === this.root || node.has('drag'));
    }
    this.left.clear();
    this.down = true;
    this.tell('press');
  }

  move(x: number, y: number) {
    if (!this.down) return;
    this.touch.x = x;
    this.touch.y = y;
    for (const node of this.path) {
      if (this.isOver(node)) this.left.delete(node);
      else if (!this.left.has(node)) {
        this.left.add(node);
        if (node.has('leave')) guard(() => node.emit('leave', this.touch));
      }
    }
    this.tell('drag');
  }

  release(x: number, y: number) {
    if (!this.down) return;
    this.touch.x = x;
    this.touch.y = y;
    this.down = false;
    this.tell('release');
    const { dragged, target } = this.touch;
    if (dragged || this.isVain) return;
    const wasThere = this.root.contains(target);
    const last = { x, y, time: clock.time, meaning: meaningOf(target), isGone: false };
    this.last = last;
    // Its page may have closed under the finger, or its row has no item any more.
    this.path = this.path.filter((node) => node.live);
    this.tell('tap', true);
    last.isGone = wasThere && !this.root.contains(target);
  }

  /**
   * A touch there would be the second half of a double tap, and something else lies there by now: what the first half has
   * uncovered, or what an answer has brought. The player has not meant that.
   */
  isSecondHalf(x: number, y: number) {
    const { last } = this;
    const passed = clock.time - last.time;
    if (!(passed >= 0 && passed < DOUBLE_TAP && Math.hypot(x - last.x, y - last.y) < NEAR)) return false;
    if (last.isGone || !passed) return last.isGone;
    const meaning = meaningOf(touchedAt(this.root, x, y));
    return meaning.length !== last.meaning.length || meaning.some((one, i) => one !== last.meaning[i]);
  }

  /** The host took the finger away: released without a tap. */
  cancel() {
    if (!this.down) return;
    this.touch.dragged = true;
    this.release(this.touch.x, this.touch.y);
  }

  wheel(x: number, y: number, deltaX: number, deltaY: number) {
    const target = nodeAt(this.root, x, y);
    for (let node = target; node; node = node.parent) {
      if (!node.has('wheel')) continue;
      node.emit('wheel', deltaX, deltaY);
      return;
    }
  }

  private tell(event: (typeof TOUCH_EVENTS)[number], onlyWhereOver = false) {
    const touch = this.touch;
    touch.stopped = false;
    const path = this.path;
    for (const node of path) {
      if (!node.has(event) || node.isDestroyed || (onlyWhereOver && !this.isOver(node))) continue;
      if (event === 'tap') this.tapped = node;
      guard(() => node.emit(event, touch));
      this.tapped = undefined;
      if (touch.stopped) return;
    }
  }

  private isOver(node: Node) {
    if (node === this.root) return true;
    const place = node.fromStage(this.touch.x, this.touch.y);
    return reaches(node, place.x, place.y);
  }
}

function enabledPath(target: Node) {
  const path: Node[] = [];
  for (let node: Node | null = target; node; node = node.parent) {
    if (node.disabled || node.locked) path.length = 0;
    else path.push(node);
  }
  return path;
}
