import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { CDKeyPanel } from './CDKeyPanel';

eventPage(CDKeyPanel, { ids: [Panel.GIFT_CODE] });
