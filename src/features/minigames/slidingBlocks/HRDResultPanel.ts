/*
 * Tells the player that the boss is out and leads to the next board. show keeps whether it was the
 * last one, and onShow turns that into the strip and the button's label.
 */
import { ActionName } from '../../../data/ActionName';
import { BasePanel, only } from '../../../uikit/panel';
import { showVerdict } from '../showVerdict';
import { HRDGamePanel } from './HRDGamePanel';
import { HRDResultPanelScene } from './HRDResultPanel.scene';
import { BOSS } from './people';

/** The boss is out; the next board waits. */
export class HRDResultPanel extends BasePanel<typeof HRDResultPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HRDResultPanelScene;

  private isLast = false;

  /** Behind the last board the first one comes again. */
  show(isLast = false) {
    this.isLast = isLast;
    this.open();
  }

  protected override onFirst() {
    this.setDialog(false, 0.6);
    this.press('btnGame', () => {
      // Needs no level: startGame works it out from the stored progress, which gameOver has
      // written already.
      HRDGamePanel.instance.startGame();
      this.close();
    });
  }

  override onShow() {
    const { boss, effect, all, btnGame } = this.ui;
    // Written at each showing, so nothing of a last board remains for the next.
    all.visible = this.isLast;
    btnGame.label = this.isLast ? '从头再来' : '下一关';
    boss.body = BOSS;
    boss.setScale(0.56);
    boss.play(ActionName.SUCCEED);
    showVerdict(effect, true);
  }
}
