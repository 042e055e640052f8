interface Point {
  readonly x: number;
  readonly y: number;
}

/** Of so many floors a screen is high. */
const FLOORS = 6;
export const FLOOR = { width: 254, height: 129, left: 49, right: 390 };
/** Whoever is let go so near to where he stood stays there. */
const SHORTEST = 80;

export const floorTop = (height: number, floor: number) => height - (height / FLOORS) * (floor + 1);

export const centreOf = ({ x, y }: Point) => ({ x: x + FLOOR.width / 2, y: y + FLOOR.height / 2 });

/** The floor on which somebody is let go, by the corners of all floors; -1 is none. */
export function floorAt(floors: readonly Point[], from: Point, to: Point) {
  if (Math.hypot(to.x - from.x, to.y - from.y) <= SHORTEST) return -1;
  const far = floors.map((floor) => {
    const { x, y } = centreOf(floor);
    return Math.hypot(to.x - x, to.y - y);
  });
  const nearest = far.indexOf(Math.min(...far));
  return far[nearest] < FLOOR.width / 2 ? nearest : -1;
}
