import type { Node } from '../Node';
import type { Point } from '../Place';
import type { Touch } from '../Touch';
import { after, every, stop } from '../timers';

/** How far a finger moves before a press is a drag. */
export const DRAG_START = 10;
const hasMoved = ({ x, y, startX, startY }: Touch) => Math.hypot(x - startX, y - startY) >= DRAG_START;

/** The listeners of a gesture have an owner for each node, so that setting it again replaces it. */
function ownerFor() {
  const owners = new WeakMap<Node, object>();
  return (node: Node) => {
    const owner = owners.get(node) ?? {};
    owners.set(node, owner);
    return owner;
  };
}
const pressers = ownerFor();
const holders = ownerFor();
const movers = ownerFor();

/** Runs once when the finger has rested on the node for so long. No tap follows then. */
export function onLongPress(node: Node, ms: number, run: () => void) {
  const owner = pressers(node);
  const cancel = () => stop(owner, 'press');
  node.on('press', owner, (touch) =>
    after(owner, 'press', ms, () => {
      if (touch.dragged || !node.live) return;
      touch.dragged = true;
      run();
    }),
  );
  node.on('drag', owner, (touch) => {
    if (hasMoved(touch)) cancel();
  });
  node.on('leave', owner, cancel);
  node.on('release', owner, cancel);
}

/** Runs at once when the node is pressed, and again and again while the finger stays on it. */
export function whileHeld(node: Node, run: () => void, { wait = 500, pause = 100 } = {}) {
  const owner = holders(node);
  const cancel = () => stop(owner, 'hold');
  const again = () => {
    if (node.live && !node.disabled) run();
    else cancel();
  };
  node.on('press', owner, () => {
    after(owner, 'hold', wait, () => {
      every(owner, 'hold', pause, again);
      again();
    });
    run();
  });
  // The list around it is being scrolled.
  node.on('drag', owner, (touch) => {
    if (touch.dragged) cancel();
  });
  node.on('leave', owner, cancel);
  node.on('release', owner, cancel);
}

/** The node follows the finger. A press that moves less is still a tap. */
export function letDrag(node: Node, { started, dropped }: { started?: () => void; dropped?: () => void } = {}) {
  const owner = movers(node);
  /** From the finger to the node's place, while it is dragged. */
  let grip: Point | undefined;
  const fingerIn = (touch: Touch) => node.parent!.fromStage(touch.x, touch.y);
  node.on('press', owner, () => {
    grip = undefined;
  });
  node.on('drag', owner, (touch) => {
    if (!node.parent) return;
    const finger = fingerIn(touch);
    if (!grip) {
      if (touch.dragged || !hasMoved(touch)) return;
      const pressed = node.parent.fromStage(touch.startX, touch.startY);
      grip = { x: node.x - pressed.x, y: node.y - pressed.y };
      touch.dragged = true;
      started?.();
    }
    node.x = finger.x + grip.x;
    node.y = finger.y + grip.y;
  });
  node.on('release', owner, () => {
    if (!grip) return;
    grip = undefined;
    dropped?.();
  });
}
