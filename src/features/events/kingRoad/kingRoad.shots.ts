import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { KingWorldPanel } from './KingWorldPanel';

shots({ kingRoad: () => opened(KingWorldPanel.instance, () => PanelManager.open(Panel.KING_ROAD), 1500) });
