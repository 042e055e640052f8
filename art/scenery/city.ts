// The main city. Its thirteen buildings stand beside the hanging signs that the game puts over the picture.
import { circle, goldDown, rect } from '../kit/shapes';
import { at, blur, dice, down, fade, glow, line, turn } from '../svg';
import {
  bamboo,
  clouds,
  flag,
  grass,
  house,
  lantern,
  mist,
  mountains,
  petals,
  pine,
  rock,
  roof,
  shade,
  sun,
  tree,
  wall,
  water,
} from './parts';

export const citySize = [1660, 2180] as const;

const anvil = `<path d="M-26 0 h52 l-8 -12 v-10 h18 q6 -12 18 -14 v-8 h-74 v12 q10 6 14 10 v10z" fill="#6b7480" ${line(4)}/>`;
const smoke = (x: number, y: number) =>
  [0, 1, 2, 3]
    .map((i) => circle(x + i * 13, y - i * 34, 15 + i * 7, '#ffffff', `opacity="${0.5 - i * 0.1}" ${blur(4)}`))
    .join('');

const arena =
  `<ellipse cx="0" cy="0" rx="150" ry="36" fill="#2b1d1a" opacity=".25"/><path d="M-140 -6 Q-140 -78 0 -84 Q140 -78 140 -6 Q70 26 0 26 Q-70 26 -140 -6z" fill="${down('#e9dfcf', '#b5a690')}" ${line(4.6)}/><ellipse cx="0" cy="-46" rx="112" ry="32" fill="${down('#c9873f', '#e7b878')}" ${line(4)}/><ellipse cx="0" cy="-43" rx="74" ry="19" fill="none" ${line(3, '#fff2d0')} opacity=".7"/>${[-128, -70, 70, 128].map((x, i) => at(x, i % 3 ? -74 : -34, flag(i % 2 ? '#3f7fb5' : '#c8402f', '', 92), 0.62)).join('')}` +
  at(
    0,
    -44,
    `<path d="M-26 -44 L26 8 M26 -44 L-26 8" ${line(13)}/><path d="M-26 -44 L26 8 M26 -44 L-26 8" ${line(7, '#e8eef2')}/><path d="M-32 -10 l20 20 M32 -10 l-20 20" ${line(8)}/><path d="M-32 -10 l20 20 M32 -10 l-20 20" ${line(4, '#e9b949')}/>`,
    0.8,
  );

const wishingPool =
  `<ellipse cx="0" cy="4" rx="128" ry="44" fill="#2b1d1a" opacity=".22"/><ellipse cx="0" cy="-6" rx="124" ry="44" fill="${down('#f0e6d4', '#b5a690')}" ${line(4.6)}/><ellipse cx="0" cy="-12" rx="104" ry="33" fill="${down('#7fd0e0', '#3f93b8')}" ${line(4)}/><path d="M-70 -12 q16 -6 32 0 t32 0 M-10 2 q14 -5 28 0 t28 0" fill="none" ${line(3, '#fff')} opacity=".8"/>` +
  at(-44, -14, tree(1.25, '#f08fa6', 5)) +
  [-66, -30, 2, -48]
    .map((x, i) =>
      at(x, -100 - (i % 2) * 26, `<path d="M0 0 v22" ${line(6)}/><path d="M0 0 v22" ${line(3.4, '#e8402a')}/>`),
    )
    .join('') +
  at(
    58,
    -8,
    [-50, 50, -25, 25, 0]
      .map((a) =>
        turn(a, `<path d="M0 0 q-12 -18 0 -36 q12 18 0 36z" fill="${down('#ffd9e4', '#f27f9c')}" ${line(3)}/>`),
      )
      .join(''),
    0.9,
  );

const noticeHall =
  house({ width: 168, floors: 1, storey: 70, roof: '#7a5232', steps: false }) +
  `<path d="M-62 -22 H62 V-78 H-62z" fill="#a8743f" ${line(4)}/>${[
    [-52, -70, 30, 36, -4],
    [-14, -72, 28, 40, 3],
    [22, -68, 32, 34, -2],
  ]
    .map(([x, y, w, h, a]) =>
      turn(
        a!,
        `${rect(x!, y!, w!, h!, 2, '#fff6dc', line(2.6))}<path d="M${x! + 6} ${y! + 12} h${w! - 12} M${x! + 6} ${y! + 20} h${w! - 12}" ${line(2.4, '#b98f58')}/>${circle(x! + w! / 2, y! + 3, 3.4, '#e8402a')}`,
        x,
        y,
      ),
    )
    .join('')}`;

