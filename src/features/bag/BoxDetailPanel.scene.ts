import { scene } from '../../engine/scene';
import { thingCard } from '../../gamekit/cells/thingCard';
import { button } from '../../uikit/kit/buttons';
import { campFilter } from '../../uikit/kit/filters';
import { dialog, inset } from '../../uikit/kit/frames';
import { CAMPS } from './boxChoice';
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
