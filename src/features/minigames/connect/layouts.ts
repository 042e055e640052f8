import type { Point } from './paths';

interface Layout {
  /** Where the three begin ... */
  roles: readonly Point[];
  /** ... and where each of them lives. */
  homes: readonly Point[];
}

const points = (...all: (readonly [number, number])[]) => all.map(([x, y]) => ({ x, y }));

/** Straight lines are enough on the first one only. */
export const layouts: readonly Layout[] = [
  { roles: points([120, 1010], [360, 1050], [600, 1010]), homes: points([150, 330], [370, 300], [580, 350]) },
  { roles: points([120, 1010], [360, 1050], [600, 1010]), homes: points([600, 350], [360, 300], [120, 350]) },
  { roles: points([110, 420], [610, 420], [360, 1040]), homes: points([600, 930], [120, 930], [360, 300]) },
  { roles: points([110, 340], [110, 680], [110, 1020]), homes: points([610, 680], [610, 1020], [610, 340]) },
  { roles: points([360, 300], [110, 860], [610, 860]), homes: points([360, 1020], [600, 430], [120, 430]) },
];
