import { eventPanel } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { HaoQiPanel } from './HaoQiPanel';

eventPanel(HaoQiPanel, { ids: [Panel.DRAW_BONUS] });
