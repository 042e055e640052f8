import { Node } from '../Node';
import { set } from '../set';
import { Button } from './Button';

const numberIn = (name: string) => Number(/^item(\d+)$/.exec(name)?.[1] ?? -1);

/**
 * Buttons of which one is selected. They are its children, named item0, item1 ..., or made from `labels`. 'choose' tells that
 * the player has chosen another one, and never what code selects.
 */
export class Tabs extends Node {
  /** The looks of buttons that are made from labels. */
  skin = '';
  skinOn = '';
  labelSize = 28;
  labelColor = '#ffffff';
  labelColorOn = '';
  /** Between those buttons, which stand side by side or below each other. */
  spacing = 0;
  vertical = false;
  private _labels = '';
  private _selected = -1;
  private readonly items: Button[] = [];

  override add<N extends Node>(child: N, index?: number): N {
    super.add(child, index);
    const number = numberIn(child.name);
    if (child instanceof Button && number >= 0) {
      this.items[number] = child;
      child.selected = number === this._selected;
      child.on('tap', this.items, () => this.choose(number));
    }
    return child;
  }

  item(index: number): Button | undefined {
    return this.items[index];
  }
  get count() {
    return this.items.length;
  }

  /** As a finger does. */
  choose(index: number) {
    const isOther = index !== this._selected;
    this.selected = index;
    this.emit(isOther ? 'choose' : 'again');
  }

  /** -1 for none. */
  get selected() {
    return this._selected;
  }
  set selected(index) {
    if (index === this._selected) return;
    this._selected = index;
    this.items.forEach((item, i) => {
      item.selected = i === index;
    });
  }

  /** One button for each: "A,B,C". */
  get labels() {
    return this._labels;
  }
  set labels(value) {
    if (value === this._labels) return;
    this._labels = value;
    for (const item of this.items) item?.destroy();
    this.items.length = 0;
    for (const [i, label] of (value ? value.split(',') : []).entries()) {
      const item = new Button();
      item.name = `item${i}`;
      item.label = label;
      this.add(item);
    }
    this.dress();
  }

  /** Closes the gaps that hidden buttons leave. */
  arrange() {
    let place = 0;
    for (const item of this.items) {
      if (!item?.visible) continue;
      if (this.vertical) item.y = place;
      else item.x = place;
      place += (this.vertical ? item.height : item.width) + this.spacing;
    }
  }

  /** Their pictures may come late, and with them their sizes. */
  protected override contentChanged() {
    super.contentChanged();
    if (this._labels) this.arrange();
  }

  // Scenes set the looks in any order.
  protected override onAwake() {
    this.dress();
  }

  private dress() {
    if (!this._labels) return;
    const { skin, skinOn, labelSize, labelColor, labelColorOn } = this;
    for (const item of this.items) set(item, { skin, skinOn, labelSize, labelColor, labelColorOn });
    this.arrange();
  }
}
