/*
 * Tells how a flight ended and leads on, by button or by itself when the countdown runs out. The
 * outcome given to `show` decides the picture, the buttons, the text and the step taken at the
 * end: after a win `goOn` leads to the map, after a loss `again` restarts the level. Both ask
 * SmallGameLauncher first and do their own part when it returns nothing truthy.
 */
import { every, stop } from '../../../engine/timers';
import { BasePanel, Lang, only } from '../../../uikit/panel';
import { SmallGameLauncher } from '../SmallGameLauncher';
import { showVerdict } from '../showVerdict';
import { Outcome } from './flight';
import { PlaneWarMapPanel } from './PlaneWarMapPanel';
import { PlaneWarPanel } from './PlaneWarPanel';
import { PlaneWarResultPanelScene } from './PlaneWarResultPanel.scene';

/** Seconds until it goes on by itself. */
const PATIENCE = 10;
/** The way on stands in the middle when it is the only one. */
const PLACES = { [Outcome.CLEARED]: 230, [Outcome.FAILED]: 72 };

export class PlaneWarResultPanel extends BasePanel<typeof PlaneWarResultPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PlaneWarResultPanelScene;
  private outcome: Outcome = Outcome.CLEARED;
  private left = PATIENCE;

  show(outcome: Outcome) {
    // Must be set before opening, since `onShow` builds the dialog from it.
    this.outcome = outcome;
    this.open();
  }

  protected override onFirst() {
    this.setDialog(false, 0.6);
    this.press('btnIn', () => this.goOn());
    this.press('btnAgain', () => this.again());
  }

  override onShow() {
    const { bgResult2, effect, btnIn, btnAgain } = this.ui;
    const isWon = this.outcome === Outcome.CLEARED;
    bgResult2.skin = `planeWar/bgResult${this.outcome}_1.png`;
    btnAgain.visible = !isWon;
    // 230 centres the 260 wide button in 720; 72 leaves room for `btnAgain` at 392.
    btnIn.x = PLACES[this.outcome];
    showVerdict(effect, isWon);
    this.left = PATIENCE;
    this.showTime();
    every(this.shown, 'time', 1000, () => this.countDown());
  }

  private countDown() {
    // Ten ticks take the number from 10 to 0, and the eleventh acts, so 0 stays readable for a
    // second.
    if (this.left) {
      this.left--;
      this.showTime();
      return;
    }
    stop(this.shown, 'time');
    if (this.outcome === Outcome.CLEARED) this.goOn();
    else this.again();
  }

  private showTime() {
    const next = this.outcome === Outcome.CLEARED ? '{1}秒后进入三国战场' : '{1}秒后重新开始本关';
    this.ui.labTime.text = Lang.getLangArg(next, [this.left]);
  }

  private again() {
    this.close();
    if (!SmallGameLauncher.enterFromXYX()) PlaneWarPanel.instance.againGame();
  }

  private goOn() {
    PlaneWarPanel.instance.close();
    if (!SmallGameLauncher.enterFromXYX()) PlaneWarMapPanel.instance.show();
    this.close();
  }
}
