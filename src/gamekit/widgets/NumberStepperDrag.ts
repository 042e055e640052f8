import { NumberStepperDragScene } from './NumberStepperDrag.scene';
import { SliderStepper } from './SliderStepper';

/** A slider with its number above it or beside it. */
export class NumberStepperDrag extends SliderStepper<typeof NumberStepperDragScene> {
  protected readonly nothing = 0;
  private limit = 0;

  constructor() {
    super(NumberStepperDragScene);
  }

  /** No more than so many, whatever there is; 0 for no limit. It holds for the next most. */
  setLimit(limit: number) {
    this.limit = limit;
  }
  override setMaxCount(max: number) {
    super.setMaxCount(this.limit ? Math.min(max, this.limit) : max);
  }

  /** 1 puts the number above the slider, everything else to the right of it. */
  updateCntPos(style = 1) {
    const place = style === 1 ? { x: 60, y: 0, align: 'center' } : { x: 432, y: 53, align: 'left' };
    Object.assign(this.ui.txtCnt, place);
  }
}