const platform = (body: string) =>
  `<ellipse cx="0" cy="2" rx="176" ry="24" fill="#2b1d1a" opacity=".25"/><path d="M-168 0 L-146 -34 H146 L168 0z" fill="${down('#f4ebdc', '#b8a88e')}" ${line(4.4)}/><path d="M-130 -34 L-114 -62 H114 L130 -34z" fill="${down('#fbf4e6', '#c9bba2')}" ${line(4.4)}/><path d="M-30 2 L-20 -62 H20 L30 2z" fill="${down('#e8644a', '#b93424')}" ${line(3.6)}/><path d="M-22 -46 H22 M-25 -30 H25 M-27 -14 H27" ${line(2.6, '#7c1c10')}/>${at(0, -60, body)}`;

const swordHall =
  house({ width: 176, floors: 1, storey: 62, roof: '#5a4a8f' }) +
  at(
    0,
    -150,
    `${circle(0, -20, 74, glow('#d9c4ff99', '#a06ae000'))}${turn(180, `<path d="M0 -84 q13 16 10 32 l-2 60 h-16 l-2 -60 q-3 -16 10 -32z" fill="${down('#ffffff', '#b9a4f0')}" ${line(4.2)}/><path d="M-24 10 q24 -9 48 0 l-3 12 q-21 -7 -42 0z" fill="${goldDown}" ${line(4)}/><rect x="-5" y="20" width="10" height="30" rx="4" fill="#5a3a8f" ${line(3.6)}/>`)}`,
  );

const forge =
  house({ width: 184, floors: 1, storey: 66, roof: '#4f5b6b' }) +
  `<path d="M52 -118 V-186 H82 V-104z" fill="${down('#b5856a', '#7d5240')}" ${line(4.2)}/><path d="M48 -186 H86 V-176 H48z" fill="#8f6550" ${line(3.6)}/>${smoke(66, -204)}` +
  at(-104, 8, anvil) +
  circle(-104, -48, 22, glow('#ffcf6caa', '#ff8a3c00')) +
  at(
    104,
    6,
    `<path d="M-24 0 V-40 Q0 -62 24 -40 V0z" fill="${down('#8f8780', '#5f5851')}" ${line(4)}/><path d="M-13 0 V-24 Q0 -38 13 -24 V0z" fill="${down('#fff2a0', '#ffae3c', '#e8482e')}" ${line(3)}/>`,
  );

const shopFront = (roofColour: string, awning: string) =>
  house({ width: 190, floors: 2, storey: 62, roof: roofColour }) +
  `<path d="M-104 -66 H104 L118 -38 H-118z" fill="${awning}" ${line(4)}/>${[-92, -46, 0, 46].map((x) => `<path d="M${x} -66 h23 l3 28 h-26z" fill="#fff3dc" ${line(2.6)}/>`).join('')}` +
  [-78, 78]
    .map((x) =>
      at(
        x,
        8,
        `${rect(-24, -26, 48, 28, 3, down('#c98a4f', '#8f5a2c'), line(3.6))}${[-14, -4, 7, 16].map((a, i) => circle(a, -29 - (i % 2) * 4, 8, ['#ef6a50', '#ffc53a', '#7fbf5a', '#f08c34'][i]!, line(2.6))).join('')}`,
      ),
    )
    .join('');

const farm =
  house({ width: 130, floors: 1, storey: 46, roof: '#c79a4c' }) +
  [0, 1, 2]
    .map((i) =>
      at(
        104 + i * 10,
        26 + i * 20,
        `<path d="M-64 0 q60 -12 122 0 l8 12 q-66 -12 -138 0z" fill="${i % 2 ? '#8fbf5a' : '#e0bf52'}" ${line(3.2)}/>${[-46, -24, -2, 20, 42].map((x) => `<path d="M${x} 2 v-15 M${x - 5} -8 l5 5 l5 -5" fill="none" ${line(3, i % 2 ? '#3f7d3c' : '#a8781e')}/>`).join('')}`,
      ),
    )
    .join('');

