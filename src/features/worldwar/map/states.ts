/** How the player stands with a building. */
export const BuildState = {
  /** There is nothing to be won. */
  IDLE: 0,
  /** It can be fought. */
  OPEN: 1,
  /** It has fallen, and its reward waits. */
  REWARD: 2,
  /** It has fallen, and the reward was taken. */
  CLAIMED: 3,
  /** Nobody gets there before a neighbour has fallen. */
  SHUT: 4,
  /** The player has won there before: his army sweeps it. */
  BEATEN: 5,
} as const;

const BANDITS = 9;
const PALACE = 10;

/** What a building shows on the land. */
interface BuildLook {
  icon?: string;
  sign?: string;
  /** It has fallen. */
  light?: { body: number; y: number };
  isFought: boolean;
}

const signs: Readonly<Record<number, { icon: string; sign: string }>> = {
  [BuildState.REWARD]: { icon: 'worldwar/icon_jiang.png', sign: '奖' },
  [BuildState.CLAIMED]: { icon: 'worldwar/icon_zhan.png', sign: '占' },
  [BuildState.SHUT]: { icon: 'worldwar/icon_gantanhao.png', sign: '！' },
};

const LIGHT = { body: 2003, y: 0 };
const PALACE_LIGHT = { body: 2004, y: -20 };

/** `source` is the number of its picture. */
export function lookOf({ state, source }: { state: number; source: number }): BuildLook {
  const hasFallen = state === BuildState.REWARD || state === BuildState.CLAIMED;
  return {
    ...signs[state],
    light: hasFallen ? (source === PALACE ? PALACE_LIGHT : LIGHT) : undefined,
    isFought: state === BuildState.OPEN || (source === BANDITS && state !== BuildState.IDLE),
  };
}
