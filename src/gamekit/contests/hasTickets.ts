import type { Wording } from '../../engine/text/written';
import { Toast } from '../../uikit/panel';
import { owns } from '../bags/owns';
import { Money } from '../widgets/moneySources';

/** Whether the player can pay for a fight, if that still costs something. Who can't reads why. */
export function hasTickets(price: number, leftFreeCnt: number, refusal: Wording = '竞技场门票不足'): boolean {
  const isPaid = leftFreeCnt > 0 || owns(Money.TICKETS, price);
  if (!isPaid) Toast.show(refusal);
  return isPaid;
}
