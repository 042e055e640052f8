// Small things that grow and lie on the ground of maps.
import { circle } from '../kit/shapes';
import { line } from '../svg';

/**
 * Whoever uses it supplies the numbers and moves the markup into place, since it rises from 0,0
 * into negative y.
 */
type Small = (next: () => number) => string;

export const tuft =
  (colour: string): Small =>
  (next) =>
    `<path d="M-7 0 q1 -8 -4 -13 M0 0 q0 -10 ${(next() * 4).toFixed(1)} -17 M7 0 q-1 -7 4 -12" fill="none" ${line(3, colour)}/>`;

/**
 * The tuft's middle blade ends less than 4 to the side, so a head of radius 4.4 covers its tip.
 */
export const flower =
  (colour: string, stem: string): Small =>
  (next) =>
    `${tuft(stem)(next)}${circle(0, -17, 4.4, colour, line(1.6, '#7a4a2a'))}${circle(0, -17, 1.6, '#fff3c0')}`;

export const pebble =
  (colour: string, edge: string): Small =>
  (next) =>
    `<ellipse cx="0" cy="-2" rx="${(5 + next() * 4).toFixed(1)}" ry="${(3 + next() * 2).toFixed(1)}" fill="${colour}" ${line(1.8, edge)}/>`;
