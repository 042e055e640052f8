import { after } from '../../../engine/timers';
import { BasePanel, only } from '../../../uikit/panel';
import { GuildBattleIngScene } from './GuildBattleIng.scene';

/** A server that has not ended the fight by then never will. */
const PATIENCE = 60_000;

/** Darkens the screen while the server lets two guilds fight. */
export class GuildBattleIng extends BasePanel<typeof GuildBattleIngScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GuildBattleIngScene;

  protected override onFirst() {
    this.setDialog(false);
  }

  override onShow() {
    after(this.shown, 'patience', PATIENCE, () => this.close());
  }

  onClickClose() {
    this.close();
  }
}
