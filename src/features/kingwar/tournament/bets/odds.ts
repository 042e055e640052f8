/** Both bars of the odds together. */
export const ODDS_WIDTH = 441;

/** The share of each side. Before anybody has bet they are equal. */
export function oddsBars([left = 0, right = 0]: readonly number[]): [left: number, right: number] {
  const share = left + right > 0 ? left / (left + right) : 0.5;
  return [ODDS_WIDTH * share, ODDS_WIDTH * (1 - share)];
}

/** Servers tell hundredths. */
export const oddsText = (odds = 0) => (odds / 100).toFixed(2);

/** A step of the stake. */
export const STEP = 10;
const MOST = 350;
/** In how many steps somebody can bet. */
export const stepsFor = (coins: number) => Math.min(MOST, Math.floor(coins / STEP));
