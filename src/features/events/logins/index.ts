import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { QYLoginPanel } from './QYLoginPanel';

eventPage(QYLoginPanel, {
  ids: [Panel.FESTIVAL_LOGINS, Panel.FESTIVAL_LOGINS_3771, Panel.FESTIVAL_LOGINS_3781],
});
