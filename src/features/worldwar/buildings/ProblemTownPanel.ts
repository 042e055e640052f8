/*
 * Fills the dialog of a town that is taken by answers: its own button leads to ProblemPanel, and
 * the claim is the shared one.
 */
import { only } from '../../../uikit/panel';
import { BuildState } from '../map/states';
import { ProblemPanel } from './ProblemPanel';
import { ProblemTownPanelScene } from './ProblemTownPanel.scene';
import { TownPanel } from './TownPanel';

/** A house of scholars, who give way to whoever knows the answers. */
export class ProblemTownPanel extends TownPanel<typeof ProblemTownPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ProblemTownPanelScene;

  protected override onFirst() {
    // The id is read at the press, so it is that of the town shown then.
    this.press('btnAnswer', () => ProblemPanel.instance.show(this.town.id));
    this.ask('btnGet', () => this.claim());
  }

  override onShow() {
    const { ui } = this;
    this.showTown(ui, '目前进度');
    ui.txtDes.text = this.town.limitDesc || '无';
    ui.btnAnswer.visible = this.state === BuildState.OPEN;
  }
}
