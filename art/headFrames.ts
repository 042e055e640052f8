// What players put around their heads: each frame tells of something else.
import { solid } from './glyphs';
import { circle } from './kit/shapes';
import { at, choose, dice, down, line, range, tint, turn } from './svg';

export const FRAME_SIZE = 140;
const MIDDLE = FRAME_SIZE / 2;
/**
 * Radius of the ring's middle line. The widest stroke on it is 14, so the ring covers 45 to 59
 * from the middle of the picture.
 */
const RING = 52;

/** Grows out of the ring at its upper end, where 0,0 is. */
const growths: Readonly<Record<string, (colour: string) => string>> = {
  // The foot goes down to y 4, past 0,0. Set at 57 from the middle it ends at 53, beneath the dark
  // band that is painted later, so no joint shows. A new growth needs such a foot too.
  leaf: (colour) =>
    `<path d="M0 4 Q-11 -4 -3 -17 Q9 -9 0 4z" fill="${down(tint(colour, 0.45), colour)}" ${line(2.4)}/>`,
  petal: (colour) =>
    `<path d="M0 5 Q-13 -3 0 -15 Q13 -3 0 5z" fill="${down(tint(colour, 0.7), colour)}" ${line(2.4)}/>`,
  flame: (colour) =>
    `<path d="M-8 4 Q-11 -7 -2 -17 Q-1 -8 5 -11 Q11 -3 7 4z" fill="${down('#ffe27a', colour)}" ${line(2.4)}/>`,
  spike: (colour) =>
    `<path d="M-7 4 L0 -17 L7 4z" fill="${down(tint(colour, 0.6), colour, tint(colour, -0.3))}" ${line(2.4)}/>`,
  wave: (colour) =>
    `<path d="M-10 4 Q-9 -13 6 -12 Q11 -8 6 -5 Q1 -9 -1 -3 Q2 2 10 4z" fill="${down(tint(colour, 0.7), colour)}" ${line(2.4)}/>`,
  feather: (colour) =>
    `<path d="M-2 6 Q-14 -8 -9 -18 Q7 -13 5 5z" fill="${down('#ffffff', tint(colour, 0.3), colour)}" ${line(2.4)}/>`,
};

interface Frame {
  metal: string;
  /** Of the ring's inner edge and its jewels. */
  jewel: string;
  /**
   * Has to be a key of growths. The type takes any string, because growths is a record of strings,
   * and headFrame calls what it finds under this name.
   */
  growth?: keyof typeof growths;
  /** Where it grows, in degrees from the top. */
  angles?: readonly number[];
  /**
   * Of the growths; without it they take the jewel's colour.
   */
  colour?: string;
  /** At the top. */
  emblem?: string;
}

const gold = '#e9b13c';
const silver = '#b9c6d6';
const bronze = '#c98a4c';
const jade = '#3f9c7f';
/**
 * Mirrors angles: both(36, 90) gives 36, -36, 90, -90. The bottom is its own mirror image, so 180
 * is added outside of this call; passed in, it would be drawn twice.
 */
const both = (...angles: number[]) => angles.flatMap((angle) => [angle, -angle]);
const around = (count: number) => range(count).map((i) => (i * 360) / count);

/**
 * Their order is their number, so one put in between changes what the later numbers show.
 */
