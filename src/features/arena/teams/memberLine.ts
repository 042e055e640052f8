import { at, type Part, plate, TEAM_STEP, teamLine } from '../../../gamekit/kit';

const LINE = { x: 40, room: 260 };

/** A member of a team with those who defend him, the `i`th below `top`: `showMember` fills it. */
export const memberLine = <const N extends string, const C extends Part[]>(
  name: N,
  i: number,
  top: number,
  ...more: C
) =>
  teamLine(
    name,
    { ...LINE, y: top + i * TEAM_STEP },
    plate({ name: 'leader', label: '队长', tone: 'red', ...at(520, 8, 84, 36) }),
    ...more,
  );
