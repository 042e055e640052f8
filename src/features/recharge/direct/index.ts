import { eventPanel, Panel } from '../../../gamekit/events/page';
import { TimeChargePanel } from './TimeChargePanel';

eventPanel(TimeChargePanel, { ids: [Panel.TIMED_RECHARGE] });
