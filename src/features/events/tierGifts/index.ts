import { eventPage, Panel } from '../../../gamekit/events/page';
import { CaiShenGiftPanel } from './CaiShenGiftPanel';

eventPage(CaiShenGiftPanel, {
  ids: [Panel.WEALTH_GOD_GIFTS, Panel.OPENING_GIFTS, Panel.OPENING_GIFTS_3096, Panel.NATIONAL_DAY_GIFTS],
});
