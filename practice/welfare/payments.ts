/*
 * Adds up what each player pays per day, for the events that reward single days or the number of
 * days with a payment; the overall sum comes from the deeds instead.
 */
import { dayOf } from '../events/frame';
import { Deed, deeds, type Player, state } from '../kit';
import { whenPaid } from '../purchases';

/** What the player has paid, day by day. */
const payments = state('payments', () => ({ byDay: {} as Record<number, number> }));

export const paidOn = (player: Player, day: number) => payments(player).byDay[day] ?? 0;
export const paidInAll = (player: Player) => deeds(player, Deed.PAYMENT);
export const daysPaid = (player: Player) => Object.keys(payments(player).byDay).length;

whenPaid((player, _, paid) => {
  payments(player).byDay[dayOf(player)] = paidOn(player, dayOf(player)) + paid;
});
