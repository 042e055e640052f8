// Numbers, bars and results of fights.
import { text } from '../glyphs';
import { circle, goldDown, star } from '../kit/shapes';
import { at, blur, down, fade, glow, line } from '../svg';
import { type Rule, rule } from './rule';

/** All ten digits in one row, each as wide as the others, for pictures with digits. */
const digitRow = (width: number, height: number, fill: string, stroke: string) =>
  Array.from({ length: 10 }, (_, i) =>
    text((width / 10) * (i + 0.5), height * 0.82, String(i), {
      size: height * 0.86,
      fill,
      stroke,
      width: height * 0.16,
    }),
  ).join('');

/**
 * Victory and defeat share one drawing and differ only in the flag. Their patterns want the word
 * of a screen somewhere before the ending: battle/win_bg is a victory, win_bg alone matches
 * nothing here.
 */
export const battle: readonly Rule[] = [
  rule(/fontclip|fontClip|number_?\d*$|shuzi\d*$|digits/, [300, 40], ({ width, height }) =>
    digitRow(width, height, down('#fffbe0', '#ffd76c', '#f0a03c'), '#5a2c12'),
  ),
  rule(/(?:battle|jingji|battleEnd|familyMj|fight).*(?:Bg_sheng|win_bg|img_shengli)/, [720, 620], ({ width, height }) =>
    result(width, height, true),
  ),
  rule(
    /(?:battle|jingji|battleEnd|familyMj|fight).*(?:[Bb]g_shibai|lose_bg|img_shibai)/,
    [720, 620],
    ({ width, height }) => result(width, height, false),
  ),
];

/** Behind the word of victory or defeat. */
export function result(width: number, height: number, won: boolean): string {
  // Rays, halo, wings and shield all hang from this point, (360, 260.4) in a picture of 720 by
  // 620. Wings and shield have fixed sizes: the wings reach 300 to either side, so a picture much
  // narrower than 600 cuts them off.
  const c = width / 2;
  const y = height * 0.42;
  // The light colour needs its six digits, as the halo appends aa and 00 to it for transparency.
  const [light, middle, dark] = won ? ['#ffe9a0', '#d9523c', '#7c1c10'] : ['#c9d6e6', '#5f7086', '#2c3848'];
  // Eighteen rays, 20 degrees apart, close the circle. Each is as long as the picture is wide,
  // 720, which reaches past the farthest corner, about 509 away.
  const rays = Array.from(
    { length: 18 },
    (_, i) =>
      `<path d="M0 0 L${width} ${-width * 0.045} V${width * 0.045}z" transform="rotate(${i * 20})" fill="${light}"/>`,
  ).join('');
  // Four feathers, drawn for the right side and mirrored by a scale of -1 for the left. Each is
  // shorter and lower than the one before: the tips lie at 300, 266, 232 and 198.
  const wings = [-1, 1]
    .map(
      (s) =>
        `<g transform="translate(${c} ${y}) scale(${s} 1)">${[0, 1, 2, 3].map((i) => `<path d="M60 ${-20 + i * 26} Q${190 - i * 16} ${-96 + i * 34} ${300 - i * 34} ${-92 + i * 40} Q${250 - i * 26} ${-10 + i * 28} 70 ${22 + i * 24}z" fill="${down(won ? '#fff6d0' : '#e6edf4', won ? '#f0b040' : '#8c9aaa')}" ${line(4.4)}/>`).join('')}</g>`,
    )
    .join('');
  // Painted from back to front. The shield must follow the wings, because it hides their roots at
  // 60 to 70 from the middle. A defeat gets a crack, a broad stroke with a thin pale one on top.
  // The last band darkens the lowest fifth.
  return [
    `<rect width="${width}" height="${height}" fill="${glow(won ? '#8b2113' : '#3c4858', won ? '#5d130a' : '#232c38', '#160a06')}"/>`,
    fade(won ? 0.28 : 0.1, at(c, y, rays)),
    circle(c, y, 250, glow(`${light}aa`, `${light}00`)),
    wings,
    `<path d="M${c} ${y - 128} L${c + 104} ${y - 84} V${y + 26} Q${c + 96} ${y + 112} ${c} ${y + 150} Q${c - 96} ${y + 112} ${c - 104} ${y + 26} V${y - 84}z" fill="${won ? goldDown : down('#dfe6ee', '#8c9aaa')}" ${line(6)}/>`,
    `<path d="M${c} ${y - 104} L${c + 82} ${y - 68} V${y + 24} Q${c + 76} ${y + 92} ${c} ${y + 124} Q${c - 76} ${y + 92} ${c - 82} ${y + 24} V${y - 68}z" fill="${down(middle!, dark!)}" ${line(4)}/>`,
    won
      ? `<path d="${star(c, y + 6, 62, 27)}" fill="${down('#fff6b0', '#ffc53a')}" ${line(5)}/>`
      : `<path d="M${c + 10} ${y - 100} L${c - 16} ${y - 30} L${c + 22} ${y + 6} L${c - 14} ${y + 118}" fill="none" ${line(9)}/><path d="M${c + 10} ${y - 100} L${c - 16} ${y - 30} L${c + 22} ${y + 6} L${c - 14} ${y + 118}" fill="none" ${line(3, '#dfe6ee')}/>`,
    `<rect y="${height * 0.8}" width="${width}" height="${height * 0.2}" fill="${down('#160a0600', '#160a06')}" ${blur(1)}/>`,
  ].join('');
}
