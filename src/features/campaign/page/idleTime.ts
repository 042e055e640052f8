import { HOUR } from '../../../base/durations';
/** In seconds. Nothing gathers for longer, and what is not worth a reward can't be taken yet. */
export const LONGEST = 43_200;
export const SHORTEST = 5;
/** From here on the chest reminds of itself, and it is open; later it runs over. */
export const WORTH_TAKING = HOUR;
const OVERFLOWS = 6 * HOUR;
/** From here on beginners are shown where to press. */
export const WORTH_SHOWING = 180;

export const fullnessOf = (time: number) => (time <= WORTH_TAKING ? 0 : time < OVERFLOWS ? 1 : 2);

/** How much of the time that income can gather has passed; `all` is 0 where the server says nothing of it. */
export const shareOf = (time: number, all: number) => (all > 0 ? Math.min(1, time / all) : 0);
