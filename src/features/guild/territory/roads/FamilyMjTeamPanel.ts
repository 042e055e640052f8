import { numberFix } from '../../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, type UnionTerrWayInfo } from '../../../../uikit/panel';
import { FamilyMjTeamPanelScene } from './FamilyMjTeamPanel.scene';

/** All teams of the guild, road by road. */
export class FamilyMjTeamPanel extends BasePanel<typeof FamilyMjTeamPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjTeamPanelScene;
  private ways: readonly UnionTerrWayInfo[] = [];

  protected override query() {
    return Msg.CG_UNION_TERR_WAR_ALL_WAY_QUERY();
  }

  GC_UNION_TERR_WAR_ALL_WAY_QUERY({ ways }: ReceivedFields['GC_UNION_TERR_WAR_ALL_WAY_QUERY']) {
    this.ways = ways;
    this.answered();
  }

  override onShow() {
    this.ui.roads.forEach(({ txtCnt, empty, list }, i) => {
      const teams = this.ways[i]?.terrTeamList ?? [];
      txtCnt.rawText = Lang.getLangArg('{1}支队伍', [teams.length]);
      empty.visible = !teams.length;
      list.show(teams, (card, { roleBase, zhanli }) => {
        card.head.setRole(roleBase);
        card.txtName.rawText = roleBase.name;
        card.txtZdl.rawText = numberFix(zhanli);
      });
    });
  }
}
