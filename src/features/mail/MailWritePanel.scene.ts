import { at, button, dialog, field, note, scene, text } from '../../gamekit/kit';

export const MailWritePanelScene = scene(
  'mail/MailWritePanel',
  dialog(
    '发送邮件',
    620,
    600,
    text({ text: '收件人ID', ...at(50, 76, 150, 40), valign: 'middle', fontSize: 24 }),
    text({ name: 'txtID', ...at(206, 76, 360, 40), valign: 'middle', fontSize: 24 }),
    field({ name: 'txtContent', x: 44, y: 128, width: 532, height: 320, multiline: true, prompt: '请输入文字' }),
    note({ name: 'txtCnt', ...at(380, 452, 190, 28), align: 'right', valign: 'middle', fontSize: 20 }),
    button({ name: 'btnSend', label: '发送', x: 210, y: 486 }),
  ),
);
