/** What lies in a cell of the guild's relic. */
export const RelicCell = {
  /** Nobody can get there yet. */ DARK: 1,
  STAMINA: 2,
  /** It can be turned. */ BRIGHT: 3,
  BARE: 4,
  /** Where the player has come in. */ ENTRY: 5,
  ITEM: 6,
  HEALING: 7,
  MONSTER: 8,
  MERCHANT: 9,
  /** A statue that wants a fight. */ STATUE: 10,
  CHEST: 11,
  DOOR: 12,
  OPEN_DOOR: 13,
  /** Opens the door and the chests of its floor. */ KEY: 14,
  /** Beaten without a fight to watch. */ WEAK_GUARDS: 15,
  LOCKED_CHEST: 16,
  /** A statue that wants to see heroes. */ HERO_STATUE: 17,
} as const;
export type RelicCell = (typeof RelicCell)[keyof typeof RelicCell];

/** Where the ten cells of a floor lie, by their ids from 1 on: columns, and halves of a cell from above. */
export const relicPlaces = [
  [0, 1],
  [0, 3],
  [1, 0],
  [1, 2],
  [1, 4],
  [2, 1],
  [2, 3],
  [3, 0],
  [3, 2],
  [3, 4],
] as const;
