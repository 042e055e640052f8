import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { DailySignPanel } from './DailySignPanel';

eventPage(() => DailySignPanel.instance, {
  ids: [Panel.SIGN_IN, Panel.SIGN_IN_263],
  answers: ['GC_LOGIN_SIGN_QUERY'],
  home: Panel.WELFARE,
});
