import { Node } from './Node';

abstract class NodeWithProps<P> extends Node {
  declare protected readonly props: P;
  protected abstract changed(key: keyof P): void;
}

/** A kind of node with plain properties that call `changed` whenever they get another value. */
export function nodeWith<P extends object>(defaults: P) {
  abstract class WithProps extends NodeWithProps<P> {
    protected override readonly props = { ...defaults };
  }
  for (const key of Object.keys(defaults) as (keyof P)[]) {
    Object.defineProperty(WithProps.prototype, key, {
      get(this: WithProps) {
        return this.props[key];
      },
      set(this: WithProps, value: P[keyof P]) {
        if (value === this.props[key]) return;
        this.props[key] = value;
        this.changed(key);
      },
    });
  }
  return WithProps as unknown as abstract new () => NodeWithProps<P> & P;
}
