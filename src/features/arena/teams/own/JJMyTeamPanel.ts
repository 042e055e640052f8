import { ArenaKind } from '../../../../data/ArenaKind';
import { ifSure } from '../../../../uikit/ifSure';
import { numberFix } from '../../../../uikit/numbers';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { centerRow } from '../../../../uikit/places';
import { setDot } from '../../../../uikit/rewards';
import { JJTeamRoleInfoPanel } from '../info/JJTeamRoleInfoPanel';
import { MyTeam } from '../MyTeam';
import { JJMyTeamPanelScene } from './JJMyTeamPanel.scene';
import { JJTeamInvatePanel } from './JJTeamInvatePanel';
import { dissolve, handIn, leave } from './operations';
import { TeamReceiveApplyPanel } from './TeamReceiveApplyPanel';

/** The player's team, as long as it was not handed in: who is in it, and who still can be. */
export class JJMyTeamPanel extends BasePanel<typeof JJMyTeamPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JJMyTeamPanelScene;
  protected override readonly showsAtOnce = true;
  private hasApplicants = false;

  protected override query() {
    return Msg.CG_JJC_CROSS_QUEST_APPLY_LIST(MyTeam.id);
  }

  GC_JJC_CROSS_QUEST_APPLY_LIST({ players }: ReceivedFields['GC_JJC_CROSS_QUEST_APPLY_LIST']) {
    this.hasApplicants = players.length > 0;
    this.refresh();
  }
  GC_JJC_CROSS_TEAM_QUERY() {
    this.refresh();
  }
  /** Its leader has handed it in: it stays as it is. */
  GC_JJC_CROSS_QUERY_TEAM({ kind, isLastSeason, rank }: ReceivedFields['GC_JJC_CROSS_QUERY_TEAM']) {
    if (kind === ArenaKind.TEAM && !isLastSeason && rank && this.isOpened) this.close();
  }

  protected override onFirst() {
    const sure = (question: Parameters<typeof ifSure>[0][number], run: () => boolean) =>
      ifSure([question], () => {
        if (run()) this.close();
      });
    this.press('btnDiss', () => sure('是否解散队伍?', dissolve));
    this.press('btnApply', () => TeamReceiveApplyPanel.instance.open());
    this.press('btnSubmit', () =>
      MyTeam.isLed ? sure('确定提交(提交后不可更改队伍)?', handIn) : sure('确定退出队伍吗?', leave),
    );
    for (const { empty } of this.ui.slots) this.press(empty.btnAdd, () => JJTeamInvatePanel.instance.open());
  }

  override onShow() {
    const { ui } = this;
    const { id, name, power, members, isLed } = MyTeam;
    const isWhole = members.length >= ui.slots.length;
    ui.txtTeam.rawText = name;
    ui.txtID.rawText = `ID:${id}`;
    ui.txtZdl.rawText = power;
    ui.slots.forEach(({ body, empty, txtName }, i) => {
      const member = members[i];
      body.visible = !!member;
      empty.visible = !member;
      txtName.rawText = member?.roleBase.name ?? '???';
      if (!member) return;
      const { roleBase, isMaster } = member;
      body.leader.visible = isMaster === 1;
      body.head.setRole(roleBase);
      body.txtZdl.rawText = numberFix(roleBase.zhandouli);
      this.press(body.head, () => JJTeamRoleInfoPanel.instance.show(roleBase));
    });
    ui.btnDiss.visible = isLed;
    ui.btnApply.visible = isLed && !isWhole;
    ui.btnSubmit.visible = !isLed || isWhole;
    ui.btnSubmit.label = isLed ? '提交' : '退出';
    setDot(ui.btnApply, this.hasApplicants);
    centerRow([ui.btnDiss, ui.btnApply, ui.btnSubmit], ui.box.width);
  }
}
