import { widget } from '../../engine/scene';
import type { NumberStepper } from './NumberStepper';
import type { NumberStepper1 } from './NumberStepper1';
import type { NumberStepperDrag } from './NumberStepperDrag';

/** Chooses a number by buttons, or by typing it. 474 by 60. */
export const numberStepper = widget<NumberStepper>('module/component/NumberStepper', 'component/NumberStepper');
/** By a slider, or by typing. 420 by 100, like the next. */
export const numberStepper1 = widget<NumberStepper1>('module/component/NumberStepper1', 'component/NumberStepper1');
/** By a slider alone. */
export const numberStepperDrag = widget<NumberStepperDrag>(
  'module/component/NumberStepperDrag',
  'component/NumberStepperDrag',
);
