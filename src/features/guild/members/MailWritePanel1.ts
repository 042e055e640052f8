import { checkWritten, dropWritten } from '../../../boot/checkWritten';
import { BasePanel, Msg, only, Toast } from '../../../uikit/panel';
import { lock } from '../../../uikit/waiting';
import { GuildData } from '../GuildData';
import { MailWritePanel1Scene } from './MailWritePanel1.scene';

/** A mail to everybody in the guild. */
export class MailWritePanel1 extends BasePanel<typeof MailWritePanel1Scene> {
  static get instance() {
    return only(this);
  }
  readonly scene = MailWritePanel1Scene;
  private receiver = '';

  /** The server knows who is meant; the player reads it. */
  show(receiver: string) {
    this.receiver = receiver;
    this.present();
  }

  GC_UNION_MAIL() {
    this.close();
  }

  protected override onFirst() {
    this.press('btnSend', () => this.send());
  }

  override onShow() {
    this.ui.txtID.rawText = this.receiver;
  }

  protected override onHide() {
    dropWritten(this);
  }

  private send() {
    const { text } = this.ui.txtContent;
    if (!GuildData.isOfficer) Toast.show('你没有这个权限');
    else if (!text.trim()) Toast.show('邮件内容不能为空');
    else {
      checkWritten(this, 'guild', text, (checked) => {
        if (Msg.CG_UNION_MAIL(checked)) lock(this.ui.btnSend);
      });
    }
  }
}
