/*
 * Shows who defends a gate and what it yields, and leads on to the lineup. It is filled either by
 * a direct call of show() or by GC_DRILL_INFO, which passes its fields on to show(); both keep one
 * Stage that drawing and click handlers read.
 */
import { Combat } from '../../../data/Combat';
import type { HeroBriefInfo, ItemInfo, RoleBaseInfo } from '../../../net/records';
import { roleName } from '../../../uikit/names';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { GuanqiaInfoPanelScene } from './GuanqiaInfoPanel.scene';
import { GuoguanPanel } from './GuoguanPanel';

interface Stage {
  id: number;
  defender: RoleBaseInfo;
  heros: readonly HeroBriefInfo[];
  rewards: readonly ItemInfo[];
  /** What the server knows the fight by. */
  combat: string;
  title: string;
}

/** Who holds a gate, and what it brings to take it. */
export class GuanqiaInfoPanel extends BasePanel<typeof GuanqiaInfoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GuanqiaInfoPanelScene;
  /**
   * Set by show() alone, and onShow reads it without a check, so the panel has to be brought up
   * through show().
   */
  private stage!: Stage;

  show(
    id: number,
    defender: RoleBaseInfo,
    heros: readonly HeroBriefInfo[],
    rewards: readonly ItemInfo[],
    combat: string,
    title = Lang.getLang('关卡信息'),
  ) {
    // Replaced as a whole, so a second call while the dialog is open leaves nothing of the gate
    // before.
    this.stage = { id, defender, heros, rewards, combat, title };
    this.present();
  }

  GC_DRILL_INFO({ stage, defender, heros, rewards }: ReceivedFields['GC_DRILL_INFO']) {
    // An answer that arrives after the map has been left must not bring up a dialog.
    if (!GuoguanPanel.instance.inStage()) return;
    // For a drill gate the number serves three ends: 7 becomes the id 7, the combat '7' and the
    // title 第7关.
    this.show(stage, defender, heros, rewards, String(stage), Lang.getLangArg('第{1}关', [stage]));
  }

  protected override onFirst() {
    const { _lineMonster, _lineReward, box } = this.ui;
    _lineMonster.setCenterX(box.width / 2);
    _lineReward.setCenterX(box.width / 2);
    // The place is looked up in the current stage at the click, so this one handler also fits
    // gates shown later.
    _lineMonster.setGridClick((place) => Msg.CG_DRILL_HERO_QUERY(this.stage.id, this.stage.heros[place].index));
    this.press('btnFight', () => LineupPanel.instance.show(Combat.DRILL, this.stage.combat));
  }

  override onShow() {
    const { ui, stage } = this;
    ui.txtTitle.rawText = stage.title;
    ui.txtDefender.rawText = roleName(stage.defender);
    ui.txtPower.rawText = numberFix(stage.defender.zhandouli);
    ui._lineMonster.setDatas(stage.heros);
    ui._lineReward.setDatas(stage.rewards);
  }
}
