import { Panel } from '../../data/Panel';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { hold, opened, shots } from '../../uikit/shots';
import { ZzHangPanel } from './income/ZzHangPanel';
import { ZhengZhanPanel } from './page/ZhengZhanPanel';
import { ZzDropPanel } from './page/ZzDropPanel';
import { ZzSdPanel } from './sweep/ZzSdPanel';
import { ZzSdRewardPanel } from './sweep/ZzSdRewardPanel';

async function campaign() {
  await opened(ZhengZhanPanel.instance, () => PanelManager.open(Panel.CAMPAIGN), 6500);
  hold();
}

shots({
  campaign,
  async idleIncome() {
    await opened(ZhengZhanPanel.instance, (page) => page.open(), 1000);
    await opened(ZzHangPanel.instance, (panel) => panel.show('02:00:07'), 1500);
  },
  sweep: () => opened(ZzSdPanel.instance, (panel) => panel.open(), 800),
  sweepRewards: () => opened(ZzSdRewardPanel.instance, (panel) => panel.show(), 1800),
  stageDrops: () => opened(ZzDropPanel.instance, (panel) => panel.show(ZzDropPanel.DROP), 500),
});
