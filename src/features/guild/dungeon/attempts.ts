/** What the next attempts cost together: each purchase of a day has its own price. */
export const priceOf = (prices: readonly number[], bought: number, count: number) =>
  prices.slice(bought, bought + count).reduce((sum, price) => sum + price, 0);

/** "37.50%": what is left of somebody. */
export const lifeText = (share: number) => `${(share * 100).toFixed(2)}%`;

/** Places that get the same, from and to; after the last one come all others. */
export const REWARDED: readonly (readonly [from: number, to: number])[] = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 10],
  [11, 15],
  [16, 20],
];
