import { ArenaKind } from '../../../../data/ArenaKind';
import { showPlayerDialog } from '../../../../gamekit/dialogs/showPlayerDialog';
import { BasePanel, Msg, only, type ReceivedFields, RoleBaseInfo, RoleData } from '../../../../uikit/panel';
import { MyTeam } from '../MyTeam';
import { expel, handOver } from '../own/operations';
import { JJTeamRoleInfoPanelScene } from './JJTeamRoleInfoPanel.scene';

/** Anybody in the team arena. The leader decides here about his comrades. */
export class JJTeamRoleInfoPanel extends BasePanel<typeof JJTeamRoleInfoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JJTeamRoleInfoPanelScene;
  private role = new RoleBaseInfo();
  private showBtnChange = true;
  private showBtnKickOut = true;
  private known!: ReceivedFields['GC_JJC_CROSS_TARGET_DETAIL'];

  /** Where the player can't be expelled, or has nothing to do with the team, the buttons stay away. */
  show(role: RoleBaseInfo, showBtnChange = true, showBtnKickOut = true) {
    Object.assign(this, { role, showBtnChange, showBtnKickOut });
    this.present();
  }

  protected override query() {
    return Msg.CG_JJC_CROSS_TARGET_DETAIL(ArenaKind.TEAM, this.role.uuid);
  }

  GC_JJC_CROSS_TARGET_DETAIL(known: ReceivedFields['GC_JJC_CROSS_TARGET_DETAIL']) {
    if (known.kind !== ArenaKind.TEAM || known.uuid !== this.role.uuid) return;
    this.known = known;
    this.answered();
  }
  /** Somebody else may lead it now. */
  GC_JJC_CROSS_TEAM_QUERY() {
    this.refresh();
  }

  protected override onFirst() {
    this.press('btnChange', () => this.decide(handOver));
    this.press('btnKickOut', () => this.decide(expel));
  }

  override onShow() {
    const { ui, role, known } = this;
    const decides = MyTeam.isLed && role.uuid !== RoleData.uuid;
    ui.btnChange.visible = decides && this.showBtnChange;
    ui.btnKickOut.visible = decides && this.showBtnKickOut;
    const heroes = known.teams[0]?.defence ?? [];
    showPlayerDialog(ui, role, known, (place) => (heroes[place]?.id ? heroes[place] : undefined));
  }

  private decide(run: (uuid: string) => boolean) {
    if (run(this.role.uuid)) this.close();
  }
}
