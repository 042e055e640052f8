/*
 * Registers the fireworks page under its panel id.
 */
import { eventPage, Panel } from '../../../gamekit/events/page';
import { FireworksPanel } from './FireworksPanel';

eventPage(FireworksPanel, { ids: [Panel.FIREWORKS] });
