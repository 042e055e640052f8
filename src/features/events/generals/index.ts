import { Combat } from '../../../data/Combat';
import { eventPage } from '../../../gamekit/events/eventPages';
import { fights } from '../../../gamekit/fights/fights';
import { Panel } from '../../../uikit/panel';
import { MJFightPanel } from './MJFightPanel';

eventPage(MJFightPanel, { ids: [Panel.FAMOUS_GENERALS] });
fights({ [Combat.FAMOUS_GENERALS]: { left: ({ isWon }) => MJFightPanel.instance.getFightResult(isWon) } });
