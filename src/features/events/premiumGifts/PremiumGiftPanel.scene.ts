import { at, dailyGift, eventPacks, image, mark, scene } from '../../../gamekit/kit';

export const PremiumGiftPanelScene = scene(
  'limitHero/PremiumGiftPanel',
  eventPacks(
    { about: '每档均可获得对应的VIP经验' },
    dailyGift('daily', { x: 336, y: 126 }),
    image({ name: 'dailyIcon', ...at(340, 128, 40, 40) }),
    mark({ name: 'dailyCount', ...at(376, 130, 70, 36), valign: 'middle' }),
  ),
);
