import { eventPanel } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { SuperFirstChargePanel } from './SuperFirstChargePanel';

eventPanel(SuperFirstChargePanel, { ids: [Panel.FIRST_RECHARGE] });
