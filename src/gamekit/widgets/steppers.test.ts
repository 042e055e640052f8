import { beforeEach, expect, test } from 'vitest';
import { controlAt, drag, tap } from '../../../test/screen';
import { memorySource } from '../../../test/source';
import { step } from '../../../test/time';
import '../../engine/controls';
import '../../uikit/scripts';
import { setSource } from '../../engine/source';
import { stage } from '../../engine/stage';
import { resetStores } from '../../engine/store';
import type { Input } from '../../engine/text/Input';
import { NumberStepper } from './NumberStepper';
import { NumberStepper1 } from './NumberStepper1';
import { NumberStepperDrag } from './NumberStepperDrag';
import type { Stepper } from './Stepper';

beforeEach(() => {
  stage.removeChildren();
  resetStores();
  setSource(memorySource);
});

/** With everything that it has told. */
function placed<S extends Stepper>(type: new () => S, min: number, max: number) {
  const stepper = stage.add(new type());
  const told: number[] = [];
  stepper.setMinCount(min);
  stepper.setMaxCount(max);
  stepper.change = (count) => told.push(count);
  return { stepper, told };
}

async function hold(name: string, ms: number) {
  const { x, y } = controlAt(name).toStage(30, 30);
  stage.pointer.press(x, y);
  await step(ms);
  stage.pointer.release(x, y);
}

function type(text: string) {
  const field = controlAt('txtCnt') as Input;
  field.focus();
  field.text = text;
  field.blur();
}

test.each([NumberStepper, NumberStepper1, NumberStepperDrag])(
  '%o goes up and down while its buttons are held',
  async (kind) => {
    const { stepper, told } = placed<Stepper>(kind, 1, 10);
    expect(stepper.getCount()).toBe(10);
    stepper.setCount(1);
    told.length = 0;
    await hold('btnAdd', 590);
    expect(told).toEqual([2]);
    await hold('btnAdd', 810);
    expect(told).toEqual([2, 3, 4, 5, 6]);
    await hold('btnAdd', 2000);
    expect([stepper.getCount(), controlAt('btnAdd').disabled]).toEqual([10, true]);
    await hold('btnReduce', 460);
    expect(stepper.getCount()).toBe(8);
  },
);

test('numbers are typed as far as they can be had', async () => {
  const { stepper } = placed(NumberStepper, 2, 5);
  const counts = [];
  for (const text of ['4', '99', '', '1']) {
    type(text);
    counts.push(stepper.getCount());
  }
  // Less than the least can be typed, but not stepped to.
  expect(counts).toEqual([4, 5, 5, 1]);
  await hold('btnReduce', 20);
  expect(stepper.getCount()).toBe(2);
  tap('btnAutoAdd');
  expect(stepper.getCount()).toBe(5);
  tap('btnAutoReduce');
  expect(stepper.getCount()).toBe(2);
});

test('a number with its sentence around it can be typed all the same', async () => {
  const { stepper } = placed(NumberStepper1, 1, 30);
  type('12');
  expect([stepper.getCount(), (controlAt('txtCnt') as Input).text]).toEqual([12, '数量：12/30']);
  stepper.setBtnDisable(true);
  type('5');
  expect(stepper.getCount()).toBe(12);
});

test('the slider gives the numbers between the bounds, and none outside', () => {
  const { stepper, told } = placed(NumberStepperDrag, 1, 4);
  drag('hslider', -500, 0);
  expect([stepper.getCount(), told.at(-1)]).toEqual([1, 1]);
  drag('hslider', 500, 0);
  expect([stepper.getCount(), Math.min(...told), Math.max(...told)]).toEqual([4, 1, 4]);
  stepper.setLimit(20);
  stepper.setMaxCount(50);
  expect([stepper.getCount(), stepper.getMaxCount()]).toEqual([20, 20]);
});

test('where there is nothing to choose, nothing can be pressed', () => {
  const { stepper, told } = placed(NumberStepperDrag, 1, 3);
  stepper.setMaxCount(0);
  expect([stepper.getCount(), told, stepper.ui.txtCnt.text]).toEqual([1, [0], '数量：1/0']);
  expect([controlAt('btnAdd').disabled, controlAt('btnReduce').disabled]).toEqual([true, true]);
  drag('hslider', -100, 0);
  expect(told).toEqual([0]);
});
