import { panelEvents } from '../../../uikit/BasePanel';
import { Panel, PanelManager } from '../../../uikit/panel';
import { GamerecommendPanel } from './GamerecommendPanel';

panelEvents.on('shown', GamerecommendPanel, (shown) => {
  if (shown === PanelManager.getPanel(Panel.MAIN_SCREEN)) GamerecommendPanel.instance.onMainPanelOpen(shown.ui);
});
