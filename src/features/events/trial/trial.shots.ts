import { Panel } from '../../../data/Panel';
import { momentIn } from '../../../uikit/countdown';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { MJFightPanel } from '../generals/MJFightPanel';
import { TrailDialog } from './TrailDialog';
import { TrailRankPanel } from './TrailRankPanel';
import { TrailTaskPanel } from './TrailTaskPanel';

const trial = () => opened(TrailDialog.instance, () => PanelManager.open(Panel.TRIAL_EVENT), 1500);

shots({
  trialEvent: trial,
  async trialEventRanks() {
    await trial();
    await opened(TrailRankPanel.instance, (ranks) => ranks.show(momentIn(100_000)), 300);
  },
  async trialEventTasks() {
    await trial();
    await opened(TrailTaskPanel.instance, (tasks) => tasks.open(), 300);
  },
  famousGenerals: () => opened(MJFightPanel.instance, () => PanelManager.open(Panel.FAMOUS_GENERALS), 300),
});
