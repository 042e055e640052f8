/*
 * Draws the side bar panel's pictures as SVG text: two small signs for its steps, and three views
 * of a side bar that differ only in colour and in the row where the game stands. Each key is the
 * path by which a picture is asked for; the views, which the panel finds through Lang.getPath, are
 * kept under cn/.
 */
import {
  at,
  bodyNamed,
  circle,
  down,
  headOf,
  inside,
  line,
  type Pictures,
  picture,
  things,
} from '../../../../art/draw';
import { appSign } from '../appSigns.draw';

/**
 * Taken by row number; the game's own row passes over its colour and is gold instead.
 */
const others = ['#9fc3e8', '#e8c39f', '#a9d8a0', '#d3b0e0'];

/** The app's side bar, with the game among others. `row` is where it stands. */
const entry = (colour: string, row: number) =>
  picture(480, 212, (width, height) => {
    // Rows are 64 apart, at 14, 78 and 142. The lowest highlight ends at 142 - 5 + 62 = 199, still
    // within the height of 212.
    const lineAt = (i: number) => {
      const y = 14 + i * 64;
      const isOwn = i === row;
      // Later shapes cover earlier ones, so the highlight comes first. The portrait is clipped to
      // a radius of 22 within a disc of 24, which leaves a rim.
      return [
        isOwn
          ? `<rect x="112" y="${y - 5}" width="346" height="62" rx="14" fill="#fff0c2" ${line(4, '#e2a02e')}/>`
          : '',
        circle(146, y + 26, 24, isOwn ? '#ffd98a' : others[i], line(3)),
        isOwn ? inside(`<circle cx="146" cy="${y + 26}" r="22"/>`, at(121, y + 2, headOf(bodyNamed('小乔'), 50))) : '',
        `<rect x="184" y="${y + 12}" width="${isOwn ? 170 : 120}" height="12" rx="6" fill="${isOwn ? '#8b4a1c' : '#b9c2cf'}"/>`,
        `<rect x="184" y="${y + 32}" width="90" height="9" rx="4.5" fill="#d5dbe4"/>`,
        isOwn ? at(404, y + 4, things.gift('#d8432f', '#ffc53a'), 0.46) : '',
      ].join('');
    };
    return [
      `<rect x="3" y="3" width="${width - 6}" height="${height - 6}" rx="16" fill="${down(colour, '#2b3446')}" ${line(4)}/>`,
      `<rect x="98" y="3" width="${width - 101}" height="${height - 6}" rx="16" fill="#f6f8fb" ${line(4)}/>`,
      ...[0, 1, 2].map((i) => `<rect x="24" y="${34 + i * 16}" width="44" height="7" rx="3.5" fill="#fff"/>`),
      ...[0, 1, 2].map(lineAt),
    ].join('');
  });

export const pictures: Pictures = {
  'dySideBar/menu.png': appSign(
    '#dfe8f2',
    [-13, -3, 7].map((y) => `<rect x="-18" y="${y}" width="36" height="6" rx="3" fill="#3b4656"/>`).join(''),
  ),
  'dySideBar/ingots.png': picture(64, 64, () => at(2, 2, things.ingot('#ffc53a'), 0.6)),
  'cn/dySideBar/dombi.png': entry('#5a6a84', 1),
  'cn/dySideBar/pelv8.jpg': entry('#84605a', 2),
  'cn/dySideBar/pelv14.png': entry('#e08aa6', 0),
};
