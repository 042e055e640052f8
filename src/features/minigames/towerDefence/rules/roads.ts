// Roads are written as their corners, and walked in steps of a few pixels.

export interface Spot {
  readonly x: number;
  readonly y: number;
}

/** From one noted place to the next. */
const STEP = 4;
const CORNER = 70;

/** A road with round corners, so that every place on it can be found by how far it is. */
export interface Road {
  readonly corners: readonly Spot[];
  readonly spots: readonly Spot[];
  readonly length: number;
}

const towards = (from: Spot, to: Spot, by: number): Spot => {
  const share = by / (Math.hypot(to.x - from.x, to.y - from.y) || 1);
  return { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
};

export function roadOf(corners: readonly Spot[]): Road {
  const fine: Spot[] = [corners[0]];
  for (let i = 1; i < corners.length - 1; i++) {
    const [last, corner, next] = [corners[i - 1], corners[i], corners[i + 1]];
    const room = Math.min(
      Math.hypot(last.x - corner.x, last.y - corner.y),
      Math.hypot(next.x - corner.x, next.y - corner.y),
    );
    const size = Math.min(CORNER, room / 2);
    const [from, to] = [towards(corner, last, size), towards(corner, next, size)];
    for (let t = 0; t <= 1; t += 0.1) {
      const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t ** 2];
      fine.push({ x: a * from.x + b * corner.x + c * to.x, y: a * from.y + b * corner.y + c * to.y });
    }
  }
  fine.push(corners.at(-1)!);
  const spots = [fine[0]];
  let left = STEP;
  for (let i = 1; i < fine.length; i++) {
    let from = fine[i - 1];
    for (;;) {
      const way = Math.hypot(fine[i].x - from.x, fine[i].y - from.y);
      if (way < left) {
        left -= way;
        break;
      }
      from = towards(from, fine[i], left);
      spots.push(from);
      left = STEP;
    }
  }
  return { corners, spots, length: (spots.length - 1) * STEP };
}

/** Where somebody is who has come so far. Nothing new is made for it: this is asked for everybody, all the time. */
export function placeOn({ spots }: Road, way: number, place: { x: number; y: number }) {
  const at = Math.max(0, Math.min(way / STEP, spots.length - 1.001));
  const i = Math.floor(at);
  const share = at - i;
  place.x = spots[i].x + (spots[i + 1].x - spots[i].x) * share;
  place.y = spots[i].y + (spots[i + 1].y - spots[i].y) * share;
}
