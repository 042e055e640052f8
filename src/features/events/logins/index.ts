import { eventPage, Panel } from '../../../gamekit/events/page';
import { QYLoginPanel } from './QYLoginPanel';

eventPage(QYLoginPanel, {
  ids: [Panel.FESTIVAL_LOGINS, Panel.FESTIVAL_LOGINS_3771, Panel.FESTIVAL_LOGINS_3781],
});
