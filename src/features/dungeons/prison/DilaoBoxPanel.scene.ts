import { at, dialog, emptyState, goods, inset, middle, moneyItem, note, scene, tabRow } from '../../../gamekit/kit';

export const DilaoBoxPanelScene = scene(
  'copy/dilao/DilaoBoxPanel',
  dialog(
    '破阵宝箱',
    700,
    850,
    moneyItem({ name: 'gold', x: 160, y: 62 }),
    moneyItem({ name: 'diamonds', x: 370, y: 62 }),
    tabRow('tabs', { x: 46, y: 136, width: 608 }, '初级宝箱', '中级宝箱', '高级宝箱'),
    inset(36, 198, 628, 560),
    goods('goods', { x: 42, y: 204, width: 624, height: 548 }),
    emptyState('empty', '这里没有宝箱', { x: 150, y: 390 }),
    note({ text: '副本结束后宝箱将会回收，请及时兑换哈~', ...at(40, 768, 620, 32), ...middle, fontSize: 20 }),
  ),
);
