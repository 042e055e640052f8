/** The arenas across servers, as their messages name them. */
export const ArenaKind = {
  SINGLE: 1,
  TEAM: 2,
} as const;
export type ArenaKind = (typeof ArenaKind)[keyof typeof ArenaKind];
