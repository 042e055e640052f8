import { store } from '../engine/store';

/** A panel, or anything else that shows itself and calls `PopupQueue.open()` when it is over. */
export interface Popup {
  open(): void;
  inStage?(): boolean;
}

/** Panels that nobody asked for wait here for their turn, one after another and never during a battle. */
export const PopupQueue = store(
  class {
    // Kinds; the lowest goes first.
    /** The idle campaign brings more. */
    readonly ZZ = 0;
    /** The player has a new level. */
    readonly ROLE = 1;
    /** Something new has opened. */
    readonly SYSTEM = 2;

    list: { panel: Popup; kind: number }[] = [];
    private _handup = false;
    private current?: Popup;

    /** Opens it at once if nothing stands in the way. What waits already does not wait twice. */
    push(panel: Popup, kind: 0 | 1 | 2) {
      if (this.list.some((entry) => entry.panel === panel)) return;
      const behind = this.list.findIndex((entry) => entry.kind > kind);
      this.list.splice(behind < 0 ? this.list.length : behind, 0, { panel, kind });
      if (!this._handup && !this.current) this.next();
    }

    /** Holds everything back until the next `open`. */
    handup(held: boolean) {
      this._handup = held;
    }

    /** The way is free: the city has been entered, a dialog that held the queue or the last pop-up has closed. */
    open() {
      const last = this.current;
      if (last?.inStage?.()) {
        this._handup = false;
        return;
      }
      this.current = undefined;
      // A battle closes the pop-up that it finds. Its farewell must not end the hold.
      if (last && this._handup) return;
      this._handup = false;
      this.next();
    }

    private next() {
      this.current = this.list.shift()?.panel;
      this.current?.open();
    }
  },
);
