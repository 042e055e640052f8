/** Where a building is seen as it is, and as it will be. */
export const VIEW = { x: 38, y: 60, width: 584, height: 280 };
