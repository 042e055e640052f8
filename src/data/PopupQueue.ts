import { condition } from '../base/registers';
import { store } from '../engine/store';
import { after } from '../engine/timers';

/** A panel. Whatever else shows itself calls `PopupQueue.closed(this)` when it is over. */
export interface Popup {
  open(): void;
  inStage?(): boolean;
  /** Takes back that it was opened, and tells whether it still was. */
  withdraw?(isForFight: boolean): boolean;
}

interface Entry {
  panel: Popup;
  kind: number;
  show?: () => unknown;
}

/** Keeps pop-ups waiting. `PopupQueue.goOn()` tells them when that is over. */
export const arePopupsHeld = condition();
/** Keeps only those waiting that give away, sell or announce something. They look by themselves when that is over. */
export const areOffersHeld = condition();

const LOOK = 1000;

/**
 * Panels that nobody asked for wait here for their turn, one after another, and never come into a fight: from the line-up
 * until the player has left the result.
 *
 *     PopupQueue.push(this, PopupQueue.ROLE);
 *     PopupQueue.push(this, PopupQueue.GAIN, () => this.show(curio));
 */
export const PopupQueue = store(
  class {
    // Kinds; the lowest goes first.
    /** The idle campaign brings more. */
    readonly ZZ = 0;
    /** The player has a new level. */
    readonly ROLE = 1;
    /** Something new has opened. */
    readonly SYSTEM = 2;
    /** Something was found or won: a curio, a bet. */
    readonly GAIN = 3;
    /** Somebody waits for an answer. */
    readonly INVITATION = 4;
    /** Something is given away, sold or announced. */
    readonly OFFER = 5;

    list: Entry[] = [];
    private _handup = false;
    private current?: Entry;

    /**
     * Opens it as soon as nothing stands in the way. `show` is for panels that have something else to show each time: each
     * waits for its own turn, and is passed over if `show` then answers false. Otherwise, what waits already does not wait
     * twice.
     */
    push(panel: Popup, kind: 0 | 1 | 2 | 3 | 4 | 5, show?: () => unknown) {
      if (this.list.some((entry) => entry.panel === panel && entry.show === show)) return;
      this.insert({ panel, kind, show }, (other) => other > kind);
      this.goOn();
    }

    /** The next one opens, if nobody else stands in its way. It comes above whatever opens at this moment. */
    goOn() {
      after(this, 'next', 1, () => {
        if (!this._handup && !this.current) this.next();
      });
    }

    /** Something is open, on its way or waiting for its turn. */
    get isBusy() {
      return !!this.current || (this.list.length > 0 && !this.areOthersThrough);
    }

    /** It has more to show. */
    awaits(panel: Popup) {
      return this.list.some((entry) => entry.panel === panel);
    }

    /** Offers come last: none but them is left, and they have to wait. */
    private get areOthersThrough() {
      return this.list[0]?.kind === this.OFFER && areOffersHeld();
    }

    /** Holds everything back until the next `open`; also the pop-up that is open, which comes again. */
    handup(held: boolean) {
      this._handup = held;
      const { current } = this;
      if (!held || !current?.panel.withdraw) return;
      if (current.panel.withdraw(true)) this.insert(current, (other) => other >= current.kind);
      this.current = undefined;
    }

    /** The way is free: the city has been entered, or a dialog that held the queue has closed. */
    open() {
      this._handup = false;
      if (!this.current?.panel.inStage?.()) this.current = undefined;
      this.goOn();
    }

    /** Panels tell it by themselves. */
    closed(panel: Popup) {
      if (this.current?.panel !== panel || panel.inStage?.()) return;
      this.current = undefined;
      this.goOn();
    }

    private insert(entry: Entry, isBehind: (kind: number) => boolean) {
      const behind = this.list.findIndex(({ kind }) => isBehind(kind));
      this.list.splice(behind < 0 ? this.list.length : behind, 0, entry);
    }

    private next() {
      while (!arePopupsHeld()) {
        if (this.areOthersThrough) {
          after(this, 'next', LOOK, () => this.goOn());
          return;
        }
        const entry = this.list.shift();
        this.current = entry;
        if (!entry) return;
        const { panel, show = () => panel.open() } = entry;
        if (show() !== false) return;
      }
    }
  },
);
