/*
 * Registers one shot of the desktop reward, opened by its panel id. The practice switch is turned
 * before the panel opens.
 */
import { turn } from '../../../../practice/frame';
import { Panel, PanelManager } from '../../../uikit/panel';
import { opened, shots } from '../../../uikit/shots';
import { MTAddDesktopPanel } from './MTAddDesktopPanel';

shots({
  desktopGift: () => {
    turn('desktop.everywhere', 'true');
    return opened(MTAddDesktopPanel.instance, () => PanelManager.open(Panel.DESKTOP_SHORTCUT), 400);
  },
});
