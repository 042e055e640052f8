import {
  at,
  dialog,
  emptyState,
  inset,
  middle,
  note,
  scene,
  scrollPanel,
  showsMore,
  story,
} from '../../../gamekit/kit';

export const ShopBuyRecordDialogScene = scene(
  'shop/ShopBuyRecordDialog',
  dialog(
    '购买记录',
    640,
    800,
    note({ text: '购买记录仅保留三天', ...at(60, 74, 520, 30), ...middle, fontSize: 20 }),
    inset(36, 112, 568, 650),
    scrollPanel(
      { name: 'panel', ...at(60, 124, 520, 626), elastic: 200, ...showsMore },
      story({ name: 'txtRecords', width: 520, fontSize: 24 }),
    ),
    emptyState('empty', '暂无记录', { x: 120, y: 340 }),
  ),
);
