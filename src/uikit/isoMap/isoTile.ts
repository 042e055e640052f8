/** A tile is a diamond, twice as wide as high. */
export const ISO_TILE_WIDTH = 126;
export const ISO_TILE_HEIGHT = 63;

/** Columns run to the lower right, rows to the lower left. The map begins at 0 with the cell at the left corner. */
export const isoPosition = (col: number, row: number, rows: number) => ({
  x: (ISO_TILE_WIDTH / 2) * (col - row + rows - 1),
  y: (ISO_TILE_HEIGHT / 2) * (col + row),
});

export const isoMapSize = (cols: number, rows: number) => ({
  width: ((cols + rows) * ISO_TILE_WIDTH) / 2,
  height: ((cols + rows) * ISO_TILE_HEIGHT) / 2,
});
