import type { Node } from './Node';
import { after, eachFrame, stop } from './timers';

/** Behaviour that a scene or the code puts on a node. Every hook is optional. */
export abstract class Component<N extends Node = Node> {
  node!: N;
  /** Once, when the node is on the stage for the first time, with all of its properties set. */
  onAwake?(): void;
  /** Each time the node comes onto the stage, or becomes active on it. */
  onEnable?(): void;
  /** Once, before the node's first frame on the stage. All that came there with it is awake by then. */
  onStart?(): void;
  /** Every frame while the node is on the stage. */
  onUpdate?(ms: number): void;
  onDisable?(): void;
  onDestroy?(): void;
}

const started = new WeakSet<Component>();

/** Its node is live from now on. */
export function wake(component: Component) {
  component.onEnable?.();
  if (component.onStart && !started.has(component)) {
    after(component, 'start', 0, () => {
      started.add(component);
      component.onStart?.();
    });
  }
  if (component.onUpdate) eachFrame(component, 'update', (ms) => component.onUpdate?.(ms));
}

export function rest(component: Component) {
  if (component.onStart) stop(component, 'start');
  if (component.onUpdate) stop(component, 'update');
  component.onDisable?.();
}
