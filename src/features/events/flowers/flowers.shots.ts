/*
 * Registers two shots, the fireworks page and its ranking, each opened through PanelManager by its
 * panel id as in the game.
 */
import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { YDRankPanel } from '../races/YDRankPanel';
import { NDPresentflowersPanel } from './NDPresentflowersPanel';

shots({
  rockets: () => opened(NDPresentflowersPanel.instance, () => PanelManager.open(Panel.FLOWERS), 300),
  rocketRace: () => opened(YDRankPanel.instance, () => PanelManager.open(Panel.FLOWER_RANKING), 300),
});
