// The guild's own ground: a terraced court in the light of an autumn evening, with a house for everything there is to do.
import {
  anvil,
  at,
  bamboo,
  barrel,
  censer,
  circle,
  cloth,
  clouds,
  crate,
  down,
  drum,
  each,
  type Figures,
  fade,
  figure,
  furnace,
  glow,
  go,
  goldDown,
  grass,
  house,
  lantern,
  line,
  loop,
  mist,
  mountains,
  type Pictures,
  petal,
  petals,
  picture,
  pine,
  pole,
  range,
  rise,
  rock,
  solid,
  stall,
  stoneLion,
  sun,
  sway,
  tent,
  tint,
  tree,
  turn,
  wall,
  weaponRack,
} from '../../../../art/draw';
import { GROUND, places, SKY } from './sizes';

const golden = '#eeb13c';
const maple = '#e0643a';

function drawSky(w: number, h: number): string {
  return [
    `<rect width="${w}" height="${h}" fill="${down('#5f7fb4', '#a99cc8', '#f2b3a4', '#ffd79a', '#fff0c8')}"/>`,
    sun(w * 0.62, h * 0.56, 62, '#fff0bc'),
    clouds(w, 60, h * 0.5, 8, 5, '#ffe6d2', 0.75),
    mountains(w, h - 40, 330, '#9d94bc', '#ffe0b8', 4),
    mist(w, h - 240, 160, '#ffe8c8'),
    mountains(w, h, 220, '#8a7f9f', '#f6cf9a', 9),
    mist(w, h - 130, 130, '#ffe2b4'),
  ].join('');
}

/** Paving that runs towards the hall. */
const flags = (x: number, y: number, wide: number, far: number) =>
  range(7)
    .map((i) => {
      const share = i / 7;
      const half = wide * (0.36 + 0.64 * share);
      return `<path d="M${x - half} ${y + far * share} H${x + half}" ${line(2.4, '#b08c58')} opacity=".6"/>`;
    })
    .join('');

const road = (path: string, width: number) =>
  `<path d="${path}" fill="none" ${line(width + 10, '#a37f4c')}/><path d="${path}" fill="none" ${line(width, '#ecd9ac')}/>`;

function drawGround(w: number, h: number): string {
  const behind = range(26).map((i) =>
    at(
      i * 60 - 10,
      190 + (i % 3) * 6,
      tree(0.78 + (i % 4) * 0.08, [golden, maple, '#c99a3a', '#9aa84a'][i % 4], i + 2),
    ),
  );
  return [
    behind.join(''),
    at(w / 2, 196, wall(w + 60, 70, '#cdb894', false)),
    `<rect y="190" width="${w}" height="${h - 190}" fill="${down('#d6c071', '#b9b463', '#9da557', '#7d8f4c')}"/>`,
    grass(w, 230, h - 260, 130, '#7f8a3f', 5),
    road(`M${w / 2} 420 V${h}`, 150),
    road(`M210 440 Q420 520 720 520 T1230 440`, 74),
    road(`M-20 740 Q340 650 720 700 T1460 730`, 84),
    flags(w / 2, 430, 72, 620),
    `<ellipse cx="${w / 2}" cy="706" rx="252" ry="78" fill="#a37f4c"/><ellipse cx="${w / 2}" cy="702" rx="246" ry="74" fill="${down('#f6e8c4', '#dcc08a')}"/><ellipse cx="${w / 2}" cy="702" rx="196" ry="56" fill="none" ${line(4, '#c49a58')}/><ellipse cx="${w / 2}" cy="702" rx="96" ry="27" fill="${down('#e0705a', '#b8402c')}" ${line(4, '#8e2f22')}/>`,
    at(70, 420, pine(1.1, '#4f7f55', 3)),
    at(1400, 470, pine(1.2, '#4f7f55', 8)),
    at(60, 930, tree(1.3, maple, 9)),
    at(470, 960, rock(0.9, '#a8997f', 3)),
    at(990, 950, bamboo(0.7, 4)),
    at(1390, 960, tree(1.35, golden, 2)),
    at(1090, 560, rock(0.6, '#a8997f', 6)),
    ...[560, 880].map((x) =>
      at(
        x,
        560,
        `<path d="M0 0 V-70" ${line(9)}/><path d="M0 0 V-70" ${line(4, '#b3402c')}/>${at(0, -66, lantern(0.7))}`,
      ),
    ),
    petals(w, 210, h - 240, 46, '#f2a93c', 7),
  ].join('');
}

