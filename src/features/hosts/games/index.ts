import { panelEvents } from '../../../uikit/BasePanel';
import { type BasePanel, Panel, PanelManager } from '../../../uikit/panel';
import { GamerecommendPanel } from './GamerecommendPanel';

const city = () => PanelManager.getPanel(Panel.MAIN_SCREEN);
const follow = (shown?: BasePanel) => {
  if (shown && shown === city()) GamerecommendPanel.instance.onMainPanelOpen(shown.ui);
};

panelEvents.on('shown', GamerecommendPanel, follow);
// The player was there first.
if (city()?.inStage()) follow(city());
