import { BasePanel, Msg, only, Toast } from '../../../uikit/panel';
import { GuildData } from '../GuildData';
import { FamilyZhaomuDialogScene } from './FamilyZhaomuDialog.scene';

/** Tells everybody who looks for a guild that this one wants members. */
export class FamilyZhaomuDialog extends BasePanel<typeof FamilyZhaomuDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyZhaomuDialogScene;

  protected override onFirst() {
    this.ask('btnSend', () => this.send());
  }

  protected override onAppear() {
    this.ui.txtContent.text = '';
  }

  private send() {
    const { text } = this.ui.txtContent;
    if (!GuildData.isOfficer) Toast.show('你没有这个权限');
    else if (!text.trim()) Toast.show('招募信息不可为空');
    else if (Msg.CG_UNION_RECRUIT(text)) this.close();
  }
}
