/*
 * Registers the gift-code page under its one panel id.
 */
import { eventPage, Panel } from '../../../gamekit/events/page';
import { CDKeyPanel } from './CDKeyPanel';

eventPage(CDKeyPanel, { ids: [Panel.GIFT_CODE] });
