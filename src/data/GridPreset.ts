/** What an item cell shows besides frame, icon and count. */
export const GridType = {
  GRID_TYPE0: 0,
  /** A tap opens the tip. */
  GRID_TYPE1: 1,
  /** Stars in a row. */
  GRID_TYPE2: 2,
  /** Camp, top left. */
  GRID_TYPE3: 4,
  /** Job, top right. */
  GRID_TYPE4: 8,
  /** Progress bar with its text. */
  GRID_TYPE5: 16,
  /** Name below the cell. */
  GRID_TYPE6: 32,
  /** Progress bar without its text, also where that is asked for. */
  GRID_TYPE7: 64,
  /** Stars in a column. */
  GRID_TYPE8: 128,
  /** Level. */
  GRID_TYPE9: 256,
  /** Grey until there is some progress. */
  GRID_TYPE10: 512,
  /** Hero grade. */
  GRID_TYPE11: 1024,
  /** No effect on the icon. */
  GRID_TYPE12: 2048,
} as const;

const { GRID_TYPE1, GRID_TYPE2, GRID_TYPE3, GRID_TYPE4, GRID_TYPE8, GRID_TYPE9 } = GridType;
const item = GRID_TYPE2 | GRID_TYPE3 | GRID_TYPE4 | GRID_TYPE8;
const hero = GRID_TYPE2 | GRID_TYPE3 | GRID_TYPE9;

/** What most lists show. Single types can be added: `GridPreset.ITEM2 | GridType.GRID_TYPE5`. */
export const GridPreset = {
  ITEM1: GRID_TYPE1 | item,
  /** Without the tip, where a tap does something else. */
  ITEM2: item,
  HERO1: GRID_TYPE1 | hero,
  HERO2: hero,
};
