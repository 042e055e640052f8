import { eventPanel, Panel } from '../../../gamekit/events/page';
import { KingWorldPanel } from './KingWorldPanel';

eventPanel(KingWorldPanel, { ids: [Panel.KING_ROAD], results: ['GC_PRESENT_KING_WORLD_GET'] });
