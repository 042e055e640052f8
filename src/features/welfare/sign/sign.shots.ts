/*
 * Registers a shot of the sign-in page, opened by its panel id.
 */
import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { DailySignPanel } from './DailySignPanel';

shots({ signIn: () => opened(DailySignPanel.instance, () => PanelManager.open(Panel.SIGN_IN), 300) });