const shade = (wide: number) =>
  `<ellipse cx="0" cy="4" rx="${wide}" ry="${wide * 0.13}" fill="#2b1d1a" opacity=".22"/>`;
const both = (far: number, y: number, thing: string) =>
  at(-far, y, thing) + at(far, y, `<g transform="scale(-1 1)">${thing}</g>`);

const mainHall = () =>
  [
    at(-168, -8, house({ width: 108, floors: 1, storey: 62, roof: '#a8392a', steps: false })),
    at(168, -8, house({ width: 108, floors: 1, storey: 62, roof: '#a8392a', steps: false })),
    house({ width: 260, floors: 3, storey: 68, roof: '#c2452f', taper: 62 }),
    both(64, -92, lantern(0.62)),
    both(70, 12, at(0, 0, stoneLion, 0.34)),
    both(232, 6, pole(150)),
  ].join('');

const pagoda = () =>
  [
    house({ width: 170, floors: 4, storey: 58, roof: '#3a6f9c', taper: 26 }),
    `<g opacity=".9">${circle(0, -392, 34, glow('#cdeeffee', '#7fc4ff66', '#7fc4ff00'))}</g>`,
    circle(0, -392, 11, '#eaf8ff', line(3)),
    both(92, 4, at(0, 0, censer, 0.32)),
  ].join('');

const workshop = () =>
  [
    at(96, -8, furnace, 0.44),
    house({ width: 190, floors: 1, storey: 72, roof: '#7d5a42' }),
    at(-118, 10, anvil, 0.42),
    at(122, 10, crate, 0.42),
    at(84, 16, barrel, 0.42),
  ].join('');

const shop = () =>
  [
    house({ width: 168, floors: 2, storey: 56, roof: '#3f8f6c', taper: 50 }),
    at(-88, 18, stall('jade'), 0.38),
    at(88, 18, stall('gold'), 0.38),
  ].join('');

const envelope = (x: number, y: number, lean: number) =>
  at(
    x,
    y,
    turn(
      lean,
      `<path d="M0 -12 V0" ${line(2.4, '#f3cb66')}/><rect x="-11" width="22" height="32" rx="3" fill="${down('#f2664c', '#b8281a')}" ${line(3)}/><path d="M-11 4 Q0 18 11 4" fill="none" ${line(2, '#f8c04a')}/>${circle(0, 14, 4.6, goldDown, line(1.8))}`,
    ),
  );
const envelopeTree = () =>
  [
    shade(110),
    `<path d="M-92 6 Q-92 -22 0 -24 Q92 -22 92 6 Q0 26 -92 6z" fill="${down('#f2e7d2', '#b7a488')}" ${line(4)}/>`,
    tree(1.9, '#f09a3e', 5),
    ...(
      [
        [-74, -160, -6],
        [-38, -112, 5],
        [0, -166, -3],
        [32, -110, 7],
        [66, -158, -5],
        [-20, -212, 4],
        [34, -212, 6],
      ] as const
    ).map(([x, y, lean]) => envelope(x, y, lean)),
  ].join('');

const warCamp = () =>
  [
    at(-70, -6, tent('#b8402c', 1.05)),
    at(64, 2, tent('#3f6f9c', 1.15)),
    at(-4, 14, drum, 0.5),
    at(128, 16, weaponRack, 0.44),
    at(-138, 8, pole(170)),
  ].join('');

