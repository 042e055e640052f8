import { Component } from '../../engine/Component';
import type { Node } from '../../engine/Node';

/** A widget that shows an item by itself, and may have something to clear away when its row goes on to another one. */
export interface ItemPart extends Node {
  onShow?(item: unknown, index: number): void;
  onHide?(): void;
}

/** Put it on a part of a row, and the list tells that part which item it shows. */
export class RapidItem extends Component<ItemPart> {
  /** Off where the panel fills the part. */
  isAutoShow = true;
  /** The item that it shows. */
  itemIndex = -1;

  onShow(item: unknown, index: number) {
    this.itemIndex = index;
    if (this.isAutoShow) this.node.onShow?.(item, index);
  }

  onHide() {
    this.itemIndex = -1;
    this.node.onHide?.();
  }
}
