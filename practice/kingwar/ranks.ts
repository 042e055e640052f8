// The ranks of the ladder: seven, each with three steps.
import { filled } from '../items/template';

export const rankNames = ['青铜', '白银', '黄金', '翡翠', '蓝玉', '紫晶', '王者'];
const STEPS = 3;
/** From one step to the next. */
const STEP = 100;
const TOP = rankNames.length - 1;

/** With how many points somebody has come to a rank. */
export const startOf = (rank: number) => rank * STEPS * STEP;
/** With how many he has to prove that he is worth the next one. */
export const endOf = (rank: number) => (rank < TOP ? startOf(rank + 1) : Number.POSITIVE_INFINITY);

const rankOf = (points: number) => Math.min(TOP, Math.max(0, Math.floor(points / startOf(1))));

/** With how many teams they fight there. */
export const teamsIn = (rank: number) => Math.min(STEPS, rank + 1);

/** What a badge is called. */
export const nameAt = (icon: number) => {
  const place = icon - 1;
  return filled('{1}{2}阶', rankNames[Math.floor(place / STEPS)], (place % STEPS) + 1);
};

/** Where somebody stands with his points. Who has yet to prove himself stays in his `rank` with all that it takes. */
export function standingAt(points: number, rank = rankOf(points)) {
  const step = Math.min(STEPS - 1, Math.max(0, Math.floor((points - startOf(rank)) / STEP)));
  const isTop = rank === TOP && step === STEPS - 1;
  const icon = rank * STEPS + step + 1;
  return {
    icon,
    name: nameAt(icon),
    score: Math.max(0, points - startOf(rank) - step * STEP),
    /** What leads on to the next step; 0 where there is none. */
    most: isTop ? 0 : STEP,
  };
}
