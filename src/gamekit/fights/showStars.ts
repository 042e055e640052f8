import type { Image } from '../../engine/Image';
import type { Label } from '../../engine/text/Label';
import type { Goal } from './outcome';

const EMPTY: Goal = { text: '', isReached: false };

/** The three stars of a stage, each with what it takes. */
export function showStars(
  rows: readonly { star: Image; text: Label }[],
  goals: readonly Goal[],
  colourOf: (goal: Goal, i: number) => string,
) {
  rows.forEach(({ star, text }, i) => {
    const goal = goals[i] ?? EMPTY;
    star.skin = `common/star${goal.isReached ? '' : '_off'}.png`;
    text.rawText = goal.text;
    text.color = colourOf(goal, i);
  });
}
