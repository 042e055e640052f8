import { at, changingGround, dailyGift, image, insetDown, mark, packRows, scene } from '../../../gamekit/kit';

export const PremiumGiftPanelScene = scene(
  'limitHero/PremiumGiftPanel',
  changingGround(
    '每档均可获得对应的VIP经验',
    dailyGift('daily', { x: 336, y: 126 }),
    image({ name: 'dailyIcon', ...at(340, 128, 40, 40) }),
    mark({ name: 'dailyCount', ...at(376, 130, 70, 36), valign: 'middle' }),
    insetDown(30, 300, 30, 24),
    packRows('gifts', { left: 42, width: 636, top: 312, bottom: 36 }),
  ),
);
