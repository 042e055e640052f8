import { store } from '../../engine/store';
import { HeroBag } from './HeroBag';

/** The hero in the hero window, and what is known of this one. Nothing here ever belongs to another hero. */
export const HeroWatch = store(
  class {
    /** The place of the hero whom it shows, or showed last. */
    herIndex = -1;

    get hero() {
      return HeroBag.getGridDataByIndex(this.herIndex);
    }
    /** Name, job and figure: what all heroes of that id share. */
    get fixed() {
      return this.hero && HeroBag.getHeroStaticDicDataById(this.hero.id)?.staticData;
    }
    /** Level, attributes and skills: what grows. */
    get now() {
      return this.hero && HeroBag.getDynamicData(this.hero);
    }
  },
);
