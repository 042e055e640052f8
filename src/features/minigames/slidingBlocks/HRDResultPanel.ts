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

  show() {
    this.open();
  }

  protected override onFirst() {
    this.setDialog(false, 0.6);
    this.press('btnGame', () => {
      HRDGamePanel.instance.startGame();
      this.close();
    });
  }

  override onShow() {
    const { boss, effect } = this.ui;
    boss.body = BOSS;
    boss.setScale(0.56);
    boss.play(ActionName.SUCCEED);
    showVerdict(effect, true);
  }
}
