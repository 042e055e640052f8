/*
 * Registers the dialog under the draw bonus id.
 */
import { eventPanel, Panel } from '../../../gamekit/events/page';
import { HaoQiPanel } from './HaoQiPanel';

eventPanel(HaoQiPanel, { ids: [Panel.DRAW_BONUS] });
