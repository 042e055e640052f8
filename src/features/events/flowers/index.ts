/*
 * Binds the fireworks page to its panel id when imported.
 */
import { eventPage, Panel } from '../../../gamekit/events/page';
import { NDPresentflowersPanel } from './NDPresentflowersPanel';

eventPage(NDPresentflowersPanel, { ids: [Panel.FLOWERS] });