const frames: readonly Frame[] = [
  { metal: bronze, jewel: jade, growth: 'leaf', colour: '#58ad5c', angles: both(24, 44, 64, 116, 136, 156) },
  { metal: silver, jewel: '#e889a8', growth: 'petal', colour: '#ef8fae', angles: around(10) },
  { metal: gold, jewel: '#c8402f', growth: 'spike', colour: gold, angles: both(36, 90, 144) },
  { metal: silver, jewel: '#4a8fd6', growth: 'wave', colour: '#3f8fd8', angles: [...both(105, 130, 155), 180] },
  { metal: gold, jewel: '#ef6a3c', growth: 'flame', colour: '#e2452a', angles: around(14), emblem: 'small-fire' },
  { metal: jade, jewel: '#ffd76c', growth: 'leaf', colour: '#ffd76c', angles: both(30, 50, 130, 150), emblem: 'lotus' },
  {
    metal: silver,
    jewel: '#9a62cf',
    growth: 'feather',
    colour: '#9fb6e8',
    angles: both(50, 68, 86, 104),
    emblem: 'feather',
  },
  { metal: bronze, jewel: '#e8952e', growth: 'spike', colour: '#e8952e', angles: both(34, 54), emblem: 'tiger-head' },
  {
    metal: gold,
    jewel: '#c8402f',
    growth: 'flame',
    colour: '#f0832c',
    angles: both(40, 60, 80, 100, 120),
    emblem: 'eagle-emblem',
  },
  {
    metal: '#7a5ac8',
    jewel: '#7ae0ff',
    growth: 'spike',
    colour: '#7ae0ff',
    angles: around(8),
    emblem: 'lightning-trio',
  },
  {
    metal: gold,
    jewel: '#3f9c7f',
    growth: 'wave',
    colour: '#3fae8a',
    angles: both(40, 70, 110, 140),
    emblem: 'dragon-head',
  },
  {
    metal: '#d8432f',
    jewel: '#ffe27a',
    growth: 'feather',
    colour: gold,
    angles: both(38, 56, 74, 92, 110),
    emblem: 'crown',
  },
];

/** By its number from 1 on; more than there are repeat them in other colours. */
export function headFrame(number: number): string {
  const next = dice(`frame ${number}`);
  // With twelve frames, 12 gives the last one and 13 the first again. Zero and less are lifted to
  // 1, so that the index can't be negative.
  const known = frames[(Math.max(number, 1) - 1) % frames.length]!;
  const isOther = number > frames.length || number < 1;
  const { metal, jewel, growth = 'spike', angles = [], emblem } = known;
  // Growths alone take the other colour; metal, jewel and emblem stay as listed.
  const colour = isOther ? choose(['#4a8fd6', '#9a62cf', '#dd4b3c', '#5fae57'], next()) : (known.colour ?? jewel);
  const ring = (r: number, fill: string, width: number) => circle(MIDDLE, MIDDLE, r, 'none', line(width, fill));
  // Puts the body straight above the middle, then turns it about the middle, so that its own "up"
  // points outwards at every angle.
  const onRing = (angle: number, body: string, r = RING + 5) =>
    turn(angle, at(MIDDLE, MIDDLE - r, body), MIDDLE, MIDDLE);
  const gem = circle(0, 0, 4.6, down(tint(jewel, 0.7), jewel), line(2.2));
  // Painted from back to front. The metal is 9.4 wide on a dark band of 14, which leaves a dark
  // rim of 2.3 on both sides. Gems skip the top, where the emblem's disc or a larger gem sits. The
  // emblem is 18 wide, so it starts 9 left of the middle.
  return [
    angles.map((angle) => onRing(angle, growths[growth]!(colour))).join(''),
    ring(RING, '#2b1d1a', 14),
    ring(RING, metal, 9.4),
    ring(RING + 2.6, tint(metal, 0.6), 2),
    ring(RING - 3.8, tint(jewel, -0.1), 2.4),
    [90, 180, 270].map((angle) => onRing(angle, gem, RING)).join(''),
    emblem
      ? circle(MIDDLE, 17, 15, down(tint(metal, 0.5), metal, tint(metal, -0.3)), line(3)) +
        circle(MIDDLE, 17, 11, tint(jewel, -0.55), line(1.6, tint(metal, 0.5))) +
        at(MIDDLE - 9, 8, solid(emblem, 18, '#fff0b8'))
      : onRing(0, `<path d="M0 -13 L9 0 L0 12 L-9 0z" fill="${down(tint(jewel, 0.6), jewel)}" ${line(3)}/>`, RING),
  ].join('');
}
