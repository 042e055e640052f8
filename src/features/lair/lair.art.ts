// What lies in the dragon's cave: seats among the crystals, and the gold that is dug out.
import {
  at,
  ball,
  banner,
  circle,
  down,
  edge,
  glow,
  goldDown,
  line,
  type Pictures,
  picture,
  range,
  rect,
  slant,
  solid,
  things,
  throne,
  torch,
} from '../../../art/draw';

/**
 * By file name, each with its size and a function that joins SVG fragments. What comes later
 * covers what came before, so grounds go first and frames or emblems last. Seat and palace share
 * one size and nearly the same ellipse to sit on. Numbers are matched by hand: the palace's dragon
 * head is 34 wide and starts at 95 - 17 = 78 and 92 - 17 = 75, which centres it on the pearl at
 * 95, 92. On the throne the second head is mirrored about x = 632 - 96 = 536, as far from the
 * right edge as the first is from the left.
 */
export const pictures: Pictures = {
  'dragonlair/chest.png': picture(108, 92, () =>
    [
      circle(54, 50, 50, glow('#ffe9a8cc', '#ffd45a44', '#ffd45a00')),
      at(10, 2, things.chest('#3f6f9c', '#ffc53a'), 0.88),
    ].join(''),
  ),
  // A hollow in the rock, lit from below
  'dragonlair/seat.png': picture(190, 222, (w, h) =>
    [
      rect(3, 3, w - 6, h - 6, 16, down('#2a2f5c', '#2f4a74', '#3a6a84'), line(5)),
      `<path d="M6 60 Q30 30 46 44 Q70 12 96 30 Q130 8 146 40 Q172 30 184 62 V20 Q184 6 170 6 H20 Q6 6 6 20z" fill="${down('#1a1c40', '#262c58')}"/>`,
      range(5)
        .map((i) => `<path d="M${22 + i * 36} 34 l8 ${20 + (i % 3) * 10} l8 -${20 + (i % 3) * 10}z" fill="#20244c"/>`)
        .join(''),
      `<ellipse cx="${w / 2}" cy="150" rx="78" ry="34" fill="${ball('#7fb0c8', '#4a7490', '#2f4a6c')}" ${line(3.6)}/>`,
      edge(6, 6, w - 12, h - 12, 14, '#8fb8d8', 2.4, 'opacity=".5"'),
    ].join(''),
  ),
  // In the palace one sits under the pearl
  'dragonlair/palace.png': picture(190, 222, (w, h) =>
    [
      rect(3, 3, w - 6, h - 6, 16, down('#7a2a3c', '#a8392a', '#d8703a'), line(5)),
      ...[26, w - 26].map(
        (x) =>
          `<path d="M${x - 12} 30 H${x + 12} V150 H${x - 12}z" fill="${slant('#ffd76c', '#d89a2c', '#a8641c')}" ${line(3.6)}/>`,
      ),
      `<path d="M8 36 H${w - 8} V16 Q${w / 2} 2 8 16z" fill="${goldDown}" ${line(3.6)}/>`,
      `<ellipse cx="${w / 2}" cy="152" rx="78" ry="30" fill="${down('#ffe9a8', '#c8842c')}" ${line(3.6)}/>`,
      circle(w / 2, 92, 64, glow('#fff6dccc', '#ffb45a66', '#ffb45a00')),
      circle(w / 2, 92, 34, ball('#ffffff', '#ffc05a', '#d8452f'), line(4)),
      at(w / 2 - 17, 75, solid('dragon-head', 34, '#fff0b8')),
    ].join(''),
  ),
  'dragonlair/throne.jpg': picture(632, 232, (w, h, language) =>
    [
      banner('cave', { width: w, height: h, tone: 'gold' }).body(w, h, language),
      rect(0, 0, w, h, 0, down('#1a1c4055', '#1a1c4022')),
      circle(w / 2, 104, 170, glow('#8ffff0aa', '#5fe0d044', '#5fe0d000')),
      at(w / 2, h + 40, throne('gold'), 1.1),
      at(96, 60, solid('dragon-head', 90, '#ffd76c')),
      `<g transform="translate(${w - 96} 60) scale(-1 1)">${solid('dragon-head', 90, '#ffd76c')}</g>`,
      ...[44, w - 44].map((x) => at(x, h + 6, torch(0.7))),
      edge(5, 5, w - 10, h - 10, 12, '#f3cb66', 5),
    ].join(''),
  ),
};
