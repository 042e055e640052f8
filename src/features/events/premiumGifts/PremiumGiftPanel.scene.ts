import { at, dailyGift, eventPacks, image, mark, scene } from '../../../gamekit/kit';

export const PremiumGiftPanelScene = scene(
  'limitHero/PremiumGiftPanel',
  eventPacks(
    { about: '每档均可获得对应的VIP经验' },
    dailyGift('daily', { x: 428, y: 126 }),
    image({ name: 'dailyIcon', ...at(432, 128, 40, 40) }),
    mark({ name: 'dailyCount', ...at(468, 130, 70, 36), valign: 'middle' }),
  ),
);
