// What several pieces of the kit are made of.
import { at, ball, colours, down, line, slant } from '../svg';

export type Draw = (width: number, height: number) => string;

export const rect = (x: number, y: number, w: number, h: number, r: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${more}/>`;
export const edge = (x: number, y: number, w: number, h: number, r: number, colour: string, width: number, more = '') =>
  rect(x, y, w, h, r, 'none', `stroke="${colour}" stroke-width="${width}" ${more}`);
export const circle = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;

export const goldDown = down('#fff0b8', '#edbf52', '#b57e22');
export const woodDown = down('#7d4c33', '#5b3524', '#43261a');

const brass = down('#ffeeb0', '#f3c75a', '#dba13a');
/** A rim of metal, let into wood or lacquer. */
export const rim = (x: number, y: number, w: number, h: number, r: number, width = 3, shade = '#5d360d') =>
  edge(x, y, w, h, r, shade, width + 2.2) + edge(x, y, w, h, r, brass, width);

/** Light and dark of each tone. */
export const tones = {
  red: ['#e9583c', '#c2321f', '#701a0e'],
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

/** Brass on a corner of furniture, with a cloud that looks inwards, for the corner at 0,0. */
const bracket = (size = 64) => {
  const plate = 'M2 17 Q2 2 17 2 H61 L54 8.5 L60 15 H27 Q15 15 15 27 V60 L8.5 54 L2 61z';
  const cloudlet = 'M15 15 H33 Q42 15 42 23 Q42 30 35 31 Q37 37 31 37 Q31 35 31 35 Q30 42 23 42 Q15 42 15 33z';
  return at(
    0,
    0,
    [
      `<path d="${cloudlet}" fill="${slant('#fff0b8', '#e2ac3e', '#b57e22')}" ${line(2.4, '#6b3f0e')}/>`,
      `<path d="M34 22 q3 1 1 4 M22 34 q1 3 4 1" fill="none" ${line(2, '#8a5a18')}/>`,
      `<path d="${plate}" fill="${slant('#ffe9a0', '#edbf52', '#c08a2c')}" ${line(2.4, '#6b3f0e')}/>`,
      `<path d="M6.5 50 V19 Q6.5 6.5 19 6.5 H50" fill="none" ${line(2, '#fffbe0')} opacity=".9"/>`,
      circle(49, 9.5, 1.9, '#8a5a18'),
      circle(9.5, 49, 1.9, '#8a5a18'),
      circle(15.5, 15.5, 6.6, ball('#ff9a80', colours.red, '#8e2418'), line(2.2, '#6b3f0e')),
      circle(13.4, 13.2, 1.9, '#fff'),
    ].join(''),
    size / 64,
  );
};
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

/** Two of them, turned towards each other. */
export const swirls = (w: number, x: number, y: number, size: number, colour: string, width?: number) =>
  at(x, y, swirl(colour, width), size) + at(w - x, y, swirl(colour, width), `-${size} ${size}`);

/** Only its first two curls: 64 by 46. */
export const curls = (colour: string, width = 2.4) =>
  `<path d="M4 45 H22 Q6 44 6 32 Q6 21 17 21 Q27 21 27 30 Q27 37 20 37 Q15 37 15 32 M25 23 Q28 6 46 6 Q64 6 64 23 Q64 36 51 36 Q41 36 41 27 Q41 20 48 20 Q54 20 54 26" fill="none" ${line(width, colour)}/>`;

/** The same in lines, with a tail of wind: 120 by 52. */
export const swirl = (colour: string, width = 2.4) =>
  `${curls(colour, width)}<g fill="none" ${line(width, colour)}><path d="M20 45 H88 Q104 45 117 38 M62 15 Q67 9 75 9 Q88 9 88 21 Q88 32 78 32 Q70 32 70 25 Q70 20 75 20 M86 29 Q96 37 112 30 M30 51 H64"/></g>`;

export const gloss = (x: number, y: number, w: number, h: number, r: number, strength = 0.35) =>
  rect(x, y, w, h, r, down(`#ffffff${alpha(strength)}`, `#ffffff${alpha(strength * 0.25)}`));
export const alpha = (share: number) =>
  Math.round(share * 255)
    .toString(16)
    .padStart(2, '0');
