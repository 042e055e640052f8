import { box, ink, input, piece, scene, signButton } from '../../uikit/kit';

/** For counts up to a few thousand, which can be typed. */
export const NumberStepperScene = scene(
  'component/NumberStepper',
  box(
    { width: 474, height: 60 },
    signButton('min', { name: 'btnAutoReduce' }),
    signButton('minus', { name: 'btnReduce', x: 88 }),
    piece('common/input.png', { name: 'imgCenter', x: 160, width: 154, height: 60 }),
    input({
      name: 'txtCnt',
      x: 170,
      width: 134,
      height: 60,
      fontSize: 28,
      color: ink,
      align: 'center',
      digitsOnly: true,
      maxLength: 9,
    }),
    signButton('plus', { name: 'btnAdd', x: 326 }),
    signButton('max', { name: 'btnAutoAdd', x: 398 }),
  ),
);
