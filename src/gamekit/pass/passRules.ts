/** What has become of a level of a pass. */
export const LevelState = { AHEAD: 0, REACHED: 1, HALF: 2, TAKEN: 3 } as const;

export interface LevelStanding {
  /** One of `LevelState`: with `HALF`, what everybody gets was taken. */
  state: number;
  /** The player has bought the pass. */
  isBought: boolean;
  /** Something of it can be taken now. */
  isReady: boolean;
  /** What is ahead tells what is missing, and does not lead to the pass. */
  waits?: boolean;
}

type Deed = 'claim' | 'unlock' | 'wait';

/** What its button does, whether its first reward and the bought ones were taken, and which call the player. */
export function lookOfLevel({ state, isBought, isReady, waits }: LevelStanding): {
  deed?: Deed;
  taken: { free: boolean; bought: boolean };
  calls: { free: boolean; bought: boolean };
} {
  const isWaiting = !!waits && state === LevelState.AHEAD;
  const canClaim = state === LevelState.REACHED || (state === LevelState.HALF && isReady);
  const canUnlock = !isBought && !canClaim && state !== LevelState.TAKEN;
  return {
    deed: isWaiting ? 'wait' : canClaim ? 'claim' : canUnlock ? 'unlock' : undefined,
    taken: { free: state >= LevelState.HALF, bought: state === LevelState.TAKEN },
    calls: { free: state === LevelState.REACHED, bought: canClaim && isBought },
  };
}
