/** Of the whole dialog, and where its views begin below the tabs. */
export const WIDTH = 700;
export const HEIGHT = 1190;
export const TOP = 138;
/** Between the edges of the paper. */
export const ROOM = { x: 34, width: 632 } as const;
/** Where the buttons at the bottom stand. */
export const FOOT = HEIGHT - 144;
