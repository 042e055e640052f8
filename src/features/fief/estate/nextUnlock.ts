import type { FiefPlaceInfo } from '../../../net/records';

/** Plots that nobody will ever open have such a level. */
const NEVER = 10_000;

/** The plot that the office opens next: of those that want the same level, the first one. */
export const nextUnlock = (level: number, ...plots: readonly (readonly FiefPlaceInfo[])[]) =>
  plots
    .flat()
    .filter(({ needLv }) => needLv > level && needLv < NEVER)
    .reduce<FiefPlaceInfo | undefined>((next, plot) => (next && next.needLv <= plot.needLv ? next : plot), undefined);
