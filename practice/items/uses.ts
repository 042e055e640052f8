import type { Player } from '../frame/Player';

type Use = (player: Player, count: number) => void;

const all = new Map<number, Use>();

/** What can be used besides the things in the bag: `uses({ [POTION]: heal })` */
export function uses(more: Readonly<Record<number, Use>>) {
  for (const [item, use] of Object.entries(more)) all.set(Number(item), use);
}

export const useOf = (item: number) => all.get(item);
