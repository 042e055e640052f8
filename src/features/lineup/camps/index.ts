import { showFormation, showRestraint } from '../../../gamekit/fights/entries';
import { ReceiveOrder } from '../../../net/receive';
import { receive } from '../../../uikit/panel';
import { BattleRestrainDialog } from './BattleRestrainDialog';
import { FormationBonus } from './FormationBonus';

showFormation.fill((side) => FormationBonus.openZhenFa(side));
showRestraint.fill(() => BattleRestrainDialog.instance.open());

// Whoever draws formations finds the new ones.
receive(FormationBonus, ReceiveOrder.STORES);
