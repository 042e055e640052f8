import { Global } from '../base/Global';
import { clock } from '../engine/clock';
import { Image } from '../engine/Image';
import { Node } from '../engine/Node';
import { end } from '../engine/owner';
import { set } from '../engine/set';
import { store } from '../engine/store';
import { RichText } from '../engine/text/RichText';
import type { Wording } from '../engine/text/written';
import { after, afterFrames } from '../engine/timers';
import { stopTweens, tween } from '../engine/tweens';
import { widgetOf } from '../engine/view';
import type { ItemInfo } from '../net/generated/records';
import { strokeDark } from './kit/colours';
import { font } from './markup';

type ItemCell = Node & { setItemData(item: ItemInfo): void; setCount(count: number): void };

/** Stands in front of reward lines. */
const CELL = 'module/grid/Grid';
/** Of one line of text, or of an item cell. */
const HEIGHT = 44;
const CELL_SCALE = 0.4;
const CELL_ROOM = 54;
/** The band behind a line runs out softly on both sides. */
const EDGE = 100;
const NARROWEST = 320;

class ToastItem extends Node {
  static readonly GAP = 6;

  private readonly bg = this.add(new Image());
  private readonly label = this.add(new RichText());
  private grid?: ItemCell;
  /** Nothing where it tells of an item. */
  said = '';
  /** In which frame it came. */
  since = 0;

  constructor() {
    super();
    this.bg.skin = 'common/toast.png';
    set(this.label, { fontSize: 23, color: '#fffffe', stroke: 4, strokeColor: strokeDark });
    set(this.label, { align: 'center', valign: 'middle' });
  }

  setText(text: string) {
    if (this.grid) this.grid.visible = false;
    this.said = text;
    this.fill(text, 0);
  }

  setItem(item: ItemInfo, text: string) {
    this.said = '';
    if (!this.grid) {
      this.grid = widgetOf(CELL) as ItemCell | undefined;
      if (this.grid) this.add(this.grid).scale = CELL_SCALE;
    }
    if (this.grid) {
      this.grid.visible = true;
      this.grid.setItemData(item);
      this.grid.setCount(0);
    }
    this.fill(text || `${font(item.name, Global.color2[item.rare], 22)}X${item.cnt}`, this.grid ? CELL_ROOM : 0);
  }

  private fill(text: string, left: number) {
    const { label, bg, grid } = this;
    label.width = Global.STAGE_WIGTH - 120 - left;
    label.text = text;
    const width = left + label.textWidth;
    this.height = bg.height = label.height = HEIGHT + Math.max(0, label.textHeight - label.fontSize);
    this.width = bg.width = Math.max(NARROWEST, width + 2 * EDGE);
    label.x = (this.width + left - label.width) / 2;
    if (grid) grid.x = (this.width - width) / 2;
  }
}

/** More than so many lines nobody reads: the oldest go. */
const MOST = 12;

/** Short lines that rise from the middle of the screen and fade. */
export const Toast = store(
  class {
    /** The lines on the screen, the oldest first. */
    now: ToastItem[] = [];
    private readonly resting: ToastItem[] = [];

    /** A rich text, or an item that the player got: with its own name and count unless there is another text. */
    show(content: Wording | ItemInfo, text = '', wait = 800) {
      const last = this.now.at(-1);
      // Whoever taps again and again reads it once, for longer. Lines that come together are several.
      const line = last?.said && last.said === content && last.since < clock.frame ? last : this.add(content, text);
      stopTweens(line);
      line.alpha = 1;
      afterFrames(this, 'rise', 1, () => this.rise());
      after(line, 'fade', wait, () => tween(line, line, { alpha: 0.2 }, 500, { done: () => this.rest(line) }));
    }

    showItem(list: readonly (Wording | ItemInfo)[]) {
      for (const content of list) this.show(content);
    }

    private add(content: Wording | ItemInfo, text: string) {
      if (this.now.length === MOST) this.rest(this.now[0]);
      const line = this.resting.pop() ?? new ToastItem();
      if (typeof content === 'string') line.setText(content);
      else line.setItem(content, text);
      line.since = clock.frame;
      line.x = (Global.STAGE_WIGTH - line.width) / 2;
      line.y = Global.SIGHT_HEIGHT / 2;
      Global.broadcastLayer.add(line);
      this.now.push(line);
      return line;
    }

    private rise() {
      let y = Global.SIGHT_HEIGHT / 2;
      for (const line of this.now.toReversed()) {
        y -= line.height + ToastItem.GAP;
        tween(line, line, { y }, 250);
      }
    }

    private rest(line: ToastItem) {
      end(line);
      this.now = this.now.filter((other) => other !== line);
      line.remove();
      this.resting.push(line);
    }
  },
);
