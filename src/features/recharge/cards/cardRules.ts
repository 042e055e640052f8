/** What can be done with a card: get it, take what it brings today, or nothing more. */
export type Deed = 'buy' | 'activate' | 'claim' | 'taken' | 'bought' | 'none';

/** What the server tells of it. */
const CardState = { OPEN: 0, DONE: 1, NOT_BOUGHT: 2 } as const;
export const TAKEN = CardState.DONE;
export const isBought = (state: number) => state !== CardState.NOT_BOUGHT;

/** Of a card that brings something every day. Some are not bought but activated, for things. */
export function dailyDeed(state: number, cost: readonly unknown[] = []): Deed {
  if (cost.length) return 'activate';
  if (!isBought(state)) return 'buy';
  return state === CardState.DONE ? 'taken' : 'claim';
}

/** Of a card that brings all at once. */
export function onceDeed(state: number, sellsWhileOpen = false): Deed {
  if (state === CardState.DONE) return 'bought';
  return state === CardState.NOT_BOUGHT || sellsWhileOpen ? 'buy' : 'none';
}
