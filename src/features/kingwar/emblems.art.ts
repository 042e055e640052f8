// The badges of the ladder's ranks: seven metals and stones, each with one star, two, or three.
import {
  at,
  circle,
  down,
  type Figures,
  figure,
  fromTo,
  glow,
  glyph,
  goldDown,
  halo,
  hover,
  line,
  loop,
  type Pictures,
  picture,
  range,
  rise,
  spark,
  star,
  sway,
  tint,
} from '../../../art/draw';

/**
 * From the lowest ranks to the highest, three ranks to a colour. Another colour here adds three
 * badges and three figures, but the crown's limit of 18 in `shield` does not move with it.
 */
const colours = ['#b8743a', '#9fb0c0', '#eab02e', '#45b08c', '#4a8fe0', '#a262e4', '#e04a34'];
const STEPS = 3;
const numbers = fromTo(1, colours.length * STEPS);
/**
 * Ranks count from 1: rank 3 gives ceil(3 / 3) - 1 = 0, rank 4 gives 1, and rank 21 gives 6, the
 * last colour.
 */
const colourOf = (number: number) => colours[Math.ceil(number / STEPS) - 1];
/**
 * Rank 3 has 2 % 3 + 1 = 3 stars; rank 4 begins again with one.
 */
const starsOf = (number: number) => ((number - 1) % STEPS) + 1;

/** The higher the rank, the more feathers. */
const wing = (number: number) => {
  const colour = colourOf(number);
  // One more feather for every two colours: ranks 1 to 6 have two, 7 to 12 three, 13 to 18 four,
  // and 19 to 21 five.
  const feathers = 2 + Math.floor((number - 1) / STEPS / 2);
  return range(feathers)
    .map((i) => {
      // Each further feather is 22 shorter and rises 20 higher, from 128 out and 52 up to 40 out
      // and 132 up for the fifth, so the wing opens like a fan from its root at 0,0.
      const far = 128 - i * 22;
      const up = 52 + i * 20;
      return `<path d="M0 0 Q${far * 0.5} ${-4 - i * 12} ${far} ${-up} Q${far * 0.86} ${16 - i * 8} 4 30z" fill="${down(tint(colour, 0.72), tint(colour, 0.12))}" ${line(5)}/>`;
    })
    .join('');
};

/** Around its middle, 150 by 190. */
const shield = (number: number) => {
  const colour = colourOf(number);
  const stars = starsOf(number);
  // Ranks above 18, those of the last colour, wear a full crown; the others have a plain point.
  const crown =
    number > 18
      ? `<path d="M-44 -78 L-54 -122 L-24 -100 L0 -132 L24 -100 L54 -122 L44 -78z" fill="${goldDown}" ${line(5)}/>${circle(0, -100, 8, '#e8443a', line(3))}`
      : `<path d="M0 -112 L20 -84 H-20z" fill="${goldDown}" ${line(5)}/>`;
  // Painted from back to front, so the shield covers the foot of the crown. The stars are centred:
  // two stand at -16 and 16, three at -32, 0 and 32, with the middle one 8 lower to follow the
  // shield's tip.
  return [
    crown,
    `<path d="M0 -94 L74 -62 V18 Q68 66 0 96 Q-68 66 -74 18 V-62z" fill="${goldDown}" ${line(6)}/>`,
    `<path d="M0 -76 L58 -50 V16 Q54 52 0 76 Q-54 52 -58 16 V-50z" fill="${down(tint(colour, 0.42), colour, tint(colour, -0.42))}" ${line(4)}/>`,
    `<path d="M0 -76 L58 -50 V-8 Q0 10 -58 -8 V-50z" fill="#ffffff" opacity=".2"/>`,
    at(-34, -54, glyph('crossed-swords', 68)),
    ...range(stars).map(
      (i) =>
        `<path d="${star((i - (stars - 1) / 2) * 32, 38 - (i === 1 && stars === 3 ? -8 : 0), 17, 8)}" fill="${down('#fffbe0', '#ffc93a')}" ${line(3.4)}/>`,
    ),
  ].join('');
};

/**
 * The glow adds two digits of opacity to its colours, so these have to remain six-digit hex. The
 * left wing is the right one mirrored by a negative scale.
 */
const badge = (number: number) =>
  picture(120, 120, () =>
    at(
      60,
      66,
      circle(0, 0, 100, glow(`${tint(colourOf(number), 0.4)}88`, `${colourOf(number)}00`)) +
        at(44, -8, wing(number), 0.6) +
        `<g transform="translate(-44 -8) scale(-0.6 0.6)">${wing(number)}</g>` +
        shield(number),
      0.47,
    ),
  );

/** It hovers, and beats its wings. */
const living = (number: number) => {
  const colour = colourOf(number);
  const light = { core: '#ffffff', body: tint(colour, 0.45), edge: colour };
  // The left wing is already mirrored, so it sways by -5 where the right sways by 5, and both beat
  // together. The glow ends as it began, at 0.55 and size 1, which hides the seam of the loop.
  return figure(
    {
      glow: halo(light, 190),
      right: wing(number),
      left: `<g transform="scale(-1 1)">${wing(number)}</g>`,
      shield: shield(number),
      spark: spark(light, 15),
    },
    {
      animation: loop(
        3200,
        (ms) => [
          {
            part: 'glow',
            way: [
              [0, { a: 0.55 }],
              [ms / 2, { a: 0.95, s: 1.08 }],
              [ms, { a: 0.55, s: 1 }],
            ],
          },
        ],
        sway('right', 5, { x: 48, y: -8 }),
        sway('left', -5, { x: -48, y: -8 }),
        hover('shield', 6),
        rise('spark', 7, 130, 150, { y: 90 }),
      ),
    },
  );
};

export const pictures: Pictures = Object.fromEntries(
  numbers.map((number) => [`jingji/kingWar/duanwei${number}.png`, badge(number)]),
);
/**
 * Figures count from 0 and the number is joined on as text: rank 1 is 7000100, rank 10 is 7000109,
 * and rank 11 is 70001010, not 7000110.
 */
export const figures: Figures = Object.fromEntries(
  numbers.map((number) => [`700010${number - 1}`, () => living(number)]),
);
