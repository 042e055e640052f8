import { eventPanel, Panel } from '../../../gamekit/events/page';
import { SuperFirstChargePanel } from './SuperFirstChargePanel';

eventPanel(SuperFirstChargePanel, { ids: [Panel.FIRST_RECHARGE] });
