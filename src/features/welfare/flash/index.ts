/*
 * Registers the flash sale under its one panel id.
 */
import { eventPage, Panel } from '../../../gamekit/events/page';
import { WonderfulGiftPanel } from './WonderfulGiftPanel';

eventPage(WonderfulGiftPanel, { ids: [Panel.FLASH_SALE] });
