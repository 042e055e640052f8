import { eventShop, scene } from '../../../gamekit/kit';

export const MergeShopPanelScene = scene(
  'yuying/mergeAct/shop/MergeShopPanel',
  eventShop({
    ground: 'yunying/mergeShop.jpg',
    title: 'cn/yunying/mergeShop.png',
    about: '所有商品限时折扣机会难得哦！',
  }),
);
