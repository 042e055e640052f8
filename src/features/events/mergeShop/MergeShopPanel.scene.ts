import { at, eventShop, mark, middle, scene } from '../../../gamekit/kit';

export const MergeShopPanelScene = scene(
  'yuying/mergeAct/shop/MergeShopPanel',
  eventShop(
    { ground: 'res/image/com/yunying/mergeShop.jpg', title: 'res/image/cn/yunying/mergeShop.png' },
    mark({ text: '所有商品限时折扣机会难得哦！', ...at(14, 166, 420, 70), ...middle, wrap: true }),
  ),
);
