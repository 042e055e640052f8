import type { JjcCrossTeamInfo, RoleBaseInfo } from '../../../../net/records';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { Asked } from '../answers';
import { JJTeamRoleInfoPanel } from '../info/JJTeamRoleInfoPanel';
import { seeTeamSoon } from '../own/seeTeamSoon';
import { showTeamRow } from '../showTeamRow';
import { JJTeamHallPanel } from './JJTeamHallPanel';
import { TeamReceiveInvatePanelScene } from './TeamReceiveInvatePanel.scene';

/** Teams that want the player. */
export class TeamReceiveInvatePanel extends BasePanel<typeof TeamReceiveInvatePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = TeamReceiveInvatePanelScene;
  private teamList: readonly JjcCrossTeamInfo[] = [];

  protected override query() {
    return Msg.CG_JJC_CROSS_QUEST_INIV_LIST();
  }

  GC_JJC_CROSS_QUEST_INIV_LIST({ teams }: ReceivedFields['GC_JJC_CROSS_QUEST_INIV_LIST']) {
    this.teamList = teams;
    this.answered();
  }

  override onShow() {
    const { empty, scroll } = this.ui;
    empty.visible = !this.teamList.length;
    scroll.show(this.teamList, (row, team) => {
      const needed = Lang.getLang('战力要求：') + team.joinZdl;
      const showRole = (role: RoleBaseInfo) => JJTeamRoleInfoPanel.instance.show(role, false, false);
      showTeamRow(row, team, needed, showRole, String);
      this.press(row.btnYes, () => {
        if (!this.answer(team, true)) return;
        JJTeamHallPanel.instance.close();
        seeTeamSoon();
      });
      this.press(row.btnNo, () => this.answer(team, false));
    });
  }

  /** A team goes by its first member. */
  private answer({ member: [first] }: JjcCrossTeamInfo, isAccepted: boolean) {
    const isSent = Msg.CG_JJC_CROSS_TEAM_AGREE(first.roleBase.uuid, Number(isAccepted), Asked.INVITATION);
    if (isSent) {
      this.close();
      Msg.CG_JJC_CROSS_QUEST_INIV_LIST();
    }
    return isSent;
  }
}
