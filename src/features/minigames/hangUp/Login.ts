import { SoundManager } from '../../../base/SoundManager';
import { after } from '../../../engine/timers';
import { BasePanel, only } from '../../../uikit/panel';
import { floatingSparks } from './home/floatingSparks';
import { Home } from './home/Home';
import { type Player, showTroupe } from './home/troupe';
import { LoginScene } from './Login.scene';
import { chapters, heroes, stages } from './tables';

/** The player looks at the page for so long at least. */
const LOOK = 800;
const troupe: readonly Player[] = [
  { body: '201001', x: 190, y: 905, size: 1 },
  { body: '405001', x: 540, y: 905, size: 1 },
  { body: '201003', x: 362, y: 940, size: 1.12 },
];

/** The lamp is lit, and the player comes in. */
export class Login extends BasePanel<typeof LoginScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = LoginScene;
  override res = [heroes, stages, chapters].map(({ url }) => url);

  show() {
    this.open();
  }

  protected override onFirst() {
    this.setFull();
    this.press('startBtn', () => Home.instance.open());
  }

  override onShow() {
    SoundManager.playLoginMusic();
    floatingSparks(this.shown, this.ui.sparks);
    showTroupe(this.ui.troupe, troupe);
    // There at once when the player begins.
    after(this.shown, 'ahead', LOOK, () => Home.instance.fetch());
  }
}
