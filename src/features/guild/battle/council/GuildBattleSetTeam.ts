import { numberFix } from '../../../../uikit/numbers';
import { BasePanel, Msg, only, type ReceivedFields, Toast, type UnionWarMemberInfo } from '../../../../uikit/panel';
import { GuildBattleSetTeamScene } from './GuildBattleSetTeam.scene';
import {
  choose,
  exchange,
  LEAST_TEAMS,
  leaveOut,
  MOST_TEAMS,
  type Selection,
  selectionOf,
  turnFlag,
  written,
} from './selection';
import { showMember } from './showMember';

/** Which of the guild's teams fight, in which order, and which of them rivals don't see. */
export class GuildBattleSetTeam extends BasePanel<typeof GuildBattleSetTeamScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GuildBattleSetTeamScene;
  private members: readonly UnionWarMemberInfo[] = [];
  private count = 0;
  private selection: Selection = { fighting: [], others: [] };
  /** Shall change places with the next one. */
  private picked?: UnionWarMemberInfo;

  /** All teams of the guild, of which the first `count` fight. */
  show(members: readonly UnionWarMemberInfo[], count: number) {
    this.members = members;
    this.count = count;
    this.present();
  }

  protected override query() {
    return Msg.CG_UNION_WAR_SET_TEAM();
  }

  /** Before the flags are there, nothing can be saved over them. */
  GC_UNION_WAR_SET_TEAM({ members }: ReceivedFields['GC_UNION_WAR_SET_TEAM']) {
    this.selection = selectionOf(this.members, this.count, members);
    this.picked = undefined;
    this.answered();
  }

  protected override onFirst() {
    this.press('btnSave', () => this.save());
  }

  override onShow() {
    const { ui, picked } = this;
    const { fighting, others } = this.selection;
    ui.txtCnt.rawText = `(${fighting.length}/${MOST_TEAMS})`;
    ui.txtZdl.rawText = numberFix(fighting.reduce((sum, { member }) => sum + member.zhanli, 0));
    const all = [...fighting, ...others.map((member) => ({ member, isHidden: false }))];
    ui.list.show(all, (row, { member, isHidden }, i) => {
      const isFighting = i < fighting.length;
      showMember(row, member, isFighting ? i + 1 : 0);
      row.ground.visible = picked === member;
      row.btnChange.visible = row.btnYinCang.visible = isFighting;
      row.btnYinCang.eye.skin = `guildBattle/btn_${isHidden ? 'buxianshi' : 'xianshi'}.png`;
      row.btnSelect.selected = isFighting;
      this.press(row.btnSelect, () => this.turn(member, isFighting));
      this.press(row.btnYinCang, () => this.change(turnFlag(this.selection, member), '至多只能隐藏3支队伍'));
      this.press(row.btnChange, () => this.pick(member));
    });
  }

  private turn(member: UnionWarMemberInfo, isFighting: boolean) {
    const next = isFighting ? leaveOut(this.selection, member) : choose(this.selection, member);
    this.change(next, '出战队伍不能超过15个');
  }

  private change(next: Selection | undefined, refusal: string) {
    if (next) this.selection = next;
    else Toast.show(refusal);
    this.picked = undefined;
    this.refresh();
  }

  private pick(member: UnionWarMemberInfo) {
    const { picked } = this;
    this.picked = picked ? undefined : member;
    if (picked && picked !== member) this.selection = exchange(this.selection, picked, member);
    this.refresh();
  }

  private save() {
    if (this.selection.fighting.length < LEAST_TEAMS) Toast.show('请至少出战5支队伍');
    else if (Msg.CG_UNION_WAR_SELECT_TEAM(...written(this.selection))) this.close();
  }
}
