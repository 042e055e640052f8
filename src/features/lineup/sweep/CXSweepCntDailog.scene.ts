import { at, button, dialog, image, inset, numberStepper, scene, story, text } from '../../../gamekit/kit';

export const CXSweepCntDailogScene = scene(
  'copy/xiuluo/CXSweepCntDailog',
  dialog(
    '扫荡',
    580,
    500,
    inset(40, 76, 500, 130),
    image({ name: 'imgItem', x: 66, y: 92, width: 98, height: 98 }),
    text({ text: '请输入扫荡次数', ...at(182, 92, 340, 50), valign: 'middle', fontSize: 26 }),
    text({ name: 'txtCount', ...at(182, 146, 340, 40), valign: 'middle', fontSize: 26 }),
    numberStepper({ name: 'stepper', x: 53, y: 236 }),
    story({ name: 'txtTip', ...at(40, 316, 500, 36), align: 'center', fontSize: 24 }),
    button({ name: 'btnOK', label: '确定', x: 190, y: 376 }),
  ),
);
