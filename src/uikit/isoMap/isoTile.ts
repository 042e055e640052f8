/** A tile is a diamond, twice as wide as high. */
export const ISO_TILE_WIDTH = 126;
export const ISO_TILE_HEIGHT = 63;

/** Columns run to the lower right, rows to the lower left. The map begins at 0 with the cell at the left corner. */
export const isoPosition = (col: number, row: number, rows: number) => ({
  x: (ISO_TILE_WIDTH / 2) * (col - row + rows - 1),
  y: (ISO_TILE_HEIGHT / 2) * (col + row),
});

/** Where somebody stands on a cell. */
export function isoCenter(col: number, row: number, rows: number) {
  const { x, y } = isoPosition(col, row, rows);
  return { x: x + ISO_TILE_WIDTH / 2, y: y + ISO_TILE_HEIGHT / 2 };
}

/** The cell under a point of the map, which may lie outside of it. */
export function pointToGrid(x: number, y: number, rows: number) {
  const down = y / ISO_TILE_HEIGHT;
  const right = x / ISO_TILE_WIDTH - rows / 2;
  return { col: Math.floor(down + right), row: Math.floor(down - right) };
}

export const isoMapSize = (cols: number, rows: number) => ({
  width: ((cols + rows) * ISO_TILE_WIDTH) / 2,
  height: ((cols + rows) * ISO_TILE_HEIGHT) / 2,
});
