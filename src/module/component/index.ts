import { defineWidgets } from '../../engine/view';
import { NumberStepper } from './NumberStepper';
import { NumberStepper1 } from './NumberStepper1';
import { NumberStepperDrag } from './NumberStepperDrag';

defineWidgets({
  'module/component/NumberStepper': NumberStepper,
  'module/component/NumberStepper1': NumberStepper1,
  'module/component/NumberStepperDrag': NumberStepperDrag,
});
