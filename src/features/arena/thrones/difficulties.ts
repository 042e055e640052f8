/** By so many levels a challenge raises a throne. */
export const steps = [1, 5, 10] as const;

/** The levels between which a challenger chooses. No throne rises beyond the highest. */
export const levelsAfter = (lv: number, maxLv: number): number[] =>
  steps.map((step) => Math.max(lv, Math.min(lv + step, maxLv)));
