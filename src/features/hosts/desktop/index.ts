import { hostTold } from '../../../boot/platform/hostTold';
import { eventPanel } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { MTAddDesktopPanel } from './MTAddDesktopPanel';

eventPanel(MTAddDesktopPanel, { ids: [Panel.DESKTOP_SHORTCUT] });
hostTold.fromDesktop.add(() => MTAddDesktopPanel.instance.changeReward());
