/*
 * Ties the desktop shortcut event to its panel, which also changes its reward when
 * `hostTold.fromDesktop` fires.
 */
import { hostTold } from '../../../boot/platform/hostTold';
import { eventPanel, Panel } from '../../../gamekit/events/page';
import { MTAddDesktopPanel } from './MTAddDesktopPanel';

eventPanel(MTAddDesktopPanel, { ids: [Panel.DESKTOP_SHORTCUT] });
hostTold.fromDesktop.add(() => MTAddDesktopPanel.instance.changeReward());
