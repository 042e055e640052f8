import { at, dailyGift, dialog, goods, image, inset, mark, middle, scene } from '../../../gamekit/kit';

const WIDTH = 704;

export const OwnShopPanelScene = scene(
  'shop/OwnShopPanel',
  dialog(
    '特惠商城',
    WIDTH,
    1080,
    image({ skin: 'shop/own_shop.jpg', ...at(36, 44, WIDTH - 72, 200) }),
    mark({ text: '每周随机重置商品', ...at(60, 176, 380, 50), ...middle, fontSize: 26 }),
    dailyGift('btnDailyGift', { x: 90, y: 56 }),
    inset(30, 252, WIDTH - 60, 790),
    goods('list', { x: 40, y: 256, width: 624, height: 782 }),
  ),
);
