import type { Node } from '../../../engine/Node';
import { HeroInfoDialog } from '../../../gamekit/dialogs/HeroInfoDialog';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Msg, only, type ReceivedFields, Toast, type UnionApplyInfo } from '../../../uikit/panel';
import { GuildData } from '../GuildData';
import { FamilyShenqingDialogScene } from './FamilyShenqingDialog.scene';

const ACCEPT = 1;
const REFUSE = 0;

/** Who wants to be let into the guild. */
export class FamilyShenqingDialog extends BasePanel<typeof FamilyShenqingDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyShenqingDialogScene;
  private applies: readonly UnionApplyInfo[] = [];

  protected override query() {
    return Msg.CG_UNION_APPLY_MSG();
  }

  GC_UNION_APPLY_MSG({ applies }: ReceivedFields['GC_UNION_APPLY_MSG']) {
    this.applies = applies;
    this.answered();
  }

  protected override onFirst() {
    this.decide(this.ui.btnRefuseAll, () => Msg.CG_UNION_ONE_KEY_DISAGREE());
  }

  override onShow() {
    const { list, empty, btnRefuseAll } = this.ui;
    empty.visible = !this.applies.length;
    btnRefuseAll.disabled = !this.applies.length;
    list.show(this.applies, (row, { roleBase }) => {
      const { uuid, name, lv, zhandouli } = roleBase;
      row.head.setRoleBase(roleBase);
      row.head.setTopLeftLv(lv);
      this.press(row.head, () => HeroInfoDialog.instance.show(roleBase));
      row.txtName.rawText = name;
      row.txtPower.rawText = numberFix(zhandouli);
      const answer = (agreed: number) => () =>
        Msg.CG_UNION_AGREE_JOIN(uuid, GuildData.unionData?.unionUuid ?? '', agreed);
      this.decide(row.btnYes, answer(ACCEPT));
      this.decide(row.btnNo, answer(REFUSE));
    });
  }

  private decide(button: Node, send: () => boolean) {
    this.ask(button, () => {
      if (GuildData.isOfficer) return send();
      Toast.show('你没有这个权限');
      return false;
    });
  }
}
