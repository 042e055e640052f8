import { CAMPS } from '../../../data/camps';
import { button, campFilter, dialog, inset, scene, thingCard } from '../../../gamekit/kit';
import { offerCells } from './offerCells';

export const BoxDetailPanelScene = scene(
  'bag/BoxDetailPanel',
  dialog(
    '奖励预览',
    640,
    800,
    thingCard(36, 64, 568),
    campFilter('btnSubTab', { x: 80, y: 210 }, ...CAMPS),
    inset(36, 282, 568, 396),
    offerCells('list', { x: 40, y: 286, height: 388 }),
    button({ name: 'btnUse', label: '使用', x: 220, y: 694 }),
  ),
);
