// Runes lie on stones in an old sanctuary, where signs glow on the floor.
import {
  at,
  circle,
  colours,
  dice,
  down,
  edge,
  glow,
  goldDown,
  inside,
  line,
  type Pictures,
  picture,
  range,
  star,
  tint,
  turn,
} from '../../../art/draw';

const LIGHT = '#7ff5dc';
const STONE = '#31525a';

/** Strokes as they are cut into the stones. */
const signs = [
  'M0 -9 V9 M-6 -3 L0 -9 L6 -3',
  'M-6 -9 V9 M-6 -9 L6 0 L-6 3',
  'M-6 -8 L6 8 M6 -8 L-6 8',
  'M0 -9 L7 0 L0 9 L-7 0z',
  'M-6 9 V-9 L6 9 V-9',
  'M-7 0 H7 M0 -9 V9 M-5 -7 H5',
  'M-6 -9 H6 L-6 9 H6',
  'M0 -9 V9 M0 -2 L7 -9 M0 3 L-7 -4',
];

/** Two rings with signs between them, around 0,0. */
const ring = (radius: number, colour: string, count = 16) =>
  [
    circle(0, 0, radius, 'none', line(4, colour)),
    circle(0, 0, radius * 0.76, 'none', line(3, colour)),
    ...range(count).map((i) =>
      turn(
        (360 / count) * i,
        at(0, -radius * 0.88, `<path d="${signs[i % signs.length]}" fill="none" ${line(2.6, colour)}/>`, radius / 140),
      ),
    ),
    `<path d="${star(0, 0, radius * 0.74, radius * 0.42, 8)}" fill="none" ${line(2.4, colour)}/>`,
  ].join('');

/** Lying on the floor. */
const lying = (x: number, y: number, body: string) => `<g transform="translate(${x} ${y}) scale(1 .42)">${body}</g>`;

const pillar = (x: number, height: number, width = 46) =>
  `<rect x="${x}" y="-10" width="${width}" height="${height}" fill="${down('#16323a', tint(STONE, -0.1))}" ${line(4)}/><rect x="${x - 8}" y="${height - 22}" width="${width + 16}" height="18" rx="4" fill="${tint(STONE, 0.12)}" ${line(4)}/><path d="M${x + 12} 6 V${height - 34}" ${line(5, '#4b7a82')} opacity=".5"/>`;

/** The hall with its circle on the floor, and motes in the air. */
function sanctuary(width: number, height: number) {
  const floor = height * 0.56;
  const next = dice('sanctuary');
  const motes = range(26).map(() => {
    const size = 1.5 + 3 * next();
    return circle(next() * width, next() * height, size, LIGHT, `opacity="${0.25 + 0.5 * next()}"`);
  });
  const frame = `<rect x="3" y="3" width="${width - 6}" height="${height - 6}" rx="14"/>`;
  return [
    inside(
      frame,
      [
        `<rect width="${width}" height="${height}" fill="${down('#0f2027', '#1d424b', '#295a60')}"/>`,
        ...[18, 112, width - 158, width - 64].map((x) => pillar(x, floor + 6)),
        `<rect y="${floor}" width="${width}" height="${height}" fill="${down('#2c5a60', '#173239')}"/>`,
        `<path d="M0 ${floor} H${width}" ${line(4)}/>`,
        circle(width / 2, height * 0.55, width * 0.42, glow(`${LIGHT}88`, `${LIGHT}33`, `${LIGHT}00`)),
        lying(width / 2, height * 0.78, ring(width * 0.42, `${LIGHT}cc`)),
        `<path d="M${width * 0.36} -10 H${width * 0.64} L${width * 0.78} ${height} H${width * 0.22}z" fill="#fff" opacity=".08"/>`,
        ...motes,
      ].join(''),
    ),
    edge(3, 3, width - 6, height - 6, 14, '#5d3a0c', 6),
    edge(3, 3, width - 6, height - 6, 14, '#f3cb66', 3),
  ].join('');
}

/** A stone for one rune, dark or awake. */
const stone = (isOn: boolean) =>
  [
    isOn ? circle(95, 95, 94, glow('#fff3b0cc', '#ffc53a66', '#ffc53a00')) : '',
    `<path d="${star(95, 99, 80, 74, 8, 22.5)}" fill="${tint(STONE, -0.55)}" ${line(4)}/>`,
    `<path d="${star(95, 93, 80, 74, 8, 22.5)}" fill="${isOn ? goldDown : down(tint(STONE, 0.25), tint(STONE, -0.2))}" ${line(4)}/>`,
    circle(95, 93, 64, down('#17323a', '#24505a'), line(3.4)),
    at(95, 93, ring(62, isOn ? '#ffe9a0' : '#5f949b', 12)),
  ].join('');

const lamp = (isOn: boolean) =>
  circle(20, 20, 17, goldDown, line(2.6)) +
  circle(20, 20, 11, isOn ? glow('#ffffff', colours.jade, tint(colours.jade, -0.3)) : '#4d4038', line(2.2)) +
  (isOn ? `<path d="${star(20, 20, 8, 2.4, 4)}" fill="#fff"/>` : '');

export const pictures: Pictures = {
  'fuwen/altar.png': picture(568, 250, sanctuary),
  'fuwen/refining.png': picture(568, 330, sanctuary),
  'fuwen/stone.png': picture(190, 190, () => stone(false)),
  'fuwen/stone_on.png': picture(190, 190, () => stone(true)),
  'fuwen/stage_on.png': picture(40, 40, () => lamp(true)),
  'fuwen/stage_off.png': picture(40, 40, () => lamp(false)),
  // The melting pot, and channels that lead to it.
  'smithy/rune_ring.png': picture(600, 370, () => {
    const ends = [
      [35, 71],
      [91, 241],
      [300, 313],
      [509, 241],
      [565, 71],
    ] as const;
    const channels = (width: number, colour: string) =>
      ends
        .map(([x, y]) => `<path d="M${x} ${y} Q${(x + 300) / 2} ${y + 8} 300 120" fill="none" ${line(width, colour)}/>`)
        .join('');
    return [
      circle(300, 120, 190, glow('#ffb84766', '#ff7a2a33', '#ff7a2a00')),
      channels(17, '#3b2118'),
      channels(10, '#8d2f1c'),
      channels(4, '#ffb347'),
      circle(300, 120, 118, down('#6b3d26', '#3b2118'), line(5)),
      circle(300, 120, 112, 'none', line(6, '#e9b949')),
      at(300, 120, ring(104, '#ffcf7a')),
    ].join('');
  }),
};
