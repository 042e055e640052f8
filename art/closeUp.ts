// The moment of a great skill: a red band across the screen and the hero in it, drawn to fit into each other.
import { drawFigure } from './figure';
import { lookOf } from './looks';
import { across, down, inside, line } from './svg';

/** Both rise to the right, like the skill's name that is stamped over them. */
export const closeUpSlant = -7;
const RISE = Math.tan((-closeUpSlant * Math.PI) / 180);
/** Of the band at the left edge of the screen. */
const TOP = 442;
const BOTTOM = 722;
/** Where the client puts the picture: its left edge, and its lower one. */
const LEFT = 70;
const FOOT = 713;

export const closeUpSize = [680, 510] as const;

const edge = (from: number, x: number) => from - x * RISE;

/** The hero lifts his weapon. Hats and blades reach out of the band, nothing hangs below it. */
export function closeUpHero(body: string): string {
  const [width, height] = closeUpSize;
  const low = (x: number) => (edge(BOTTOM, x + LEFT) - FOOT + height).toFixed(1);
  const isBow = lookOf(body).weapon === 'bow';
  const figure = drawFigure(body, {
    mood: 'fierce',
    arm: isBow ? 100 : 118,
    weapon: isBow ? -112 : -170,
    other: -50,
    shadow: false,
    near: true,
  });
  const above = `<path d="M0 0 H${width} V${low(width)} L0 ${low(0)}z"/>`;
  return inside(above, `<g transform="translate(500 644) scale(1.85)">${figure}</g>`);
}

/** Around the point at which the client plays it. */
export function closeUpBand(): string {
  const corner = (from: number, x: number) => `${x - 355} ${(edge(from, x) - 640).toFixed(1)}`;
  const [left, right] = [-30, 750];
  const shape = `M${corner(TOP, left)} L${corner(TOP, right)} L${corner(BOTTOM, right)} L${corner(BOTTOM, left)}z`;
  const border = `M${corner(TOP, left)} L${corner(TOP, right)} M${corner(BOTTOM, left)} L${corner(BOTTOM, right)}`;
  return `<path d="${shape}" fill="${across('#7c1c12', '#c8402f', '#f0803c')}"/><path d="${shape}" fill="${down('#5d130a99', '#5d130a00', '#5d130a00', '#5d130a99')}"/><path d="${border}" fill="none" ${line(14, '#7a3d0c')}/><path d="${border}" fill="none" ${line(8, '#ffe08a')}/>`;
}
