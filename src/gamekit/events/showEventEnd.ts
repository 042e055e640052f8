import { clock } from '../../engine/clock';
import type { Label } from '../../engine/text/Label';
import type { BasePanel } from '../../uikit/BasePanel';
import { showTimeLeft } from '../../uikit/countdown';
import { PanelStack } from '../../uikit/PanelStack';
import { awaitServer } from '../../uikit/waiting';

/**
 * The time of an event is up that has no page in a group: its page asks what comes next. When the server refuses, nothing does, and
 * the panel goes with all that was opened over it.
 */
export function askForNext(page: BasePanel, panel = page) {
  const leave = () => PanelStack.closeFrom(panel);
  page.present();
  awaitServer(leave, (isAnswered, isDealtWith) => !isAnswered && isDealtWith && leave(), page);
}

/** What is left of such an event; 0 for no end: `showEventEnd(this, ui.txtEnd, this.end)` */
export function showEventEnd(page: BasePanel, line: Label, end: number, panel = page) {
  line.visible = end > clock.now;
  if (line.visible) showTimeLeft(page.shown, line, end, () => askForNext(page, panel));
}
