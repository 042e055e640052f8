import { eventPanel } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { SuperFirstChargePanel } from './SuperFirstChargePanel';

eventPanel(() => SuperFirstChargePanel.instance, {
  ids: [Panel.FIRST_RECHARGE],
  answers: ['GC_FIRST_CHARGE_GIFT_QUERY'],
});
