/*
 * Lays out the flash sale: packs sold together, and a button for the free one.
 */
import { dailyGift, packsTogether, scene } from '../../../gamekit/kit';

export const WonderfulGiftPanelScene = scene(
  'yuying/welfare/WonderfulGiftPanel',
  packsTogether(
    { ground: 'center/flash.jpg', title: 'cn/center/flash.png' },
    dailyGift('btnMianfei', { label: '免费礼包', x: 40, y: 172 }),
  ),
);
