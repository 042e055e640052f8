// Who comes when heroes are drawn, and what becomes of the weak ones.
import { heroes } from '../../art/people';
import type { DrawResultInfo } from '../../src/net/records';
import { addHero, beginner, briefOf, heroBag } from '../heroes';
import { starOf } from '../items/fragments';
import { Deed, deed, type Given, type Goods, give, type Player } from '../kit';
import { listOf } from '../role';

/** Chances out of a hundred, by stars. */
export type Chances = readonly (readonly [star: number, chance: number])[];

/** Of the great ones, these are presented. */
const isFamous = (body: number) => body % 1000 === 1;
const WEAK = 3;
/** What a weak hero leaves. */
export const SOUL = 105;
export const SOULS = 10;

function starBy(player: Player, chances: Chances) {
  let chance = player.random() * 100;
  const found = chances.find(([, share]) => {
    chance -= share;
    return chance < 0;
  });
  return (found ?? chances[0])[0];
}

export function anybody(player: Player, star: number) {
  const known = heroes.filter((hero) => starOf(hero) === star);
  return player.oneOf(known)!.body;
}

export const chosen = (player: Player, count: number, chances: Chances) =>
  Array.from({ length: count }, () => anybody(player, starBy(player, chances)));

const cardOf = (player: Player, hero: Parameters<typeof briefOf>[1], isNew: boolean): Given<DrawResultInfo> => ({
  heroSimple: [briefOf(player, hero)],
  isNew: Number(isNew),
  ...(isFamous(hero.id) && { body: String(hero.id), weightLv: 3 }),
});

/** Who was drawn, and does not join the player yet. */
export const cardsOf = (player: Player, bodies: readonly number[]) =>
  bodies.map((body) => cardOf(player, beginner(body), !heroBag(player).owned.some(({ id }) => id === body)));

/** They join the player. Of the weak ones who are there already, pools only leave the souls. */
export function recruit(player: Player, bodies: readonly number[], keepsWeak = false) {
  let weak = 0;
  const heros = bodies.map((body) => {
    const isNew = !heroBag(player).owned.some(({ id }) => id === body);
    if (keepsWeak || isNew || beginner(body).star > WEAK) return cardOf(player, addHero(player, body), isNew);
    weak++;
    return cardOf(player, beginner(body), false);
  });
  const souls: Goods = weak ? { [SOUL]: weak * SOULS } : {};
  give(player, souls);
  deed(player, Deed.DRAW, bodies.length);
  return { heros, items: listOf(souls) };
}
