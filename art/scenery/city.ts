// The city in layers that pass each other when the player drags it. The picture of the ground is whole by itself; the
// others lie over its sky and before its feet. All of them are measured in the ground's pixels.
import { circle } from '../kit/shapes';
import { at, blur, dice, down, fade, glow, line, mix, tint, turn } from '../svg';
import { drawLights, drawTown } from './cityGround';
import { clouds, house, mist, mountains, pine, tree } from './parts';

export const citySize = [1660, 2180] as const;
const [width, height] = citySize;

export type Sky = 'dawn' | 'day' | 'dusk' | 'night';
const skies: Record<Sky, { air: string[]; orb: string; x: number; y: number; cloud: string }> = {
  dawn: {
    air: ['#7aa6d8', '#b8c4e6', '#f7c9cf', '#ffe0b4', '#fff0cc'],
    orb: '#fff2cc',
    x: 690,
    y: 800,
    cloud: '#ffe6ea',
  },
  day: {
    air: ['#3f97d6', '#6fb9e4', '#a9dcec', '#dff2e6', '#fff4d2'],
    orb: '#fff8dc',
    x: 650,
    y: 664,
    cloud: '#ffffff',
  },
  dusk: {
    air: ['#4a4a94', '#9a5fa4', '#ee7f7c', '#ffb060', '#ffdc90'],
    orb: '#ffe7a0',
    x: 640,
    y: 800,
    cloud: '#ffc0a0',
  },
  night: {
    air: ['#0f1738', '#1d2a5e', '#34488a', '#5a6cae', '#8090c4'],
    orb: '#fff6d8',
    x: 640,
    y: 668,
    cloud: '#6c7cb8',
  },
};
export const skySize = [980, 1010] as const;

export function drawSky(name: Sky): string {
  const [w, h] = skySize;
  const { air, orb, x, y, cloud: tone } = skies[name];
  const next = dice(`sky ${name}`);
  const stars =
    name === 'night'
      ? Array.from({ length: 210 }, () =>
          circle(
            next() * w,
            next() * 860,
            0.8 + next() ** 3 * 2.6,
            '#fff8e0',
            `opacity="${(0.35 + next() * 0.65).toFixed(2)}"`,
          ),
        ).join('')
      : '';
  const rays =
    name === 'night'
      ? ''
      : fade(
          0.16,
          at(
            x,
            y,
            Array.from({ length: 16 }, (_, i) =>
              turn(i * 22.5 + 6, `<path d="M0 0 L900 -44 V44z" fill="${glow('#ffffff', '#ffffff00')}"/>`),
            ).join(''),
          ),
        );
  const veils = Array.from({ length: 9 }, () => {
    const [a, b] = [next() * w, 140 + next() * 640];
    return `<ellipse cx="${a}" cy="${b}" rx="${150 + next() * 240}" ry="${10 + next() * 20}" fill="${tone}" opacity="${0.18 + next() * 0.2}"/>`;
  });
  const moon =
    name === 'night'
      ? `${circle(x - 14, y - 12, 9, '#e6d9b0')}${circle(x + 16, y + 10, 13, '#e6d9b0')}${circle(x + 10, y - 22, 6, '#e6d9b0')}`
      : '';
  return [
    `<rect width="${w}" height="${h}" fill="${down(...air)}"/>`,
    stars,
    rays,
    `<g ${blur(9)}>${veils.join('')}</g>`,
    circle(x, y, 240, glow(`${orb}c0`, `${orb}48`, `${orb}00`)),
    circle(x, y, 54, orb),
    moon,
    clouds(w, 120, 560, 9, name.length + 3, tone, name === 'night' ? 0.35 : 0.8),
  ].join('');
}

export const farHillsSize = [1080, 500] as const;
/** Peaks in the haze, with a temple on one of them. */
export function drawFarHills(): string {
  const [w, h] = farHillsSize;
  const temple = house({ width: 60, floors: 3, storey: 30, roof: '#7fa0b4', wall: '#dfe9ea', steps: false, taper: 14 });
  return [
    mountains(w, h - 20, 400, '#9dbfd0', '#eef2e2', 3),
    fade(0.75, at(322, 214, temple, 0.5)),
    mist(w, h - 300, 200, '#fff8e4'),
    mountains(w, h + 20, 270, '#84b0b4', '#f0f0d4', 11),
    waterfall(708, 300, 120),
    mist(w, h - 150, 150, '#fff6dc'),
  ].join('');
}
const waterfall = (x: number, y: number, length: number) =>
  `<path d="M${x - 6} ${y} q-4 ${length / 2} -10 ${length} h30 q-8 -${length / 2} -8 -${length}z" fill="${down('#ffffff', '#e4f6fa')}" opacity=".92"/><path d="M${x - 2} ${y + 10} v${length - 24} M${x + 3} ${y + 24} v${length - 40}" ${line(1.8, '#a4d4e2')}/><ellipse cx="${x + 2}" cy="${y + length}" rx="36" ry="12" fill="#ffffff" opacity=".8" ${blur(4)}/>`;

