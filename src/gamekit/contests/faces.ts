import { image } from '../../engine/parts';
import { group, several } from '../../engine/scene';
import { head } from '../cells/headPart';

/** From one face to the next, before they are scaled. */
const STEP = 118;

interface Place {
  x: number;
  y: number;
  scale: number;
  /** Those who are not there yet leave a place to be seen. */
  hasSeats?: boolean;
}

/** Who it is: one player, or a team of three side by side. `showFaces(row.faces, roles)` */
export const faces = <const N extends string>(name: N, count: 1 | 3, { hasSeats, ...place }: Place) =>
  group(
    name,
    { ...place, width: STEP * count - 8, height: 110 },
    ...(hasSeats
      ? [0, 1, 2].map((i) => image({ skin: 'common/head_empty.png', x: i * STEP + 7, y: 7, width: 96, height: 96 }))
      : []),
    several('heads', count, (i) => head({ x: i * STEP })),
  );
