/** Of the paper with the heroes, on a screen of 1280. */
export const BOTTOM = 476;
/** Where the heroes begin on it, without the filter by jobs. */
export const LIST = 92;

/** The field's lower part, in which somebody stands. */
export const FIELD = 620;
/** Along the screen's top. */
export const BAR = 92;
/** Between the field and the heroes to choose from: hints, or what is to be reached. */
export const HINTS = 62;
export const GOALS = 104;
