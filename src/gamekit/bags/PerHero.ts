import type { DataHero } from '../cells/GridData';
import { HeroBag } from './HeroBag';

/**
 * What the server tells of one hero after another. It stays with the hero, whoever is looked at meanwhile, and is never
 * taken for that of another one who comes to the same place:
 *
 *     const souls = new PerHero<SoulInfo>();
 *     souls.tell(heroIndex, soul);
 *     souls.of(HeroWatch.hero)
 */
export class PerHero<T> {
  private readonly told = new WeakMap<DataHero, T>();

  /** Nothing is kept for a place where nobody is. */
  tell(heroIndex: number, what: T) {
    const hero = HeroBag.getGridDataByIndex(heroIndex);
    if (hero) this.told.set(hero, what);
  }

  at(heroIndex: number) {
    return this.of(HeroBag.getGridDataByIndex(heroIndex));
  }
  of(hero: DataHero | undefined): T | undefined {
    return hero && this.told.get(hero);
  }

  forget(hero: DataHero) {
    this.told.delete(hero);
  }
}
