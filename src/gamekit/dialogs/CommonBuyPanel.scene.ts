import { at, button, buttonRow, dialog, middle, note, scene } from '../../uikit/kit';
import { thingCard } from '../cells/thingCard';
import { numberStepper1 } from '../widgets/parts';
import { price, WIDTH } from './buyDialogs';

export const CommonBuyPanelScene = scene(
  'commonpanel/CommonBuyPanel',
  dialog(
    '道具兑换',
    WIDTH,
    530,
    thingCard(36, 64, 528),
    numberStepper1({ name: 'numberStep1', x: 90, y: 212 }),
    note({ name: 'txtLeftCnt', ...at(40, 318, 520, 30), ...middle, fontSize: 20 }),
    price('price', '兑换价格：', 352),
    ...buttonRow(416, WIDTH, button({ name: 'btnSure', label: '购买' })),
  ),
);
