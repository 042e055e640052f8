import { dialog, emptyState, rows, scene, story } from '../../../gamekit/kit';

export const XuyuanGetRecordDialogScene = scene(
  'xuyuan/XuyuanGetRecordDialog',
  dialog(
    '获得记录',
    600,
    760,
    rows(
      'list',
      { x: 40, y: 76, width: 520, height: 640, rowHeight: 76 },
      story({ name: 'txtDes', x: 18, width: 484 }),
    ),
    emptyState('empty', '还没有人获奖', { x: 100, y: 290 }),
  ),
);
