import { entry, type QiLingInfo, type SkillInfo } from '../../uikit/panel';
import type { DataFuwen, GridData } from '../cells/GridData';

/** A hero, by its place in the hero store. */
export interface HeroPlace {
  id: number;
  index: number;
}
type Worn = [item: GridData, hero: HeroPlace];

// What other features do with the item that a dialog shows.

/** Puts something else in its place on the hero. */
export const replaceWorn = entry<Worn>();
export const raiseTreasure = entry<Worn>();
export const strengthen = entry<Worn>();
export const openSpirits = entry<Worn>();
export const inlay = entry<[pendant: GridData]>();
export const splitGem = entry<[gem: GridData]>();

/** A rune of the bag, with the others that lie beside it. */
export const openRune = entry<[rune: DataFuwen, list: readonly DataFuwen[]]>();

// What they know of it.

/** The hero's level that opens a place for a weapon spirit. */
export const spiritLevel = entry((_place: number) => 0);
export const findSpirits = entry(
  (_ids: readonly number[], _done: (spirits: ReadonlyMap<number, QiLingInfo>) => void) => {},
);
/** A skill of the hero who is looked at. */
export const heroSkill = entry((_id: number): SkillInfo | undefined => undefined);
/** The end of a battle, while it is on the stage. There is nowhere to go before it closes. */
export const battleEnd = entry((): { onClose(): void } | undefined => undefined);
