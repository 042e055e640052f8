/*
 * Registers one panel for two event ids, which therefore look and work alike.
 */
import { eventPage, Panel } from '../../../gamekit/events/page';
import { KWArriveGiftPanel } from './KWArriveGiftPanel';

eventPage(KWArriveGiftPanel, { ids: [Panel.KING_WAR_TARGETS, Panel.KING_WAR_TARGETS_3097] });
