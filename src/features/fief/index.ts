/*
 * Plugs the fief into the client when it is imported: it runs calls and exports nothing. Two kinds
 * of fight get their outcome, stores and panels get their messages, the held counts follow the
 * fief's answers, and one kind of money gets the source of its amount. The stores stand before the
 * panels, which draw from them.
 */
import { Combat } from '../../data/Combat';
import { ItemBag } from '../../gamekit/bags/ItemBag';
import { updateHeldCounts } from '../../gamekit/cells/heldCounts';
import { fights } from '../../gamekit/fights/fights';
import { amountOf, Money } from '../../gamekit/widgets/moneySources';
import { ReceiveOrder } from '../../net/receive';
import { Panel, panel, receive } from '../../uikit/panel';
import { FiefAttributeTips } from './estate/FiefAttributeTips';
import { FiefCreatePanel } from './estate/FiefCreatePanel';
import { FiefPanel } from './estate/FiefPanel';
import { FiefUpgradePanel } from './estate/FiefUpgradePanel';
import { Fief } from './Fief';
import { offerOrders } from './orders';
import { FiefBossPanel } from './sea/FiefBossPanel';
import { FiefEnemyPanel } from './sea/FiefEnemyPanel';
import { FiefExpeditionPanel } from './sea/FiefExpeditionPanel';
import { Sea } from './sea/Sea';
import { FiefBattlePanel } from './ships/FiefBattlePanel';
import { FiefChallengePanel } from './ships/FiefChallengePanel';
import { FiefSearchPanel } from './ships/FiefSearchPanel';

fights({
  [Combat.FIEF_BOSS]: { outcome: () => ({ shows: 'rewards' }) },
  [Combat.FIEF_HELP]: { outcome: () => ({ shows: 'rewards' }) },
});

// Sea and FiefExpeditionPanel both take GC_GARDEN_COPY, and the panel draws from Sea. The store
// has to be filled first, or the panel would show the sea as it was before the answer.
receive(Fief, ReceiveOrder.STORES);
receive(Sea, ReceiveOrder.STORES);
// Until the server has told of the fief, the bag is all that is known.
amountOf.fill({ [Money.ZILUOLAN]: () => (Fief.mainCity ? Fief.violet : ItemBag.getCountByID(Money.ZILUOLAN)) });
receive({
  GC_GARDEN_QUERY: () => updateHeldCounts(),
  GC_GARDEN_BUY_VIOLET_QUERY: offerOrders,
});

panel(FiefPanel, { [Panel.FIEF]: (estate) => estate.open() });
panel(FiefExpeditionPanel, { [Panel.FIEF_EXPEDITIONS]: (sea) => sea.open() });
receive(FiefCreatePanel);
receive(FiefUpgradePanel);
receive(FiefAttributeTips);
// No Panel id from here on: a press on the king, for one, opens his dialog directly.
receive(FiefBossPanel);
receive(FiefEnemyPanel);
receive(FiefSearchPanel);
receive(FiefChallengePanel);
receive(FiefBattlePanel);
