import { at, gold, group, type Part, piece, text } from '../../uikit/kit';
import { teamCells } from './teamCells';

const LINE = { width: 620, height: 152 };
/** From one line to the next. */
export const TEAM_STEP = LINE.height + 10;

/** A team with its number and its power: `showLine` fills it. `room` is for what is called more than that. */
export const teamLine = <const N extends string, const C extends Part[]>(
  name: N,
  { room = 160, ...place }: { x: number; y: number; room?: number },
  ...more: C
) =>
  group(
    name,
    { ...LINE, ...place },
    piece('common/row.png', { ...at(0, 0, LINE.width, LINE.height) }),
    piece('common/row_on.png', { name: 'teamFlag', ...at(0, 0, LINE.width, LINE.height), visible: false }),
    text({ name: 'txtNo', ...at(18, 6, room, 40), valign: 'middle', fontSize: 24 }),
    piece('common/icon_power.png', at(room + 30, 11, 30, 30)),
    text({ name: 'txtZdl', ...at(room + 66, 6, 130, 40), valign: 'middle', color: gold }),
    teamCells('team', { x: 16, y: 52, scale: 0.74 }),
    ...more,
  );
