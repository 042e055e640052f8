import type { Node } from './node';

/** Behaviour that a scene or the code puts on a node. Every hook is optional. */
export abstract class Component<N extends Node = Node> {
  node!: N;
  /** Once, when the node is on the stage for the first time, with all of its properties set. */
  onAwake?(): void;
  /** Each time the node comes onto the stage, or becomes active on it. */
  onEnable?(): void;
  onDisable?(): void;
  onDestroy?(): void;
  /** Every frame while the node is on the stage. */
  onUpdate?(ms: number): void;
}
