import { eventPage, Panel } from '../../../gamekit/events/page';
import { QMLoadGiftPanel } from './QMLoadGiftPanel';

eventPage(QMLoadGiftPanel, {
  ids: [Panel.EVENT_LOGINS, Panel.EVENT_LOGINS_262, Panel.NATIONAL_DAY_LOGINS],
  takesOthers: true,
});
