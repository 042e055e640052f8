import { Combat } from '../../../data/Combat';
import { gain, lack } from '../../../uikit/kit/colours';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { BattlefieldMainPanel } from '../map/BattlefieldMainPanel';
import { hasSweeps } from '../map/points';
import { BattlefieldMonsterPanelScene } from './BattlefieldMonsterPanel.scene';

const NO_LIMIT = -1;
/** Servers know no others. */
const kinds = ['小兵', '统帅'];
const GAP = 116;

/** Somebody on the battlefield beside whom the hero has come: he is fought, or swept if he was beaten before. */
export class BattlefieldMonsterPanel extends BasePanel<typeof BattlefieldMonsterPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BattlefieldMonsterPanelScene;
  private mapID = 0;
  private monster!: ReceivedFields['GC_GARDEN_BATTLE_MONSTER_DEATIL'];

  /** Numbers of enemies count on one map only. */
  GC_GARDEN_BATTLE_QUERY({ map }: ReceivedFields['GC_GARDEN_BATTLE_QUERY']) {
    if (map.mapID !== this.mapID) this.close();
    this.mapID = map.mapID;
  }

  GC_GARDEN_BATTLE_MONSTER_DEATIL(monster: ReceivedFields['GC_GARDEN_BATTLE_MONSTER_DEATIL']) {
    // The player may have left by now.
    if (!BattlefieldMainPanel.instance.inStage()) return;
    this.monster = monster;
    this.present();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.monster;
  }

  protected override onFirst() {
    this.press('btnBattle', () => {
      LineupPanel.instance.show(Combat.BATTLEFIELD_MONSTER, `${this.mapID}|${this.monster.pointId}`);
    });
    this.ask('btnQuick', () => {
      const { pointId, leftSweepCnt } = this.monster;
      if (hasSweeps(leftSweepCnt)) Msg.CG_GARDEN_BATTLE_SAODANG_DO_SINGLE(pointId);
      else Toast.show('次数已用完');
      this.close();
    });
  }

  override onShow() {
    const { ui } = this;
    const { name, type, zhandouli, heros, canSweep, leftSweepCnt } = this.monster;
    const isSwept = canSweep === 1;
    ui.txtTitle.text = name;
    ui.kind.label = kinds[type - 1] ?? kinds[0];
    ui.kind.skin = `common/plate${type > 1 ? '_red' : ''}.png`;
    ui.txtPower.rawText = numberFix(zhandouli);
    ui.leader.greet(heros[0]?.body ?? '');
    ui.enemies.setCenterX(ui.box.width / 2);
    ui.enemies.setDatas(heros);
    ui.boxLeft.visible = ui.btnQuick.visible = isSwept;
    ui.btnBattle.visible = !isSwept;
    const count = leftSweepCnt === NO_LIMIT ? Lang.getLang('无限制') : leftSweepCnt;
    ui.txtLeft.rawText = Lang.getLang('今日剩余次数：') + count;
    ui.txtLeft.color = hasSweeps(leftSweepCnt) ? gain : lack;
    this.showRewards();
  }

  private showRewards() {
    const { rewards: list, box } = this.ui;
    const { firstRewards, probableRewards, rewards } = this.monster;
    const marked = [
      ...firstRewards.map((item) => ({ item, corner: '首通' })),
      ...probableRewards.map((item) => ({ item, corner: '概率' })),
      ...rewards.map((item) => ({ item, corner: '' })),
    ];
    // Few stand in the middle, more can be pulled along.
    list.width = Math.min(marked.length * GAP, box.width - 80);
    list.x = (box.width - list.width) / 2;
    list.show(marked, (cell, { item, corner }) => {
      cell.item.setItemData(item);
      cell.item.setLeftCorner(corner);
    });
  }
}
