/*
 * Shows which chapters are locked and counts down to the first. The countdown belongs to this
 * window, and close ends it along with the page.
 */
import { end } from '../../../engine/owner';
import { every } from '../../../engine/timers';
import { Lang } from '../../../uikit/panel';
import { ParkourConfig } from './ParkourConfig';
import type { ParkourControls } from './pages';

/** The four chapters. Who chooses none begins with the first. */
export class StartWindow {
  constructor(private readonly ui: ParkourControls) {}

  show(unlocked: number, begin: () => void) {
    const { StartWindow: page, StartButton, txtStart } = this.ui;
    page.visible = true;
    StartButton.forEach((button, chapter) => {
      button.StartButtonLock.visible = chapter > unlocked;
    });
    // 3000 gives 3, so the text reads 3, 2, 1 and the third tick begins. The wait must be whole
    // seconds, or the count would step past zero.
    let left = ParkourConfig.startWaitTime / 1000;
    const tell = () => {
      txtStart.text = Lang.getLangArg('{1}秒后从第一章出发', [left]);
    };
    tell();
    every(this, 'start', 1000, () => {
      left--;
      if (left) tell();
      else begin();
    });
  }

  close() {
    end(this);
    this.ui.StartWindow.visible = false;
  }
}
