import type { JjcCrossTeamInfo } from '../../../../net/records';

/** So many teams come at a time. */
const PAGE = 5;

/** The first team of the page after this one. After the last page it begins anew. */
export const startAfter = (start: number, count: number) => (count < PAGE ? 0 : start + PAGE);

/** By the number of their members: those who need only one more come first, those who need nobody last. */
const ORDER = [2, 1, 3];

export const nearlyWholeFirst = <T extends Pick<JjcCrossTeamInfo, 'member'>>(teams: readonly T[]): T[] =>
  teams.toSorted((a, b) => ORDER.indexOf(a.member.length) - ORDER.indexOf(b.member.length));
