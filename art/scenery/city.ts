// The city in layers that pass each other when the player drags it. The others lie over the upper part of the ground and
// before its feet. All of them are measured in the ground's pixels.
import { circle } from '../kit/shapes';
import { at, blur, dice, down, fade, glow, line, mix, tint, turn } from '../svg';
import { citySize, drawGlow, drawTown, drawWindows } from './cityGround';
import { clouds, house, mist, mountains, pine, tree } from './parts';

export { citySize, drawGlow, drawWindows };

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

/** One peak of its own, with its top at a place. */
const peak = (x: number, y: number, wide: number, high: number, colour: string, haze: string) =>
  `<path d="M${x - wide} ${y + high} C${x - wide * 0.5} ${y + high * 0.6} ${x - wide * 0.36} ${y} ${x - wide * 0.1} ${y} H${x + wide * 0.12} C${x + wide * 0.4} ${y} ${x + wide * 0.46} ${y + high * 0.55} ${x + wide} ${y + high}z" fill="${down(tint(colour, 0.08), colour, mix(colour, haze, 0.6), haze)}" stroke="${tint(colour, -0.2)}" stroke-opacity=".4" stroke-width="3"/><path d="M${x + wide * 0.12} ${y} C${x + wide * 0.4} ${y} ${x + wide * 0.46} ${y + high * 0.55} ${x + wide} ${y + high} H${x + wide * 0.2} Q${x + wide * 0.02} ${y + high * 0.5} ${x + wide * 0.12} ${y}z" fill="${down(`${tint(colour, -0.3)}58`, `${tint(colour, -0.3)}00`)}"/>`;
const retreat = (x: number, y: number, size: number, floors: number, roof: string, wall: string) =>
  at(x, y + 6, house({ width: 84, floors, storey: 38, roof, wall, steps: false, taper: 18 }), size);

export const farHillsSize = [1080, 500] as const;
/** Peaks in the haze, with a temple on one of them and water that falls from another. */
export function drawFarHills(): string {
  const [w, h] = farHillsSize;
  return [
    mountains(w, h - 10, 440, '#9dbfd0', '#eef2e2', 3),
    peak(300, 150, 170, 330, '#8fb4c6', '#eef2e2'),
    retreat(300, 150, 0.5, 3, '#7f9fb4', '#e4ecea'),
    mist(w, h - 300, 190, '#fff8e4'),
    mountains(w, h + 20, 300, '#84b0b4', '#f0f0d4', 11),
    peak(760, 190, 200, 320, '#7aa8ac', '#f0f0d4'),
    waterfall(764, 262, 170),
    mist(w, h - 160, 160, '#fff6dc'),
  ].join('');
}
const waterfall = (x: number, y: number, length: number) =>
  `<path d="M${x - 8} ${y} Q${x - 12} ${y + length * 0.4} ${x - 24} ${y + length} H${x + 26} Q${x + 10} ${y + length * 0.4} ${x + 8} ${y}z" fill="${down('#ffffff00', '#ffffffe0', '#e8f8fc', '#ffffff60')}"/><path d="M${x - 2} ${y + 12} q-2 ${length * 0.4} -8 ${length * 0.7} M${x + 3} ${y + 30} q2 ${length * 0.3} 7 ${length * 0.55}" fill="none" ${line(2, '#9fd0e0')}/>`;

export const hillsSize = [1250, 420] as const;
/** Wooded hills right behind the wall. */
export function drawHills(): string {
  const [w, h] = hillsSize;
  const next = dice('woods');
  const wood = Array.from({ length: 190 }, () => {
    const x = next() * w;
    const y = h - 150 + Math.sin(x / 130) * 26 + next() * 130;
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
  return [
    mountains(w, h + 10, 330, '#7fb088', '#dfe6b4', 8),
    peak(250, 156, 180, 250, '#78aa80', '#dfe6b4'),
    retreat(250, 156, 0.56, 2, '#b0685a', '#f8ecd4'),
    peak(900, 130, 200, 280, '#78aa80', '#dfe6b4'),
    retreat(900, 130, 0.6, 3, '#b0685a', '#f8ecd4'),
    mist(w, h - 220, 120, '#fff6d8'),
    wood.join(''),
  ].join('');
}

export const frontSize = [1830, 560] as const;
/** Treetops and bushes right before the eye, a little out of focus. They go on below the ground, for tall screens. */
export function drawFront(): string {
  const [w, h] = frontSize;
  const next = dice('front');
  const bushes = Array.from({ length: 42 }, (_, i) =>
    at(
      (i / 41) * w,
      388 + next() * 30,
      `<path d="M-60 120 Q-84 6 -34 -6 Q-20 -48 14 -34 Q54 -40 50 -4 Q88 14 62 120z" fill="${down('#6a9f54', '#447646', '#2f5836')}" ${line(4, '#1f3a26')}/>`,
      0.8 + next() * 0.45,
    ),
  );
  const crowns = [
    at(0, 410, tree(2.1, '#f48fae', 4)),
    at(560, 510, tree(1.8, '#6ea04c', 7)),
    at(1270, 500, pine(1.7, '#3f7d55', 2)),
    at(1460, 520, tree(1.9, '#f7a0b8', 8)),
    at(1810, 420, tree(2.2, '#6ea04c', 5)),
  ];
  return `<g ${blur(2)}>${crowns.join('')}${bushes.join('')}</g><rect y="480" width="${w}" height="${h - 480}" fill="#2f5836"/>`;
}

/** What of the town rises above its wall, down to the meadow: it stands before the hills. */
export const skyline = { y: 520, height: 500 } as const;
const LOWEST_FOOT = 1400;
export const drawSkyline = () => at(0, -skyline.y, drawTown(LOWEST_FOOT));

/** What has soft edges is drawn so many times smaller than the ground, and packs and shows the sooner. */
const softness = { sky: 1.5, front: 2, lamps: 2, glow: 8 } as const;
type Soft = keyof typeof softness;
export const softSize = (kind: Soft, [width, height]: readonly [number, number]) =>
  [Math.ceil(width / softness[kind]), Math.ceil(height / softness[kind])] as const;
export const soft = (kind: Soft, drawing: string) => at(0, 0, drawing, 1 / softness[kind]);

/** Above this the other layers hide the ground, so it begins there. */
const HIDDEN = skyline.y + skyline.height - 40;
export const groundSize = [width, height - HIDDEN] as const;
export const drawCity = () => at(0, -HIDDEN, drawTown());
