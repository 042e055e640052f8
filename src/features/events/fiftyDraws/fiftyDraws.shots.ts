/*
 * Registers one picture shot of the dialog, opened by its panel id.
 */
import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { HaoQiPanel } from './HaoQiPanel';

shots({ fiftyDraws: () => opened(HaoQiPanel.instance, () => PanelManager.open(Panel.DRAW_BONUS), 300) });
