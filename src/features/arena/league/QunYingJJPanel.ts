import { Combat } from '../../../data/Combat';
import { Help } from '../../../data/Help';
import { System } from '../../../data/System';
import { EnemyInfoPanel } from '../../../gamekit/dialogs/EnemyInfoPanel';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { JjcRankInfo, Msg, only, type ReceivedFields, type RoleBaseInfo, RoleData, set } from '../../../uikit/panel';
import { SystemOpen } from '../../../uikit/panels/SystemOpen';
import { LineupPanel } from '../../lineup/LineupPanel';
import { DuelsPanel } from '../duels/DuelsPanel';
import { ChooseEnemyPanel } from './ChooseEnemyPanel';
import { QunYingJJPanelScene } from './QunYingJJPanel.scene';
import { QunYingRecordPanel } from './QunYingRecordPanel';
import { QunYingRewardPanel } from './QunYingRewardPanel';

/** The league of the player's own server. */
export class QunYingJJPanel extends DuelsPanel<JjcRankInfo> {
  static get instance() {
    return only(this);
  }
  readonly scene = QunYingJJPanelScene;

  show() {
    this.open();
  }

  protected override query() {
    return Msg.CG_JJC_QUERY();
  }

  GC_JJC_QUERY({ leftTime, ranks, jifen, rank, zhandouli }: ReceivedFields['GC_JJC_QUERY']) {
    this.leftTime = leftTime;
    this.ranks = ranks;
    this.own =
      ranks.find(({ roleBase }) => roleBase.uuid === RoleData.uuid) ??
      set(new JjcRankInfo(), { jifen, rank, roleBase: { ...RoleData.roleBase, zhandouli } });
    this.answered();
  }

  protected override onFirst() {
    super.onFirst();
    this.press('btnCombat', () => ChooseEnemyPanel.instance.open());
    this.press('btnReward', () => QunYingRewardPanel.instance.open());
    this.press('btnRecord', () => QunYingRecordPanel.instance.open());
    this.press('btnDefind', () => LineupPanel.instance.show(Combat.DEFENCE));
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.LEAGUE));
  }

  protected override timeText(left: number) {
    return left ? super.timeText(left) : '00:00:00';
  }

  protected showRole(role: RoleBaseInfo) {
    // While servers fight each other, the league has players whom this one does not know.
    const isOwn = role.uuid === RoleData.uuid;
    if (isOwn || !SystemOpen.isKuaFuBattle(System.ARENA)) EnemyInfoPanel.instance.show(EnemyInfoPanel.QUNYING, role);
  }
}
