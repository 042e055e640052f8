import { dialog, emptyState, piece, scene } from '../../../gamekit/kit';
import { articles } from '../articleParts';

export const NoticePanelScene = scene(
  'roleInfo/NoticePanel',
  dialog(
    '公告',
    660,
    920,
    piece('common/inset.png', { x: 34, y: 70, width: 592, height: 806 }),
    ...articles('helpList', 'spDetail', { x: 46, y: 82, width: 568, height: 782 }),
    emptyState('empty', '暂无公告', { centerX: 0, y: 380 }),
  ),
);
