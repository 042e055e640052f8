import { store } from '../../../engine/store';
import { endIn } from '../../../uikit/countdown';
import type { FiefExpeditionCityInfo, FiefExpeditionSlotInfo, ReceivedFields } from '../../../uikit/panel';

/** With the moment in which its time is over; none for what does not change by itself. */
export type Timed<T> = T & { end: number };

const timed = <T extends object>(one: T, seconds: number): Timed<T> => Object.assign(one, { end: endIn(seconds) });

const CHEST = 3;
const BEATEN = 1;
export const isChest = ({ type }: FiefExpeditionCityInfo) => type === CHEST;
export const isBeaten = ({ state }: FiefExpeditionCityInfo) => state === BEATEN;

/** What the server has told last of the sea before the fief. */
export const Sea = store(
  class {
    cities: readonly Timed<FiefExpeditionCityInfo>[] = [];
    king = { isThere: false, end: 0, hp: 0, maxHp: 0 };
    ownShips: readonly Timed<FiefExpeditionSlotInfo>[] = [];
    capturedShips: readonly Timed<FiefExpeditionSlotInfo>[] = [];

    GC_GARDEN_COPY({ kingTime, hasKing, cities, kingHp }: ReceivedFields['GC_GARDEN_COPY']) {
      this.cities = cities.map((city) => timed(city, city.time));
      this.king = timed({ isThere: hasKing === 1, ...kingHp }, kingTime);
    }

    GC_GARDEN_TREASURE_QUERY({ ownShips, capturedShips }: ReceivedFields['GC_GARDEN_TREASURE_QUERY']) {
      this.ownShips = ownShips.map((ship) => timed(ship, ship.attackTime));
      this.capturedShips = capturedShips.map((ship) => timed(ship, ship.attackTime));
    }

    cityAt(index: number) {
      return this.cities.find((city) => city.index === index);
    }
    /** The player's own slot in which a captured ship lies, by its owner and its place there. */
    slotOf(uuid: string, index: number) {
      return this.capturedShips.find(
        ({ state, enemyUuid, enemyIndex }) => state === 1 && enemyUuid === uuid && enemyIndex === index,
      );
    }

    /** The moments in which something out there changes. */
    get ends() {
      return [this.king, ...this.cities, ...this.ownShips, ...this.capturedShips].map(({ end }) => end);
    }
  },
);
