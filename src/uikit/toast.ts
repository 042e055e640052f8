import { Global } from '../boot/base/global';
import { Image } from '../engine/image';
import { Node } from '../engine/node';
import { store } from '../engine/store';
import { escapeText } from '../engine/text/markup';
import { RichText } from '../engine/text/richText';
import { after } from '../engine/timers';
import { tween } from '../engine/tweens';
import type { ItemInfo } from '../net/generated/records';

type ItemCell = Node & { setItemData(item: ItemInfo): void; setCount(count: number): void };

let makeCell: (() => ItemCell) | undefined;

/** Who makes the item cells in front of reward lines. Without them the lines have only their text. */
export const toastCell = (make: () => ItemCell) => {
  makeCell = make;
};

const CELL_SCALE = 0.4;
const FRAME_HEIGHT = 35;
/** Room for two lines; longer texts shrink. */
const TEXT_HEIGHT = 44;

class ToastItem extends Node {
  /** From one line to the next. */
  static readonly HEIGHT = 50;

  private readonly bg = this.add(new Image());
  private readonly label = this.add(new RichText());
  private grid?: ItemCell;

  constructor() {
    super();
    this.deaf = this.through = true;
    Object.assign(this.bg, { skin: 'common/cm_frame_djtcd.png', slice: '0,26,0,26' });
    Object.assign(this.label, { fontSize: 23, color: '#fffffe', height: TEXT_HEIGHT, valign: 'middle' });
  }

  setText(text: string) {
    if (this.grid) this.grid.visible = false;
    this.fill(text, 20);
  }

  setItem(item: ItemInfo, text: string) {
    if (!this.grid && makeCell) {
      this.grid = this.add(makeCell());
      this.grid.scale = CELL_SCALE;
    }
    if (this.grid) {
      this.grid.visible = true;
      this.grid.setItemData(item);
      this.grid.setCount(0);
    }
    const name = `<span color='${Global.color2[item.rare]}' style='font-size:22px'>${escapeText(item.name)}</span>`;
    this.fill(text || `${name}X${item.cnt}`, this.grid ? 60 : 20);
  }

  private fill(text: string, left: number) {
    const { label, bg } = this;
    label.x = left;
    label.width = Global.STAGE_WIGTH - left - 20;
    label.text = text;
    this.width = bg.width = left + label.textWidth + 20;
    this.height = bg.height = Math.max(FRAME_HEIGHT, label.textHeight + 4);
    label.y = (this.height - TEXT_HEIGHT) / 2;
    if (this.grid) this.grid.y = (this.height - ToastItem.HEIGHT) / 2;
  }
}

/** Short lines that rise from the middle of the screen and fade. */
export const Toast = store(
  class {
    /** The lines on the screen, the oldest first. */
    now: ToastItem[] = [];
    private readonly resting: ToastItem[] = [];

    /** A rich text, or an item that the player got: with its own name and count unless there is another text. */
    show(content: string | ItemInfo, text = '', wait = 800) {
      const line = this.resting.pop() ?? new ToastItem();
      if (typeof content === 'string') line.setText(content);
      else line.setItem(content, text);
      const middle = Global.SIGHT_HEIGHT / 2;
      line.x = (Global.STAGE_WIGTH - line.width) / 2;
      line.y = middle;
      line.alpha = 1;
      Global.broadcastLayer.add(line);
      this.now.push(line);
      this.now.forEach((other, i) => {
        tween(other, other, { y: middle - (this.now.length - i) * ToastItem.HEIGHT }, 250);
      });
      after(line, 'fade', wait, () => tween(line, line, { alpha: 0.2 }, 500, { done: () => this.rest(line) }));
    }

    showItem(list: readonly (string | ItemInfo)[]) {
      for (const content of list) this.show(content);
    }

    private rest(line: ToastItem) {
      this.now = this.now.filter((other) => other !== line);
      line.remove();
      this.resting.push(line);
    }
  },
);
