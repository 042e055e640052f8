import { at, type Part, plate, teamLine } from '../../../gamekit/kit';

/** A member of a team with those who defend him: `showMember` fills it. */
export const memberLine = <const N extends string, const C extends Part[]>(
  name: N,
  place: { x: number; y: number },
  ...more: C
) =>
  teamLine(
    name,
    { ...place, room: 260 },
    plate({ name: 'leader', label: '队长', tone: 'red', ...at(520, 8, 84, 36) }),
    ...more,
  );
