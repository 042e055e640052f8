// What heroes carry: two slots open as they grow, and each is activated once.
import { iconOf } from '../../art/items';
import { growth } from '../heroes/growths';
import { attributesOf, type Rune, skillsOf } from './rune';
import { effectsOfSkills, skillPoints } from './skills';

/** The hero's level that opens the first slot. */
export const OPENING_LEVEL = 100;

interface Worn {
  /** Slots that were activated. */
  slots: readonly number[];
  /** By their slots, 1 and 2. */
  runes: Record<number, Rune>;
}

/** Somebody has played for long. */
export const firstRune = (): Worn => ({ slots: [1], runes: { 1: { id: iconOf('rune', 18) } } });

export const wornRunes = growth('runes', {
  begin: (): Worn => ({ slots: [], runes: {} }),
  skills: ({ runes }) => Object.values(runes).reduce((sum, rune) => sum + skillPoints(skillsOf(rune)), 0),
  attributes: ({ runes }) => Object.values(runes).flatMap(attributesOf),
  effects: ({ runes }) => effectsOfSkills(Object.values(runes).flatMap(skillsOf)),
  // They stay with the player.
  spent: () => ({}),
});
