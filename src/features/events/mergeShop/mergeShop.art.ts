import { each, eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'yunying/mergeShop.jpg': eventView('market', { hero: '孙尚香', light: 'day' }),
  'cn/yunying/mergeShop.png': title(['合服特惠', 'Merger sale']),
  ...each('yunying/sub/*.png', [182, 3092], () => medallion(things.coins('#ffc53a', '#ffd76c'), '#c8402f')),
};
