import { BasePanel, only } from '../../../uikit/panel';
import { GuildBattleIngScene } from './GuildBattleIng.scene';

/** Darkens the screen while the server lets two guilds fight. */
export class GuildBattleIng extends BasePanel<typeof GuildBattleIngScene> {
  static get instance() {
    return only(GuildBattleIng);
  }
  readonly scene = GuildBattleIngScene;

  protected override onFirst() {
    this.setDialog(false);
  }

  onClickClose() {
    this.close();
  }
}
