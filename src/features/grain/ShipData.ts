import { clock } from '../../engine/clock';
import { store } from '../../engine/store';
import { momentIn } from '../../uikit/countdown';
import type { CaoyunShipConfInfo, CaoyunShipInfo, ReceivedFields } from '../../uikit/panel';

export const ShipStatus = { SAILS: 1, SUNK: 2, SALVAGED: 3 } as const;

/** `end` is the moment in which it arrives: wherever time passes, the ship is on its way. */
export type Ship = CaoyunShipInfo & { end: number };

const sailing = (ship: CaoyunShipInfo): Ship => Object.assign(ship, { end: momentIn(ship.sailTime) });

/** The kinds of ships, and those that sail on each river. */
export const ShipData = store(
  class {
    /** By quality. */
    shipConf: ReadonlyMap<number, CaoyunShipConfInfo> = new Map();
    /** On one river. */
    shipMax = 0;
    /** By the number of the river, from 1. */
    readonly data = new Map<number, readonly Ship[]>();

    GC_CAOYUN_SHIP_CONF({ ships, maxShipCnt }: ReceivedFields['GC_CAOYUN_SHIP_CONF']) {
      this.shipConf = new Map(ships.map((type) => [type.quality, type]));
      this.shipMax = maxShipCnt;
    }

    GC_CAOYUN_LIST({ river, ships, isFirst }: ReceivedFields['GC_CAOYUN_LIST']) {
      if (isFirst) this.data.clear();
      const known = this.on(river).filter(({ id }) => !ships.some((ship) => ship.id === id));
      this.data.set(river, [...ships.map(sailing), ...known]);
    }

    GC_CAOYUN_ADD_SHIP({ river, ship }: ReceivedFields['GC_CAOYUN_ADD_SHIP']) {
      this.disShip(river, ship.id);
      this.data.set(river, [...this.on(river), sailing(ship)]);
    }

    GC_CAOYUN_DALAO({ shipIds }: ReceivedFields['GC_CAOYUN_DALAO']) {
      for (const ship of this.all) if (shipIds.includes(ship.id)) ship.status = ShipStatus.SALVAGED;
    }

    on(river: number): readonly Ship[] {
      return this.data.get(river) ?? [];
    }
    private get all() {
      return [...this.data.values()].flat();
    }
    get hasWrecks() {
      return this.all.some(({ status }) => status === ShipStatus.SUNK);
    }

    disShip(river: number, id: number) {
      const ships = this.data.get(river);
      if (ships)
        this.data.set(
          river,
          ships.filter((ship) => ship.id !== id),
        );
    }

    /** Those whose time has come leave their rivers. Says whether there were any. */
    arrive() {
      let hasArrived = false;
      for (const [river, ships] of this.data) {
        for (const { id, end } of ships) {
          if (end > clock.now) continue;
          this.disShip(river, id);
          hasArrived = true;
        }
      }
      return hasArrived;
    }

    nameOf(quality: number) {
      return this.shipConf.get(quality)?.name ?? '';
    }
    /** What there is to take from such a ship. */
    lootOf(quality: number) {
      return this.shipConf.get(quality)?.lanjieItems ?? [];
    }
  },
);
