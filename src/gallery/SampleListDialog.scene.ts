import { button, buttonRow, dialog, image, inset, note, progress, redDot, rows, scene, text } from '../gamekit/kit';

export const SampleListDialogScene = scene(
  'gallery/SampleListDialog',
  dialog(
    '任务',
    640,
    860,
    text({ name: 'txtFor', x: 44, y: 76, width: 552, height: 40, align: 'center', fontSize: 26 }),
    inset(36, 126, 568, 590),
    rows(
      'tasks',
      { x: 48, y: 138, width: 544, height: 566, rowHeight: 120 },
      image({ name: 'icon', skin: 'common/icon_task.png', x: 18, y: 24 }),
      text({ name: 'txtTask', x: 108, y: 20, width: 400, height: 34, fontSize: 24 }),
      progress({ name: 'bar', x: 108, y: 68, width: 320, tone: 'gold' }),
      note({ name: 'txtDone', x: 440, y: 68, width: 90, height: 26, valign: 'middle' }),
      redDot({ name: 'dot', x: 514, y: 2 }),
    ),
    ...buttonRow(
      744,
      640,
      button({ name: 'btnLater', label: '稍后', tone: 'blue' }),
      button({ name: 'btnGetAll', label: '全部领取', tone: 'red' }),
    ),
  ),
);
