import {
  at,
  ball,
  circle,
  down,
  drawPlace,
  type Figures,
  fade,
  figure,
  fromTo,
  glow,
  goldDown,
  hoop,
  inside,
  type LightName,
  line,
  loop,
  type Pictures,
  type PlaceName,
  palettes,
  picture,
  range,
  spark,
  swell,
  tint,
  title,
  turn,
  twinkle,
  type Words,
} from '../../../../art/draw';

interface Pool {
  place: PlaceName;
  light: LightName;
  name: Words;
  /** From the middle to the edge. */
  water: readonly [string, string, string];
  /** Every other part of the rim. */
  stone: readonly [string, string];
}

/** By day in the garden, by night where the stars are nearer. */
const pools: Readonly<Record<number, Pool>> = {
  1: {
    place: 'garden',
    light: 'day',
    name: ['许愿池', 'Wishing Pool'],
    water: ['#d8fbff', '#6fd0e0', '#1f7f9c'],
    stone: ['#4fae8c', '#2f7a5e'],
  },
  2: {
    place: 'garden',
    light: 'spirit',
    name: ['高级许愿池', 'Pool of Stars'],
    water: ['#f2dcff', '#9a6fe0', '#3c2382'],
    stone: ['#8a5cc0', '#5a3496'],
  },
};

const SIZE = 660;
const MIDDLE = SIZE / 2;
const RIM = 318;
const WATER = 282;

const leaf = (x: number, y: number, size: number, turned: number, colour: string) =>
  at(
    x,
    y,
    turn(
      turned,
      `<path d="M0 0 L-20 -34 A40 40 0 1 0 20 -34z" fill="${down(tint(colour, 0.2), tint(colour, -0.2))}" ${line(4)}/><path d="M0 0 L-30 12 M0 0 L0 34 M0 0 L30 12 M0 0 L-34 -10 M0 0 L34 -10" ${line(2, tint(colour, -0.35))}/>`,
    ),
    size,
  );
const lotus = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    [-60, 60, -32, 32, 0]
      .map((angle) =>
        turn(angle, `<path d="M0 8 Q-16 -14 0 -40 Q16 -14 0 8z" fill="${down('#fff6fb', colour)}" ${line(3)}/>`),
      )
      .join('') + circle(0, 2, 6, '#ffd45a', line(2)),
    size,
  );

/** Stones in two colours between golden rims, and water with rings on it. */
function pool({ water: [light, middle, deep], stone }: Pool): string {
  const wedge = (i: number) => {
    const [from, to] = [i * 22.5 - 11.25, i * 22.5 + 11.25].map((angle) => ((angle - 90) * Math.PI) / 180);
    const point = (angle: number) => `${MIDDLE + RIM * Math.cos(angle)} ${MIDDLE + RIM * Math.sin(angle)}`;
    return `<path d="M${MIDDLE} ${MIDDLE} L${point(from!)} A${RIM} ${RIM} 0 0 1 ${point(to!)}z" fill="${stone[i % 2]}" ${line(3)}/>`;
  };
  const jewel = (i: number) =>
    turn(
      i * 45 + 22.5,
      circle(MIDDLE, MIDDLE - 300, 11, ball('#fff6e0', '#ff8a5a', '#b8321f'), line(3)),
      MIDDLE,
      MIDDLE,
    );
  const rings = [96, 160, 226].map((r) =>
    circle(MIDDLE, MIDDLE, r, 'none', `stroke="#ffffff" stroke-opacity=".28" stroke-width="5"`),
  );
  const between = (i: number, r: number) => {
    const angle = ((i * 45 + 22.5) * Math.PI) / 180;
    return [MIDDLE + r * Math.sin(angle), MIDDLE - r * Math.cos(angle)] as const;
  };
  return [
    circle(MIDDLE, MIDDLE + 8, RIM + 8, '#1a0d0655'),
    circle(MIDDLE, MIDDLE, RIM, goldDown, line(6)),
    range(16).map(wedge).join(''),
    circle(MIDDLE, MIDDLE, RIM, 'none', line(5)),
    circle(MIDDLE, MIDDLE, RIM - 5, 'none', `stroke="#f3cb66" stroke-width="5"`),
    range(8).map(jewel).join(''),
    circle(MIDDLE, MIDDLE, WATER, goldDown, line(5)),
    circle(MIDDLE, MIDDLE, WATER - 9, glow(light, middle, middle, deep), line(4)),
    rings.join(''),
    inside(
      `<circle cx="${MIDDLE}" cy="${MIDDLE}" r="${WATER - 11}"/>`,
      [0, 2, 5, 7]
        .map((i) => {
          const [x, y] = between(i, 250);
          return leaf(x, y, 0.72, i * 45 + 200, i % 2 ? '#5fae57' : '#3f9c6f');
        })
        .join('') + [1, 4].map((i) => lotus(...between(i, 244), 0.9, '#f08ab4')).join(''),
    ),
  ].join('');
}

