import { store } from '../../engine/store';
import { type RunePlace, runeAt } from './runePlace';

/** The rune in the rune window. Whenever another one is shown there, its place is another object. */
export const RuneWatch = store(
  class {
    place?: RunePlace;

    get rune() {
      return this.place && runeAt(this.place);
    }
  },
);
