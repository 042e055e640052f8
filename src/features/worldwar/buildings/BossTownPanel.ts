/*
 * Fills the palace dialog through TownPanel and adds the fight to the shared claim.
 */
import { only } from '../../../uikit/panel';
import { BuildState } from '../map/states';
import { BossTownPanelScene } from './BossTownPanel.scene';
import { TownPanel } from './TownPanel';

/** The palace, with the last boss in it. */
export class BossTownPanel extends TownPanel<typeof BossTownPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BossTownPanelScene;

  protected override onFirst() {
    this.press('btnCombat', () => this.fight());
    this.ask('btnGet', () => this.claim());
  }

  override onShow() {
    this.showTown(this.ui, '最终BOSS血量');
    // In other states the place is left to the claim, to the note or to nothing.
    this.ui.btnCombat.visible = this.state === BuildState.OPEN;
  }
}