const boat = `<ellipse cx="0" cy="6" rx="120" ry="14" fill="#1f5a78" opacity=".35"/><path d="M-112 -26 Q-60 -8 0 -8 T112 -34 L86 8 H-84z" fill="${down('#b5763f', '#7d4a24')}" ${line(4.6)}/><path d="M-96 -14 Q0 4 100 -20" fill="none" ${line(3, '#e0a468')}/><path d="M-44 -10 V-46 H40 V-12" fill="#f6e3bd" ${line(4)}/>${at(-2, -44, roof(118, 34, '#8e3a2c'))}<path d="M66 -14 V-70" ${line(5)}/>${at(66, -62, lantern(0.6))}`;
const lilies = [
  [90, 2010],
  [150, 2050],
  [520, 2110],
  [60, 2120],
  [560, 2060],
]
  .map(([x, y], i) =>
    at(
      x!,
      y!,
      `<ellipse cx="0" cy="0" rx="34" ry="11" fill="#5fa86a" ${line(3.4)}/><path d="M0 0 L28 -5" ${line(2.4, '#3f7d4c')}/>${i % 2 ? '' : [-40, 40, 0].map((a) => turn(a, `<path d="M0 -2 q-10 -14 0 -28 q10 14 0 28z" fill="${down('#ffd9e4', '#f27f9c')}" ${line(2.8)}/>`)).join('')}`,
    ),
  )
  .join('');

/** [x of the foot, y of the foot, drawing, scale] */
export const buildings: [number, number, string, number][] = [
  [540, 1112, house({ width: 150, floors: 6, storey: 58, roof: '#2f6e62', taper: 14 }), 0.98],
  [842, 1080, platform(house({ width: 150, floors: 2, storey: 56, roof: '#c2452f' })), 0.92],
  [1446, 1052, farm, 1.06],
  [306, 1222, house({ width: 210, floors: 3, storey: 58, roof: '#a8392a', taper: 44 }), 1],
  [1086, 1246, house({ width: 164, floors: 2, storey: 58, roof: '#b8742a' }), 0.98],
  [1546, 1250, house({ width: 170, floors: 2, storey: 62, roof: '#6b4f9e' }), 1],
  [1342, 1400, arena, 0.86],
  [868, 1492, wishingPool, 1.06],
  [566, 1516, forge, 1.08],
  [1350, 1600, shopFront('#3f7d5c', '#e8644a'), 1],
  [280, 1664, noticeHall, 1.2],
  [1200, 1790, swordHall, 1.2],
  [878, 1892, shopFront('#3a6ea5', '#4fae8c'), 1.06],
];