/** A golden carp seen from above, its head up. It turns around 60,150. */
const carp = [
  `<path d="M60 172 Q30 186 22 216 Q48 208 60 194 Q72 208 98 216 Q90 186 60 172z" fill="${down('#ffb04a', '#fff0c8')}" ${line(4.4)}/>`,
  `<path d="M36 92 Q4 92 2 124 Q26 122 40 112z M84 92 Q116 92 118 124 Q94 122 80 112z" fill="${down('#ffcf6a', '#fff0c8')}" ${line(4)}/>`,
  `<path d="M60 6 Q92 30 88 84 Q84 146 60 184 Q36 146 32 84 Q28 30 60 6z" fill="${down('#ff8a3c', '#ffb84a', '#ffe08a')}" ${line(5)}/>`,
  `<path d="M60 44 Q76 58 72 84 Q66 96 60 98 Q54 96 48 84 Q44 58 60 44z M52 118 Q60 110 70 120 Q70 140 60 150 Q52 138 52 118z" fill="#fff8e8"/>`,
  fromTo(0, 3)
    .map((i) => `<path d="M44 ${88 + i * 20} q8 9 16 0 q8 9 16 0" fill="none" ${line(2.6, '#c8581f')} opacity=".7"/>`)
    .join(''),
  circle(43, 42, 7, '#ffffff', line(3)) +
    circle(77, 42, 7, '#ffffff', line(3)) +
    circle(42, 41, 3, '#2b1d1a') +
    circle(78, 41, 3, '#2b1d1a'),
  `<path d="M48 16 q-16 -2 -24 -14 M72 16 q16 -2 24 -14" fill="none" ${line(3.4)}/>`,
].join('');

const types = [1, 2];

export const pictures: Pictures = {
  ...Object.fromEntries(
    types.flatMap((type) => {
      const about = pools[type]!;
      return [
        [
          `xuyuan/image_bg_${type}.jpg`,
          picture(
            720,
            1575,
            (width, height) =>
              drawPlace(about.place, { width, height, light: about.light, seed: 8, horizon: 0.3 }) +
              fade(0.8, circle(360, 720, 520, glow('#fff6d0aa', '#fff6d033', '#fff6d000'))) +
              `<rect width="${width}" height="380" fill="${down('#1f0d08dd', '#1f0d0800')}"/>`,
          ),
        ],
        [`xuyuan/image_rewardBg_${type}.png`, picture(SIZE, SIZE, () => pool(about))],
        [`cn/xuyuan/image_title_${type}.png`, title(about.name)],
      ];
    }),
  ),
  'xuyuan/image_bubble.png': picture(124, 124, () =>
    [
      circle(62, 62, 57, glow('#ffffff18', '#ffffff55', '#e8fbffcc'), line(3.4, '#ffffff')),
      circle(62, 62, 60, 'none', line(2.4, '#2b4a5a')),
      `<path d="M22 48 Q30 22 56 18" fill="none" ${line(7, '#ffffff')} opacity=".95"/>`,
      circle(94, 92, 5, '#ffffff'),
    ].join(''),
  ),
  'xuyuan/carp.png': picture(120, 220, () => carp),
};

export const figures: Figures = {
  'xuyuan/water': () =>
    figure(
      { ring: hoop({ core: '#ffffff', body: '#e8fcff', edge: '#a8ecff' }, 150, 7), spark: spark(palettes.gold, 16) },
      { animation: loop(3600, swell('ring'), twinkle('spark', 7, 190)) },
    ),
};
