import { Panel } from '../../data/Panel';
import { Msg } from '../../net/Msg';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { opened, shots } from '../../uikit/shots';
import { CopyDoor } from './CopyDoor';
import { CopyBuyPanel } from './daily/CopyBuyPanel';
import { CopyDailyPanel } from './daily/CopyDailyPanel';
import { CopyXiuluoPanel } from './weekly/CopyXiuluoPanel';
import { CXiuluoDiffPanel } from './weekly/CXiuluoDiffPanel';
import { CXiuluoRewardPanel } from './weekly/CXiuluoRewardPanel';

const difficulties = () => opened(CXiuluoDiffPanel.instance, () => PanelManager.open(Panel.WEEKLY_DUNGEON), 800);

async function weekly() {
  Msg.CG_WEEKACT_POSUI_DIFF_CHOOSE(1);
  await opened(CopyXiuluoPanel.instance, (page) => page.open(), 1200);
}

shots({
  dungeons: () => opened(CopyDoor.instance, () => PanelManager.open(Panel.DUNGEONS), 1000),
  daily: () => opened(CopyDailyPanel.instance, (page) => page.show(CopyDailyPanel.TYPE1), 800),
  async dailyBuy() {
    await opened(CopyDailyPanel.instance, (page) => page.show(CopyDailyPanel.TYPE2), 300);
    await opened(CopyBuyPanel.instance, (dialog) => dialog.show(CopyDailyPanel.TYPE2), 500);
  },
  difficulties,
  weekly,
  async weeklyRewards() {
    await weekly();
    await opened(CXiuluoRewardPanel.instance, (dialog) => dialog.show(CXiuluoRewardPanel.XIANFENG), 500);
  },
});
