/** What a plot is for. Every request names it. */
export const Plot = { GARDEN_CITY: 1, GARDEN_MINE: 2, GARDEN_BUILD: 3 } as const;
export type Plot = (typeof Plot)[keyof typeof Plot];

/** What stands on it. The names are older than the buildings. */
export const Building = {
  /** The government office. */ GARDEN_CITY: 1,
  /** Silver, */ GARDEN_GOLD_TREE: 2,
  /** ingots */ GARDEN_DIAMOND_CIRRUS: 3,
  /** and spirits come from these. */ GARDEN_GLOW_VINE: 4,
  GARDEN_ZHUFU_CRYSTAL: 5,
  /** Brings military orders. */ GARDEN_VIOLET_WELL: 6,
  GARDEN_SWORD_TAI: 7,
  GARDEN_XUN_YING: 8,
  GARDEN_FLG_TAN: 9,
} as const;
export type Building = (typeof Building)[keyof typeof Building];
