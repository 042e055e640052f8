import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, passed, shots } from '../../../uikit/shots';
import { hostOf } from '../host/hosts';
import { CaishenMainPanel } from './CaishenMainPanel';
import { CaishenRewardPanel } from './CaishenRewardPanel';
import { CaishenSelectPanel } from './CaishenSelectPanel';
import { CaishenTaskPanel } from './CaishenTaskPanel';

const prayer = () => opened(CaishenMainPanel.instance, () => PanelManager.open(Panel.EVENTS_409), 600);

const page = () => hostOf(Panel.EVENTS_409).show(Panel.WEALTH_GOD_TASKS);

shots({
  prayer,
  wealthPrizes: () => opened(CaishenTaskPanel.instance, page, 300),
  async wealthTasks() {
    await opened(CaishenTaskPanel.instance, page);
    const { tabs } = CaishenTaskPanel.instance.ui;
    tabs.choose(0);
    tabs.emit('tap', {} as never);
    await passed(400);
  },
  async prayerChoice() {
    await prayer();
    await opened(CaishenSelectPanel.instance, (dialog) => dialog.showOver(CaishenMainPanel.instance));
  },
  async prayerRewards() {
    await prayer();
    await opened(CaishenRewardPanel.instance, (dialog) => dialog.showOver(CaishenMainPanel.instance));
  },
});
