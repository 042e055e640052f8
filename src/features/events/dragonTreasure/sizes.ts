import { CELLS } from './ring';

/** The round dial, from whose middle the prizes are so far away, and the track of the pearl inside of them. */
export const DIAL = 660;
export const REACH = 274;
export const TRACK = 202;
/** From one prize to the next. */
export const STEP = 360 / CELLS;
export const turned = (cell: number) => (cell * STEP * Math.PI) / 180;
