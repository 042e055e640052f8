import { group, several } from '../../engine/scene';
import { head } from '../cells/headPart';

/** From one face to the next, before they are scaled. */
const STEP = 118;

/** Who it is: one player, or a team of three side by side. `showFaces(row.faces, roles)` */
export const faces = <const N extends string>(
  name: N,
  count: 1 | 3,
  { scale, ...place }: { x: number; y: number; scale: number },
) =>
  group(
    name,
    { ...place, scale },
    several('heads', count, (i) => head({ x: i * STEP })),
  );
