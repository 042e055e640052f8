import { at, button, dialog, field, scene, text } from '../../../gamekit/kit';
import { Longest } from '../sizes';

export const MailWritePanel1Scene = scene(
  'mail/MailWritePanel1',
  dialog(
    '发送邮件',
    620,
    560,
    text({ text: '收件人ID：', ...at(50, 74, 160, 40), valign: 'middle', fontSize: 24 }),
    text({ name: 'txtID', ...at(216, 74, 350, 40), valign: 'middle', fontSize: 24 }),
    text({ text: '内容：', ...at(50, 118, 160, 40), valign: 'middle', fontSize: 24 }),
    field({
      name: 'txtContent',
      x: 44,
      y: 164,
      width: 532,
      height: 260,
      multiline: true,
      prompt: '邮件内容',
      maxBytes: Longest.LETTER,
    }),
    button({ name: 'btnSend', label: '发送', x: 210, y: 448 }),
  ),
);
