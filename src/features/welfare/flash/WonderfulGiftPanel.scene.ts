import { dailyGift, packsTogether, scene } from '../../../gamekit/kit';

export const WonderfulGiftPanelScene = scene(
  'yuying/welfare/WonderfulGiftPanel',
  packsTogether(
    { ground: 'res/image/com/center/flash.jpg', title: 'res/image/cn/center/flash.png' },
    dailyGift('btnMianfei', { label: '免费礼包', x: 40, y: 172 }),
  ),
);
