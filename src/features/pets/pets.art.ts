// The island of the immortal beasts, high above the clouds, and the light in which they wake.
import {
  at,
  circle,
  cloud,
  column,
  dice,
  down,
  during,
  each,
  type Figures,
  fade,
  figure,
  flash,
  glow,
  glyph,
  halo,
  hoop,
  house,
  lantern,
  line,
  lotus,
  once,
  type Pictures,
  palettes,
  petal,
  picture,
  pine,
  range,
  rays,
  rise,
  scatter,
  spark,
  spin,
  swell,
  tint,
  tree,
} from '../../../art/draw';

const [WIDTH, HEIGHT] = [720, 1000];
/** The middle of the altar on which they stand. */
const FLOOR = 872;
const GRASS = '#7fc07a';
const STONE = '#7c8aa6';

const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;

/** A piece of land that floats, 240 wide, with what stands on it; its top is at 0,0. */
const isle = (size: number, falls: number, x: number, y: number, things: string) =>
  at(
    x,
    y,
    [
      `<path d="M-120 0 Q-96 60 -52 84 Q-34 130 -8 160 Q14 120 40 96 Q92 70 120 0z" fill="${down(STONE, tint(STONE, -0.35))}" ${line(4)}/>`,
      `<path d="M-70 30 L-56 70 M-20 34 L-14 110 M34 30 L30 84 M78 24 L66 52" fill="none" ${line(3, tint(STONE, -0.45))} opacity=".7"/>`,
      `<path d="M${falls - 9} 4 V300 H${falls + 9} V4z" fill="${down('#ffffff', '#d8f6ffcc', '#d8f6ff00')}"/>`,
      `<path d="M-126 2 Q-118 -18 0 -18 Q118 -18 126 2 Q104 20 70 10 Q40 24 6 12 Q-30 26 -62 10 Q-104 20 -126 2z" fill="${down(tint(GRASS, 0.25), GRASS, tint(GRASS, -0.2))}" ${line(4)}/>`,
      things,
    ].join(''),
    size,
  );

/** Two rings of jade with the eight signs, over a lotus of stone. */
function altar(): string {
  const petals = range(13).map((i) => {
    const angle = ((i + 0.5) / 13) * Math.PI;
    const [x, y] = [360 + Math.cos(angle) * 262, FLOOR + 24 + Math.sin(angle) * 66];
    return `<path d="M${(x - 30).toFixed(1)} ${y.toFixed(1)} q30 44 60 0 q-30 -16 -60 0z" fill="${down('#fff4f6', '#f0a8bc')}" ${line(3.6)}/>`;
  });
  const signs = range(8).map((i) => {
    const angle = (i / 8) * 2 * Math.PI + 0.4;
    const [x, y] = [360 + Math.cos(angle) * 194, FLOOR + Math.sin(angle) * 47];
    return `<path d="M${(x - 15).toFixed(1)} ${(y - 5).toFixed(1)} h30 M${(x - 15).toFixed(1)} ${y.toFixed(1)} h11 m8 0 h11 M${(x - 15).toFixed(1)} ${(y + 5).toFixed(1)} h30" ${line(2.6, '#fff2b8')}/>`;
  });
  return [
    ellipse(360, FLOOR + 70, 320, 70, '#16323c', 'opacity=".4"'),
    petals.join(''),
    `<path d="M98 ${FLOOR + 4} V${FLOOR + 26} A262 64 0 0 0 622 ${FLOOR + 26} V${FLOOR + 4}z" fill="${down('#5fb8a0', '#2f7a72')}" ${line(4.6)}/>`,
    ellipse(360, FLOOR + 4, 262, 64, down('#d8fff0', '#8fdcc4'), line(4.6)),
    ellipse(360, FLOOR + 2, 226, 54, down('#4fa894', '#7fd0b8'), line(3)),
    signs.join(''),
    ellipse(360, FLOOR, 164, 38, down('#e8fff6', '#a8e8d4'), line(3.4)),
    ellipse(360, FLOOR, 150, 33, 'none', 'stroke="#f3cb66" stroke-width="4"'),
    ellipse(360, FLOOR, 120, 26, glow('#ffffffcc', '#fff2b866', '#fff2b800')),
  ].join('');
}

const bank = (y: number, size: number, colour: string, seed: number, opacity = 1) => {
  const next = dice(seed);
  return fade(
    opacity,
    range(7)
      .map((i) => at(i * 118 - 90 + next() * 30, y + next() * 24, cloud(colour, tint(colour, -0.12), 1.6), size))
      .join(''),
  );
};

