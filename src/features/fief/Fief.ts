import { store } from '../../engine/store';
import type { FiefPlaceInfo, ReceivedFields } from '../../uikit/panel';
import type { Plot } from './kinds';

/** What the server has told last of the player's estate. */
export const Fief = store(
  class {
    /** Of the government office. */
    mainCtiyLv = 1;
    mainCity?: FiefPlaceInfo;
    builds: readonly FiefPlaceInfo[] = [];
    mines: readonly FiefPlaceInfo[] = [];
    /** Military orders: wherever they are shown, it is this number. */
    violet = 0;
    hasExpeditionDot = false;

    /** The player has ordered a building here, and has not seen it yet. */
    private ordered?: { type: Plot; index: number };

    GC_GARDEN_QUERY(told: ReceivedFields['GC_GARDEN_QUERY']) {
      this.mainCtiyLv = told.cityLv;
      this.mainCity = told.city;
      this.builds = told.functionPlaces;
      this.mines = told.resourcePlaces;
      this.violet = told.orderCnt;
      this.hasExpeditionDot = told.expeditionRed === 1;
    }

    order(type: Plot, index: number) {
      this.ordered = { type, index };
    }

    /** True once for a plot on which the ordered building has come to stand. */
    isNew(type: Plot, index: number) {
      const isNew = this.ordered?.type === type && this.ordered.index === index;
      if (isNew) this.ordered = undefined;
      return isNew;
    }
  },
);
