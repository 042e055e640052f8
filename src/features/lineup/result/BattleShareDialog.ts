import { Channel } from '../../../data/Channel';
import { BasePanel, Msg, only } from '../../../uikit/panel';
import { BattleShareDialogScene } from './BattleShareDialog.scene';

/** Shows a fight to others, in the chat. Without a record it is the last one. */
export class BattleShareDialog extends BasePanel<typeof BattleShareDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BattleShareDialogScene;
  private vedio_type = 0;
  private vedio_index = 0;

  setData(type: number, index: number) {
    this.vedio_type = type;
    this.vedio_index = index;
  }

  protected override onFirst() {
    this.ask('btnNo', () => this.share(Channel.GUILD));
    this.ask('btnYes', () => this.share(Channel.WORLD));
  }

  private share(channel: number) {
    Msg.CG_CHAT_COMBAT_SHARE(channel, this.vedio_type, this.vedio_index);
    this.vedio_type = 0;
    this.close();
  }
}
