/*
 * Draws the pictures of the fireworks page: a box of five rockets with a burning fuse, the night
 * sky behind it, the title and the event's medallion. The parts are joined as SVG strings, so
 * whatever comes later in a list covers what came before. Pictures and figures are keyed by path,
 * and the scene asks for them by the same strings.
 */
import {
  at,
  down,
  type Figures,
  figure,
  go,
  halo,
  line,
  loop,
  medallion,
  type Pictures,
  palettes,
  rise,
  rocketOf,
  spark,
  sway,
  things,
  title,
  turn,
  view,
} from '../../../../art/draw';

const { gold, fire } = palettes;

/** They stand in a box of wood, ready to fly. */
const battery = () => {
  // The middle rocket comes last and so stands in front of its neighbours.
  const rockets = [
    [-74, -8, '#3f7fb5'],
    [74, 8, '#3f9c5f'],
    [-38, -4, '#8a5cc0'],
    [38, 4, '#e89a2c'],
    [0, 0, '#d8432f'],
  ] as const;
  // Each plank is 34 high, so those at -70 and -36 meet without a gap.
  const plank = (y: number) =>
    `<path d="M-122 ${y} H122 V${y + 34} H-122z" fill="${down('#c98a4f', '#9a6236', '#7d4a24')}" ${line(5)}/>`;
  return [
    '<ellipse cx="0" cy="4" rx="140" ry="16" fill="#000" opacity=".35"/>',
    ...rockets.map(([x, angle, colour]) => at(x, -94, turn(angle, rocketOf(colour, '#ffd45a')), 1.06)),
    plank(-70),
    plank(-36),
    `<path d="M-104 -72 V0 M104 -72 V0" ${line(14)}/><path d="M-104 -70 V-2 M104 -70 V-2" ${line(6, '#f3cb66')}/>`,
    `<path d="M-16 -56 h32 v38 h-32z" fill="${down('#e8604a', '#b8301f')}" ${line(4)}/>`,
  ].join('');
};

/**
 * First and last keyframes are equal, which lets the loop restart without a jump. Sparks rise from
 * the fuse's own place, 132/-30.
 */
export const figures: Figures = {
  'fireworks/battery': () =>
    figure(
      { box: battery(), fuse: halo(fire, 44), light: halo(gold, 130), bit: spark(gold, 13) },
      {
        animation: loop(
          1600,
          go('light', [
            [0, { y: -60, s: 1, a: 0.4 }],
            [0.5, { y: -60, s: 1.1, a: 0.7 }],
            [1, { y: -60, s: 1, a: 0.4 }],
          ]),
          sway('box', 0.4),
          go('fuse', [
            [0, { x: 132, y: -30, s: 0.7, a: 0.9 }],
            [0.3, { x: 132, y: -30, s: 1.1, a: 1 }],
            [0.6, { x: 132, y: -30, s: 0.8, a: 0.8 }],
            [1, { x: 132, y: -30, s: 0.7, a: 0.9 }],
          ]),
          rise('bit', 9, 26, 90, { x: 132, y: -30 }),
        ),
      },
    ),
};

export const pictures: Pictures = {
  'nationalDay/sky.jpg': view('river', { width: 720, height: 1200, light: 'night', horizon: 0.5 }),
  'cn/nationalDay/rockets.png': title(['礼花满天', 'Light the sky']),
  'yunying/sub/176.png': medallion(things.rocket('#d8432f', '#ffc53a'), '#43346e'),
};
