import { showFormation, showRestraint } from '../../../gamekit/fights/entries';
import { ReceiveOrder } from '../../../net/receive';
import { receive } from '../../../uikit/panel';
import { BattleRestrainDialog } from './BattleRestrainDialog';
import { FormationBonus } from './FormationBonus';

showFormation.fill((side) => FormationBonus.openZhenFa(side));
showRestraint.fill(() => BattleRestrainDialog.instance.open());

// Whoever draws formations finds the new ones.
receive(
  {
    GC_COMBAT_POS_ATTR_QUERY: (tables) => FormationBonus.GC_COMBAT_POS_ATTR_QUERY(tables),
    GC_COMBAT_POS_DEFEND_QUERY: ({ lineups }) => FormationBonus.GC_COMBAT_POS_TARGET_QUERY(lineups),
    GC_COMBAT_BEGIN: ({ units }) => FormationBonus.updateHeros(units),
  },
  ReceiveOrder.STORES,
);
