import { BasePanel, type JjcCrossMemberInfo, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { JJTeamInvatePanelScene } from './JJTeamInvatePanel.scene';
import { showPlayers } from './showPlayers';

/** Players without a team, whom everybody in one can invite. */
export class JJTeamInvatePanel extends BasePanel<typeof JJTeamInvatePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JJTeamInvatePanelScene;
  private players: readonly JjcCrossMemberInfo[] = [];

  protected override query() {
    return Msg.CG_JJC_CROSS_QUEST_MAY_LIST();
  }

  GC_JJC_CROSS_QUEST_MAY_LIST({ players }: ReceivedFields['GC_JJC_CROSS_QUEST_MAY_LIST']) {
    this.players = players;
    this.answered();
  }

  override onShow() {
    showPlayers(this.ui, this.players, (row, { uuid }) =>
      this.ask(row.btnInvite, () => Msg.CG_JJC_CROSS_TEAM_INV(uuid)),
    );
  }
}
