// The lake after sunset: nothing moves but light, until the rod bends. A cat knows it first.
import {
  at,
  ball,
  bridge,
  circle,
  clouds,
  crate,
  dice,
  down,
  type Figures,
  fade,
  figure,
  glow,
  go,
  halo,
  house,
  inside,
  lantern,
  line,
  loop,
  lotus,
  type Move,
  mist,
  mountains,
  once,
  type Pictures,
  palettes,
  picture,
  pine,
  range,
  rock,
  type Sounds,
  scatter,
  shake,
  slant,
  spark,
  still,
  sun,
  sway,
  swell,
  tree,
} from '../../../../art/draw';

const W = 720;
const H = 1575;
const SHORE = 560;
/** From the foot of the rod to its float on the water. */
const FLOAT = { x: -268, y: -66 };

const mirrored = (body: string, opacity: number) =>
  `<g transform="translate(0 ${2 * SHORE}) scale(1 -1)">${fade(opacity, body)}</g>`;

const ripples = () => {
  const next = dice('still water');
  return range(54)
    .map(() => {
      const share = next();
      const wide = 30 + share * 130;
      const [x, y] = [next() * (W + 80) - 40, SHORE + 20 + share ** 1.3 * 700];
      return `<path d="M${x.toFixed(0)} ${y.toFixed(0)} h${wide.toFixed(0)}" ${line(1.6 + share * 2.4, next() > 0.5 ? '#ffe6c0' : '#8a7ac0')} opacity="${(0.16 + next() * 0.26).toFixed(2)}"/>`;
    })
    .join('');
};

const stars = () => {
  const next = dice('first stars');
  return range(44)
    .map(() =>
      circle(
        Math.round(next() * W),
        Math.round(next() ** 1.6 * 330),
        1 + next() * 1.6,
        '#ffffff',
        `opacity="${(0.3 + next() * 0.6).toFixed(2)}"`,
      ),
    )
    .join('');
};

const reeds = (x: number, y: number, seed: number) => {
  const next = dice(`reeds ${seed}`);
  return range(13)
    .map(() => {
      const [from, high, lean] = [x + next() * 110 - 55, 90 + next() * 90, next() * 40 - 20];
      const head =
        next() > 0.5
          ? `<path d="M${from + lean} ${y - high} l${lean * 0.12} -30" ${line(13)}/><path d="M${from + lean} ${y - high} l${lean * 0.12} -30" ${line(7, '#8a5a3a')}/>`
          : '';
      return `<path d="M${from.toFixed(0)} ${y} Q${from.toFixed(0)} ${(y - high * 0.6).toFixed(0)} ${(from + lean).toFixed(0)} ${(y - high).toFixed(0)}" fill="none" ${line(7, '#2a4a54')}/><path d="M${from.toFixed(0)} ${y} Q${from.toFixed(0)} ${(y - high * 0.6).toFixed(0)} ${(from + lean).toFixed(0)} ${(y - high).toFixed(0)}" fill="none" ${line(3.4, '#5f8f7a')}/>${head}`;
    })
    .join('');
};

const pads = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    `${[
      [-52, 6, 40],
      [40, 14, 34],
      [-6, -14, 26],
    ]
      .map(
        ([cx, cy, r]) =>
          `<ellipse cx="${cx}" cy="${cy}" rx="${r}" ry="${r! * 0.34}" fill="${down('#6fb08a', '#2f6a68')}" ${line(3.4, '#1f4450')}/>`,
      )
      .join('')}${at(-50, 2, lotus(0.9))}`,
    size,
  );

/** What stands beyond the water, and once more upside down in it. */
const beyond = () =>
  [
    mountains(W, SHORE, 210, '#7a5aa0', '#f0a08a', 7),
    mountains(W, SHORE, 130, '#5a4a90', '#c87a9a', 15),
    at(150, SHORE, house({ width: 92, floors: 2, storey: 40, roof: '#7a3f5a', wall: '#ffdca0', taper: 20 }), 0.92),
    at(270, SHORE - 2, bridge(150), 0.7),
    ...[
      [40, 0.8, 3],
      [84, 0.6, 5],
      [214, 0.56, 8],
      [640, 0.86, 2],
      [690, 0.7, 9],
      [590, 0.56, 4],
    ].map(([x, size, seed]) => at(x!, SHORE + 2, pine(size!, '#4a4a84', seed!))),
    at(548, SHORE + 2, tree(0.56, '#d87a94', 6)),
  ].join('');

