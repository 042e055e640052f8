// What heroes wear at first.
import { iconOf } from '../../art/items';

/** Items by the places on the body, from 1. */
export type Worn = Partial<Record<number, number>>;

/** Ordinary things: there is something better in the bag. */
export const firstGear = (n: number): Worn => ({
  1: iconOf('weapon', 17 + n),
  2: iconOf('clothes', 17 + n),
  3: iconOf('shoes', 16 + n),
  4: iconOf('ornament', 9 + n),
});

/** Red pieces, into which souls can be cast, and an ordinary one. */
export const finestGear = (): Worn => ({
  1: iconOf('weapon', 45),
  2: iconOf('clothes', 44),
  3: iconOf('shoes', 26),
});
