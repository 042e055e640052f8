/*
 * The shared slider parts, with a number that can't be typed.
 */
import { scene, text } from '../../uikit/kit';
import { count, slide } from './steppers';

export const NumberStepperDragScene = scene('component/NumberStepperDrag', slide, text({ name: 'txtCnt', ...count }));
