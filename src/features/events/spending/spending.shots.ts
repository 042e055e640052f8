/*
 * Registers a shot of the spending gifts, opened through the host of the recharge events.
 */
import { Panel } from '../../../data/Panel';
import { opened, shots } from '../../../uikit/shots';
import { hostOf } from '../host/hosts';
import { KWArriveGiftPanel } from './KWArriveGiftPanel';

shots({
  spendingGifts: () =>
    opened(KWArriveGiftPanel.instance, () => hostOf(Panel.RECHARGE_EVENTS).show(Panel.KING_WAR_TARGETS), 300),
});
