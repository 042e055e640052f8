import { numberFix } from '../../uikit/numbers';
import { Lang, RoleData } from '../../uikit/panel';

/** What somebody has paid in all, in the money of the region, or the VIP experience that servers tell instead. */
export const paidText = (amount: number) =>
  RoleData.showPriceType === 1 ? numberFix(amount) : `${Lang.PriceChar}${numberFix(amount)}`;