export function drawCity(): string {
  const [w, h] = citySize;
  const next = dice('city');
  const ground = [
    `<path d="M0 960 Q420 880 840 930 T${w} 920 V${h} H0z" fill="${down('#b9c98a', '#c9c08a', '#d3b87e', '#c79f64')}"/>`,
    ...Array.from({ length: 46 }, () => {
      const y = 1010 + next() * 1140;
      return `<ellipse cx="${(next() * w).toFixed(0)}" cy="${y.toFixed(0)}" rx="${(60 + next() * 130).toFixed(0)}" ry="${(14 + next() * 26).toFixed(0)}" fill="${next() < 0.5 ? '#9dbb72' : '#ddc48d'}" opacity="${(0.2 + next() * 0.3).toFixed(2)}"/>`;
    }),
  ].join('');
  // All edges first, so that roads run into each other.
  const ways: [string, number][] = [
    ['M842 1086 Q850 1240 760 1330 Q640 1440 740 1600 Q850 1760 800 2200', 92],
    ['M300 1240 Q480 1360 690 1372 Q980 1330 1080 1270', 56],
    ['M760 1610 Q1000 1640 1340 1626', 56],
    ['M560 1530 Q620 1580 750 1610', 46],
    ['M270 1690 Q500 1760 800 1780', 56],
    ['M1080 1262 Q1180 1400 1340 1420 M1546 1262 Q1470 1350 1380 1400', 46],
    ['M810 1920 Q960 1930 1190 1810', 50],
  ];
  const roads = [
    ...ways.map(([d, width]) => `<path d="${d}" fill="none" ${line(width + 12, '#bd9a62')}/>`),
    ...ways.map(([d, width]) => `<path d="${d}" fill="none" ${line(width, '#ecdcb4')}/>`),
    ...ways.map(
      ([d, width]) =>
        `<path d="${d}" fill="none" stroke="#cdb385" stroke-width="${width * 0.6}" stroke-dasharray="3 30" opacity=".7"/>`,
    ),
  ].join('');
  const river = water(
    'M-20 1880 Q160 1850 300 1930 Q470 2030 640 2010 Q700 2080 660 2200 H-20z',
    '#4f9fc0',
    9,
    640,
    1900,
    260,
  );
  const trees: [number, string][] = [];
  const spots = [
    [60, 1180],
    [180, 1300],
    [430, 1190],
    [690, 1180],
    [1000, 1110],
    [1230, 1120],
    [1640, 1130],
    [40, 1560],
    [700, 1450],
    [1010, 1560],
    [1620, 1480],
    [1560, 1720],
    [420, 1820],
    [1430, 1900],
    [1580, 1960],
    [1060, 2010],
    [120, 1830],
    [700, 1980],
    [1240, 2080],
    [930, 2120],
    [1640, 1830],
    [440, 1650],
    [1130, 1500],
  ];
  spots.forEach(([x, y], i) => {
    trees.push([
      y!,
      at(
        x!,
        y!,
        i % 4 === 1
          ? tree(0.9 + next() * 0.3, '#f29ab0', i)
          : i % 4 === 3
            ? pine(0.9 + next() * 0.35, '#4f8a5c', i)
            : tree(0.85 + next() * 0.35, '#7fae54', i),
      ),
    ]);
  });
  trees.push(
    [1900, at(70, 1900, bamboo(1, 3))],
    [2060, at(760, 2060, rock(0.9, '#a39a90', 2))],
    [1760, at(1010, 1730, rock(0.6, '#a39a90', 4))],
  );
  const things: [number, string][] = [
    ...buildings.map(([x, y, body, scale]): [number, string] => [y, at(x, y, body, scale)]),
    ...trees,
    [2050, at(300, 2080, boat)],
  ];
  things.sort((a, b) => a[0] - b[0]);
  const lights = [
    [760, 1250],
    [900, 1330],
    [640, 1480],
    [830, 1700],
    [700, 1760],
  ]
    .map(([x, y]) =>
      at(
        x!,
        y!,
        `<path d="M0 0 V-84 H22" fill="none" ${line(10)}/><path d="M0 0 V-84 H22" fill="none" ${line(4.4, '#8e2f22')}/>${at(22, -76, lantern(0.72))}`,
      ),
    )
    .join('');
  return [
    `<rect width="${w}" height="${h}" fill="${down('#6fb3d8', '#a9d3dd', '#fbe6b6', '#f6cf94')}"/>`,
    sun(1180, 470, 76),
    clouds(w, 180, 420, 12, 21, '#ffffff', 0.72),
    mountains(w, 860, 470, '#8fb3b8', '#e6e2c4', 3),
    mist(w, 640, 260, '#fbeecb'),
    mountains(w, 930, 330, '#6f9f8c', '#d5dab0', 8),
    mist(w, 800, 190, '#f6ecc4'),
    mountains(w, 985, 170, '#83ab68', '#b9c98a', 12),
    at(842, 962, wall(1900, 76, '#c2b193', false)),
    [150, 640, 1060, 1530]
      .map((x) =>
        at(
          x,
          962,
          wall(92, 104, '#b5a387', false) +
            at(0, -100, house({ width: 74, floors: 1, storey: 34, roof: '#8e3a2c', steps: false })),
        ),
      )
      .join(''),
    ground,
    grass(w, 1000, 1150, 150, '#7f9a4c', 17),
    river,
    lilies,
    roads,
    shade(842, 1090, 230, 30, 0.14),
    things.map(([, body]) => body).join(''),
    lights,
    petals(w, 1000, 1100, 70, '#f7b3c4', 6),
    fade(0.5, `<rect width="${w}" height="260" fill="${down('#3f7fa8aa', '#3f7fa800')}"/>`),
    at(
      1230,
      560,
      fade(
        0.85,
        [0, 1, 2, 3, 4]
          .map((i) =>
            at(
              i * 42 - Math.abs(i - 2) * 10,
              Math.abs(i - 2) * 22,
              `<path d="M-14 -5 q7 -5 14 4 q7 -9 14 -4" fill="none" ${line(3.4, '#46606a')}/>`,
            ),
          )
          .join(''),
      ),
    ),
  ].join('');
}
