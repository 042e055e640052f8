/**
 * How many stages of a way points have reached, with what is done of the next one: 1.5 is halfway between the first and the
 * second. Stages that need the same are reached together.
 */
export function stagesReached(needs: readonly number[], points: number) {
  const next = needs.findIndex((need) => need > points);
  if (next < 0) return needs.length;
  const from = needs[next - 1] ?? 0;
  return next + Math.max(0, points - from) / (needs[next] - from);
}

/** How much of a bar is full, when each of its equal segments leads from one stage to the next. */
export const filledPart = (needs: readonly number[], points: number) =>
  needs.length ? stagesReached(needs, points) / needs.length : 0;
