import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { SGDraw } from './SGDraw';
import { SGSelectReward } from './SGSelectReward';
import { ShenGongPanel } from './ShenGongPanel';

const palace = () => opened(ShenGongPanel.instance, () => PanelManager.open(Panel.EVENTS_289), 600);

shots({
  craftWheel: () => opened(SGDraw.instance, () => PanelManager.open(Panel.DIVINE_CRAFT_DRAW), 600),
  palace,
  async palacePrizes() {
    await palace();
    await opened(SGSelectReward.instance, (dialog) => dialog.showOver(ShenGongPanel.instance));
  },
});
