import { store } from '../../engine/store';
import type { DataHero } from '../cells/GridData';
import { HeroBag } from './HeroBag';

/** The hero in the hero window, and what is known of this one. Nothing here ever belongs to another hero. */
export const HeroWatch = store(
  class {
    /** The place of the hero whom it shows, or showed last. */
    get herIndex() {
      return HeroBag.curDynamicIndex;
    }
    set herIndex(index) {
      HeroBag.curDynamicIndex = index;
      this.chosen = undefined;
    }
    /** Whom the player has chosen elsewhere since that window was seen. */
    chosen?: DataHero;

    get hero() {
      return HeroBag.curData;
    }
    /** Name, job and figure: what all heroes of that id share. */
    get fixed() {
      return HeroBag.curStaticData?.staticData;
    }
    /** Level, attributes and skills: what grows. */
    get now() {
      return HeroBag.curDynamicData;
    }
  },
);
