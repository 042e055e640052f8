import type { JjcCrossMemberInfo, RoleBaseInfo } from '../../../../net/records';
import { ifSure } from '../../../../uikit/ifSure';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { Asked } from '../answers';
import { MyTeam } from '../MyTeam';
import { refuseAll } from './operations';
import { showPlayers } from './showPlayers';
import { TeamReceiveApplyPanelScene } from './TeamReceiveApplyPanel.scene';

/** Players who want to join the team. */
export class TeamReceiveApplyPanel extends BasePanel<typeof TeamReceiveApplyPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = TeamReceiveApplyPanelScene;
  private applicants: readonly JjcCrossMemberInfo[] = [];

  protected override query() {
    return Msg.CG_JJC_CROSS_QUEST_APPLY_LIST(MyTeam.id);
  }

  GC_JJC_CROSS_QUEST_APPLY_LIST({ players }: ReceivedFields['GC_JJC_CROSS_QUEST_APPLY_LIST']) {
    this.applicants = players;
    this.answered();
  }

  protected override onFirst() {
    this.press('btnDel', () => {
      if (!this.applicants.length) return;
      ifSure(['是否拒绝所有入队申请？'], () => {
        if (refuseAll()) this.leave([]);
      });
    });
  }

  override onShow() {
    showPlayers(this.ui, this.applicants, (row, role) => {
      this.press(row.btnYes, () => this.answer(role, true));
      this.press(row.btnNo, () => this.answer(role, false));
    });
  }

  private answer(role: RoleBaseInfo, isAccepted: boolean) {
    if (Msg.CG_JJC_CROSS_TEAM_AGREE(role.uuid, Number(isAccepted), Asked.APPLICATION))
      this.leave(this.applicants.filter(({ roleBase }) => roleBase !== role));
  }

  /** These still wait, as far as the player knows. The server knows better. */
  private leave(applicants: readonly JjcCrossMemberInfo[]) {
    this.applicants = applicants;
    this.refresh();
    this.renew();
  }
}
