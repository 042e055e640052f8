import { Global } from '../../boot/base/global';
import { Rect } from '../../engine/controls/shapes';
import type { Node } from '../../engine/node';
import { shots } from '../../uikit/shots';
import { NumberStepper } from './NumberStepper';
import { NumberStepper1 } from './NumberStepper1';
import { NumberStepperDrag } from './NumberStepperDrag';

function paper() {
  const layer = Global.topuiLayer;
  layer.add(Object.assign(new Rect(), { width: 720, height: 1560, fill: '#f7ead0' }));
  return <N extends Node>(node: N, x: number, y: number) => layer.add(Object.assign(node, { x, y }));
}

shots({
  steppers() {
    const put = paper();
    [new NumberStepper(), new NumberStepper1(), new NumberStepperDrag()].forEach((stepper, i) => {
      put(stepper, 60, 100 + i * 260);
      stepper.setMaxCount(120);
      stepper.setCount(i * 40);
      const other = put(
        stepper instanceof NumberStepper ? new NumberStepper() : new NumberStepper1(),
        60,
        220 + i * 260,
      );
      other.setMaxCount(i * 9);
    });
  },
});
