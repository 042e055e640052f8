import { numberFix } from '../../../../uikit/numbers';
import { BasePanel, type JjcCrossTeamDetailInfo, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { showMember } from '../showMember';
import { JJTeamInfoPanelScene } from './JJTeamInfoPanel.scene';

/** Any team, with the heroes of its members. */
export class JJTeamInfoPanel extends BasePanel<typeof JJTeamInfoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JJTeamInfoPanelScene;
  private teamID = 0;
  private team!: JjcCrossTeamDetailInfo;

  show(teamID: number) {
    this.teamID = teamID;
    this.present();
  }

  protected override query() {
    return Msg.CG_JJC_CROSS_TARGET_DETAIL_TEAM_INFO(this.teamID);
  }

  GC_JJC_CROSS_TARGET_DETAIL_TEAM_INFO({ team }: ReceivedFields['GC_JJC_CROSS_TARGET_DETAIL_TEAM_INFO']) {
    if (team.identityMax !== this.teamID) return;
    this.team = team;
    this.answered();
  }

  override onShow() {
    const { ui, team } = this;
    ui.txtTitle.rawText = team.teamName;
    ui.txtZdl.rawText = numberFix(team.zhandouli);
    ui.txtID.rawText = `ID:${team.identityMax}`;
    ui.lines.forEach((line, i) => {
      showMember(line, team.member[i], i);
    });
  }
}
