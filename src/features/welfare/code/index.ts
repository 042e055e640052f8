import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { CDKeyPanel } from './CDKeyPanel';

eventPage(() => CDKeyPanel.instance, { ids: [Panel.GIFT_CODE], answers: ['GC_CDK'], home: Panel.WELFARE });
