import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { ChristmasZSCatPanel } from './ChristmasZSCatPanel';
import { ZSCatPanel } from './ZSCatPanel';

shots({
  luckyCat: () => opened(ZSCatPanel.instance, () => PanelManager.open(Panel.WEALTH_ROLL_3091), 300),
  snowCat: () => opened(ChristmasZSCatPanel.instance, () => PanelManager.open(Panel.CHRISTMAS_ROLL), 300),
});
