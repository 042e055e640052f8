/*
 * Registers the picture of the egg page, opened through its panel id as in the game.
 */
import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { QMHappyEggPanel } from './QMHappyEggPanel';

shots({ eggs: () => opened(QMHappyEggPanel.instance, () => PanelManager.open(Panel.HAPPY_EGG), 300) });
