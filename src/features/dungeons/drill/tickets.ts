import { ItemConst } from '../../../data/ItemConst';
import { followBag } from '../../../gamekit/cells/heldCounts';
import type { MoneyItem2 } from '../../../gamekit/widgets/MoneyItem2';
import type { BasePanel } from '../../../uikit/BasePanel';
import { itemPicture } from '../../../uikit/pictures';
import { DrillData } from './DrillData';

const ticketPicture = itemPicture(ItemConst.ITEM_GUOGUAN_ID);

/** The player's tokens, and the way to more of them. The panel writes the count, as it does whenever the bag changes. */
export function holdTickets(panel: BasePanel & { updateNeedNum(): void }, tickets: MoneyItem2) {
  followBag(panel);
  tickets.init(undefined, () => DrillData.buy(), ticketPicture);
}
