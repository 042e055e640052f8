import { Combat } from '../../data/Combat';
import { opened, shots } from '../../uikit/shots';
import { LineupPanel } from './LineupPanel';

shots({ lineup: () => opened(LineupPanel.instance, (lineup) => lineup.show(Combat.CAMPAIGN), 3000) });
