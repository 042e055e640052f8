/*
 * Fills one dialog for several kinds of town, with their defenders and limits. `showTown` sets the
 * shared parts first, then `onShow` adjusts them, and the fight and the sweep follow the state.
 */
import { Msg, only } from '../../../uikit/panel';
import { BuildState } from '../map/states';
import { CommonTownPanelScene } from './CommonTownPanel.scene';
import { BuildType } from './kinds';
import { TownPanel } from './TownPanel';

/** What is counted until it falls. */
const measures: Readonly<Record<number, string>> = {
  [BuildType.MONSTER]: '目前进度',
  [BuildType.QA]: '目前进度',
  [BuildType.BOSS]: 'boss血量',
  [BuildType.SHUAGUAI]: '关卡次数',
};

/** A city, a fortress or a camp, with those who defend it. */
export class CommonTownPanel extends TownPanel<typeof CommonTownPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CommonTownPanelScene;

  protected override onFirst() {
    const { grids, box } = this.ui;
    grids.setCenterX(box.width / 2);
    this.press('btnCombat', () => this.fight());
    this.ask('btnSao', () => Msg.CG_WORLDWAR_BUILD_SAODANG(this.town.id));
    this.ask('btnGet', () => this.claim());
  }

  override onShow() {
    const { ui, town, state } = this;
    const isCamp = town.buildType === BuildType.SHUAGUAI;
    // Without a total the bar would read like 3/0, so it is hidden with its text below, and a word
    // stands there instead.
    const isEndless = town.value2 === 0;
    this.showTown(ui, measures[town.buildType] ?? '', isCamp ? town.singleReward : town.ownerRewards);
    ui.grids.setDatas(town.monsters);
    ui.txtJinDu1.text = isEndless ? '无限' : '';
    ui.bar.visible = ui.txtBar.visible = !isEndless;
    ui.txtDes.text = town.limitDesc || '无';
    // Set for both cases, since the same dialog may have shown a camp before.
    ui.txtReward.label = isCamp ? '奖励' : '占领奖励';
    ui.btnCombat.visible = state === BuildState.OPEN;
    // BEATEN can come from the map's data while the town itself still says OPEN.
    ui.btnSao.visible = state === BuildState.BEATEN;
  }
}
