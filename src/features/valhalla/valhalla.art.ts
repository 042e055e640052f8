// The hall of heroes: a golden statue between censers, a crystal that rings, six seals around their master, and shelves.
import {
  at,
  breathe,
  censer,
  circle,
  cloud,
  dais,
  down,
  drawPlace,
  edge,
  type Figures,
  fade,
  figure,
  flash,
  glow,
  go,
  goldDown,
  halo,
  hanging,
  hoop,
  icons,
  line,
  loop,
  once,
  type Pictures,
  palettes,
  picture,
  range,
  rect,
  rim,
  rise,
  scatter,
  solid,
  spark,
  star,
  swell,
  things,
  tint,
  title,
  turn,
  twinkle,
} from '../../../art/draw';

const gold = '#f3cb66';

/** By the camps' names: colour and sign. */
const seals = {
  wu: ['#d2603a', 'fire'],
  shu: ['#4f9a5f', 'flower'],
  wei: ['#4a78c4', 'water'],
  qun: ['#3f94a8', 'wind'],
  mo: ['#8a54c4', 'skull'],
  xian: ['#d09a2c', 'sun'],
} as const;
type Seal = keyof typeof seals;

const SEAL = 130;
/** Eight petals of metal around a jewel with the sign of the camp. */
function seal(name: Seal): string {
  const [colour, sign] = seals[name];
  const middle = SEAL / 2;
  const petal = (angle: number) =>
    turn(
      angle,
      `<path d="M${middle} 4 Q${middle + 22} 20 ${middle} 44 Q${middle - 22} 20 ${middle} 4z" fill="${goldDown}" ${line(3.4)}/>`,
      middle,
      middle,
    );
  return [
    circle(middle, middle, 64, glow(`${tint(colour, 0.4)}aa`, `${colour}55`, `${colour}00`)),
    ...range(8).map((i) => petal(i * 45)),
    circle(middle, middle, 43, goldDown, line(4)),
    circle(middle, middle, 35, glow(tint(colour, 0.55), colour, tint(colour, -0.45)), line(2.6, '#5d360d')),
    at(middle - 24, middle - 24, solid(icons[sign], 48, '#fff6dc')),
  ].join('');
}

const RING = 620;
/** Trigrams between two circles: it turns slowly. */
function ring(): string {
  const middle = RING / 2;
  const trigram = (i: number) =>
    turn(
      i * 45 + 22,
      range(3)
        .map((row) => {
          const y = 20 + row * 13;
          const isWhole = ((i >> row) & 1) === 1;
          const bar = isWhole ? `M${middle - 25} ${y} h50` : `M${middle - 25} ${y} h20 M${middle + 5} ${y} h20`;
          return `<path d="${bar}" ${line(7, gold)} opacity=".85"/>`;
        })
        .join(''),
      middle,
      middle,
    );
  return [
    circle(middle, middle, 300, 'none', line(5, gold)),
    circle(middle, middle, 240, 'none', line(3, gold)),
    circle(middle, middle, 150, 'none', line(2, gold)),
    ...range(8).map(trigram),
    fade(0.5, `<path d="${star(middle, middle, 240, 150, 6)}" fill="none" ${line(2.4, gold)}/>`),
  ].join('');
}

/** Warm at the altar, dark in the corners. */
const vault = (width: number, height: number, colour: string) =>
  [
    `<rect width="${width}" height="${height}" fill="${glow(`${colour}00`, `${colour}22`, `${colour}aa`)}"/>`,
    `<rect width="${width}" height="360" fill="${down('#1a0b08e6', '#1a0b0877', '#1a0b0800')}"/>`,
  ].join('');

