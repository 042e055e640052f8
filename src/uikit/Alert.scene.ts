import { at, box, button, buttonRow, checkBox, dialog, middle, note, scene, story } from './kit';

export const AlertScene = scene(
  'alert/Alert',
  dialog(
    '操作确认',
    580,
    420,
    story({ name: 'txtContent', ...at(50, 70, 480, 160), ...middle, fontSize: 24, overflow: 'shrink' }),
    checkBox({ name: 'btnLogin', x: 150, y: 236 }),
    note({ name: 'labLogin', x: 206, y: 236, width: 290, height: 48, valign: 'middle', fontSize: 20 }),
    ...buttonRow(298, 580, button({ name: 'btnConfirmOne', label: '确认' })),
    box(
      { name: 'boxTwo' },
      ...buttonRow(
        298,
        580,
        button({ name: 'btnCancel', label: '取消', tone: 'blue' }),
        button({ name: 'btnConfirm', label: '确认' }),
      ),
    ),
  ),
);
