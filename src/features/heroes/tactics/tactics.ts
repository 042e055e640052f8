import { store } from '../../../engine/store';
import { PerHero } from '../../../gamekit/bags/PerHero';
import { hasItems } from '../../../gamekit/growth/neededItems';
import { LoadingOverlay } from '../../../uikit/LoadingOverlay';
import { Msg, type ReceivedFields, type ZhanfaInfo, type ZhanfaJihuoInfo } from '../../../uikit/panel';
import { awaitServer, unlockOf } from '../../../uikit/waiting';

/** Of a slot; in all others it is unlocked. */
export const LOCKED = 2;

/** One slot of a hero, from 1 on. */
export interface Place {
  heroIndex: number;
  pos: number;
}
export const isSame = (a: Place, b?: Place) => a.heroIndex === b?.heroIndex && a.pos === b.pos;

/** What heroes have in their slots. */
export const Tactics = store(
  class Tactics {
    private readonly told = new PerHero<{ isRed: boolean; slots: readonly ZhanfaInfo[] }>();
    of = this.told.of.bind(this.told);

    GC_ZHANFA_QUERY({ heroIndex, isRed, zhanfas }: ReceivedFields['GC_ZHANFA_QUERY']) {
      this.told.tell(heroIndex, { isRed: isRed === 1, slots: zhanfas });
    }
    GC_ZHANFA_UPDATE({ heroIndex, zhanfa, isRed }: ReceivedFields['GC_ZHANFA_UPDATE']) {
      const slots = this.told.at(heroIndex)?.slots ?? [];
      this.told.tell(heroIndex, {
        isRed: isRed === 1,
        slots: slots.map((slot) => (slot.pos === zhanfa.pos ? zhanfa : slot)),
      });
    }
  },
);

/** The slot that the player has touched. The server says which dialog fits it. */
export const TouchedSlot = store(
  class {
    private touched?: Place;

    ask(place: Place) {
      if (!Msg.CG_ZHANFA_GRID_QUERY(place.heroIndex, place.pos)) return;
      LoadingOverlay.instance.open();
      awaitServer(this, () => {
        this.touched = undefined;
        LoadingOverlay.instance.close();
      });
      this.touched = place;
    }

    /** Whether the player waits for what the server tells of this slot. */
    answered(place: Place) {
      const isWanted = isSame(place, this.touched);
      if (isWanted) unlockOf(this);
      return isWanted;
    }
  },
);

const isAffordable = ({ cost }: ZhanfaJihuoInfo) => hasItems([cost]);

/** What the player can pay for comes first, and the best of that before. */
export const byUse = (a: ZhanfaJihuoInfo, b: ZhanfaJihuoInfo) =>
  Number(isAffordable(b)) - Number(isAffordable(a)) || b.tuijian - a.tuijian || a.id - b.id;
