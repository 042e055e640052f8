import { Cell } from './Cell';
import { withEffects } from './faces/effects';
import { withFrame } from './faces/frame';
import { withIcon } from './faces/icon';
import { withMarks } from './faces/marks';
import { withProgress } from './faces/progress';
import { withTexts } from './faces/texts';

const framed = withIcon(withFrame(Cell));
const marked = withProgress(withMarks(framed), 'all');

/**
 * A cell that shows anything: items, heroes, runes, pets ... Scenes place it with `grid({ name: 'reward', type:
 * GridPreset.ITEM1 })`, and code fills it: `ui.reward.setItemData(item)`.
 */
export class Grid extends withEffects(withTexts(marked)) {
  private press?: () => void;

  /** Runs on every tap, which then opens no tip. */
  setClick(run?: () => void) {
    this.press = run;
    if (run) this.on('tap', this, run);
    else this.off('tap', this);
  }
  protected override get isPressed() {
    return !!this.press;
  }
  override clear() {
    super.clear();
    this.press = undefined;
  }

  override setCount(count: number) {
    super.setCount(count);
    this.showCountBg(count > 1);
  }

  /** Room for texts below the square. */
  addFixHeight(extra: number) {
    this.height = Grid.HEIGHT + extra;
  }

  /** Usually the camp, with its name on it. */
  override setTopLeftImage(skin: string, scale = 0.8, dx = 0, dy = 0) {
    super.setTopLeftImage(skin, scale, dx, dy);
    this.showCampText(skin && skin === this.content?.getImage1() ? this.content.camp : -1);
  }

  /** A ribbon at the corner with a text on it; an empty text takes it away. */
  setLeftCorner(text: string) {
    this.showCorner(!!text);
    this.setCornerText(text);
  }
}
