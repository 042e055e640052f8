import type { Owner } from '../../engine/owner';
import type { Label } from '../../engine/text/Label';
import type { BasePanel } from '../../uikit/BasePanel';
import { showTimeLeft } from '../../uikit/countdown';
import { PanelStack } from '../../uikit/PanelStack';
import { Toast } from '../../uikit/Toast';
import { EVENT_OVER } from './EventPage';

/** The time of an event is up that has no page in a group. Its panel goes, with all that was opened over it. */
export function leaveEvent(panel: BasePanel) {
  Toast.show(EVENT_OVER);
  PanelStack.closeFrom(panel);
}

/** What is left of such an event; 0 for no end: `showEventEnd(this.shown, ui.txtEnd, this.end, this)` */
export function showEventEnd(owner: Owner, line: Label, end: number, panel: BasePanel) {
  line.visible = end > 0;
  if (end > 0) showTimeLeft(owner, line, end, () => leaveEvent(panel));
}
