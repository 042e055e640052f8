import type { CopyChallengeInfo } from '../../../net/records';

/** Where the last level stands that the player has come to; -1 for none. */
export const recommended = (levels: readonly CopyChallengeInfo[], lv: number) =>
  levels.findLastIndex(({ lvNeed }) => lvNeed <= lv);

const HARDEST = 6;
/** Badges and their colours are for six levels; all that are harder look like the last. */
export const badgeOf = ({ level }: CopyChallengeInfo) => Math.min(Math.max(1, level), HARDEST);
export const badgeColours = ['#e9f2d8', '#c9f5c0', '#bfe2ff', '#e7c9ff', '#ffe0a0', '#ffc2b0'];
