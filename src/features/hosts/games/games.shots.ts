import { settings } from '../../../boot/platform/settings';
import { Global, Panel, PanelManager, set } from '../../../uikit/panel';
import { passed, shots } from '../../../uikit/shots';
import { GamerecommendPanel } from './GamerecommendPanel';

shots({
  games: async () => {
    settings.recommendations = location.origin;
    set(Global, { GLOBAL_PF: 'wx', GAME_PLATFORM: 'pardomel' });
    GamerecommendPanel.instance.onMainPanelOpen(PanelManager.getPanel(Panel.MAIN_SCREEN)!.ui);
    await passed(500);
  },
});