/** A mouth in the rock with two eyes in the dark. */
const den = () =>
  [
    shade(170),
    `<path d="M-176 4 Q-186 -84 -118 -122 Q-92 -196 -16 -192 Q54 -216 96 -152 Q170 -132 178 4z" fill="${down('#a89a90', '#7a6c68', '#564a4c')}" ${line(5)}/>`,
    `<path d="M-118 -122 Q-84 -92 -96 -40 M96 -152 Q76 -110 110 -64 M-16 -192 Q-6 -168 -30 -150" fill="none" ${line(3, '#54474a')}/>`,
    `<path d="M-84 4 Q-92 -112 0 -122 Q92 -112 84 4z" fill="${down('#2a1626', '#120a16')}" ${line(5)}/>`,
    range(5)
      .map(
        (i) => `<path d="M${-60 + i * 27} ${-92 - Math.abs(2 - i) * -8} l10 30 l10 -30z" fill="#efe6d6" ${line(2.6)}/>`,
      )
      .join(''),
    both(
      28,
      -34,
      circle(0, 0, 22, glow('#ff7a3cbb', '#ff7a3c00')) +
        `<path d="M-13 2 Q0 -13 13 -3 Q2 9 -13 2z" fill="#ffc24a" ${line(2.4)}/>`,
    ),
    both(
      124,
      10,
      `<path d="M0 0 V-62" ${line(8)}/><path d="M0 0 V-62" ${line(3.6, '#8a5a34')}/>${circle(0, -70, 26, glow('#ffcf6acc', '#ff8a3c00'))}<path d="M-9 -60 Q-14 -82 0 -96 Q14 -82 9 -60z" fill="#ffb54a" ${line(3)}/>`,
    ),
  ].join('');

/** A round gate into another world. */
const gate = () =>
  [
    shade(140),
    `<path d="M-132 6 L-108 -30 H108 L132 6z" fill="${down('#efe4d4', '#a99a8a')}" ${line(4.6)}/>`,
    circle(0, -140, 116, down('#d8cbb8', '#8f8078'), line(5)),
    circle(0, -140, 86, glow('#f2fff4', '#8af0c4', '#2f9c86', '#124a58'), line(4.6)),
    range(3)
      .map((i) =>
        turn(i * 120, `<path d="M0 -140 q34 -34 12 -70" fill="none" ${line(7, '#eafff0')} opacity=".75"/>`, 0, -140),
      )
      .join(''),
    range(8)
      .map((i) => turn(i * 45, circle(0, -241, 8, '#7fe0b8', line(3)), 0, -140))
      .join(''),
    both(118, 6, at(0, 0, stoneLion, 0.34)),
  ].join('');

function built(name: keyof typeof places, size: number, draw: () => string) {
  const [width, height] = places[name].size;
  return picture(width, height, () => at(width / 2, height - 22, draw(), size));
}

const banners = {
  1: ['#c8402f', 'dragon-head'],
  2: ['#3f7fb5', 'tiger-head'],
  3: ['#3f9c7f', 'eagle-emblem'],
  4: ['#8a5cc0', 'wolf-head'],
  5: ['#d89a26', 'lotus'],
} as const;
/** What guilds choose from. */
function banner(id: keyof typeof banners) {
  const [colour, emblem] = banners[id];
  const edge = `fill="none" ${line(3, '#f3cb66')}`;
  return picture(
    120,
    140,
    () =>
      `<path d="M8 8 H112" ${line(12)}/><path d="M8 8 H112" ${line(6, '#e9b949')}/><path d="M16 12 H104 V108 L60 134 L16 108z" fill="${down(tint(colour, 0.2), colour, tint(colour, -0.3))}" ${line(4.6)}/><path d="M25 20 H95 V103 L60 123 L25 103z" ${edge}/>${at(29, 32, solid(emblem, 62, '#f3c24a'))}`,
  );
}

