import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { WonderfulGiftPanel } from './WonderfulGiftPanel';

eventPage(WonderfulGiftPanel, { ids: [Panel.FLASH_SALE] });
