import { showFormation, showRestraint } from '../../../gamekit/fights/entries';
import { BattleRestrainDialog } from './BattleRestrainDialog';
import { openFormation } from './openFormation';

showFormation.fill(openFormation);
showRestraint.fill(() => BattleRestrainDialog.instance.open());
