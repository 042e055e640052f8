// Where a rune is that the player does something with: in the bag, or in a hero's slot.
import { tellGear } from '../heroes/gear';
import { change, heroAt } from '../heroes/heroes';
import type { Player } from '../kit';
import { putRune, runeBag } from './bag';
import type { Rune } from './rune';
import { wornRunes } from './worn';

/** As messages name it. In the bag it has a place there, and the last three are 0. */
export interface Named {
  fuwenId: number;
  index: number;
  slot: number;
  heroId: number;
  heroIndex: number;
}
export interface Place {
  rune: Rune;
  /** Has become of it. */
  put(rune: Rune): void;
}

export function placeOf(player: Player, { fuwenId, index, slot, heroIndex }: Named): Place | undefined {
  if (index > 0) {
    const rune = runeBag(player).runes[index];
    return rune?.id === fuwenId ? { rune, put: (next) => putRune(player, next, index) } : undefined;
  }
  const hero = heroAt(player, heroIndex);
  if (!hero) return undefined;
  const { runes } = wornRunes(hero);
  const rune = runes[slot];
  if (rune?.id !== fuwenId) return undefined;
  const put = (next: Rune) => {
    change(player, hero, () => {
      runes[slot] = next;
    });
    tellGear(player, hero);
  };
  return { rune, put };
}