/** Planks over the water, with all that somebody needs who has time. */
const jetty = () => {
  const planks = range(9)
    .map((i) => `<path d="M${330 + i * 10} ${1136 + i * 34} H${W + 20}" ${line(3.4, '#5a3524')}/>`)
    .join('');
  return [
    ...[
      [360, 1160],
      [420, 1310],
      [640, 1150],
    ].map(([x, y]) => `<path d="M${x} ${y} v110" ${line(24)}/><path d="M${x} ${y} v110" ${line(14, '#7a4a30')}/>`),
    `<path d="M322 1118 H${W + 20} V${H} H470z" fill="${down('#c88a5c', '#8a5438', '#5a3426')}" ${line(5)}/>`,
    planks,
    at(694, 1126, crate, 0.66),
    at(694, 1074, lantern(0.9)),
    circle(694, 1064, 150, glow('#ffd98a77', '#ffb45a22', '#ffb45a00')),
    // A basket, a pot of tea
    at(
      662,
      1172,
      `<path d="M-46 -44 Q0 -104 46 -44" fill="none" ${line(9)}/><path d="M-46 -44 Q0 -104 46 -44" fill="none" ${line(4, '#d8a05c')}/><path d="M-50 -46 H50 L38 4 Q0 16 -38 4z" fill="${down('#e8b870', '#a8703c')}" ${line(4.6)}/>${range(
        4,
      )
        .map((i) => `<path d="M-46 ${-34 + i * 11} H46" ${line(3, '#8a5a30')} opacity=".7"/>`)
        .join('')}<ellipse cy="-46" rx="50" ry="12" fill="#5a3420" ${line(4)}/>`,
      0.78,
    ),
  ].join('');
};

function lake() {
  const water = `<rect y="${SHORE}" width="${W}" height="${H}"/>`;
  const sky = down('#3a2f72', '#7a4a94', '#d8708a', '#ffb07a', '#ffe0a0');
  return [
    `<rect width="${W}" height="${SHORE + 4}" fill="${sky}"/>`,
    stars(),
    sun(452, SHORE - 66, 46, '#fff0b8'),
    clouds(W, 180, 150, 6, 12, '#ffc0b0', 0.5),
    beyond(),
    `<g fill="${down('#ffc890', '#c8708c', '#6a4a94', '#33407c', '#23305c')}">${water}</g>`,
    inside(
      water,
      [
        mirrored(beyond(), 0.36),
        range(22)
          .map((i) => {
            const y = SHORE + 6 + i * 16;
            return `<ellipse cx="${452 + ((i * 37) % 26) - 13}" cy="${y}" rx="${54 + ((i * 29) % 40) - i}" ry="${3 + i * 0.16}" fill="#fff0b8" opacity="${(0.7 - i * 0.029).toFixed(2)}"/>`;
          })
          .join(''),
        ripples(),
      ].join(''),
    ),
    mist(W, SHORE - 40, 90, '#ffd8b8'),
    pads(112, 830, 0.8),
    pads(620, 760, 0.6),
    pads(76, 1080, 1.1),
    at(680, 900, rock(1, '#5a5488', 4)),
    reeds(44, 1330, 1),
    reeds(690, 930, 4),
    jetty(),
    reeds(160, 1500, 2),
    `<rect width="${W}" height="${H}" fill="${down('#2a1f6222', '#ffffff00', '#14103a55')}"/>`,
  ].join('');
}

// The rod

interface Rod {
  wood: string;
  trim: string;
  isFine?: boolean;
}

