import type { HeroBriefInfo, ValhallaGongmingGridInfo } from '../../../net/records';
import { endIn } from '../../../uikit/countdown';

/** A slot as the server told of it last, and when that can be used again. */
export interface Told extends Pick<ValhallaGongmingGridInfo, 'index' | 'gridHeroOldLv' | 'gongMingQuality'> {
  hero?: HeroBriefInfo;
  until: number;
}

export const toldOf = ({ gridHero, cd, index, gridHeroOldLv, gongMingQuality }: ValhallaGongmingGridInfo): Told => ({
  index,
  gridHeroOldLv,
  gongMingQuality,
  hero: gridHero[0],
  until: endIn(cd),
});

export type Slot =
  | { kind: 'hero'; index: number; told: Told; hero: HeroBriefInfo }
  | { kind: 'cooling'; index: number; until: number }
  | { kind: 'free'; index: number }
  /** The next one can be unlocked. */
  | { kind: 'next' | 'locked' };

/** All places from the first on. A slot that has cooled down is free: the server decides whether it is. */
export function slotsOf(known: ReadonlyMap<number, Told>, opened: number, total: number, now: number): Slot[] {
  return Array.from({ length: total }, (_, i): Slot => {
    const index = i + 1;
    const told = known.get(index);
    if (told?.hero) return { kind: 'hero', index, told, hero: told.hero };
    if (told && told.until > now) return { kind: 'cooling', index, until: told.until };
    if (told || index <= opened) return { kind: 'free', index };
    return { kind: index === opened + 1 ? 'next' : 'locked' };
  });
}

/** Who can be put into one: nobody who sets the level, and nobody who is in one already. */
export const isOneOf = (heroes: readonly HeroBriefInfo[], { id, index }: Pick<HeroBriefInfo, 'id' | 'index'>) =>
  heroes.some((hero) => hero.id === id && hero.index === index);
