import { sliceOf } from '../../../art/skins';
import { box, input, slider } from '../../engine/parts';
import { scene } from '../../engine/scene';
import { signButton } from '../../uikit/kit/buttons';
import { ink } from '../../uikit/kit/colours';
import { piece } from '../../uikit/kit/frames';
import { text } from '../../uikit/kit/texts';

/** For counts up to a few thousand, which can be typed. */
export const NumberStepperScene = scene(
  'component/NumberStepper',
  box(
    { width: 474, height: 60 },
    signButton('min', { name: 'btnAutoReduce' }),
    signButton('minus', { name: 'btnReduce', x: 88 }),
    piece('common/input.png', { name: 'imgCenter', x: 160, width: 154, height: 60 }),
    input({
      ...{ name: 'txtCnt', x: 170, width: 134, height: 60, fontSize: 28, color: ink },
      ...{ align: 'center', digitsOnly: true, maxLength: 9 },
    }),
    signButton('plus', { name: 'btnAdd', x: 326 }),
    signButton('max', { name: 'btnAutoAdd', x: 398 }),
  ),
);

const slide = box(
  { width: 420, height: 100 },
  signButton('minus', { name: 'btnReduce', y: 40 }),
  slider({
    ...{ name: 'hslider', x: 78, y: 57, width: 264, height: 26, inset: 4, thumbSkin: 'common/slider_thumb.png' },
    ...{ skin: 'common/progress.png', slice: sliceOf('common/progress.png') },
    ...{ barSkin: 'common/progress_gold.png', barSlice: sliceOf('common/progress_gold.png') },
  }),
  signButton('plus', { name: 'btnAdd', x: 360, y: 40 }),
);

const count = { x: 60, width: 300, height: 40, fontSize: 24, align: 'center' } as const;

/** A slider whose number can be typed, too. */
export const NumberStepper1Scene = scene(
  'component/NumberStepper1',
  slide,
  input({ name: 'txtCnt', ...count, color: ink }),
);

export const NumberStepperDragScene = scene('component/NumberStepperDrag', slide, text({ name: 'txtCnt', ...count }));
