/** Who has so many can begin. */
export const REFINING_STARS = 8;
