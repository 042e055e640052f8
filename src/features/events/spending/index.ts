import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { KWArriveGiftPanel } from './KWArriveGiftPanel';

eventPage(KWArriveGiftPanel, { ids: [Panel.KING_WAR_TARGETS, Panel.KING_WAR_TARGETS_3097] });
