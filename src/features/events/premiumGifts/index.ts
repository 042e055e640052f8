import { eventPage, Panel } from '../../../gamekit/events/page';
import { PremiumGiftPanel } from './PremiumGiftPanel';

eventPage(PremiumGiftPanel, {
  ids: [
    Panel.PREMIUM_GIFTS,
    Panel.PREMIUM_GIFTS_309,
    Panel.PREMIUM_GIFTS_310,
    Panel.PREMIUM_GIFTS_311,
    Panel.OPENING_PACKS,
    Panel.PREMIUM_GIFTS_3082,
    Panel.PREMIUM_GIFTS_4303,
    Panel.PREMIUM_GIFTS_4403,
    Panel.PREMIUM_GIFTS_5002,
    Panel.PREMIUM_GIFTS_5052,
    Panel.NATIONAL_DAY_SHOP,
    Panel.MERGE_GIFTS,
    Panel.MERGE_GIFTS_3094,
    Panel.MERGE_GIFTS_3095,
  ],
});
