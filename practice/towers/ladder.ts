// What all towers have in common: each floor is harder than the one below it, and everybody gets as high as he can win.
import { fight, type Order, type Team } from '../fight';
import { rivals } from '../fight/rivals';
import { personOf } from '../heroes';
import type { Player } from '../kit';
import { personAt } from '../people/neighbours';
import { neighboursBy } from '../rankings';

export interface Ladder {
  /** One of `Combat`. */
  combat: number;
  top: number;
  /** Whose heroes may climb it; 0 for all. */
  camp: number;
  guards(floor: number): Team;
}

interface Steepness {
  /** Who leads them, by name. */
  leader?: string;
  /** Levels of the guards: below the first floor, and more on each one. */
  lv: number;
  growth: number;
  /** So many floors further up they have another star, and another grade. */
  perStar: number;
  perGrade: number;
}

/** They are few at first. */
export const guardsBy =
  (name: string, seed: number, { leader, lv, growth, perStar, perGrade }: Steepness) =>
  (floor: number) =>
    rivals(name, seed + floor, {
      leader,
      lv: lv + Math.floor(growth * floor),
      star: Math.min(10, 3 + Math.floor(floor / perStar)),
      quality: Math.min(6, Math.floor(floor / perGrade)),
      count: Math.min(6, 2 + Math.floor(floor / 3)),
    });

/** Somebody else on a floor, as he has really fought there. */
export function orderOf(player: Player, uuid: string, { combat, camp, guards }: Ladder, floor: number): Order {
  const { role, defence } = personAt(player, uuid)!;
  const heros = defence.filter(({ id = 0 }) => !camp || personOf(id)?.camp === camp);
  return { attackers: { role, heros }, defenders: guards(floor), seed: floor, type: combat };
}

const heights = new Map<string, number>();

/** The last floor that somebody else has won. */
export function heightOf(player: Player, uuid: string, ladder: Ladder): number {
  const name = `${ladder.combat}.${uuid}`;
  const known = heights.get(name);
  if (known !== undefined) return known;
  let [won, lost] = [0, ladder.top + 1];
  while (lost - won > 1) {
    const floor = Math.floor((won + lost) / 2);
    if (fight(orderOf(player, uuid, ladder, floor)).isWon) won = floor;
    else lost = floor;
  }
  heights.set(name, won);
  return won;
}

/** Its ranking, with the player where he stands. */
export const boardOf = (ladder: Ladder, won: (player: Player) => number) => ({
  of: (player: Player) => neighboursBy(player, (uuid) => heightOf(player, uuid, ladder), won(player)),
});