/** The higher the picture, the deeper the sea of clouds below the altar. */
function sanctuary(_width: number, height: number): string {
  const next = dice(8);
  const stars = range(46).map(() =>
    circle(next() * WIDTH, next() * 460, 0.9 + next() * 2, '#fffbe6', `opacity="${(0.35 + next() * 0.6).toFixed(2)}"`),
  );
  return [
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="${down('#1d2c5c', '#3d5f9c', '#7fb4cc', '#ffdcc0', '#ffe9d0')}"/>`,
    `<rect y="${HEIGHT - 4}" width="${WIDTH}" height="${height}" fill="${down('#ffe9d0', '#a9c8de', '#5f86b8')}"/>`,
    stars.join(''),
    circle(360, 520, 380, glow('#fff8dccc', '#ffe8b866', '#ffe8b800')),
    circle(360, 520, 196, glow('#fffdf2', '#fff2cc', '#ffe2a4'), line(3, '#ffedbc')),
    fade(0.35, circle(300, 470, 34, '#f0cf94') + circle(420, 560, 46, '#f0cf94') + circle(396, 440, 20, '#f0cf94')),
    bank(600, 1.5, '#ffffff', 3, 0.7),
    isle(0.72, 46, 128, 512, at(-30, -12, house({ width: 74, floors: 3, storey: 34, roof: '#c8503c', taper: 12 }), 1)),
    isle(0.6, -40, 618, 446, at(0, -12, tree(1.05, '#f2a0b8', 4)) + at(60, -8, pine(0.6, '#4f9a7c', 2))),
    isle(0.92, -62, 640, 690, at(26, -10, pine(1.15, '#4f9a7c', 5)) + at(-50, -8, lotus(0.6))),
    isle(0.86, 56, 66, 742, at(-8, -10, tree(1.25, '#f2a0b8', 7)) + at(66, -12, lantern(0.8))),
    bank(806, 2, '#ffffff', 5),
    bank(866, 2.3, '#eef6fb', 9),
    altar(),
    range(Math.ceil((height - 930) / 90))
      .map((i) => bank(946 + i * 90, 2.4 + i * 0.2, i % 2 ? '#e6f0f8' : '#ffffff', 12 + i))
      .join(''),
    // Names and cells stand above.
    `<rect width="${WIDTH}" height="340" fill="${down('#10183cdd', '#10183c88', '#10183c00')}"/>`,
  ].join('');
}

const passives = {
  1: ['paw', '#5fc79b'],
  2: ['beams-aura', '#5a9ff0'],
  3: ['claws', '#f0785a'],
  4: ['angel-wings', '#f0b840'],
} as const;

/** A pearl with a sign in it. */
const passive = ([sign, colour]: readonly [string, string]) =>
  [
    circle(42, 42, 39, '#f3cb66', line(4)),
    circle(42, 42, 32, glow(tint(colour, 0.55), colour, tint(colour, -0.45)), line(3)),
    at(20, 20, glyph(sign, 44, { outline: tint(colour, -0.65) })),
    `<path d="M20 30 Q26 16 42 14" fill="none" ${line(4, '#fff')} opacity=".7"/>`,
  ].join('');

/** Light gathers under the beast, breaks out when it opens its eyes, and rains down as petals. */
const waking = () => {
  const { heal, gold } = palettes;
  const above = { y: -150 };
  return figure(
    {
      beam: column(gold, 150, 760),
      ring: hoop(heal, 190, 18, 0.3),
      seal: hoop(gold, 150, 12, 0.3),
      glow: halo(gold, 330),
      rays: rays(gold, 460, 16),
      star: spark(gold, 240, 8),
      bit: spark(heal, 26),
      petal: petal('#ffa8c4', 17),
    },
    {
      animation: once(
        1900,
        during(0, 520, swell('seal')),
        during(160, 700, swell('ring')),
        during(0, 900, rise('bit', 18, 190, 420)),
        during(340, 1250, swell('beam')),
        during(560, 1500, swell('glow', above), flash('rays', above)),
        during(600, 1100, flash('star', above)),
        during(640, 1240, swell('ring')),
        during(640, 1500, scatter('bit', 16, 420, above)),
        during(700, 1900, scatter('petal', 18, 360, above), spin('seal', 0.25)),
      ),
    },
    0.5,
  );
};

export const figures: Figures = { jihuolingshou: waking };

export const pictures: Pictures = {
  'moshou/lingshou_bg.jpg': picture(WIDTH, HEIGHT, sanctuary),
  'moshou/egg_bg.jpg': picture(WIDTH, 1575, sanctuary),
  ...each('moshou/ls_icon_jineng*.png', [1, 2, 3, 4], (n) =>
    picture(84, 84, () => passive(passives[Number(n) as keyof typeof passives])),
  ),
};
