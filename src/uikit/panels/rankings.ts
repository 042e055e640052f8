import { entries, entry } from '../entry';

/** Who has come how far in the campaign. */
export const showStageRanking = entry();

/** Boards of the contests, by the number under which the server names them. */
export const Board = { GRAIN: 6, PEAK: 7, TEAMS: 8, LORDS: 9 } as const;
export const showBoard = entries<number>();
