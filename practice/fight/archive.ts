// Fights that the records of a contest remember.
import type { Panel } from '../../src/data/Panel';
import type { Player } from '../frame/Player';
import { state } from '../frame/state';
import { fight, type Order } from '.';
import { type PackedOrder, packed, unpacked } from './packed';
import { play } from './play';

interface Kept {
  id: number;
  /** Unknown in older files: those make room first. */
  contest?: string;
  orders: readonly PackedOrder[];
  /** Where the player goes back to who has seen one. */
  panelIDs: readonly Panel[];
}

const archive = state('keptFights', (player) => {
  // Older files have them with all that can be told of everybody.
  const { archive: old = { kept: [] as Kept[], next: 1 } } = player.saved as {
    archive?: { kept: Kept[]; next: number };
  };
  delete player.saved.archive;
  const pack = (order: PackedOrder) => packed(player, unpacked(player, order));
  return { next: old.next, kept: old.kept.map((one) => ({ ...one, orders: one.orders.map(pack) })) };
});
/** Of each contest: no records are longer. */
const MOST = 20;

/** Keeps one fight of a contest, or those of a match, and says under which number. The oldest are forgotten. */
export function keepFights(player: Player, contest: string, orders: readonly Order[], ...panelIDs: Panel[]): number {
  const mine = archive(player);
  const id = mine.next++;
  const fights = { id, contest, orders: orders.map((one) => packed(player, one)), panelIDs };
  const others = mine.kept.filter((one) => (one.contest ?? contest) === contest);
  const oldest = others.length < MOST ? undefined : others.at(-1);
  mine.kept = [fights, ...mine.kept.filter((one) => one !== oldest)];
  return id;
}

/** Those of a record; none when nobody remembers it. Somebody else may have kept them. */
export const keptFights = (player: Player, id: number, keeper = player): readonly Order[] =>
  (archive(keeper).kept.find((one) => one.id === id)?.orders ?? []).map((one) => unpacked(player, one));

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
export function playKept(player: Player, id: number, number = 1, keeper = player): boolean {
  const kept = archive(keeper).kept.find((one) => one.id === id);
  const order = kept?.orders[number - 1];
  if (order) play(player, fight(unpacked(player, order)), { isVideo: 1, panelIDs: kept.panelIDs });
  return !!order;
}
