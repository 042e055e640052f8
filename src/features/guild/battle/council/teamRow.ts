import { at, gold, head, type Part, piece, rows, teamCells, text } from '../../../../gamekit/kit';

const WIDTH = 612;
const ROW = 160;

/** The teams of a guild, each with its member; `row.ground` marks one of them: `teamRows('teams', { x: 44, y: 480, height: 500 })`, `showMember(row, member, i)`. */
export const teamRows = <const N extends string, const C extends Part[]>(
  name: N,
  place: { x: number; y: number; height: number },
  ...more: C
) =>
  rows(
    name,
    { ...place, width: WIDTH, rowHeight: ROW },
    piece('common/row_on.png', { name: 'ground', width: WIDTH, height: ROW }),
    text({ name: 'txtIndex', ...at(14, 10, 54, 44), valign: 'middle', fontSize: 28, color: gold }),
    head({ name: 'head', x: 2, y: 66, scale: 0.79 }),
    text({ name: 'txtName', ...at(74, 10, 196, 44), valign: 'middle' }),
    piece('common/icon_power.png', at(276, 18, 28, 28)),
    text({ name: 'txtZdl', ...at(308, 10, 100, 44), valign: 'middle', fontSize: 20, color: gold }),
    teamCells('team', { x: 92, y: 68, scale: 0.74 }),
    ...more,
  );
