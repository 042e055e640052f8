import { button, dialog, field, scene, text } from '../../../gamekit/kit';

export const BugReportPanelScene = scene(
  'roleInfo/BugReportPanel',
  dialog(
    '反馈',
    620,
    560,
    text({ name: 'txtDesc', x: 44, y: 74, width: 532, height: 66, valign: 'middle', wrap: true, fontSize: 22 }),
    field({
      name: 'txtInput',
      x: 44,
      y: 150,
      width: 532,
      height: 260,
      multiline: true,
      maxLength: 150,
      prompt: '请输入文字',
    }),
    button({ name: 'btnConfirm', label: '反馈', x: 210, y: 436 }),
  ),
);
