import { showLord } from '../../../gamekit/contests/entries';
import { isLineupTaken, orderTeams } from '../../../gamekit/fights/entries';
import { Panel, panel, receive } from '../../../uikit/panel';
import { Board, showBoard } from '../../../uikit/panels/rankings';
import { JunZhuAdjustPanel } from './JunZhuAdjustPanel';
import { JunZhuChangePanel } from './JunZhuChangePanel';
import { JunZhuEnemyPanel } from './JunZhuEnemyPanel';
import { JunZhuJJPanel } from './JunZhuJJPanel';
import { JunZhuPlayerInfo } from './JunZhuPlayerInfo';
import { JunZhuRankPanel } from './JunZhuRankPanel';
import { JunZhuRecordPanel } from './JunZhuRecordPanel';

panel(JunZhuJJPanel, { [Panel.LORD_TRIAL]: (trial) => trial.show() });
panel(JunZhuEnemyPanel, { [Panel.LORD_TRIAL_OPPONENTS]: (dialog) => dialog.open() });
receive(JunZhuRankPanel);
receive(JunZhuRecordPanel);
receive(JunZhuChangePanel);
receive(JunZhuAdjustPanel);
receive(JunZhuPlayerInfo);

showLord.fill((role) => JunZhuPlayerInfo.instance.show(role));
showBoard.fill({ [Board.LORDS]: () => JunZhuRankPanel.instance.open() });

orderTeams.fill((combatType, para) => JunZhuAdjustPanel.instance.show(combatType, para));
isLineupTaken.when((lineup) => JunZhuAdjustPanel.instance.takes(lineup));
