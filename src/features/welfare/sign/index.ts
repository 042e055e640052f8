import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { DailySignPanel } from './DailySignPanel';

eventPage(DailySignPanel, { ids: [Panel.SIGN_IN, Panel.SIGN_IN_263] });
