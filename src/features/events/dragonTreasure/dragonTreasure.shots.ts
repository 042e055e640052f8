/*
 * Names the screenshots of the treasure rings: five ids open the newer panel, and one opens the
 * old one.
 */
import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { DragonTreasurePanel } from './DragonTreasurePanel';
import { DragonTreasurePanel2 } from './DragonTreasurePanel2';

/**
 * Gives back a function, so neither the panel nor its instance is touched before that is called.
 */
const ring = (id: Panel) => () => opened(DragonTreasurePanel2.instance, () => PanelManager.open(id), 600);

shots({
  ring: ring(Panel.DRAGON_TREASURE_307),
  ringNight: ring(Panel.DRAGON_TREASURE_308),
  ringDesert: ring(Panel.DRAGON_TREASURE_306),
  ringHall: ring(Panel.DRAGON_TREASURE_225),
  ringClouds: ring(Panel.DRAGON_TREASURE_278),
  oldRing: () => opened(DragonTreasurePanel.instance, () => PanelManager.open(Panel.DRAGON_TREASURE), 600),
});
