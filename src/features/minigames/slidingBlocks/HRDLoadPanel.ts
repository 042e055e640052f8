import { ActionName } from '../../../data/ActionName';
import { tween } from '../../../engine/tweens';
import { BasePanel, Global, only } from '../../../uikit/panel';
import { HRDGamePanel } from './HRDGamePanel';
import { HRDLoadPanelScene } from './HRDLoadPanel.scene';
import { company } from './people';

const SIZE = 0.8;
const RUN = 450;
const TIME = 3000;
const FADE = 500;

/** Before the game: the friends come running, and the enemy is there already. */
export class HRDLoadPanel extends BasePanel<typeof HRDLoadPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HRDLoadPanelScene;

  show() {
    this.open();
  }

  protected override onFirst() {
    this.setFull();
    // The server is told of the next arrival in the city only after a lost connection.
    Global.isFirst = true;
    // It stays until the board covers it.
    this.press('btnStart', () => HRDGamePanel.instance.show());
  }

  override onShow() {
    const { bg, roles } = this.ui;
    bg.alpha = 0;
    tween(this.shown, bg, { alpha: 1 }, FADE);
    roles.forEach((role, i) => {
      const { body, x, isEnemy } = company[i];
      role.body = body;
      role.setScale(SIZE);
      role.scaleX = isEnemy ? -1 : 1;
      role.x = isEnemy ? x : x - RUN;
      role.play(isEnemy ? ActionName.STAND : ActionName.RUN);
      if (isEnemy) return;
      tween(this.shown, role, { x }, TIME, { delay: FADE, done: () => role.play(ActionName.STAND) });
    });
  }
}
