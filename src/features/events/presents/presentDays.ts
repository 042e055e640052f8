import type { SevenDayGiftInfo, SevenDayLoginInfo } from '../../../net/records';
import { Claim } from '../../../uikit/rewards';

/** What one of the seven days brings: a gift for coming, or a pack for money. */
export type Present = SevenDayLoginInfo | SevenDayGiftInfo;

const BOUGHT = 1;

export const isPack = (present: Present): present is SevenDayGiftInfo => 'buyMsg' in present;
export const isDone = (present: Present) => (isPack(present) ? present.status >= BOUGHT : present.state >= Claim.TAKEN);

/** The first one that is left, or today's pack. `today` counts from 1; where it does not matter, it is 0. */
export function firstDay(presents: readonly Present[], today = 0) {
  const now = presents[today - 1];
  return now && !isDone(now)
    ? today - 1
    : Math.max(
        0,
        presents.findIndex((present) => !isDone(present)),
      );
}

/** The day that is shown stays until its present was taken. */
export function nextDay(day: number, before: readonly Present[], presents: readonly Present[], today = 0) {
  const [was, is] = [before[day], presents[day]];
  return was && is && isDone(was) === isDone(is) ? day : firstDay(presents, today);
}

/** The present of a day, from 1, was taken. */
export const takenOn =
  (day: number) =>
  (present: Present): Present =>
    !isPack(present) && present.day === day ? { ...present, state: Claim.TAKEN } : present;
