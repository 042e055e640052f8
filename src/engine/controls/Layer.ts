import { RenderLayer } from 'pixi.js';
import { Node } from '../Node';
import { List } from './List';

const drawn = new WeakMap<List, RenderLayer[]>();

/** Where everything is drawn that a list's rows have on one layer. */
function layerOf(list: List, level: number): RenderLayer {
  const layers = drawn.get(list) ?? [];
  drawn.set(list, layers);
  while (layers.length < level) layers.push(list.view.addChild(new RenderLayer()));
  return layers[level - 1];
}

/**
 * A part of a list's rows that is drawn with its like: what lies on layer 1 of any row covers all that has no layer, what
 * lies on layer 2 covers that. Everything else (names, places, touches, fading) stays as if it were a plain box, which it
 * is outside of lists. Only a row's filters don't reach it: grey it by itself.
 */
export class Layer extends Node {
  level = 1;

  protected override onAwake() {
    // The row, or the widget around this part, may be lifted out of the list and come back.
    const list = this.list();
    for (let node: Node | null = this; list && node && node !== list.content; node = node.parent) {
      node.view.on('added', this.settle);
    }
  }
  protected override onEnable() {
    this.settle();
  }

  private readonly settle = () => {
    const list = this.list();
    if (list) layerOf(list, this.level).attach(this.view);
    else this.view.parentRenderLayer?.detach(this.view);
  };

  private list(): List | undefined {
    let node = this.parent;
    while (node && !(node instanceof List)) node = node.parent;
    return node ?? undefined;
  }
}
