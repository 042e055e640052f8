import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { QYLoginPanel } from './QYLoginPanel';

shots({ festivalLogins: () => opened(QYLoginPanel.instance, () => PanelManager.open(Panel.FESTIVAL), 300) });
