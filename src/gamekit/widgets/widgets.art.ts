import {
  at,
  circle,
  down,
  each,
  edge,
  glow,
  line,
  type Pictures,
  picture,
  range,
  rect,
  solid,
  tint,
  turn,
} from '../../../art/draw';

/** First, second and third of three rankings: their metal, where the name stands, their colour and their sign. */
const titles: Record<number, [metal: string, nameY: number, colour: string, sign: string]> = {
  91001: ['#f0b32e', 78, '#b3261c', 'crown'],
  91002: ['#a9b9d0', 70, '#6a3fb0', 'castle'],
  91003: ['#d08a55', 68, '#2f6a96', 'tiger-head'],
  7000029: ['#f0b32e', 73, '#8e2a86', 'crossed-swords'],
  7000030: ['#a9b9d0', 78, '#3a55a8', 'broadsword'],
  7000031: ['#d08a55', 79, '#2c7a5c', 'bow-arrow'],
  8101: ['#f0b32e', 64, '#8e1c14', 'sun'],
  8102: ['#a9b9d0', 66, '#6d4a94', 'mountains'],
  8103: ['#d08a55', 66, '#3f62a8', 'lotus'],
};

/** A sign on a round shield between laurels, and a plate with ribbons for the name. */
function titleBadge(metal: string, y: number, colour: string, sign: string): string {
  const middle = y - 34;
  const tail = `<path d="M18 ${y + 8} H-2 L8 ${y + 22} L-2 ${y + 36} H34 V${y + 8}z" fill="${down(tint(colour, -0.1), tint(colour, -0.5))}" ${line(3, '#2b120a')}/>`;
  return [
    at(38, y - 78, solid('laurels', 124, metal)),
    circle(100, middle, 33, down(tint(metal, 0.6), metal, tint(metal, -0.35)), line(4, '#2b120a')),
    circle(100, middle, 26, down(tint(colour, 0.25), colour, tint(colour, -0.4)), line(2.6, tint(metal, -0.5))),
    at(81, middle - 19, solid(sign, 38, '#fff3c4')),
    tail + at(200, 0, tail, '-1 1'),
    rect(14, y - 2, 172, 34, 14, down(tint(colour, 0.1), tint(colour, -0.45)), line(3, '#2b120a')),
    edge(18, y + 2, 164, 26, 10, tint(metal, 0.3), 2),
  ].join('');
}

/** Lacquered steps for the first three, each with the laurels of its metal behind whoever stands there. */
const podiumSteps: readonly (readonly [x: number, top: number, width: number, metal: string, lacquer: string])[] = [
  [12, 174, 196, '#b9c6d6', '#41688c'],
  [416, 190, 196, '#d58a4c', '#7a4a2c'],
  [210, 152, 204, '#f0b32e', '#b5301f'],
];

/** Two branches of leaves around 0,0, open at the top. */
function laurels(metal: string, radius: number): string {
  const leaf = `<path d="M0 2 Q-13 -12 0 -31 Q13 -12 0 2z" fill="${down(tint(metal, 0.55), metal, tint(metal, -0.2))}" ${line(2.6)}/>`;
  const branch = range(7).map((i) => turn(-150 + i * 19, at(0, -radius, turn(52, leaf) + turn(96, leaf))));
  return branch.join('') + at(0, 0, branch.join(''), '-1 1');
}

const podiumStep = ([x, top, width, metal, lacquer]: (typeof podiumSteps)[number]) => {
  const height = 270 - top;
  return [
    at(x + width / 2, top - 62, laurels(metal, metal === '#f0b32e' ? 66 : 58)),
    `<path d="M${x + 16} ${top - 14} H${x + width - 16} L${x + width} ${top + 4} H${x}z" fill="${down(tint(metal, 0.6), metal)}" ${line(4)}/>`,
    rect(x, top + 2, width, height, 8, down(tint(lacquer, 0.16), lacquer, tint(lacquer, -0.45)), line(4)),
    edge(x + 7, top + 9, width - 14, height - 14, 5, tint(metal, 0.2), 2.4),
  ].join('');
};

export const pictures: Pictures = {
  'ranks/podium.png': picture(624, 276, () => podiumSteps.map(podiumStep).join('')),
  ...each('roleInfo/*.png', Object.keys(titles), (id) => picture(200, 116, () => titleBadge(...titles[Number(id)]!))),
  // What is done and what is not, along a row of tasks
  'caishen/dian_normal.png': picture(26, 26, () => circle(13, 13, 9, '#a89a86', line(3, '#5a4c3f'))),
  'caishen/dian_down.png': picture(26, 26, () =>
    circle(13, 13, 10, glow('#fffbe0', '#ffc53a', '#e08a1e'), line(3, '#7a3d0c')),
  ),
};
