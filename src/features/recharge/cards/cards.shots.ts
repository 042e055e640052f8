import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { LifeCardPanel, SdtequanPanel } from './lifetimeCards';
import { MonthCard2Panel } from './monthCards';

shots({
  supremeCard: () => opened(MonthCard2Panel.instance, () => PanelManager.open(Panel.SUPREME_CARD), 300),
  lifeCard: () => opened(LifeCardPanel.instance, () => PanelManager.open(Panel.LIFE_CARD), 300),
  sweepCard: () => opened(SdtequanPanel.instance, () => PanelManager.open(Panel.SWEEP_PRIVILEGE), 300),
});
