import { cells, dialog, emptyState, inset, piece, scene, story } from '../../../gamekit/kit';

const LINE = { width: 560, height: 66 };

export const FamilyRecordDialogScene = scene(
  'family/familydetail/FamilyRecordDialog',
  dialog(
    '公会日志',
    660,
    900,
    inset(36, 70, 588, 790),
    cells(
      'list',
      { x: 50, y: 82, width: LINE.width, height: 766, cellWidth: LINE.width, cellHeight: LINE.height },
      story({ name: 'txtLine', x: 14, width: LINE.width - 28, height: LINE.height, valign: 'middle', leading: 2 }),
      piece('common/divider.png', { x: 20, y: LINE.height - 8, width: LINE.width - 40 }),
    ),
    emptyState('empty', '暂无日志', { centerX: 0, y: 380 }),
  ),
);
