import { byClaim } from '../../../uikit/rewards';

interface Reward {
  id: number;
  state: number;
}
const byState = byClaim(({ state }: Reward) => state);

/** What can be taken first, what was taken last; otherwise as the server numbers them. */
export const inOrder = <R extends Reward>(rewards: readonly R[]) =>
  rewards.toSorted((a, b) => byState(a, b) || a.id - b.id);
