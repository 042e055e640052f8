import { GridType } from '../../../data/GridPreset';
import { ProgressBar } from '../../../engine/controls/ProgressBar';
import { set } from '../../../engine/set';
import { CELL_SIZE, Level, progressText, type TextLook } from '../cellRules';
import type { GridData } from '../GridData';
import type { CellClass } from './face';

const { GRID_TYPE5, GRID_TYPE7 } = GridType;

/** How a bar looks where it is not the usual one. */
export interface BarLook {
  y?: number;
  height?: number;
  skin?: string;
  slice?: string;
  barSkin?: string;
  barSlice?: string;
  text?: TextLook;
}

const usual = {
  skin: 'grid/frame_jindutiaodi1.png',
  barSkin: 'grid/frame_jindutiao1.png',
  barSlice: '0,8,0,8',
  width: CELL_SIZE,
  height: 20,
  inset: 2,
};
/** Where bars stand that panels add themselves. */
const LOWER = 123;

/** Progress below the thing: a bar, the numbers on it, or both. */
export function withProgress<B extends CellClass>(Base: B, share: 'all' | 'bar' | 'text') {
  abstract class Progressing extends Base {
    /** Shows percents instead of numbers. */
    isPercentExp = false;
    private bar?: ProgressBar;
    private barLook: BarLook = {};
    private progress = { value: 0, max: 0 };

    /** Nothing without a maximum. */
    setExp(value: number, max: number) {
      this.progress = { value, max };
      const { text: textLook, ...barLook } = this.barLook;
      const { hero, other } = this.look.barY;
      const look = { ...usual, y: this.isHeroLike ? hero : other, ...barLook };
      if (share !== 'text' && (this.bar || max)) {
        this.bar ??= this.box.add(set(new ProgressBar(), { zOrder: Level.BAR }));
        Object.assign(this.bar, look, { visible: max > 0, max, value });
      }
      if (share === 'bar') return;
      const { y, height } = look;
      const isSaid = max > 0 && !(this.type & GRID_TYPE7);
      this.write('progress', isSaid ? progressText(value, max, this.isPercentExp) : '', {
        y,
        width: CELL_SIZE,
        height,
        align: 'center',
        valign: 'middle',
        fontSize: 18,
        color: '#fffbfa',
        ...textLook,
      });
    }

    /** With a look of its own, and a little lower. */
    setExp1(value = 0, max = 0, look: BarLook = {}) {
      this.setExpStyle({ y: LOWER, ...look });
      this.setExp(value, max);
    }

    /** From now on; the parts of a cell forget it with the next thing. */
    setExpStyle(look: BarLook) {
      this.barLook = look;
      this.setExp(this.progress.value, this.progress.max);
    }

    /** Instead of the numbers. */
    setExpText(text: string) {
      const label = this.textOf('progress');
      if (label) label.text = text;
    }

    override clear() {
      super.clear();
      this.isPercentExp = false;
    }

    protected override draw(data?: GridData) {
      super.draw(data);
      if (share !== 'all') this.barLook = {};
      const progress = this.dataFor(GRID_TYPE5 | GRID_TYPE7);
      this.setExp(progress?.getExp() ?? 0, progress?.getExpMax() ?? 0);
    }
  }
  return Progressing;
}
