import { at, faces, gold, note, piece, text } from '../../../gamekit/kit';

/** What stands for a team in a list, with room for a button or two at the right: `showTeamRow`. 400 by 126. */
export const teamRow = [
  text({ name: 'txtName', ...at(16, 8, 250, 34), valign: 'middle', fontSize: 24 }),
  note({ name: 'txtServer', ...at(280, 10, 100, 30), valign: 'middle', fontSize: 20 }),
  faces('faces', 3, { x: 14, y: 46, scale: 0.64, hasSeats: true }),
  piece('common/icon_power.png', at(246, 48, 28, 28)),
  text({ name: 'txtZdl', ...at(280, 46, 116, 32), valign: 'middle', color: gold }),
  note({ name: 'txtMore', ...at(248, 82, 150, 30), valign: 'middle', fontSize: 20 }),
] as const;
export const TEAM_ROW = 126;
