// Days begin at midnight and weeks on Monday, or when somebody says so.
import { seasons } from './seasons';

const DAY = 86_400;

/** `day(player).left` seconds are left of it, and `day.state('shared', () => ({ count: 0 }))` begins anew each day. */
export const day = seasons('day', { about: 'the day', phases: [{ lasts: DAY }] });
export const week = seasons('week', { about: 'the week', phases: [{ lasts: 7 * DAY }] });
