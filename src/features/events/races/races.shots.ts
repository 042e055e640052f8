/*
 * Registers four shots of the races under the names by which they are taken. Each pairs the
 * instance that should appear with the call that opens it through PanelManager, so the way in is
 * the same as in the game.
 */
import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { OpenActChargeEverydayPanel } from './OpenActChargeEverydayPanel';
import { OpenActZLBPPanel } from './OpenActZLBPPanel';
import { OpenActZLBPPanel1 } from './OpenActZLBPPanel1';
import { QunXiongRank } from './QunXiongRank';

// The instance and the panel id in a line must belong together, as opened is told to expect the
// first while the second is what gets opened.
shots({
  strengthRace: () => opened(QunXiongRank.instance, () => PanelManager.open(Panel.OPENING_RANKING), 300),
  pointsRace: () => opened(OpenActZLBPPanel1.instance, () => PanelManager.open(Panel.POINTS_RANKING), 300),
  festivalRace: () => opened(OpenActZLBPPanel.instance, () => PanelManager.open(Panel.FESTIVAL_RANKING), 300),
  rechargeRace: () => opened(OpenActChargeEverydayPanel.instance, () => PanelManager.open(Panel.RECHARGE_RANKING), 300),
});