const TIP = { x: -196, y: -262 };
const BENT = { x: -214, y: -150 };
const rest = `<path d="M-6 8 L-2 -46 M-2 -44 L-16 -62 M-2 -44 L12 -60" fill="none" ${line(14)}/><path d="M-6 8 L-2 -46 M-2 -44 L-16 -62 M-2 -44 L12 -60" fill="none" ${line(7, '#a8743f')}/>`;
const wire = (from: { x: number; y: number }, sag: number) =>
  `<path d="M${from.x} ${from.y} Q${(from.x + FLOAT.x) / 2 - sag} ${(from.y + FLOAT.y) / 2 + sag} ${FLOAT.x} ${FLOAT.y}" fill="none" ${line(2.4, '#fffbe6')} opacity=".85"/>`;
const pole = (path: string, { wood, trim }: Rod) =>
  `<path d="${path}" fill="none" ${line(12)}/><path d="${path}" fill="none" ${line(6, wood)}/><path d="${path}" fill="none" stroke="${trim}" stroke-width="6" stroke-dasharray="5 34"/>`;
const handle = ({ trim }: Rod) =>
  `<path d="M52 22 L10 -38" ${line(19)}/><path d="M52 22 L10 -38" ${line(11, trim)}/>${circle(24, -8, 13, ball('#ffffff', '#c8d0dc', '#7a8498'), line(4))}${circle(24, -8, 4, '#5b3524')}`;
const straight = (rod: Rod) => wire(TIP, 22) + pole(`M44 10 Q-60 -130 ${TIP.x} ${TIP.y}`, rod) + handle(rod);
const bent = (rod: Rod) =>
  wire(BENT, 0) + pole(`M44 10 Q-40 -150 -120 -210 Q-186 -250 ${BENT.x} ${BENT.y}`, rod) + handle(rod);

const float = `<path d="M0 -34 V-12" ${line(6)}/><path d="M0 -34 V-12" ${line(2.6, '#fff6dc')}/><path d="M-11 0 Q-12 -16 0 -17 Q12 -16 11 0z" fill="#fffbe6" ${line(3.4)}/><path d="M-11 0 Q0 12 11 0z" fill="#d8432f" ${line(3.4)}/>`;
const ring = `<ellipse rx="44" ry="12" fill="none" ${line(4, '#ffffff')} opacity=".8"/>`;
const drop = `<path d="M0 -11 Q9 4 0 9 Q-9 4 0 -11z" fill="#d8f4ff" ${line(2.4, '#4f7fb4')}/>`;
const call = `<path d="M-11 -64 L11 -64 L6 -20 H-6z" fill="${down('#fff0a0', '#ff9a3a', '#e0452f')}" ${line(5)}/>${circle(0, -6, 8, '#e0452f', line(5))}`;
const leaping = `<path d="M-36 0 Q-14 -26 16 -15 Q30 -10 38 -2 L58 -20 L54 4 L60 22 L38 6 Q20 22 -8 18 Q-28 14 -36 0z" fill="${slant('#ffffff', '#a8d0f0', '#5f8fc8')}" ${line(4.4)}/>${circle(-20, -3, 5, '#ffffff', line(2.6))}${circle(-21, -3, 2, '#2b1d1a')}`;

// The cat, who sits at 0,0 and looks at the water

