import { opened, shots } from '../../../uikit/shots';
import { ChooseEnemyPanel } from './ChooseEnemyPanel';
import { QunYingJJPanel } from './QunYingJJPanel';
import { QunYingRecordPanel } from './QunYingRecordPanel';
import { QunYingRewardPanel } from './QunYingRewardPanel';

shots({
  league: () => opened(QunYingJJPanel.instance, (league) => league.show(), 300),
  leagueOpponents: () => opened(ChooseEnemyPanel.instance, (dialog) => dialog.open(), 300),
  leagueRecords: () => opened(QunYingRecordPanel.instance, (dialog) => dialog.open(), 300),
  leagueRewards: () => opened(QunYingRewardPanel.instance, (dialog) => dialog.open(), 300),
});
