import { buyItem } from '../../gamekit/dialogs/buyItem';
import { heldOf } from '../../gamekit/widgets/heldOf';
import { Global, Msg, type ReceivedFields, Toast } from '../../uikit/panel';
import { Fief } from './Fief';

const lacking = {
  fight: ['军令不足，无法战斗！', '道馆战书不足，无法战斗！'],
  sweep: ['军令不足！无法扫荡！', '道馆战书不足！无法扫荡！'],
} as const;

/** Fights cost a military order each. Says so when there is none; some places have one word for all editions. */
export function hasOrders(what: keyof typeof lacking, isSaidByEdition = true) {
  const isThere = Fief.violet > 0;
  if (!isThere) Toast.show(lacking[what][Number(isSaidByEdition && Global.isFlindor())]);
  return isThere;
}

/** The server offers some at a time, and knows how many those are. */
export const offerOrders = ({ price, item }: ReceivedFields['GC_GARDEN_BUY_VIOLET_QUERY']) =>
  buyItem(item, { price, owned: heldOf, most: 1 }, () => Msg.CG_GARDEN_BUY_VIOLET());
