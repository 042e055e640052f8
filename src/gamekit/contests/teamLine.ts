import { at, gold, group, type Part, piece, text } from '../../uikit/kit';
import { teamCells } from './teamCells';

const LINE = { width: 620, height: 152 };
/** From one line to the next. */
export const TEAM_STEP = LINE.height + 10;

/** A team with its number and its power: `showLine` fills it. */
export const teamLine = <const N extends string, const C extends Part[]>(name: N, x: number, y: number, ...more: C) =>
  group(
    name,
    { ...LINE, x, y },
    piece('common/row.png', { ...at(0, 0, LINE.width, LINE.height) }),
    piece('common/row_on.png', { name: 'teamFlag', ...at(0, 0, LINE.width, LINE.height), visible: false }),
    text({ name: 'txtNo', ...at(18, 6, 160, 40), valign: 'middle', fontSize: 24 }),
    piece('common/icon_power.png', at(190, 11, 30, 30)),
    text({ name: 'txtZdl', ...at(226, 6, 200, 40), valign: 'middle', color: gold }),
    teamCells('team', { x: 16, y: 52, scale: 0.74 }),
    ...more,
  );
