/*
 * Shows the guardian before the relic, his life and the rewards, and leads to the lineup for the
 * fight. It opens when the server's message arrives, not by a `show` of its own, and `onShow`
 * works from that stored message.
 */
import { Combat } from '../../../../data/Combat';
import { BasePanel, only, type ReceivedFields } from '../../../../uikit/panel';
import { LineupPanel } from '../../../lineup/LineupPanel';
import { FamilyPanel } from '../../hall/FamilyPanel';
import { FamilyMjMenshenDialogScene } from './FamilyMjMenshenDialog.scene';
import { showGuards } from './showGuards';

/** Who stands before the relic. Each victory over him opens a lock. */
export class FamilyMjMenshenDialog extends BasePanel<typeof FamilyMjMenshenDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjMenshenDialogScene;
  private told!: ReceivedFields['GC_UNION_LING_DI_BOSS_QUERY'];

  GC_UNION_LING_DI_BOSS_QUERY(told: ReceivedFields['GC_UNION_LING_DI_BOSS_QUERY']) {
    this.told = told;
    // The message is kept in any case, but the dialog appears just while the hall is in the stage,
    // so a late answer doesn't open it over another screen.
    if (FamilyPanel.instance.inStage()) this.present();
  }

  protected override onFirst() {
    this.press('btnFight', () => LineupPanel.instance.show(Combat.RELIC_GUARDIAN));
  }

  override onShow() {
    const { heros, rewards } = this.told;
    showGuards(this.ui, heros, rewards);
    // With no heroes there is no first one to take a body from, so the figure is hidden and keeps
    // its old body.
    this.ui.guardian.visible = heros.length > 0;
    if (heros.length) this.ui.guardian.body = heros[0].body;
  }
}
