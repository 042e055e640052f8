// What a player has built and collected works for all of his heroes.
import type { AttrId } from '../../src/data/attributes';
import type { AttrInfo } from '../../src/net/records';
import type { Player } from '../frame/Player';
import { playerOf } from '../frame/server';
import type { Owned } from './heroes';

interface Sharing {
  /** What it adds to a hero. */
  attributes(player: Player, hero: Owned): readonly AttrInfo[];
  /** The level and the grade with which a hero fights, where these are not his own. */
  training?(player: Player, hero: Owned): Pick<Owned, 'lv' | 'quality'> | undefined;
  /** What it does besides: draws that are free now and then. */
  perks?(player: Player): readonly AttrInfo[];
  /** Heroes have come, gone or grown: those who go by them may have changed as well. */
  followed?(player: Player): void;
}

const all: Sharing[] = [];
export const shares = (sharing: Sharing) => {
  all.push(sharing);
};

const of = <R>({ owner }: Owned, tell: (sharing: Sharing, player: Player) => R): R[] =>
  owner === undefined ? [] : all.map((sharing) => tell(sharing, playerOf(owner)));

export const sharedAttributes = (hero: Owned) => of(hero, (sharing, player) => sharing.attributes(player, hero)).flat();
export const sharedTraining = (hero: Owned) =>
  of(hero, (sharing, player) => sharing.training?.(player, hero)).find(Boolean);
export const followHeroes = (player: Player) => {
  for (const { followed } of all) followed?.(player);
};

type Special = keyof typeof AttrId & `QIWU_SPECIAL_ATTR_${number}`;
export type Perk = (typeof AttrId)[Special];

/** How much of something the player has besides. */
export const perkOf = (player: Player, perk: Perk) =>
  all
    .flatMap(({ perks }) => perks?.(player) ?? [])
    .reduce((sum, { key, value }) => (key === perk ? sum + value : sum), 0);
/** For chances, which come in hundredths of a percent: whether the player is lucky this time. */
export function hasLuck(player: Player, perk: Perk) {
  const chance = perkOf(player, perk);
  return chance > 0 && player.random() * 10_000 < chance;
}
