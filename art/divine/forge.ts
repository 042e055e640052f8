// What several divine weapons are made of. They stand upright around 0,0, and the longest are 520 high.
import { star } from '../kit/shapes';
import { across, ball, down, line, slant, tint } from '../svg';

export const STROKE = 5.5;
export const steel = slant('#ffffff', '#e3edf5', '#9fb2c4', '#7d90a4');
export const gold = slant('#fff6cc', '#ffd66b', '#d99a2b', '#a86a16');
export const brass = across('#ffe9a0', '#e3a83c', '#9c6418');

export const shape = (path: string, fill: string, width = STROKE, more = '') =>
  `<path d="${path}" fill="${fill}" ${line(width)} ${more}/>`;
/** Engraved, or shining along an edge. */
export const stroke = (path: string, colour: string, width = 3, more = '') =>
  `<path d="${path}" fill="none" ${line(width, colour)} ${more}/>`;
export const disc = (x: number, y: number, r: number, fill: string, width = 4) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${width ? line(width) : ''}/>`;
export const mirrored = (body: string) => `${body}<g transform="scale(-1 1)">${body}</g>`;

export const jewel = (x: number, y: number, r: number, colour: string) =>
  disc(x, y, r + 5, gold, 4) +
  disc(x, y, r, ball('#ffffff', tint(colour, 0.35), colour, tint(colour, -0.45)), 2.6) +
  disc(x - r * 0.32, y - r * 0.36, r * 0.24, '#fff', 0);

export const glint = (x: number, y: number, r: number) => `<path d="${star(x, y, r, r * 0.18, 4)}" fill="#fff"/>`;

/** A pole with golden bands. */
export const shaft = (top: number, end: number, colour: string, bands: readonly number[] = [], width = 15) =>
  [
    `<rect x="${-width / 2}" y="${top}" width="${width}" height="${end - top}" rx="${width / 3}" fill="${across(tint(colour, 0.45), colour, tint(colour, -0.45))}" ${line(STROKE)}/>`,
    stroke(`M${-width / 5} ${top + 10} V${end - 10}`, tint(colour, 0.65), 2.4, 'opacity=".7"'),
    ...bands.map((y) => band(y, width)),
  ].join('');
export const band = (y: number, width = 15, high = 13) =>
  `<rect x="${-width / 2 - 4}" y="${y}" width="${width + 8}" height="${high}" rx="5" fill="${brass}" ${line(4)}/>`;

/** Silk that hangs from a ring and blows to one side. */
export const silk = (x: number, y: number, long: number, colour: string, lean = 0) => {
  const [dx, end] = [lean, y + long];
  return (
    shape(
      `M${x - 9} ${y} Q${x - 18 + dx * 0.4} ${y + long * 0.5} ${x - 19 + dx} ${end - 6} Q${x - 8 + dx} ${end - 14} ${x + dx} ${end + 4} Q${x + 9 + dx} ${end - 12} ${x + 19 + dx} ${end - 4} Q${x + 20 + dx * 0.4} ${y + long * 0.5} ${x + 9} ${y}z`,
      down(tint(colour, 0.3), colour, tint(colour, -0.35)),
      4.4,
    ) +
    stroke(
      `M${x - 3} ${y + 8} Q${x - 6 + dx * 0.4} ${y + long * 0.5} ${x - 7 + dx} ${end - 16} M${x + 4} ${y + 8} Q${x + 8 + dx * 0.4} ${y + long * 0.5} ${x + 8 + dx} ${end - 18}`,
      tint(colour, -0.5),
      2.2,
    ) +
    `<rect x="${x - 12}" y="${y - 7}" width="24" height="12" rx="5" fill="${brass}" ${line(3.6)}/>`
  );
};

/** The head of a pole, larger than life: it grows from where it is fixed, and the whole keeps its middle. */
export const greatHead = (joint: number, pole: string, head: string, scale = 1.36) =>
  `<g transform="translate(0 ${Math.round((joint + 266) * (scale - 1) * 0.5)})">${pole}<g transform="translate(0 ${joint}) scale(${scale}) translate(0 ${-joint})">${head}</g></g>`;
