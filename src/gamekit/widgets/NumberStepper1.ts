/*
 * Swaps the slider's label for a bare number while the player types, and puts the label back
 * afterwards.
 */
import { set } from '../../engine/set';
import { NumberStepper1Scene } from './NumberStepper1.scene';
import { SliderStepper } from './SliderStepper';

/** A slider whose number can be typed, too. */
export class NumberStepper1 extends SliderStepper<typeof NumberStepper1Scene> {
  protected readonly nothing = 1;

  constructor() {
    super(NumberStepper1Scene);
    const { txtCnt } = this.ui;
    txtCnt.on('focus', this, () => {
      txtCnt.digitsOnly = true;
      txtCnt.text = this.now;
    });
    // The label holds more than digits, so the filter is lifted before `setCount` writes it.
    txtCnt.on('blur', this, () => {
      txtCnt.digitsOnly = false;
      this.setCount(this.typed(txtCnt.text));
    });
  }

  /** Shows the least, too. */
  override setMinCount(min: number) {
    super.setMinCount(min);
    // The base only stores the bound. While the most is still 0, this shows and tells 1, whatever
    // the least is.
    this.setCount(min);
  }

  setBtnDisable(disabled = false) {
    const { btnAdd, btnReduce, hslider, txtCnt } = this.ui;
    btnAdd.disabled = btnReduce.disabled = hslider.disabled = txtCnt.disabled = disabled;
  }

  setTxtCntAtr(y: number, color: string) {
    set(this.ui.txtCnt, { y, color });
  }
}
