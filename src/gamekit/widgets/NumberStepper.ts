import { set } from '../../engine/set';
import { NumberStepperScene } from './NumberStepper.scene';
import { Stepper } from './Stepper';

/** Minus and plus around a number that can be typed, and buttons for the least and the most. */
export class NumberStepper extends Stepper<typeof NumberStepperScene> {
  constructor() {
    super(NumberStepperScene);
    const { btnAutoAdd, btnAutoReduce, txtCnt } = this.ui;
    btnAutoAdd.on('tap', this, () => this.setCount(this.max));
    btnAutoReduce.on('tap', this, () => this.setCount(this.min));
    txtCnt.on('blur', this, () => this.setCount(this.typed(txtCnt.text)));
  }

  setCount(count: number) {
    const { btnAdd, btnAutoAdd, btnReduce, btnAutoReduce, txtCnt } = this.ui;
    this.now = count;
    txtCnt.text = count;
    btnReduce.disabled = btnAutoReduce.disabled = count === this.min;
    btnAdd.disabled = btnAutoAdd.disabled = count >= this.max;
    this.change?.(count);
  }

  /** The frame behind the number, and its colour. */
  setCenterAndColor(skin: string, color: string, width = 154) {
    set(this.ui.imgCenter, { skin, width });
    this.ui.txtCnt.color = color;
  }
}