export const hillsSize = [1250, 420] as const;
/** Wooded hills right behind the wall. */
export function drawHills(): string {
  const [w, h] = hillsSize;
  const next = dice('woods');
  const wood = Array.from({ length: 150 }, () => {
    const x = next() * w;
    const y = h - 120 + Math.sin(x / 130) * 22 + next() * 110;
    const colour = mix('#6fa868', '#a8c878', next());
    return [y, x, colour, 0.5 + next() * 0.4] as const;
  })
    .sort(([a], [b]) => a - b)
    .map(([y, x, colour, size]) =>
      at(
        x,
        y,
        `<path d="M-30 0 Q-40 -26 -20 -34 Q-16 -58 4 -54 Q26 -56 28 -32 Q44 -22 32 0z" fill="${down(tint(colour, 0.28), colour, tint(colour, -0.16))}" stroke="${tint(colour, -0.36)}" stroke-width="2.4"/>`,
        size,
      ),
    );
  const pavilion = (x: number, y: number, size: number, floors: number) =>
    at(x, y, house({ width: 84, floors, storey: 38, roof: '#b0685a', wall: '#f8ecd4', steps: false, taper: 18 }), size);
  return [
    mountains(w, h + 10, 340, '#7fb088', '#dfe6b4', 8),
    pavilion(262, 214, 0.56, 3),
    pavilion(930, 236, 0.6, 2),
    mist(w, h - 210, 130, '#fff6d8'),
    wood.join(''),
  ].join('');
}

export const frontSize = [1830, 440] as const;
/** Treetops and eaves right before the eye, a little out of focus. They go on below the ground, for tall screens. */
export function drawFront(): string {
  const [w, h] = frontSize;
  const base = 340;
  const next = dice('front');
  const bushes = Array.from({ length: 46 }, (_, i) => {
    const x = (i / 45) * w;
    const y = base + 16 + next() * 26;
    return at(
      x,
      y,
      `<path d="M-60 90 Q-84 6 -34 -6 Q-20 -48 14 -34 Q54 -40 50 -4 Q88 14 62 90z" fill="${down('#5f9450', '#3f6f40', '#2c5334')}" ${line(4, '#1f3a26')}/>`,
      0.8 + next() * 0.4,
    );
  });
  const crowns = [
    at(60, base + 40, tree(2.5, '#f48fae', 4)),
    at(560, base + 90, tree(1.9, '#6ea04c', 7)),
    at(1180, base + 110, pine(2, '#3f7d55', 2)),
    at(1390, base + 120, tree(2, '#f7a0b8', 8)),
    at(1770, base + 50, tree(2.6, '#6ea04c', 5)),
  ];
  return `<rect y="${base + 40}" width="${w}" height="${h - base}" fill="#2c5334"/><g ${blur(1.6)}>${crowns.join('')}${bushes.join('')}</g><rect width="${w}" height="${h}" fill="${down('#2a180c00', '#2a180c00', '#2a180c00', '#2a180c66')}" opacity="0"/>`;
}

/** What of the town rises above its wall, down to the meadow: it stands before the hills. */
export const skyline = { y: 520, height: 500 } as const;
const LOWEST_FOOT = 1400;
export const drawSkyline = () => at(0, -skyline.y, drawTown(width, height, LOWEST_FOOT));

/** Half as large as the ground: light has no sharp edges. */
export const drawLamps = () => at(0, 0, drawLights(), 0.5);

export function drawCity(): string {
  return [
    `<g transform="scale(${width / skySize[0]} 1)">${drawSky('day')}</g>`,
    at(0, 470, drawFarHills(), `${width / farHillsSize[0]} 1`),
    at(0, 570, drawHills(), `${width / hillsSize[0]} 1`),
    drawTown(width, height),
  ].join('');
}
