/*
 * Enters the rune shop among the monthly events and passes GC_SHOP_QUERY to its panel through a
 * receiver.
 */
import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel, receive, receiver } from '../../../uikit/panel';
import { RuneShopPanel } from './RuneShopPanel';

eventPage(() => RuneShopPanel.instance, { ids: [Panel.RUNE_SHOP], answers: [], home: Panel.MONTHLY_EVENTS });
receive(receiver(() => RuneShopPanel.instance, 'GC_SHOP_QUERY'));
