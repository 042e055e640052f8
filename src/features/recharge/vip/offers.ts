import { isTAMRIK } from '../../../uikit/edition';
import { Global, Lang, type TopupInfo } from '../../../uikit/panel';

/** Products that are ingots. The others that the server names are sold elsewhere. */
const listed: readonly number[] = [39, 4, 5, 6, 7, 8];
const IOS = 1;

/** Apple looks at the game on test servers, and buys whatever there is. */
export const isUnderReview = () => Global.getPlatform() === IOS && Global.isTest === 1;

export const offersToShow = (offers: readonly TopupInfo[]) =>
  offers.filter(({ buyItem }) => isUnderReview() || listed.includes(buyItem.buyID)).sort((a, b) => a.cnt - b.cnt);

/** What comes on top of the ingots that are paid for. */
export function extraOf({ cnt, isDouble, buyItem }: TopupInfo) {
  if (!buyItem.isFirst) return isDouble === 1 ? { value: `+${cnt}`, label: '双倍奖励' } : { value: '', label: '' };
  if (isTAMRIK()) return { value: Lang.fill('首充送{1}', [`+${3 * cnt}`]), label: '首次4倍' };
  return { value: `+${cnt}`, label: '首次双倍' };
}
