/** Small games that a build can offer before the login: `SMALL_GAME_ID` of `Global`, or `?smallGame=2` in the page's address. */
export const SmallGame = {
  /** Those of the towers open in the city, not before the login. */
  PATA_GAME_1: 0,
  PATA_GAME_2: 1,
  PLANE_WAR_GAME: 2,
  ARROW_GAME: 3,
  HRD_GAME: 4,
  SGTF_GAME: 5,
  PTYX_GAME: 7,
  CONNECT_GAME: 8,
  HANGUP_GAME: 9,
  PARKOUR_GAME: 10,
  PTYX_GAME2: 11,
  BEAR_GAME: 12,
  PARKOUR_GAME2: 13,
  THREE_GAME: 14,
} as const;
export type SmallGame = (typeof SmallGame)[keyof typeof SmallGame];

/** The game that a text names; -1 is none. */
export const smallGameOf = (text: string): number =>
  Object.values(SmallGame).find((id) => String(id) === text.trim()) ?? -1;
