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
  star,
  tint,
  turn,
} from '../../../art/draw';

/** First, second and third of three rankings: their metal, and where the name stands. */
const titles: Record<number, [metal: string, nameY: number]> = {
  91001: ['#f0b32e', 78],
  91002: ['#a9b9d0', 70],
  91003: ['#d08a55', 68],
  7000029: ['#f0b32e', 73],
  7000030: ['#a9b9d0', 78],
  7000031: ['#d08a55', 79],
  8101: ['#f0b32e', 64],
  8102: ['#a9b9d0', 66],
  8103: ['#d08a55', 66],
};

/** A star between laurels, and a plate for the name. */
function titleBadge(metal: string, y: number): string {
  return [
    at(46, y - 72, solid('laurels', 108, metal)),
    `<path d="${star(100, y - 32, 26)}" fill="${down('#fffbe0', tint(metal, 0.2))}" ${line(4, tint(metal, -0.7))}/>`,
    rect(14, y - 2, 172, 34, 14, down(tint(metal, -0.35), tint(metal, -0.7)), line(3, '#2b120a')),
    edge(18, y + 2, 164, 26, 10, tint(metal, 0.3), 1.8),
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
