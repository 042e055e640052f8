import { image } from '../../engine/parts';
import { group, scene } from '../../engine/scene';
import { button, buttonRow, tabRow } from '../../uikit/kit/buttons';
import { gold } from '../../uikit/kit/colours';
import { dialog, inset } from '../../uikit/kit/frames';
import { note, text } from '../../uikit/kit/texts';
import { numberStepper, numberStepper1 } from '../component/parts';
import { thingCard } from '../grid/thingCard';

const WIDTH = 600;

/** What it costs, under a word of its own. */
const price = <const N extends string>(name: N, label: string, y: number) =>
  group(
    name,
    { x: 60, y, width: 480, height: 44 },
    note({ text: label, width: 200, height: 44, align: 'right', valign: 'middle', fontSize: 22 }),
    image({ name: 'icon', x: 214, width: 44, height: 44 }),
    text({ name: 'count', x: 266, width: 210, height: 44, valign: 'middle', fontSize: 24, color: gold }),
  );

export const CommonBuyScene = scene(
  'commonpanel/CommonBuyPanel',
  dialog(
    '道具兑换',
    WIDTH,
    530,
    thingCard(36, 64, 528),
    numberStepper1({ name: 'numberStep1', x: 90, y: 212 }),
    note({
      name: 'txtLeftCnt',
      x: 40,
      y: 318,
      width: 520,
      height: 30,
      align: 'center',
      valign: 'middle',
      fontSize: 20,
    }),
    price('price', '兑换价格：', 352),
    ...buttonRow(416, WIDTH, button({ name: 'btnSure', label: '购买' })),
  ),
);

export const BuyTenScene = scene(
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
