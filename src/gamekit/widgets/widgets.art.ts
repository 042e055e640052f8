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
  rect,
  solid,
  star,
  tint,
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

export const pictures: Pictures = {
  ...each('roleInfo/*.png', Object.keys(titles), (id) => picture(200, 116, () => titleBadge(...titles[Number(id)]!))),
  // What is done and what is not, along a row of tasks
  'caishen/dian_normal.png': picture(26, 26, () => circle(13, 13, 9, '#a89a86', line(3, '#5a4c3f'))),
  'caishen/dian_down.png': picture(26, 26, () =>
    circle(13, 13, 10, glow('#fffbe0', '#ffc53a', '#e08a1e'), line(3, '#7a3d0c')),
  ),
};
