import { ItemConst } from '../../../data/ItemConst';
import type { BasePanel } from '../../../uikit/BasePanel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { CXSweepCntDailog } from '../../lineup/sweep/CXSweepCntDailog';
import { Fief } from '../Fief';
import { hasOrders } from '../orders';

/** From the dialog of those who are out there into the line-up ... */
export function fight(dialog: BasePanel, type: number, target: string) {
  if (!hasOrders('fight')) return;
  dialog.close();
  LineupPanel.instance.show(type, target);
}

/** ... or first to the question how often. */
export function sweep(dialog: BasePanel, type: number, target: string) {
  if (!hasOrders('sweep')) return;
  dialog.close();
  CXSweepCntDailog.instance.show(ItemConst.ITEM_ZILUOLAN, Fief.violet, type, target);
}
