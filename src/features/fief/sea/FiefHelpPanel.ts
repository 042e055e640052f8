/*
 * Lists the player's friends and starts a fight against the king with the one chosen. The list
 * comes from RoleData, so opening it sends no request of its own.
 */
import { Combat } from '../../../data/Combat';
import { HeroInfoDialog } from '../../../gamekit/dialogs/HeroInfoDialog';
import { askFight } from '../../../gamekit/fights/askFight';
import { BasePanel, Msg, only, RoleData } from '../../../uikit/panel';
import { hasOrders } from '../orders';
import { showLord } from '../showLord';
import { FiefBossPanel } from './FiefBossPanel';
import { FiefHelpPanelScene } from './FiefHelpPanel.scene';

/** Friends fight the king with heroes of their own. */
export class FiefHelpPanel extends BasePanel<typeof FiefHelpPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FiefHelpPanelScene;

  override onShow() {
    const { list, empty } = this.ui;
    const friends = RoleData.friendList;
    empty.visible = !friends.length;
    list.show(friends, (row, { roleBase }) => {
      showLord(row, roleBase);
      for (const part of [row.head, row.txtName]) this.press(part, () => HeroInfoDialog.instance.show(roleBase));
      this.press(row.btnFight, () => this.fight(roleBase.uuid));
    });
  }

  /**
   * Without orders both dialogs stay open. Otherwise this one and the king's close before the
   * fight is asked for. The friend's uuid goes with the request, to tell whose help is wanted.
   */
  private fight(uuid: string) {
    if (!hasOrders('fight')) return;
    this.close();
    FiefBossPanel.instance.close();
    Msg.CG_TIPS_SEND();
    askFight(() => Msg.CG_COMBAT_BEGIN(uuid, Combat.FIEF_HELP));
  }
}
