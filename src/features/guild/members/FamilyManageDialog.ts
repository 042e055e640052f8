import { escapeText } from '../../../engine/text/markup';
import { Alert, BasePanel, Lang, Msg, only, Toast, type UnionMemberInfo } from '../../../uikit/panel';
import { GuildData, Post } from '../GuildData';
import { FamilyManageDialogScene } from './FamilyManageDialog.scene';
import { rightsOver, sortList } from './memberRules';
import { showMember } from './showMember';

const EXPEL = 1;
const OFFICE = 2;
const LEAD = 3;

/** Where the name stands: above the buttons, or in the middle of the row. */
const LINE = { above: 20, alone: 54 };

/** Officers expel members; the leader appoints officers and hands over the lead. */
export class FamilyManageDialog extends BasePanel<typeof FamilyManageDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyManageDialogScene;

  override onShow() {
    this.showMembers('top');
  }

  /** Whoever has lost his post has nothing to do here. */
  GC_UNION_AGREE_JOIN_UPDATE_MEMBER() {
    if (!GuildData.isOfficer && this.isOpened) this.close();
    else if (this.inStage()) this.showMembers();
  }

  private showMembers(from?: 'top') {
    this.ui.list.show(
      GuildData.members.toSorted(sortList),
      (row, member) => {
        const { post, roleBase } = member;
        const { appoint, expel } = rightsOver(GuildData.userPost, post);
        const isOfficer = post === Post.OFFICER;
        showMember(row, member);
        row.btnOffice.visible = row.btnLead.visible = appoint;
        row.btnExpel.visible = expel;
        row.line.y = expel ? LINE.above : LINE.alone;
        row.btnOffice.label = isOfficer ? '撤职' : '任命官员';
        row.btnOffice.skin = `common/btn_${isOfficer ? 'red' : 'gold'}_small.png`;
        const office = isOfficer ? '是否将其官位罢免' : '是否将其任命为公会官员';
        this.press(row.btnOffice, () => this.confirm(office, member, OFFICE));
        this.press(row.btnLead, () => this.confirm('确定将会长转让吗', member, LEAD));
        const question = Lang.fill('是否将{1}踢出公会', [escapeText(roleBase.name)]);
        this.press(row.btnExpel, () => this.confirm(question, member, EXPEL));
      },
      from,
    );
  }

  /** While the player thinks about it, he may lose his post. */
  private confirm(question: string, { roleBase, post }: UnionMemberInfo, operation: number) {
    Alert.show(question, (answer) => {
      if (answer !== Alert.CONFIRM) return;
      const { appoint, expel } = rightsOver(GuildData.userPost, post);
      if (operation === EXPEL ? expel : appoint) Msg.CG_UNION_MEMBER_MAN(operation, roleBase.uuid);
      else Toast.show('对不起，你没有权限');
    });
  }
}