const fur = down('#ffb45a', '#e8843a');
const cat = {
  body: `<path d="M-26 0 Q-38 -42 -14 -62 Q16 -68 30 -34 Q42 -10 34 0z" fill="${fur}" ${line(5)}/><path d="M-24 0 Q-28 -26 -14 -36 Q-4 -18 -8 0z" fill="#fff6dc" ${line(3)}/><path d="M14 -54 q8 8 6 18 M24 -40 q6 8 4 16" fill="none" ${line(5, '#b85a24')}/>`,
  tail: `<path d="M0 0 Q34 6 40 -20 Q42 -40 26 -40" fill="none" ${line(19)}/><path d="M0 0 Q34 6 40 -20 Q42 -40 26 -40" fill="none" ${line(10, '#f0964a')}/>`,
  sleepy: headOf(`<path d="M-24 -16 q7 6 13 0 M-2 -16 q7 6 13 0" fill="none" ${line(4)}/>`),
  awake: headOf(
    [-17, 5]
      .map(
        (x) =>
          `${circle(x, -17, 9, '#fffbe0', line(3.4))}${circle(x - 2, -16, 4.6, '#2b1d1a')}${circle(x - 4, -19, 1.8, '#ffffff')}`,
      )
      .join(''),
  ),
};
function headOf(eyes: string) {
  return `<path d="M-38 -26 L-34 -58 L-14 -42z M8 -44 L28 -58 L28 -24z" fill="${fur}" ${line(5)}/><path d="M-42 -16 Q-40 -46 -6 -46 Q30 -46 30 -14 Q26 10 -8 10 Q-40 8 -42 -16z" fill="${fur}" ${line(5)}/><path d="M-18 -4 Q-8 -12 2 -4 Q0 8 -8 8 Q-18 8 -18 -4z" fill="#fff6dc"/>${eyes}<path d="M-12 -6 h8 l-4 5z" fill="#c8503a"/><path d="M-34 -4 l-16 -3 M-34 2 l-15 4 M18 -4 l16 -3 M18 2 l15 4" fill="none" ${line(2.4)}/>`;
}
const CAT = { x: 104, y: 34 };
const HEAD = { x: CAT.x - 12, y: CAT.y - 62 };

const bobbing = (part: string, far: number) =>
  go(
    part,
    [
      [0, { y: 0, r: -5 }],
      [0.5, { y: far, r: 5 }],
      [1, { y: 0, r: -5 }],
    ],
    FLOAT,
  );

const rig = (rod: Rod) => {
  const light: readonly Move[] = rod.isFine ? [still('light', { x: -70, y: -140 })] : [];
  const glints: readonly Move[] = rod.isFine
    ? range(4).map((i) =>
        go(
          'glint',
          [
            [0, { s: 0 }],
            [i * 0.2 + 0.02, { s: 0 }],
            [i * 0.2 + 0.1, { s: 1, r: 40 }, 'out'],
            [i * 0.2 + 0.2, { s: 0, r: 90 }],
            [1, { s: 0 }],
          ],
          { x: 10 - i * 58, y: -60 - i * 62 },
        ),
      )
    : [];
  return figure(
    {
      light: halo(palettes.gold, 150),
      ring,
      rest,
      straight: straight(rod),
      bent: bent(rod),
      float,
      drop,
      call,
      fish: leaping,
      tail: cat.tail,
      cat: cat.body,
      sleepy: cat.sleepy,
      awake: cat.awake,
      glint: spark(palettes.gold, 17),
    },
    {
      idle: loop(
        4200,
        ...light,
        swell('ring', FLOAT),
        still('rest'),
        sway('straight', 0.7),
        bobbing('float', 5),
        sway('tail', 12, { x: CAT.x + 26, y: CAT.y - 6 }),
        still('cat', CAT),
        sway('sleepy', 3, HEAD),
        ...glints,
      ),
      // It pulls: the float is gone, and the cat is awake.
      hold: loop(
        900,
        ...light,
        swell('ring', FLOAT),
        scatter('drop', 7, 74, FLOAT),
        still('rest'),
        shake('bent', 2.6),
        go(
          'call',
          [
            [0, { s: 0.8, y: 0 }],
            [0.3, { s: 1.16, y: -12 }, 'out'],
            [1, { s: 0.8, y: 0 }],
          ],
          { x: FLOAT.x, y: FLOAT.y - 74 },
        ),
        sway('tail', 26, { x: CAT.x + 26, y: CAT.y - 6 }),
        still('cat', CAT),
        go(
          'awake',
          [
            [0, { y: 0 }],
            [0.5, { y: -6 }],
            [1, { y: 0 }],
          ],
          HEAD,
        ),
        ...glints,
      ),
      // Out of the water, over the cat, into the basket
      fish: once(
        1000,
        ...light,
        swell('ring', FLOAT),
        scatter('drop', 12, 130, FLOAT),
        still('rest'),
        go('straight', [
          [0, { r: -9 }],
          [0.24, { r: 13 }, 'out'],
          [1, { r: 0 }],
        ]),
        sway('tail', 26, { x: CAT.x + 26, y: CAT.y - 6 }),
        go(
          'cat',
          [
            [0, { y: 0 }],
            [0.36, { y: -26 }, 'out'],
            [0.66, { y: 0 }, 'in'],
            [1, { y: 0 }],
          ],
          CAT,
        ),
        go(
          'awake',
          [
            [0, { y: 0, r: 0 }],
            [0.36, { y: -32, r: 22 }, 'out'],
            [0.66, { y: 0, r: 14 }, 'in'],
            [1, { y: 0, r: 0 }],
          ],
          HEAD,
        ),
        go(
          'fish',
          [
            [0, { x: 0, y: 0, r: 60, s: 0.5, a: 1 }],
            [0.3, { x: 110, y: -190, r: 20, s: 1 }, 'out'],
            [0.56, { x: 260, y: -196, r: -50, s: 1.1 }, 'line'],
            [0.92, { x: 460, y: 52, r: -130, s: 0.7, a: 1 }, 'in'],
            [1, { x: 460, y: 62, r: -130, s: 0.1, a: 0 }],
          ],
          FLOAT,
        ),
      ),
    },
  );
};

