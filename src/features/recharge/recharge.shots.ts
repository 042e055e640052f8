import { Panel } from '../../data/Panel';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { opened, shots } from '../../uikit/shots';
import { TuisongGiftPanel } from './pushed/TuisongGiftPanel';
import { VipPanel } from './vip/VipPanel';

shots({
  vip: () => opened(VipPanel.instance, (panel) => panel.show(VipPanel.VIP)),
  recharge: () => opened(VipPanel.instance, (panel) => panel.show(VipPanel.PAY)),
  pushedGifts: () => opened(TuisongGiftPanel.instance, () => PanelManager.open(Panel.PUSHED_GIFTS)),
});
