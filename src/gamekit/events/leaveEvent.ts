import type { BasePanel } from '../../uikit/BasePanel';
import { PanelStack } from '../../uikit/PanelStack';
import { Toast } from '../../uikit/Toast';
import { EVENT_OVER } from './EventPage';

/** The time of an event is up that has no page in a group. Its panel goes, with all that was opened over it. */
export function leaveEvent(panel: BasePanel) {
  Toast.show(EVENT_OVER);
  PanelStack.closeFrom(panel);
}
