/** What a building is, by its number in messages. */
export const BuildType = {
  MONSTER: 1,
  /** Scholars ask questions there. */
  QA: 2,
  BOSS: 3,
  /** Monsters come back to it as often as they are beaten. */
  SHUAGUAI: 4,
  /** The palace. */
  FINALBOSS: 5,
  BAOKU: 6,
  SHOP: 7,
} as const;
