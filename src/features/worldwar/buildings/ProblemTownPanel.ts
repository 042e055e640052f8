import { only } from '../../../uikit/panel';
import { BuildState } from '../map/states';
import { ProblemPanel } from './ProblemPanel';
import { ProblemTownPanelScene } from './ProblemTownPanel.scene';
import { showEnd, showGains, showTaking, TownPanel } from './TownPanel';

/** A house of scholars, who give way to whoever knows the answers. */
export class ProblemTownPanel extends TownPanel<typeof ProblemTownPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ProblemTownPanelScene;

  protected override onFirst() {
    this.press('btnAnswer', () => ProblemPanel.instance.show(this.town.id));
    this.ask('btnGet', () => this.claim());
  }

  override onShow() {
    const { ui, town, state } = this;
    ui.txtTitle.text = town.name;
    ui.imgBuild.skin = this.picture;
    ui.txtJinDu.text = '目前进度';
    showTaking(ui, town);
    ui.txtDes.text = town.limitDesc || '无';
    showGains(ui, town.ownerRewards, this.buff);
    ui.btnAnswer.visible = state === BuildState.OPEN;
    showEnd(ui, state);
  }
}
