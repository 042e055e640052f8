/** What a seat has gathered since the server has told of it, in whole seconds. */
export const gathered = (rewardTime: number, toldAt: number, now: number) =>
  Math.floor((rewardTime * 1000 + now - toldAt) / 1000);

/** What there is to see of it: seconds up to the cap. Half of that is worth a way. */
export function showable(seconds: number, most: number) {
  const isFull = seconds >= most;
  return { seconds: Math.min(seconds, most), isFull, isReady: !isFull && seconds >= most / 2 };
}
