import { each, eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'fuli/dlyl_bg.jpg': eventView('market', { hero: '小乔', light: 'dusk' }),
  'cn/fuli/h_image_dlyl.png': title(['登录有礼', 'Login gifts']),
  ...each('yunying/sub/*.png', [3761, 3771, 3781], () => medallion(things.gift('#d8432f', '#ffc53a'), '#3f9c7f')),
};
