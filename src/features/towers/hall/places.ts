/** Of the dialog, and of the sky that its frame holds. */
export const HALL = { width: 700, height: 1110 };
export const SKY_VIEW = { x: 26, y: 26, width: 648, height: 1056 };

/** The towers of the camps stand on both sides of the great one. */
export const ENTRANCE = { width: 184, height: 236 };
export const entrances = [0, 1, 2].flatMap((row) => [40, 476].map((x) => ({ x, y: 96 + row * 248 })));

/** The trial tower, below them. */
export const KEEP = { width: 230, height: 220 };
