// Jade pendants: one for each of the beasts that guard heaven, cut from better jade the rarer they are.
import { glyph } from './glyphs';
import { circle, goldDown, star } from './kit/shapes';
import { at, ball, down, line, tint } from './svg';

/** Dragon, tiger, bird, tortoise, unicorn: the colour of the silk tells them apart from far. */
const beasts = [
  ['sea-dragon', '#3f8fd0'],
  ['tiger-head', '#e8e2d4'],
  ['eagle-emblem', '#d8432f'],
  ['tortoise', '#4a4458'],
  ['unicorn', '#e9a830'],
] as const;
/** By rarity, from 2. */
const stones = ['#8fc98a', '#6fb4e0', '#b08ae0', '#f0a848', '#ea6450'];

const FIRST = 70_000;
const count = beasts.length;

/** Of the nth beast in a rarity. */
export const pendantIcon = (beast: number, rarity: number) => FIRST + (rarity - 2) * count + beast;

const silk = (colour: string) =>
  `<path d="M50 80 V84" ${line(5)}/><path d="M42 83 h16 l4 16 q-12 5 -24 0z" fill="${down(tint(colour, 0.25), tint(colour, -0.25))}" ${line(3.4)}/><path d="M47 88 v10 M53 88 v10" ${line(1.6, tint(colour, -0.5))}/>`;

/** In a square of 100. */
export function drawPendant(icon: number): string | undefined {
  const n = icon - FIRST;
  const stone = stones[Math.floor(n / count)];
  if (n < 0 || !stone) return undefined;
  const [beast, cord] = beasts[n % count]!;
  const isGreat = n >= 3 * count;
  const rim = isGreat ? goldDown : tint(stone, -0.35);
  return [
    silk(cord),
    `<path d="M50 3 Q40 10 50 17 Q60 10 50 3z" fill="none" ${line(7)}/><path d="M50 3 Q40 10 50 17 Q60 10 50 3z" fill="none" ${line(3.4, cord)}/>`,
    isGreat ? `<path d="${star(50, 49, 38, 33, 10)}" fill="${rim}" ${line(4)}/>` : circle(50, 49, 35, rim, line(4.4)),
    circle(50, 49, 28, ball(tint(stone, 0.85), tint(stone, 0.25), tint(stone, -0.25)), line(2.6, tint(stone, -0.55))),
    at(31, 30, glyph(beast, 38, { fill: down('#ffffff', tint(stone, 0.7)), outline: tint(stone, -0.6), width: 2.4 })),
    `<path d="M28 42 Q32 28 46 24" fill="none" ${line(3.6, '#ffffff')} opacity=".85"/>`,
  ].join('');
}
