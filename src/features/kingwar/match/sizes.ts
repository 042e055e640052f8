/** Of the match's result: each fight has a row, between an edge and the points. */
export const END = { row: 122, top: 26, foot: 96 };
