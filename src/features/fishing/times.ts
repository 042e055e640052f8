import { HOUR } from '../../base/durations';
import { toClockHMS, toClockMS } from '../../uikit/times';

/** What is left of the event: 5:07, and with hours as long as there are any. */
export const leftText = (seconds: number) => (seconds >= HOUR ? toClockHMS(seconds) : toClockMS(seconds));
