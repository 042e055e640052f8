import { ArenaKind } from '../../../data/ArenaKind';
import { Combat } from '../../../data/Combat';
import { Touch } from '../../../engine/Touch';
import { Msg, RoleBaseInfo, RoleData, set } from '../../../uikit/panel';
import { opened, shots } from '../../../uikit/shots';
import { LineupPanel } from '../../lineup/LineupPanel';
import { BattleBoxRewardDialog } from '../../lineup/result/BattleBoxRewardDialog';
import { BattleEndCrossPanel } from '../../lineup/result/BattleEndCrossPanel';
import { JJTeamFightDetailPanel } from '../servers/JJTeamFightDetailPanel';
import { JunZhuRewardPanel } from '../servers/JunZhuRewardPanel';
import { JunZhuAdjustPanel } from './JunZhuAdjustPanel';
import { JunZhuChangePanel } from './JunZhuChangePanel';
import { JunZhuEnemyPanel } from './JunZhuEnemyPanel';
import { JunZhuJJPanel } from './JunZhuJJPanel';
import { JunZhuPlayerInfo } from './JunZhuPlayerInfo';
import { JunZhuRankPanel } from './JunZhuRankPanel';
import { JunZhuRecordPanel } from './JunZhuRecordPanel';

const ANSWER = 300;
const rival = set(new RoleBaseInfo(), { uuid: 'crowd130', lv: 61, name: '长河老翁', head: 203001 });

/** There is something to remember when the player has fought. */
async function fought() {
  Msg.CG_COMBAT_SET_QUICK(Combat.LORD_TRIAL, 1);
  Msg.CG_COMBAT_POS_QUERY(rival.uuid, Combat.LORD_TRIAL);
  await opened(BattleEndCrossPanel.instance, () => Msg.CG_COMBAT_BEGIN(rival.uuid, Combat.LORD_TRIAL), 1500);
  BattleBoxRewardDialog.instance.directClose();
  BattleEndCrossPanel.instance.close();
  await opened(JunZhuRecordPanel.instance, (dialog) => dialog.open(), ANSWER);
}

shots({
  trial: () => opened(JunZhuJJPanel.instance, (trial) => trial.show(), ANSWER),
  trialLastSeason: () => opened(JunZhuRankPanel.instance, (dialog) => dialog.open(), ANSWER),
  trialRewards: () => opened(JunZhuRewardPanel.instance, (dialog) => dialog.show(ArenaKind.SINGLE), ANSWER),
  trialOpponents: () => opened(JunZhuEnemyPanel.instance, (dialog) => dialog.open(), ANSWER),
  trialRecords: fought,
  async trialFights() {
    await fought();
    JunZhuRecordPanel.instance.ui.scroll.rowOf(0)?.btnRecord.emit('tap', new Touch());
    await opened(JJTeamFightDetailPanel.instance, () => {}, ANSWER);
  },
  trialPlayer: () => opened(JunZhuPlayerInfo.instance, (dialog) => dialog.show(rival), ANSWER),
  trialDefence: () => opened(JunZhuChangePanel.instance, (dialog) => dialog.show(RoleData.roleBase), ANSWER),
  async trialOrder() {
    JunZhuAdjustPanel.instance.targetRoleBase = rival;
    await opened(LineupPanel.instance, (lineup) => lineup.show(Combat.LORD_TRIAL, rival.uuid), 1000);
    await opened(JunZhuAdjustPanel.instance, (dialog) => dialog.show(Combat.LORD_TRIAL, rival.uuid), ANSWER);
  },
});
