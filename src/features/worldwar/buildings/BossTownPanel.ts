import { only } from '../../../uikit/panel';
import { BuildState } from '../map/states';
import { BossTownPanelScene } from './BossTownPanel.scene';
import { showEnd, showGains, showTaking, TownPanel } from './TownPanel';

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
    const { ui, town, state } = this;
    ui.txtTitle.text = town.name;
    ui.imgBuild.skin = this.picture;
    ui.txtJinDu.text = '最终BOSS血量';
    showTaking(ui, town);
    showGains(ui, town.ownerRewards, this.buff);
    ui.btnCombat.visible = state === BuildState.OPEN;
    showEnd(ui, state);
  }
}