export const pictures: Pictures = {
  'valhalla/img_shenxiang.jpg': picture(720, 1575, (width, height) =>
    [
      drawPlace('hall', { width, height, light: 'night', horizon: 0.5, seed: 12, tone: 'red' }),
      circle(360, 560, 460, glow('#ffd98acc', '#f0a04c66', '#f0a04c00')),
      at(92, 330, hanging('gold', 96, 250)),
      at(628, 330, hanging('gold', 96, 250)),
      vault(width, height, '#1a0b08'),
    ].join(''),
  ),
  'valhalla/img_zqg.jpg': picture(720, 1575, (width, height) =>
    [
      drawPlace('treasure', { width, height, light: 'night', horizon: 0.2, seed: 4 }),
      circle(360, 300, 420, glow('#7fe0c899', '#3f9c7f44', '#3f9c7f00')),
      vault(width, height, '#0b1a18'),
    ].join(''),
  ),
  'valhalla/pedestal.png': picture(480, 170, () =>
    [
      at(240, 96, dais('red'), 1.12),
      rect(140, 50, 200, 64, 8, goldDown, line(4.6)),
      rect(154, 62, 172, 40, 5, down('#a8301f', '#6b1d12'), line(3, '#5d360d')),
    ].join(''),
  ),
  'valhalla/crystal.png': picture(160, 160, () =>
    [
      circle(80, 80, 78, glow('#bff4ffcc', '#5fc8e855', '#5fc8e800')),
      at(14, 12, things.crystals('#5fb8e8', gold), 1.32),
    ].join(''),
  ),
  'valhalla/stand.png': picture(112, 48, () =>
    [
      `<ellipse cx="56" cy="26" rx="52" ry="18" fill="${down('#8a7f86', '#4c444c')}" ${line(4)}/>`,
      `<ellipse cx="56" cy="19" rx="42" ry="13" fill="${down('#ffe9a8', '#d09a2c')}" ${line(3)}/>`,
      `<ellipse cx="56" cy="19" rx="30" ry="8" fill="#fff6d0" opacity=".6"/>`,
    ].join(''),
  ),
  'valhalla/ring.png': picture(RING, RING, ring),
  'valhalla/master.png': picture(140, 140, () =>
    [
      circle(70, 70, 66, goldDown, line(4.6)),
      circle(70, 70, 55, glow('#c8503c', '#8b2113', '#4c100a'), line(3, '#5d360d')),
      fade(0.35, at(30, 30, solid('dragon-head', 80, gold))),
    ].join(''),
  ),
  ...Object.fromEntries(
    (Object.keys(seals) as Seal[]).map((name) => [`valhalla/img_${name}.png`, picture(SEAL, SEAL, () => seal(name))]),
  ),
  'valhalla/shelf.png': picture(220, 238, (width, height) =>
    [
      rect(6, 4, width - 12, height - 34, 12, down('#2c1a14', '#5b3a28', '#7d5238'), line(3.4)),
      circle(width / 2, 84, 92, glow('#ffe9a866', '#ffe9a800')),
      edge(12, 10, width - 24, height - 46, 8, '#a8743c', 2),
      rect(-4, height - 34, width + 8, 20, 3, down('#a8693a', '#6b4026'), line(3.4)),
      `<path d="M2 ${height - 29} H${width - 2}" ${line(2.4, gold)} opacity=".8"/>`,
      rim(70, height - 30, 80, 12, 4, 2),
    ].join(''),
  ),
  'cn/valhalla/found.png': title(['获得奇物', 'New curio'], 420, 110),
};

const smoke = `<g opacity=".5">${cloud('#fff3dc', 'none')}</g>`;

export const figures: Figures = {
  // A star for a curio
  '7000026': () =>
    figure(
      { light: halo(palettes.gold, 130), ring: hoop(palettes.gold, 90), glint: spark(palettes.gold, 18) },
      { animation: once(900, flash('light'), swell('ring'), scatter('glint', 12, 170)) },
    ),
  // Light around a curio that was found
  '7000027': () =>
    figure(
      { light: halo(palettes.gold, 190), ring: hoop(palettes.gold, 128, 7), glint: spark(palettes.gold, 15) },
      { animation: loop(3600, breathe('light'), breathe('ring'), twinkle('glint', 8, 150)) },
    ),
  // Two censers whose smoke rises beside the statue, and sparks in its light
  'valhalla/incense': () =>
    figure(
      { censer, smoke, light: halo(palettes.gold, 120), glint: spark(palettes.gold, 12) },
      {
        idle: loop(
          5200,
          ...[-250, 250].flatMap((x) => [
            go('censer', [[0, { s: 1 }]], { x, y: 20 }),
            ...range(3).map((i) =>
              go(
                'smoke',
                [
                  [0, { y: 0, s: 0.1, a: 0 }],
                  [i / 3, { y: 0, s: 0.1, a: 0 }],
                  [i / 3 + 0.08, { y: -20, s: 0.2, a: 0.9 }],
                  [Math.min(i / 3 + 0.33, 1), { y: -230, x: x > 0 ? -30 : 30, s: 0.7, a: 0 }],
                ],
                { x, y: -110 },
              ),
            ),
          ]),
          rise('glint', 9, 190, 380, { y: -60 }),
        ),
      },
    ),
};
