/*
 * Binds the page to its panel id and hands it the result whenever a fight with a general is left.
 */
import { Combat } from '../../../data/Combat';
import { eventPage, Panel } from '../../../gamekit/events/page';
import { fights } from '../../../gamekit/fights/fights';
import { MJFightPanel } from './MJFightPanel';

eventPage(MJFightPanel, { ids: [Panel.FAMOUS_GENERALS] });
fights({ [Combat.FAMOUS_GENERALS]: { left: ({ isWon }) => MJFightPanel.instance.getFightResult(isWon) } });
