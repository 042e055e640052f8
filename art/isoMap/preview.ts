import { HALF_HEIGHT, HALF_WIDTH } from './iso';

export interface Piece {
  x: number;
  y: number;
  /** Pieces with a greater one lie above. */
  order: number;
  body: string;
}

/** A whole map as one picture, for whoever draws it. */
export function preview(cols: number, rows: number, pieces: readonly Piece[]) {
  const above = 200;
  const width = (cols + rows) * HALF_WIDTH;
  const height = (cols + rows) * HALF_HEIGHT + 2 * above;
  const body = pieces
    .toSorted((a, b) => a.order - b.order)
    .map((one) => `<g transform="translate(${one.x + (rows - 1) * HALF_WIDTH} ${one.y + above})">${one.body}</g>`);
  return { width, height, drawing: `<rect width="${width}" height="${height}" fill="#cfe0e0"/>${body.join('')}` };
}
