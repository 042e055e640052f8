// Five skies, each with its beast, and what stands in them.
import {
  at,
  choose,
  circle,
  dice,
  down,
  each,
  type Figures,
  fade,
  figure,
  flash,
  glow,
  glyph,
  goldDown,
  halo,
  hoop,
  line,
  once,
  type Pictures,
  picture,
  scatter,
  solid,
  spark,
  swell,
  tint,
} from '../../../../art/draw';

const looks = [1, 2, 3, 4, 5] as const;
const beasts = ['sea-dragon', 'tiger-head', 'eagle-emblem', 'turtle', 'dragon-head'];
const colours = ['#2f8fa8', '#7f8fc8', '#c8503c', '#3f8f6a', '#b8862f'];
const colourOf = (look: number) => colours[look - 1]!;
const beastOf = (look: number) => beasts[look - 1]!;

const WIDTH = 720;
const HEIGHT = 1120;

/** Mountains under a deep night, and the beast between the stars. */
function sky(look: number) {
  const colour = colourOf(look);
  const next = dice(`sky ${look}`);
  const stars = Array.from({ length: 130 }, () => {
    const size = 0.8 + next() ** 3 * 3.4;
    const tone = choose(['#ffffff', '#ffeec0', tint(colour, 0.7)], next());
    return circle(next() * WIDTH, next() * HEIGHT * 0.94, size, tone, `opacity="${(0.35 + next() * 0.6).toFixed(2)}"`);
  });
  const clouds = Array.from({ length: 7 }, () => {
    const [x, y, r] = [next() * WIDTH, HEIGHT * (0.3 + next() * 0.55), 120 + next() * 170];
    return `<ellipse cx="${x}" cy="${y}" rx="${r * 1.5}" ry="${r * 0.6}" fill="${glow(`${tint(colour, 0.12)}a0`, `${colour}00`)}"/>`;
  });
  const ridge = (base: number, high: number, fill: string) => {
    const points = Array.from({ length: 13 }, (_, i) => `${i * 60} ${base - next() * high}`);
    return `<path d="M0 ${HEIGHT} L${points.join(' L')} L${WIDTH} ${HEIGHT}z" fill="${fill}" stroke-linejoin="round"/>`;
  };
  return [
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="${down('#120a34', tint(colour, -0.62), tint(colour, -0.3))}"/>`,
    ...clouds,
    at(100, 500, fade(0.2, solid(beastOf(look), 520, tint(colour, 0.65)))),
    ...stars,
    ridge(1050, 80, tint(colour, -0.6)),
    ridge(1100, 60, tint(colour, -0.78)),
  ].join('');
}

const socket = (colour: string, isDestiny: boolean) => {
  const spikes = Array.from(
    { length: isDestiny ? 8 : 4 },
    (_, i) =>
      `<path d="M58 2 L66 24 H50z" transform="rotate(${(i * 360) / (isDestiny ? 8 : 4)} 58 58)" fill="${goldDown}" ${line(3)}/>`,
  );
  return [
    ...spikes,
    circle(58, 58, 46, goldDown, line(4)),
    circle(58, 58, 39, glow(tint(colour, 0.35), colour, tint(colour, -0.55)), line(3)),
  ].join('');
};

const emblem = (look: number) =>
  circle(40, 40, 37, goldDown, line(3.6)) +
  circle(40, 40, 30, glow(tint(colourOf(look), 0.3), colourOf(look), tint(colourOf(look), -0.5)), line(2.6)) +
  at(15, 15, glyph(beastOf(look), 50, { fill: down('#ffffff', '#ffe9a8'), width: 3 }));

export const pictures: Pictures = {
  ...each('wuhun/image_wuhunbg*.jpg', looks, (look) => picture(WIDTH, HEIGHT, () => sky(look))),
  ...each('wuhun/icon_wuhun*.png', looks, (look) => picture(80, 80, () => emblem(look))),
  ...each('wuhun/icon_bg*.png', looks, (look) => picture(116, 116, () => socket(colourOf(look), false))),
  ...each('wuhun/icon_max*.png', looks, () => picture(116, 116, () => socket('#b8402f', true))),
  'wuhun/line.png': picture(
    120,
    14,
    () => `<rect width="120" height="14" fill="${down('#ffd97000', '#fff4c8', '#ffd97000')}"/>`,
  ),
  'wuhun/line_bg.png': picture(120, 14, () =>
    [8, 32, 56, 80, 104].map((x) => circle(x + 4, 7, 4, '#dfe6ff', 'opacity=".85"')).join(''),
  ),
};

const light = (colour: string) => ({ core: '#ffffff', body: tint(colour, 0.4), edge: colour });

/** A star lights up, the whole sky does, a soul awakens, and is refined. */
export const figures: Figures = {
  whjihuo: () =>
    figure(
      { light: halo(light('#ffc53a'), 110), ring: hoop(light('#ffc53a'), 80), bit: spark(light('#ffc53a'), 20) },
      { animation: once(900, flash('light'), swell('ring'), scatter('bit', 10, 150)) },
    ),
  whjihuobg: () =>
    figure(
      Object.fromEntries(looks.map((look) => [`light${look}`, halo(light(colourOf(look)), 420)])),
      Object.fromEntries(looks.map((look) => [`animation${look}`, once(1100, flash(`light${look}`))])),
    ),
  whjihuo2: () =>
    figure(
      { light: halo(light('#ffd97a'), 400), ring: hoop(light('#ffd97a'), 240, 16), bit: spark(light('#ffffff'), 30) },
      { animation: once(1600, flash('light'), swell('ring'), scatter('bit', 18, 380)) },
    ),
  '10457': () =>
    figure(
      { light: halo(light('#ff9a4a'), 260), ring: hoop(light('#ffc53a'), 170, 14), bit: spark(light('#ffe07a'), 24) },
      { animation: once(1000, flash('light'), swell('ring'), scatter('bit', 14, 300)) },
    ),
};
