import type { Node } from './Node';

/**
 * One finger (or the mouse) from press to release. There is one object for all handlers of a touch: read it at once,
 * don't keep it.
 */
export class Touch {
  /** Place on the stage. */
  x = 0;
  y = 0;
  /** Where it was pressed. */
  startX = 0;
  startY = 0;
  /** The topmost node under the finger when it was pressed. */
  target!: Node;
  /** Set by whoever turned the press into a drag: no tap follows. */
  dragged = false;
  stopped = false;

  /** Nodes further out are not told. */
  stop() {
    this.stopped = true;
  }
}

export type TouchEvents = {
  /** The finger goes down on the node. */
  press: [Touch];
  /** The finger moves, after a press on the node, wherever it is. */
  drag: [Touch];
  /** The finger leaves the node's area while it is down. */
  leave: [Touch];
  /** The finger comes up, after a press on the node, wherever it is. */
  release: [Touch];
  /** Pressed and released on the node without being dragged. */
  tap: [Touch];
  /** The mouse wheel over the node: how far to scroll. Told to the innermost listener only. */
  wheel: [deltaX: number, deltaY: number];
};
