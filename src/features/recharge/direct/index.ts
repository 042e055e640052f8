import { eventPanel } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { TimeChargePanel } from './TimeChargePanel';

eventPanel(TimeChargePanel, { ids: [Panel.TIMED_RECHARGE] });
