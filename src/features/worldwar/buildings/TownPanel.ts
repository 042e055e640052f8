import { Combat } from '../../../data/Combat';
import type { Button } from '../../../engine/controls/Button';
import type { ProgressBar } from '../../../engine/controls/ProgressBar';
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Scene } from '../../../engine/scene';
import type { Label } from '../../../engine/text/Label';
import type { LineGrids } from '../../../gamekit/widgets/LineGrids';
import { shareOf } from '../../../uikit/numbers';
import { BasePanel, Msg, Toast, type WorldWarBuildDetailInfo } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { LineupPanel } from '../../lineup/LineupPanel';
import type { BuffItem } from '../buffs/BuffItem';
import { type Buff, buffOf } from '../buffs/buffs';
import { BuildState } from '../map/states';
import { WorldWarData } from '../WorldWarData';
import { BuildType } from './kinds';

interface TownView {
  txtTitle: Label;
  imgBuild: Image;
  txtJinDu: Label;
  bar: ProgressBar;
  txtBar: Label;
  gains: Node & { rewards: LineGrids; buff: BuffItem };
  btnGet: Button;
  txtShut: Node;
}

/** A building that can be taken. The dialog is about that one alone, whatever the server tells of others. */
export abstract class TownPanel<S extends Scene> extends BasePanel<S> {
  protected town!: WorldWarBuildDetailInfo;
  /** What whoever takes it gets besides its rewards. */
  protected buff?: Buff;

  show(build: WorldWarBuildDetailInfo) {
    this.take(build);
    this.present();
  }

  /** The server tells what has become of a building. */
  renewed(build: WorldWarBuildDetailInfo) {
    if (build.id !== this.town?.id) return;
    this.take(build);
    this.refresh();
  }

  private take(build: WorldWarBuildDetailInfo) {
    this.town = build;
    this.buff = build.ownerBuffs.map(buffOf)[0];
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.town;
  }

  /** Maps know it sooner than dialogs when an army can sweep a building. */
  protected get state() {
    const { id, state } = this.town;
    const isBeaten = WorldWarData.getBuildDataById(id)?.state === BuildState.BEATEN;
    return state === BuildState.OPEN && isBeaten ? BuildState.BEATEN : state;
  }

  /** What all of them show. `measure` says what is counted until the building falls. */
  protected showTown(ui: TownView, measure: string, rewards = this.town.ownerRewards) {
    const { town, state } = this;
    ui.txtTitle.text = town.name;
    ui.imgBuild.skin = `worldwar/${WorldWarData.getBuildDataById(town.id)?.source ?? 1}.png`;
    ui.txtJinDu.text = measure;
    showTaking(ui, town);
    ui.gains.rewards.setDatas(rewards);
    ui.gains.buff.setData(this.buff);
    centerRow([ui.gains.rewards, ui.gains.buff], ui.gains.width);
    // A claim that is over stays to be seen.
    ui.btnGet.visible = state === BuildState.REWARD || state === BuildState.CLAIMED;
    ui.btnGet.disabled = state === BuildState.CLAIMED;
    ui.btnGet.label = ui.btnGet.disabled ? '已领取' : '领取';
    ui.txtShut.visible = state === BuildState.SHUT;
  }

  protected fight() {
    if (WorldWarData.hasFights) LineupPanel.instance.show(Combat.WORLD_WAR, String(this.town.id));
    else Toast.show('体力不足');
  }
  protected claim() {
    return Msg.CG_WORLDWAR_BUILD_GET(this.town.id);
  }
}

/** The life of a boss is told in percent, everything else is counted. */
function showTaking({ bar, txtBar }: TownView, { buildType, value1, value2 }: WorldWarBuildDetailInfo) {
  const isLife = buildType === BuildType.BOSS || buildType === BuildType.FINALBOSS;
  const share = shareOf(value1, value2);
  bar.value = share;
  txtBar.rawText = isLife ? `${(share * 100).toFixed(2)}%` : `${value1}/${value2}`;
}
