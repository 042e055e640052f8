import { eventPanel } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { KingWorldPanel } from './KingWorldPanel';

eventPanel(KingWorldPanel, { ids: [Panel.KING_ROAD], results: ['GC_PRESENT_KING_WORLD_GET'] });
