/*
 * Wires the dragon lair into the game as soon as it is imported. The store and the panels are
 * registered for the server's messages, the store under the order meant for stores, and the map is
 * what the lair's panel id opens. A line-up sent for the lair leads to that same map.
 */
import { Combat } from '../../data/Combat';
import { fights } from '../../gamekit/fights/fights';
import { ReceiveOrder } from '../../net/receive';
import { Panel, panel, receive } from '../../uikit/panel';
import { DragonLairData } from './DragonLairData';
import { DragonLairInfoPanel } from './log/DragonLairInfoPanel';
import { DragonLairMainPanel } from './map/DragonLairMainPanel';
import { DragonLairPreRewardPanel } from './ranks/DragonLairPreRewardPanel';
import { DragonLairRankPanel } from './ranks/DragonLairRankPanel';
import { DragonLairListPanel } from './seats/DragonLairListPanel';
import { DragonLairTeamPanel } from './seats/DragonLairTeamPanel';

receive(DragonLairData, ReceiveOrder.STORES);
panel(DragonLairMainPanel, { [Panel.DRAGON_LAIR]: (map) => map.open() });
receive(DragonLairListPanel);
receive(DragonLairTeamPanel);
receive(DragonLairInfoPanel);
receive(DragonLairRankPanel);
receive(DragonLairPreRewardPanel);

// Who has just said who defends him was on his way to the map.
fights({ [Combat.DRAGON_LAIR]: { sent: () => DragonLairMainPanel.instance.open() } });
