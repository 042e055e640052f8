/*
 * Keeps the number, label, slider and buttons in step: drags and button steps alike end in
 * `setCount`, which updates them all and then tells the owner.
 */
import { Lang } from '../../base/Lang';
import type { Button } from '../../engine/controls/Button';
import type { Slider } from '../../engine/controls/Slider';
import type { Scene } from '../../engine/scene';
import { Stepper } from './Stepper';

type Controls = { btnAdd: Button; btnReduce: Button; hslider: Slider; txtCnt: { text: string } };

/** Minus and plus around a slider. */
export abstract class SliderStepper<S extends Scene<Controls> = Scene<Controls>> extends Stepper<S> {
  constructor(scene: S) {
    super(scene);
    const { hslider } = this.controls;
    hslider.on('change', this, () => {
      // `setCount` stores the number before it moves the slider, so a change that only echoes it
      // stops here. With a least of 5, a drag to 3 becomes 5.
      if (hslider.value !== this.now) this.setCount(Math.max(hslider.value, this.min));
    });
  }

  /** What is told when there is nothing to choose from; the number is 1 then. */
  protected abstract readonly nothing: number;

  setCount(count: number) {
    const { max, min } = this;
    const { btnAdd, btnReduce, hslider, txtCnt } = this.controls;
    // With a most of 0, the label gets 1 and 0, everything is locked, and the owner hears
    // `nothing` instead of 1.
    this.now = max ? count : 1;
    txtCnt.text = Lang.getLangArg('数量：{1}/{2}', [this.now, max]);
    hslider.max = max || 1;
    hslider.value = this.now;
    hslider.locked = !max;
    btnReduce.disabled = !max || count <= min;
    btnAdd.disabled = !max || count >= max;
    this.change?.(max ? count : this.nothing);
  }

  private get controls() {
    return this.ui as Controls;
  }
}
