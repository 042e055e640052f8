import { store } from '../../../engine/store';
import { DataHero } from '../../../gamekit/cells/GridData';
import type { ReceivedFields } from '../../../net/generated/received';
import { Pieces } from '../../../net/Pieces';
import type { HeroBriefInfo } from '../../../net/records';

const lent = (hero: HeroBriefInfo) => Object.assign(new DataHero(hero), { helphero: true });

/** Who is with the player in the cave, wounded as they are. */
export const Party = store(
  class {
    heroes: readonly DataHero[] = [];
    /** Those who have joined him there. */
    helpers: readonly DataHero[] = [];
    private coming = { heroes: new Pieces<HeroBriefInfo>(), helpers: new Pieces<HeroBriefInfo>() };

    GC_CAVE_HERO_LIST({ heros, helpHeros, isFirst, isEnd }: ReceivedFields['GC_CAVE_HERO_LIST']) {
      if (isFirst) this.coming = { heroes: new Pieces(), helpers: new Pieces() };
      const { heroes, helpers } = this.coming;
      heroes.take(heros, isEnd);
      if (!helpers.take(helpHeros, isEnd)) return;
      this.heroes = heroes.all.map((hero) => new DataHero(hero));
      this.helpers = helpers.all.map(lent);
    }

    /** Those who can fight, the strongest first: who has joined the player, then his own. */
    get fighters() {
      const areFit = (all: readonly DataHero[]) =>
        all
          .filter((hero) => isAlive(hero) && !hero.isPuppet)
          .sort((a, b) => b.star - a.star || b.zhandouli - a.zhandouli);
      return [...areFit(this.helpers), ...areFit(this.heroes)];
    }
    get all() {
      return [...this.heroes, ...this.helpers];
    }
  },
);

export const isAlive = ({ hp }: DataHero) => hp > 0;
export const byRank = (a: DataHero, b: DataHero) => b.star - a.star || b.lv - a.lv || b.zhandouli - a.zhandouli;
