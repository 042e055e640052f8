/*
 * Founds a team from the two fields. The name goes through `checkWritten` first, and the request
 * is sent from its callback with the checked name.
 */
import { checkWritten, dropWritten } from '../../../../boot/checkWritten';
import { nameIn } from '../../../../engine/text/written';
import { BasePanel, Msg, only, Toast } from '../../../../uikit/panel';
import { lock } from '../../../../uikit/waiting';
import { seeTeamSoon } from '../own/seeTeamSoon';
import { JJTeamCreatePanelScene } from './JJTeamCreatePanel.scene';

/** The player founds a team, and says how strong those must be who join it. */
export class JJTeamCreatePanel extends BasePanel<typeof JJTeamCreatePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JJTeamCreatePanelScene;

  protected override onFirst() {
    this.press('btnCreate', () => this.create());
  }

  protected override onHide() {
    // Matches `checkWritten` in `create`, which is given this same panel.
    dropWritten(this);
  }

  private create() {
    const { txtName, txtZdl, btnCreate } = this.ui;
    const name = nameIn(txtName.text);
    if (!name) {
      Toast.show('请输入队伍名称');
      return;
    }
    // An empty field asks for a power of 1; a written 0 stays 0.
    const needed = Number(txtZdl.text || 1);
    checkWritten(this, 'guild', name, (checked) => {
      // If the request could not be sent, the button stays free for another try.
      if (!Msg.CG_JJC_CROSS_TEAM_CREATE(checked, needed)) return;
      lock(btnCreate);
      seeTeamSoon();
    });
  }
}
