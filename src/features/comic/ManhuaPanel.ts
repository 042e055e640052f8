import { SoundManager } from '../../base/SoundManager';
import { LoadingScreen } from '../../boot/LoadingScreen';
import { SessionHandler } from '../../boot/SessionHandler';
import { after } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { BasePanel, Global, only } from '../../uikit/panel';
import { ManhuaPanelScene } from './ManhuaPanel.scene';

const READING_TIME = 1000;

/** Between a new player's name and the first sight of the city. Whoever opens it has held the city back. */
export class ManhuaPanel extends BasePanel<typeof ManhuaPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ManhuaPanelScene;
  /** What follows once the city is on its way. The guide goes on here. */
  next = () => {};

  protected override onFirst() {
    this.setParent(Global.broadcastLayer);
    this.press('btn', () => this.goOn());
  }

  override onShow() {
    const { txtStory } = this.ui;
    txtStory.alpha = 0;
    tween(this.shown, txtStory, { alpha: 1 }, 400);
    after(this.shown, 'read', READING_TIME, () => this.goOn());
  }

  private goOn() {
    this.close();
    SoundManager.playCityMusic();
    LoadingScreen.instance.open('正在进入主城...');
    SessionHandler.showMain();
    this.next();
  }
}
