import { ink, input, scene } from '../../uikit/kit';
import { count, slide } from './steppers';

/** A slider whose number can be typed, too. */
export const NumberStepper1Scene = scene(
  'component/NumberStepper1',
  slide,
  input({ name: 'txtCnt', ...count, color: ink }),
);
