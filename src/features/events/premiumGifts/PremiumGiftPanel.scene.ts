import { dailyOffer, eventPacks, scene } from '../../../gamekit/kit';

export const PremiumGiftPanelScene = scene(
  'limitHero/PremiumGiftPanel',
  eventPacks({ about: '每档均可获得对应的VIP经验' }, dailyOffer()),
);
