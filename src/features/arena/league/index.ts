import { Panel, panel, receive } from '../../../uikit/panel';
import { ChooseEnemyPanel } from './ChooseEnemyPanel';
import { QunYingJJPanel } from './QunYingJJPanel';
import { QunYingRecordPanel } from './QunYingRecordPanel';
import { QunYingRewardPanel } from './QunYingRewardPanel';

panel(QunYingJJPanel, { [Panel.LEAGUE]: (league) => league.show() });
panel(ChooseEnemyPanel, { [Panel.LEAGUE_OPPONENTS]: (dialog) => dialog.open() });
panel(QunYingRecordPanel, { [Panel.LEAGUE_RECORDS]: (dialog) => dialog.open() });
receive(QunYingRewardPanel);
