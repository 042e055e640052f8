// Fights that the records of a contest remember.
import type { Panel } from '../../src/data/Panel';
import type { Player } from '../frame/Player';
import { state } from '../frame/state';
import { fight, type Order } from '.';
import { play } from './play';

interface Kept {
  id: number;
  orders: readonly Order[];
  /** Where the player goes back to who has seen one. */
  panelIDs: readonly Panel[];
}

const archive = state('archive', () => ({ kept: [] as Kept[], next: 1 }));
const MOST = 120;

/** Keeps one fight, or those of a match, and says under which number. The oldest are forgotten. */
export function keepFights(player: Player, orders: readonly Order[], ...panelIDs: Panel[]): number {
  const mine = archive(player);
  const id = mine.next++;
  mine.kept = [{ id, orders, panelIDs }, ...mine.kept].slice(0, MOST);
  return id;
}

/** Those of a record; none when nobody remembers it. */
export const keptFights = (player: Player, id: number) =>
  archive(player).kept.find((one) => one.id === id)?.orders ?? [];

type Retold = Pick<Kept, 'panelIDs'> & { order: Order };
const tellers: ((player: Player, name: string) => Retold | undefined)[] = [];
/** Nobody has to keep a fight that can be fought again by its name: `retells((player, name) => ({ order, panelIDs }))` */
export const retells = (tell: (typeof tellers)[number]) => {
  tellers.push(tell);
};

/** Shows a fight that somebody can tell of again. False when nobody can. */
export function playRetold(player: Player, name: string): boolean {
  const told = tellers.reduce<Retold | undefined>((found, tell) => found ?? tell(player, name), undefined);
  if (told) play(player, fight(told.order), { isVideo: 1, panelIDs: told.panelIDs });
  return !!told;
}

/** Shows a kept fight as it was, by its number in the match from 1 on. False when nobody remembers it. */
export function playKept(player: Player, id: number, number = 1): boolean {
  const kept = archive(player).kept.find((one) => one.id === id);
  const order = kept?.orders[number - 1];
  if (order) play(player, fight(order), { isVideo: 1, panelIDs: kept.panelIDs });
  return !!order;
}
