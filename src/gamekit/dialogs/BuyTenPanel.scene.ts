import { button, buttonRow, dialog, inset, scene, tabRow } from '../../uikit/kit';
import { thingCard } from '../cells/thingCard';
import { numberStepper } from '../widgets/parts';
import { price, WIDTH } from './buyDialogs';

export const BuyTenPanelScene = scene(
  'commonpanel/BuyTenPanel',
  dialog(
    '购买',
    WIDTH,
    640,
    thingCard(36, 64, 528),
    tabRow('btnTab', { x: 40, y: 212, width: 520 }, '单个购买', '十个购买'),
    inset(36, 272, 528, 196),
    price('one', '单个购买价格：', 284),
    price('ten', '10个优惠价格：', 330),
    numberStepper({ name: 'numstep', x: 63, y: 392 }),
    price('cost', '兑换价格：', 474),
    ...buttonRow(530, WIDTH, button({ name: 'btnBuy', label: '购买' })),
  ),
);
