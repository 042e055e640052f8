import { Channel } from '../../../data/Channel';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { BasePanel, Global, Msg, only, RoleData, Toast } from '../../../uikit/panel';
import { HeroSharePanelScene } from './HeroSharePanel.scene';

/** Shows a hero to others in the chat. */
export class HeroSharePanel extends BasePanel<typeof HeroSharePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroSharePanelScene;
  private heroIndex = 0;

  show({ index }: DataHero) {
    this.heroIndex = index;
    this.present();
  }

  protected override onFirst() {
    if (Global.isFlindor()) this.ui.txtWhere.color = '#6080b4';
    this.ask('btnWorld', () => this.share(Channel.WORLD));
    this.ask('btnGuild', () => {
      if (RoleData.unionName) this.share(Channel.GUILD);
      else {
        Toast.show('你还没有加入公会');
        this.close();
      }
    });
  }

  private share(channel: number) {
    Msg.CG_CHAT_HERO_SHARE(channel, this.heroIndex);
    this.close();
  }
}
