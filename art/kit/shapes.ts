// What several pieces of the kit are made of.
import { at, colours, down, line } from '../svg';

export type Draw = (width: number, height: number) => string;

export const rect = (x: number, y: number, w: number, h: number, r: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${more}/>`;
export const edge = (x: number, y: number, w: number, h: number, r: number, colour: string, width: number, more = '') =>
  rect(x, y, w, h, r, 'none', `stroke="${colour}" stroke-width="${width}" ${more}`);
export const circle = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;

export const goldDown = down('#fff0b8', '#edbf52', '#b57e22');
export const woodDown = down('#7d4c33', '#5b3524', '#43261a');

/** Light and dark of each tone. */
export const tones = {
  red: ['#e2604a', '#b93424', '#6e1a10'],
  gold: ['#ffd76c', '#e2a02e', '#8a5614'],
  jade: ['#62c29f', '#33896d', '#175040'],
  blue: ['#69a9dc', '#35719f', '#194464'],
  purple: ['#b284e0', '#7a4bb0', '#472473'],
  grey: ['#b3aca2', '#857d73', '#504a42'],
} as const;
export type Tone = keyof typeof tones;

/** One point of a star with five, a flower, a sun ... */
export function star(x: number, y: number, outer: number, inner = outer * 0.5, points = 5, turned = -90): string {
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    const angle = ((turned + (i * 180) / points) * Math.PI) / 180;
    const r = i % 2 ? inner : outer;
    return `${(x + r * Math.cos(angle)).toFixed(1)} ${(y + r * Math.sin(angle)).toFixed(1)}`;
  });
  return `M${corners.join('L')}z`;
}

/** Golden bracket with a curl and a jewel, for the corner at 0,0. */
const bracket = (size = 64) =>
  at(
    0,
    0,
    `<path d="M2 18 Q2 2 18 2 H62 q-2 12 -14 12 q6 8 -3 13 q-7 3 -11 -3 q-4 -8 4 -10 h-12 q-12 0 -12 12 v12 q2 -8 10 -4 q6 4 3 11 q-5 9 -13 3 q0 12 -12 14 z" fill="${goldDown}" ${line(2.4, '#7c4f14')}/><path d="M7 51 V19 Q7 7 19 7 H51" fill="none" ${line(2, '#fff6d0')} opacity=".8"/>${circle(15, 15, 6.5, colours.red, line(2, '#7c4f14'))}${circle(13, 13, 2, '#ffd9c8')}`,
    size / 64,
  );
export const corners = (w: number, h: number, inset: number, size: number) =>
  [
    [inset, inset, '1 1'],
    [w - inset, inset, '-1 1'],
    [inset, h - inset, '1 -1'],
    [w - inset, h - inset, '-1 -1'],
  ]
    .map(([x, y, way]) => `<g transform="translate(${x} ${y}) scale(${way})">${bracket(size)}</g>`)
    .join('');

/** A curling cloud, some 120 by 50, as on old paintings. */
export const cloud = (fill: string, stroke = 'none', width = 2.5) =>
  `<path d="M4 44 q-8 -14 8 -18 q-2 -18 18 -18 q14 0 17 11 q12 -12 26 -2 q8 6 4 14 q14 -6 24 2 q14 -2 15 11z" fill="${fill}" stroke="${stroke}" stroke-width="${width}" stroke-linejoin="round"/><path d="M22 30 q0 -11 10 -11 q8 1 7 8 q-2 5 -7 3 M62 32 q0 -9 8 -9 q7 1 5 7 q-2 4 -6 2" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round"/>`;

export const gloss = (x: number, y: number, w: number, h: number, r: number, strength = 0.35) =>
  rect(x, y, w, h, r, down(`#ffffff${alpha(strength)}`, `#ffffff${alpha(strength * 0.25)}`));
export const alpha = (share: number) =>
  Math.round(share * 255)
    .toString(16)
    .padStart(2, '0');
