import { condition } from '../base/registers';
import { store } from '../engine/store';

/** A panel, or anything else that shows itself and calls `PopupQueue.open()` when it is over. */
export interface Popup {
  open(): void;
  inStage?(): boolean;
  /** Takes back that it was opened, and tells whether it still was. */
  withdraw?(): boolean;
}

interface Entry {
  panel: Popup;
  kind: number;
}

/** Keeps pop-ups waiting. `PopupQueue.goOn()` tells them when that is over. */
export const arePopupsHeld = condition();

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

    list: Entry[] = [];
    private _handup = false;
    private current?: Entry;
    /** A pop-up says farewell, which is no sign that the way is free. */
    private isClearing = false;

    /** Opens it at once if nothing stands in the way. What waits already does not wait twice. */
    push(panel: Popup, kind: 0 | 1 | 2) {
      if (this.list.some((entry) => entry.panel === panel)) return;
      this.insert({ panel, kind }, (other) => other > kind);
      this.goOn();
    }

    /** The next one opens, if nobody else stands in its way. */
    goOn() {
      if (!this._handup && !this.current) this.next();
    }

    /** Holds everything back until the next `open`; also the pop-up that is open, which comes again. */
    handup(held: boolean) {
      this._handup = held;
      const { current } = this;
      if (!held || !current?.panel.withdraw) return;
      this.isClearing = true;
      if (current.panel.withdraw()) this.insert(current, (other) => other >= current.kind);
      this.isClearing = false;
      this.current = undefined;
    }

    /** The way is free: the city has been entered, a dialog that held the queue or the last pop-up has closed. */
    open() {
      if (this.isClearing) return;
      this._handup = false;
      if (this.current?.panel.inStage?.()) return;
      this.current = undefined;
      this.next();
    }

    private insert(entry: Entry, isBehind: (kind: number) => boolean) {
      const behind = this.list.findIndex(({ kind }) => isBehind(kind));
      this.list.splice(behind < 0 ? this.list.length : behind, 0, entry);
    }

    private next() {
      if (arePopupsHeld()) return;
      this.current = this.list.shift();
      this.current?.panel.open();
    }
  },
);
