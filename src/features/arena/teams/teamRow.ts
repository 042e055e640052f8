import { at, faces, gold, note, piece, text } from '../../../gamekit/kit';

/** What stands for a team in a list, 400 wide, with room for a button or two at the right: `showTeamRow`. */
export const teamRow = [
  text({ name: 'txtName', ...at(16, 8, 260, 34), valign: 'middle', fontSize: 24 }),
  note({ name: 'txtMore', ...at(284, 8, 250, 34), valign: 'middle', align: 'right', fontSize: 20 }),
  faces('faces', 3, { x: 18, y: 50, scale: 0.78, hasSeats: true }),
  piece('common/icon_power.png', at(300, 58, 28, 28)),
  text({ name: 'txtZdl', ...at(330, 56, 76, 32), valign: 'middle', color: gold }),
  note({ name: 'txtServer', ...at(304, 92, 100, 30), valign: 'middle', fontSize: 20 }),
] as const;
export const TEAM_ROW = 142;