export const pictures: Pictures = {
  ...each('familyFlag/*.png', [1, 2, 3, 4, 5], banner),
  'familyLingdi/bg.jpg': picture(...SKY, drawSky),
  'familyLingdi/Bg.png': picture(...GROUND, drawGround),
  'familyLingdi/dating.png': built('btnHall', 1, mainHall),
  'familyLingdi/keji.png': built('btnTechnology', 0.92, pagoda),
  'familyLingdi/gongfang.png': built('btnWorkshop', 0.9, workshop),
  'familyLingdi/duihuan.png': built('btnExchange', 0.9, shop),
  'familyLingdi/hongbao.png': built('btnRedBag', 0.86, envelopeTree),
  'familyLingdi/gonghuizhan.png': built('btnBattle', 0.86, warCamp),
  'familyLingdi/fuben.png': built('btnEctype', 0.74, den),
  'familyLingdi/mijing.png': built('btnRelic', 1, gate),
  'familyLingdi/lock.png': picture(
    40,
    40,
    () =>
      `<path d="M12 18 V13 Q12 4 20 4 Q28 4 28 13 V18" fill="none" ${line(8)}/><path d="M12 18 V13 Q12 4 20 4 Q28 4 28 13 V18" fill="none" ${line(3.6, '#dfe6ec')}/><rect x="6" y="17" width="28" height="20" rx="4" fill="${goldDown}" ${line(3)}/>${circle(20, 26, 3.4, '#5b3524')}`,
  ),
};

const [width] = GROUND;

/** Comes in at one side and leaves at the other, at another time for each. */
const drift = (
  part: string,
  ms: number,
  count: number,
  spot: (i: number) => { y: number; size: number; far: number },
) =>
  range(count).flatMap((i) => {
    const { y, size, far } = spot(i);
    const from = ((i * 0.37) % 1) * width - far / 2;
    return go(
      part,
      [
        [0, { x: from, s: size, a: 0 }],
        [0.15, { a: 1 }],
        [0.85, { a: 1 }],
        [1, { x: from + far, a: 0 }, 'line'],
      ],
      { y },
    )(ms);
  });
const moving = (ms: number, part: string, body: string, ...how: [count: number, spot: Parameters<typeof drift>[3]]) =>
  figure({ [part]: body }, { animation: { ms, loop: true, pieces: drift(part, ms, ...how) } });

/** A cloth in the wind, fastened at its upper corner; -1 blows to the left. */
const wave = (part: string, side: 1 | -1, spot: { x: number; y: number }) =>
  go(
    part,
    range(9).map((i) => [i / 8, { k: (i % 2 ? 8 : -5) * side, sx: (i % 2 ? 0.92 : 1) * side }] as const),
    spot,
  );

const bird = `<path d="M-20 -5 Q-9 -17 0 0 Q9 -17 20 -5 Q9 -8 0 7 Q-9 -8 -20 -5z" fill="#5a4a6c"/>`;

export const figures: Figures = {
  'family/bg_cloud': () =>
    moving(60_000, 'cloud', fade(0.85, clouds(260, 0, 40, 1, 2, '#fff0e2')), 4, (i) => ({
      y: 90 + i * 74,
      size: 1,
      far: 400,
    })),
  'family/far1': () => moving(30_000, 'bird', bird, 7, (i) => ({ y: 300 + (i % 3) * 26, size: 0.8, far: 700 })),
  /** Trees, flags and smoke, all in the same wind. */
  'family/scene_tree': () =>
    figure(
      {
        golden: tree(1, golden, 6),
        maple: tree(1.05, maple, 4),
        yellow: cloth('#e9b949'),
        red: at(0, 0, cloth('#c8402f'), 0.86),
        puff: circle(0, 0, 26, glow('#ffffffb0', '#f4ece070', '#e8e0d400')),
      },
      {
        animation: loop(
          5200,
          sway('golden', 1.6, { x: 410, y: 820 }),
          sway('maple', -1.6, { x: 1030, y: 830 }),
          wave('yellow', 1, { x: 493, y: 662 }),
          wave('yellow', -1, { x: 947, y: 662 }),
          wave('red', 1, { x: 1171, y: 986 }),
          rise('puff', 6, 16, 150, { x: 266, y: 900 }),
        ),
      },
    ),
  'family/screen': () =>
    moving(16_000, 'leaf', petal('#f6a83a', 11), 22, (i) => ({
      y: 560 + ((i * 271) % 800),
      size: 0.7 + (i % 4) * 0.15,
      far: 460,
    })),
};
