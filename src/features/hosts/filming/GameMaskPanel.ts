/*
 * Runs the film button as a small state machine, in which `vType` decides what a tap does. A tap
 * on start or stop merely asks the recorder; the state changes once the recorder calls back
 * through `begun`, `done` or `failed`. While a film runs, a timer updates the clock each second
 * and asks for the end at the recorder's longest length.
 */
import { letDrag } from '../../../engine/controls/gestures';
import { every, stop } from '../../../engine/timers';
import { BasePanel, Global, only, Toast } from '../../../uikit/panel';
import { keepInSight } from '../../../uikit/places';
import { toClockMS } from '../../../uikit/times';
import { GameMaskPanelScene } from './GameMaskPanel.scene';
import { type Recorder, recorderHere } from './recorders';

/** What the next tap does, in the order of the pictures. */
const START = 0;
const STOP = 1;
const SHARE = 2;

/** Floats above everything: films what the player sees, and shows it around. It follows what the recorder tells. */
export class GameMaskPanel extends BasePanel<typeof GameMaskPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GameMaskPanelScene;
  override showLoading = false;
  private recorder?: Recorder;
  private vType = START;
  private startTime = 0;
  private delayTime = 0;

  /** From now on the player can film, if his host has a recorder. */
  showBtnVideo() {
    // A recorder once found is kept, so its callbacks are registered a single time. While there is
    // none, as at too low a level, the next call looks again.
    this.recorder ??= recorderHere({
      begun: () => this.startVideo(),
      done: () => this.stopVideo(),
      failed: () => this.turnTo(START),
    });
    if (this.recorder && !this.inStage()) this.open();
  }

  protected override onFirst() {
    const { btnVideo } = this.ui;
    this.setParent(Global.broadcastLayer);
    letDrag(btnVideo, { dropped: () => keepInSight(btnVideo, this.ui) });
    this.press(btnVideo, () => this.onPress());
  }

  protected override onAppear() {
    const { btnVideo } = this.ui;
    // Below most dialogs. Afterwards it stays where the player has put it.
    btnVideo.y ||= this.ui.height - 290;
  }

  override onShow() {
    const { imgIcon, txtDesc } = this.ui.btnVideo;
    // Index and state are the same number: in state 1 only the second icon is visible.
    imgIcon.forEach((icon, i) => {
      icon.visible = i === this.vType;
    });
    if (this.vType === STOP) txtDesc.rawText = toClockMS(this.delayTime);
    else txtDesc.text = this.vType === SHARE ? '点击分享' : '点击录制';
  }

  override onResize() {
    super.onResize();
    if (this.inStage()) keepInSight(this.ui.btnVideo, this.ui);
  }

  private onPress() {
    if (this.vType === START) this.recorder?.start();
    else if (this.vType === STOP) this.recorder?.stop();
    else {
      // The state goes back before sharing, so the next film does not depend on how the sharing
      // ends.
      this.turnTo(START);
      this.recorder?.share();
    }
  }

  private turnTo(vType: number) {
    this.vType = vType;
    // Both ways out of filming, to sharing and back to the start, end the timer here.
    if (vType !== STOP) stop(this, 'film');
    this.refresh();
  }

  private startVideo() {
    // The clock starts with the recorder's answer, not with the tap.
    this.startTime = Global.now;
    this.delayTime = 0;
    this.turnTo(STOP);
    every(this, 'film', 1000, () => this.onTimer());
  }

  private onTimer() {
    const { longest } = this.recorder!;
    const before = this.delayTime;
    // Taken from the start time instead of counted, so late ticks do not add up to an error. With
    // a `longest` of 20, a tick after 21.3 seconds gives min(20, 21) = 20.
    this.delayTime = Math.min(longest, Math.floor((Global.now - this.startTime) / 1000));
    // The timer runs on until `done` arrives, so `before` keeps the stop from being asked again:
    // 19 to 20 asks, 20 to 20 does not. An infinite `longest` is never reached.
    if (this.delayTime === longest && before < longest) this.recorder?.stop();
    this.refresh();
  }

  private stopVideo() {
    // A `done` that comes when no film runs must not change the state.
    if (this.vType !== STOP) return;
    const { shortest } = this.recorder!;
    // With a `shortest` of 5, a film of 4.9 seconds has 4900 of 5000 ms and leads back to START. A
    // `shortest` of 0 lets each film through.
    const isLongEnough = Global.now - this.startTime >= shortest * 1000;
    if (!isLongEnough) Toast.show('超过5秒的视频才能分享');
    this.turnTo(isLongEnough ? SHARE : START);
  }
}