/** Fireflies, and rings where something has touched the water. */
const evening = () => {
  const next = dice('fireflies');
  return figure(
    { fly: circle(0, 0, 9, glow('#ffffff', '#fff08acc', '#ffc05a00')), ring },
    {
      animation: loop(
        12_000,
        ...range(12).map(() => {
          const [x, y, late] = [next() * W, 640 + next() * 560, next()];
          return go(
            'fly',
            range(9).map((n) => {
              const angle = (n / 8 + late) * 2 * Math.PI;
              return [n / 8, { x: Math.cos(angle) * 40, y: Math.sin(2 * angle) * 20, a: n % 2 ? 0.95 : 0.1 }] as const;
            }),
            { x, y },
          );
        }),
        ...range(5).map((i) =>
          go(
            'ring',
            [
              [0, { a: 0 }],
              [i * 0.19, { a: 0, s: 0.2 }, 'jump'],
              [i * 0.19 + 0.02, { a: 0.8, s: 0.3 }],
              [i * 0.19 + 0.16, { a: 0, s: 1.5 }, 'out'],
              [1, { a: 0 }],
            ],
            { x: 70 + next() * 420, y: 660 + next() * 340 },
          ),
        ),
      ),
    },
  );
};

export const pictures: Pictures = {
  'happyFish/lake.jpg': picture(W, H, lake),
};

export const figures: Figures = {
  'ui/10801': () => rig({ wood: '#c8905a', trim: '#c8402f' }),
  'ui/10802': () => rig({ wood: '#ffd76c', trim: '#3f9c7f', isFine: true }),
  'happyFish/evening': evening,
};

export const sounds: Sounds = {
  // Something pulls: the reel runs, a small bell at the tip rings
  'ui/bite': [
    1.1,
    (track) => {
      track.noise(0, 0.3, 0.5, 700, 2600, 0.05);
      for (let i = 0; i < 16; i++) track.noise(0.06 + i * 0.034, 0.016, 0.5, 3800, 2600, 0.1);
      for (let i = 0; i < 5; i++) track.bell(0.05 + i * 0.13, 1480 + (i % 2) * 190, 0.3, 0.4);
    },
    0.7,
  ],
  // Out of the water
  'ui/catch': [
    1.2,
    (track) => {
      track.noise(0, 0.5, 0.7, 2600, 500, 0.08);
      track.noise(0.1, 0.4, 0.3, 5200, 2200, 0.2);
      for (const [i, high] of [660, 880, 1320].entries()) track.bell(0.3 + i * 0.1, high, 0.26, 0.7);
    },
    0.7,
  ],
};
