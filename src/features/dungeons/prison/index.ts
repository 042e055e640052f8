import { Combat } from '../../../data/Combat';
import { fights } from '../../../gamekit/fights/fights';
import { Panel, panel, receive } from '../../../uikit/panel';
import { DiLaoPanel } from './DiLaoPanel';
import { DilaoBoxPanel } from './DilaoBoxPanel';

panel(DiLaoPanel, { [Panel.PRISON]: (page) => page.open() });
receive(DilaoBoxPanel);

fights({ [Combat.PRISON]: { outcome: () => ({ canShare: true, hasNoStatistics: true }) } });
