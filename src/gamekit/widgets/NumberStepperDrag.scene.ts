import { scene } from '../../engine/scene';
import { text } from '../../uikit/kit/texts';
import { count, slide } from './steppers';

export const NumberStepperDragScene = scene('component/NumberStepperDrag', slide, text({ name: 'txtCnt', ...count }));
