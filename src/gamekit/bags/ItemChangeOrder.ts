/** Who hears of a changed item, one after another: `receive({ GC_ITEM_BAG_CHANGE: ... }, ItemChangeOrder.FIEF)` */
export const ItemChangeOrder = {
  BAG: 10,
  CELLS: 20,
  MONEY: 30,
  FIEF: 40,
  CRYSTALS: 50,
  FIEF_ENEMIES: 60,
  DUNGEONS: 70,
  TREASURE_POINTS: 80,
  SHOPS: 90,
  WORLD_WAR: 100,
} as const;
