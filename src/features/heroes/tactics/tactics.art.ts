// Scrolls that hang side by side: each is a place for one tactic.
import { at, circle, down, goldDown, line, type Pictures, picture, rect, tint } from '../../../../art/draw';

const WOOD = '#8a4a2a';
const SILK = '#b8402f';

const rod = (y: number) =>
  rect(4, y, 180, 20, 9, down(tint(WOOD, 0.35), WOOD, tint(WOOD, -0.35)), line(4)) +
  circle(10, y + 10, 11, goldDown, line(4)) +
  circle(178, y + 10, 11, goldDown, line(4));

const cloud = (x: number, y: number) =>
  `<path d="M${x} ${y} q6 -12 18 -7 q9 -11 20 -1 q12 -2 11 9 h-49z" fill="#e9c98a" opacity=".55"/>`;

export const pictures: Pictures = {
  'tactics/scroll.png': picture(188, 280, () =>
    [
      `<path d="M94 0 L60 18 M94 0 L128 18" fill="none" ${line(4, '#c8402f')}/>`,
      rect(16, 24, 156, 230, 4, down(tint(SILK, 0.1), SILK, tint(SILK, -0.28)), line(4.4)),
      rect(28, 38, 132, 202, 3, down('#fff4d6', '#f5dfae', '#e8c88c'), line(2.4, '#8a5a2a')),
      cloud(36, 58),
      cloud(104, 190),
      circle(94, 123, 70, '#5b35241f'),
      circle(94, 123, 62, 'none', line(2.4, '#c89a4a')),
      at(0, 0, rect(28, 200, 132, 44, 3, '#5b3524d0')),
      rod(14),
      rod(246),
    ].join(''),
  ),
};
