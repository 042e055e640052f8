import { Panel } from '../../data/Panel';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { opened, shots } from '../../uikit/shots';
import { TimeChargePanel } from './direct/TimeChargePanel';
import { SuperFirstChargePanel } from './first/SuperFirstChargePanel';
import { TuisongGiftPanel } from './pushed/TuisongGiftPanel';
import { VipPanel } from './vip/VipPanel';

shots({
  firstCharge: () => opened(SuperFirstChargePanel.instance, () => PanelManager.open(Panel.FIRST_RECHARGE), 300),
  directPacks: () => opened(TimeChargePanel.instance, () => PanelManager.open(Panel.TIMED_RECHARGE), 300),
  vip: () => opened(VipPanel.instance, (panel) => panel.show(VipPanel.VIP)),
  recharge: () => opened(VipPanel.instance, (panel) => panel.show(VipPanel.PAY)),
  pushedGifts: () => opened(TuisongGiftPanel.instance, () => PanelManager.open(Panel.PUSHED_GIFTS)),
});
