import { offered } from '../../../base/offered';
import { guard } from '../../../engine/errors';
import { aimAt, nodeAt } from '../../../engine/Pointer';
import { stage } from '../../../engine/stage';
import { eachFrame } from '../../../engine/timers';
import { seenIcon } from '../../../gamekit/hostIcon';
import { sayNotOpen } from '../../../uikit/entry';
import { BasePanel, Global, only, Panel } from '../../../uikit/panel';
import { fieldsOf } from '../answers';
import { inApp } from '../inApp';
import { GameClubPanelScene } from './GameClubPanel.scene';

/** As the publisher's program makes it: a part of the app, and of the game no more than its place. */
interface ClubButton {
  show?(): void;
  hide?(): void;
}

/** The players' club in the app. Only the app's own button leads there, so it lies, unseen, over the one of this panel. */
export class GameClubPanel extends BasePanel<typeof GameClubPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GameClubPanelScene;
  private btn?: ClubButton;
  /** Where it was made, and where it lies now: nowhere, while something covers the panel. */
  private made = '';
  private place = '';

  protected override onFirst() {
    this.closeOnTap();
    // Without the app's button.
    this.press('btnGo', sayNotOpen);
  }

  override onShow() {
    seenIcon(Panel.GAME_CLUB);
    eachFrame(this.shown, 'club', () => this.follow());
  }

  protected override onHide() {
    this.putClub();
  }

  /** The app's button would take every tap there, whatever lies over the panel. */
  private follow() {
    const { x, y } = aimAt(this.ui.btnGo);
    const isOnTop = !this.ui.locked && nodeAt(stage, x, y) === this.ui.btnGo;
    const place = isOnTop ? [x, y, stage.pageScale].join() : '';
    if (place !== this.place) this.putClub(place);
  }

  private putClub(place = '') {
    if (this.place) guard(() => this.btn?.hide?.());
    this.place = place;
    if (!place) return;
    if (place !== this.made) {
      const make = offered('mini_sdk.gameClub');
      this.btn = Object(make?.({ image: 'images/blank.png', icon: 'light', style: this.area() })) as ClubButton;
      this.made = place;
    }
    guard(() => this.btn?.show?.());
  }

  /** In the app's own pixels. */
  private area() {
    const { club } = this.ui;
    const { screenWidth } = fieldsOf(inApp('getSystemInfoSync')?.());
    const ratio = Number(screenWidth) / Global.STAGE_WIGTH || stage.pageScale;
    const { x, y } = club.toStage(0, 0);
    return { left: x * ratio, top: y * ratio, width: club.width * ratio, height: club.height * ratio };
  }
}
