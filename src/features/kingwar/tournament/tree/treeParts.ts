import { at, box, head, image, middle, note, piece, several, signButton, text } from '../../../../gamekit/kit';

export interface Point {
  x: number;
  y: number;
}
/** Where somebody stands, by the middle of his card, and where the lines of his match meet. */
export interface Seat extends Point {
  joint?: Point;
}

const LINE = 8;
const CHECK = 60;

/** Between two points on one height, or above each other. */
const stretch = (from: Point, to: Point) =>
  at(
    Math.min(from.x, to.x) - LINE / 2,
    Math.min(from.y, to.y) - LINE / 2,
    Math.abs(from.x - to.x) + LINE,
    Math.abs(from.y - to.y) + LINE,
  );

/** From every seat to its match, first in the direction of the tree. */
export const joints = (seats: readonly Seat[], isUpright: boolean) =>
  several('lines', seats.length, (i) => {
    const { x, y, joint = { x, y } } = seats[i];
    const corner = isUpright ? { x, y: joint.y } : { x: joint.x, y };
    const isThere = { visible: !!seats[i].joint };
    return box(
      { through: true },
      image({ name: 'along', ...stretch({ x, y }, corner), ...isThere }),
      image({ name: 'across', ...stretch(corner, joint), ...isThere }),
    );
  });

/** Who stands where: a card with his name and his server. */
export const cards = (seats: readonly Seat[], width: number, height: number) =>
  several('seats', seats.length, (i) =>
    box(
      { ...at(seats[i].x - width / 2, seats[i].y - height / 2, width, height) },
      piece('common/row.png', { name: 'ground', width, height }),
      text({ name: 'txtName', ...at(10, height / 2 - 32, width - 20, 34), ...middle }),
      note({ name: 'txtServer', ...at(10, height / 2 + 2, width - 20, 26), ...middle }),
    ),
  );

/** The same with their faces. */
export const portraits = (seats: readonly Seat[], width: number, height: number) =>
  several('seats', seats.length, (i) =>
    box(
      { ...at(seats[i].x - width / 2, seats[i].y - height / 2, width, height) },
      piece('common/row.png', { name: 'ground', width, height }),
      head({ name: 'head', x: width / 2 - 44, y: 12, scale: 0.8 }),
      text({ name: 'txtName', ...at(10, height - 66, width - 20, 34), ...middle }),
      note({ name: 'txtServer', ...at(10, height - 34, width - 20, 26), ...middle }),
    ),
  );

/** Where two meet, and where that can be watched later. */
export const matches = (points: readonly Point[]) =>
  several('checks', points.length, (i) =>
    box(
      { ...at(points[i].x - CHECK / 2, points[i].y - CHECK / 2, CHECK, CHECK) },
      piece('common/vs.png', { name: 'vs', ...at(0, 6, CHECK, 48) }),
      signButton('play', { name: 'btn_check', width: CHECK, height: CHECK, visible: false }),
    ),
  );
