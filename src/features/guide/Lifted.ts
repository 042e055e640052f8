import { Node } from '../../engine/Node';
import { set } from '../../engine/set';

const isSeen = (node: Node) => {
  if (!node.live) return false;
  for (let one: Node | null = node; one; one = one.parent) if (!one.visible) return false;
  return true;
};

/** Whether a finger could use it where it is. */
export function isReady(node: Node) {
  if (!isSeen(node) || !(node.width && node.height)) return false;
  for (let one: Node | null = node; one; one = one.parent) {
    if (one.disabled || one.locked || one.ghost || one.alpha < 0.9) return false;
  }
  return true;
}

/** Where a node is on the stage, for those who want to know whether it still moves. */
export const spotOf = (node: Node) => {
  const { x, y } = node.toStage(0, 0);
  return `${Math.round(x)},${Math.round(y)}`;
};

/**
 * A control that lies above everything for a while, and is used there as always. A tray as large as its parent carries it,
 * so that it stands where it stood; something of its size keeps its place.
 */
export class Lifted {
  readonly home: Node;
  private readonly keeper = new Node();
  private readonly tray = new Node();

  constructor(
    readonly node: Node,
    private readonly onto: Node,
  ) {
    const { keeper, tray } = this;
    this.home = node.parent!;
    const { x, y, width, height, scaleX, scaleY, pivotX, pivotY, zOrder } = node;
    set(keeper, { x, y, width, height, scaleX, scaleY, pivotX, pivotY, zOrder, ghost: true });
    this.home.add(keeper, node.index);
    tray.through = true;
    // Some hear what is tapped in them, as rows of tabs do.
    tray.on('tap', this, (touch) => {
      if (this.home.has('tap')) this.home.emit('tap', touch);
    });
    onto.add(tray);
    this.follow();
    tray.add(node);
  }

  /** It can still be used: nobody has closed its panel or taken it away. */
  get isReady() {
    const { node, tray, keeper } = this;
    return !node.isDestroyed && node.parent === tray && node.visible && !node.disabled && isSeen(keeper);
  }

  /** Stands where its home stands now. */
  follow() {
    const { home, tray, onto } = this;
    const from = home.toStage(0, 0);
    const to = home.toStage(1, 1);
    const place = onto.fromStage(from.x, from.y);
    set(tray, { ...place, width: home.width, height: home.height, scaleX: to.x - from.x, scaleY: to.y - from.y });
  }

  putBack() {
    const { node, home, keeper, tray } = this;
    // Its panel may have taken it back, or done without it.
    if (!node.isDestroyed && node.parent === tray && !home.isDestroyed) home.add(node, keeper.index);
    keeper.destroy();
    tray.destroy();
  }
}
