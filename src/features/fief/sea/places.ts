/** What a screen shows at least of the sea, in the middle of its picture. */
export const CHART = { width: 720, height: 1280 };

export const KING = { x: 230, y: 150, width: 260, height: 236 };

export const BOAT = { width: 130, height: 136 };
const ROWS = 4;
const IN_ROW = 5;
/** No fleet sails in ranks. */
const drift = [
  [0, 6],
  [4, -9],
  [-6, 8],
  [4, -5],
  [0, 9],
];
/** Twenty places, from the horizon to the harbour. */
export const boats = Array.from({ length: ROWS * IN_ROW }, (_, i) => {
  const [column, row] = [i % IN_ROW, Math.floor(i / IN_ROW)];
  const [dx, dy] = drift[(column + row * 2) % IN_ROW];
  return { x: 14 + column * 140 + dx, y: 396 + row * 137 + dy };
});

export const SHIP = { width: 114, height: 158 };
/** The harbour lies on the bar below, with the player's own ships at the left, and captured ones at the right. */
export const HARBOUR = { width: 720, height: 206 };
export const ships = [0, 1].map((side) => [0, 1, 2].map((i) => ({ x: 8 + side * 356 + i * 116, y: 42 })));
