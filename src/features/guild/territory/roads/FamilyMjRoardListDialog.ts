import { showTeam } from '../../../../gamekit/contests/showTeam';
import { numberFix } from '../../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, RoleData } from '../../../../uikit/panel';
import { GuildData } from '../../GuildData';
import { Territory } from '../Territory';
import { FamilyMjRoardListDialogScene } from './FamilyMjRoardListDialog.scene';
import { swapped } from './order';

const titles = ['上路阵容', '中路阵容', '下路阵容'];

/** The teams of one road in the order in which they fight. Officers change it, everybody can come. */
export class FamilyMjRoardListDialog extends BasePanel<typeof FamilyMjRoardListDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjRoardListDialogScene;
  /** From 1 on. */
  private way = 1;
  private road?: ReceivedFields['GC_UNION_TERR_WAY_QUERY'];
  /** The number of the team that shall change its place; 0 for none. */
  private picked = 0;

  show(way: number) {
    this.way = way;
    this.present();
  }

  protected override query() {
    return Msg.CG_UNION_TERR_WAY_QUERY(this.way);
  }

  GC_UNION_TERR_WAY_QUERY(road: ReceivedFields['GC_UNION_TERR_WAY_QUERY']) {
    if (road.way !== this.way) return;
    this.road = road;
    this.picked = 0;
    this.answered();
  }

  /** Who has not been in the hall learns only now what he may do. */
  GC_UNION_QUERY() {
    this.refresh();
  }

  protected override onFirst() {
    this.ask('btnJoin', () => Territory.canPrepare() && Msg.CG_UNION_TERR_CHANGE_WAY(this.way));
  }

  override onShow() {
    const { ui, road, way, picked } = this;
    const { teams = [], zhandouli = 0 } = road ?? {};
    const isOwn = (uuid: string) => uuid === RoleData.uuid;
    ui.txtTitle.text = titles[way - 1];
    ui.txtZdl.rawText = numberFix(zhandouli);
    ui.empty.visible = !teams.length;
    ui.btnJoin.disabled = teams.some(({ roleBase }) => isOwn(roleBase.uuid));
    ui.scroll.show(teams, (row, { index, roleBase, heroInfo, zhanli }) => {
      row.own.visible = isOwn(roleBase.uuid);
      row.txtNo.rawText = Lang.getLangArg('第{1}队', [index]);
      row.txtName.rawText = roleBase.name;
      row.txtPower.rawText = numberFix(zhanli);
      showTeam(row.team, heroInfo);
      row.btnChange.visible = GuildData.isOfficer;
      row.picked.visible = GuildData.isOfficer && picked === index;
      this.press(row.btnChange, () => this.pick(index));
    });
  }

  /** The first one is marked, the second one changes places with it. */
  private pick(index: number) {
    if (!Territory.canPrepare()) return;
    const { picked, road, way } = this;
    this.picked = picked ? 0 : index;
    if (picked && picked !== index) {
      const order = road?.teams.map((team) => team.index) ?? [];
      Msg.CG_UNION_TERR_CHANGE_ORDER(way, swapped(order, picked, index));
    }
    this.refresh();
  }
}
