/** One of the places for spirits in a piece that a hero wears. */
export interface SpiritPlace {
  heroId: number;
  heroIndex: number;
  subType: number;
  /** From 1. */
  slot: number;
}

/** Answers come late: only those about the place in sight count. */
export const isSamePlace = (a: SpiritPlace | undefined, b: SpiritPlace) =>
  a?.heroIndex === b.heroIndex && a.subType === b.subType && a.slot === b.slot;
