import { CAMPS } from '../../../data/camps';
import { button, campFilter, dialog, emptyState, note, numberStepper, piece, scene } from '../../../gamekit/kit';
import { offerCells } from './offerCells';

export const BagExchangePanelScene = scene(
  'bag/BagExchangePanel',
  dialog(
    '自选宝箱',
    640,
    860,
    campFilter('btnSubTab', { x: 80, y: 70 }, ...CAMPS),
    piece('common/inset.png', { name: 'ground', x: 36, width: 568 }),
    offerCells('list', { x: 40 }),
    emptyState('empty', '没有可以选择的奖励', { centerX: 0, y: 130 }),
    note({ text: '再次点击可查看详情', x: 40, bottom: 192, width: 560, height: 26, align: 'center' }),
    numberStepper({ name: 'stepper', x: 83, bottom: 120 }),
    button({ name: 'btnExcange', label: '领取', x: 220, bottom: 30 }),
  ),
);
