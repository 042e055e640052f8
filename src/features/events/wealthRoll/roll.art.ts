import {
  at,
  ball,
  circle,
  curls,
  down,
  type Figures,
  figure,
  go,
  goldDown,
  halo,
  line,
  loop,
  medallion,
  once,
  type Pictures,
  palettes,
  picture,
  range,
  rect,
  type Sounds,
  scatter,
  spark,
  sway,
  swell,
  tint,
  title,
  view,
} from '../../../../art/draw';
import { COLUMNS } from './digits';
import { MACHINE, WINDOW } from './sizes';

/** Sits up, its eyes closed with joy. It is drawn from its feet up, without the paw that waves. */
const cat = (hat: string) =>
  [
    `<path d="M-84 0 Q-104 -92 -60 -118 H60 Q104 -92 84 0z" fill="${ball('#ffffff', '#fff3dc', '#dcc3a0')}" ${line(5.6)}/>`,
    `<path d="M64 -8 Q118 -28 96 -72" fill="none" ${line(27)}/><path d="M64 -8 Q118 -28 96 -72" fill="none" ${line(17, '#f0a048')}/>`,
    `<path d="M-88 -190 L-84 -262 L-36 -236z M88 -190 L84 -262 L36 -236z" fill="#fff3dc" ${line(5.6)}/>`,
    '<path d="M-76 -208 L-74 -242 L-50 -228z M76 -208 L74 -242 L50 -228z" fill="#e8604a"/>',
    `<path d="M0 -250 Q104 -250 104 -172 Q104 -104 0 -104 Q-104 -104 -104 -172 Q-104 -250 0 -250z" fill="${ball('#ffffff', '#fff6e4', '#e4cba8')}" ${line(5.6)}/>`,
    '<path d="M22 -248 Q66 -246 88 -214 Q66 -200 40 -212 Q20 -224 22 -248z" fill="#f0a048"/>',
    `<path d="M-62 -178 q18 -20 36 0 M26 -178 q18 -20 36 0" fill="none" ${line(7)}/>`,
    '<ellipse cx="-66" cy="-150" rx="15" ry="9" fill="#f58a7a" opacity=".6"/><ellipse cx="66" cy="-150" rx="15" ry="9" fill="#f58a7a" opacity=".6"/>',
    `<path d="M-7 -160 h14 l-7 8z" fill="#d8432f" ${line(3)}/><path d="M-18 -144 q9 10 18 -4 q9 14 18 4" fill="none" ${line(5)}/>`,
    `<path d="M-92 -164 l-32 -8 M-92 -150 l-32 4 M92 -164 l32 -8 M92 -150 l32 4" ${line(4)}/>`,
    `<path d="M-62 -114 Q0 -84 62 -114 L66 -98 Q0 -64 -66 -98z" fill="${down('#e8604a', '#b8301f')}" ${line(4.6)}/>`,
    at(0, -76, circle(0, 0, 16, goldDown, line(4.6)) + circle(0, 5, 4, '#5b3524')),
    // It holds a coin before it.
    `<ellipse cx="0" cy="-30" rx="38" ry="27" fill="${down('#fff0b8', '#ffc53a', '#c98a1c')}" ${line(5)}/><path d="M-10 -38 h20 v16 h-20z" fill="#a8641c"/>`,
    `<ellipse cx="48" cy="-42" rx="17" ry="22" fill="#fff6e4" ${line(5)}/>`,
    hat,
  ].join('');

/** From the shoulder up. */
const paw = `<path d="M-20 10 Q-30 -58 -16 -96 Q6 -116 26 -94 Q34 -50 22 10z" fill="${ball('#ffffff', '#fff3dc', '#dcc3a0')}" ${line(5.6)}/><ellipse cx="4" cy="-84" rx="11" ry="9" fill="#f58a7a"/><path d="M-19 -24 Q2 -14 27 -24" fill="none" ${line(8, '#c8402f')}/>`;

const santa = `<path d="M-86 -222 Q-50 -322 40 -322 Q96 -312 110 -262 Q70 -284 62 -250 Q78 -230 84 -218z" fill="${down('#f0604c', '#b8301f')}" ${line(5.6)}/><path d="M-98 -222 Q0 -262 98 -216 Q108 -196 94 -190 Q0 -234 -92 -196 Q-110 -204 -98 -222z" fill="#ffffff" ${line(5)}/>${circle(112, -252, 19, '#ffffff', line(5))}`;

const living = (hat: string) => () => {
  const shoulder = { x: -74, y: -84 };
  const wave = (angle: number) =>
    go(
      'paw',
      [
        [0, { r: -8 }],
        [0.25, { r: angle }],
        [0.5, { r: -8 }],
        [0.75, { r: angle }],
        [1, { r: -8 }],
      ],
      shoulder,
    );
  return figure(
    { body: cat(hat), paw },
    {
      idle: loop(2400, sway('body', 1.2), wave(-34)),
      roll: loop(560, sway('body', 2.4), wave(-42)),
      win: once(
        700,
        go('body', [
          [0, { y: 0, sy: 0.9 }],
          [0.4, { y: -46, sy: 1.06 }, 'out'],
          [0.8, { y: 0, sy: 0.94 }, 'in'],
          [1, { y: 0, sy: 1 }],
        ]),
        go(
          'paw',
          [
            [0, { y: 0, r: -8 }],
            [0.4, { y: -46, r: -30 }, 'out'],
            [0.8, { y: 0, r: 4 }, 'in'],
            [1, { y: 0, r: -8 }],
          ],
          shoulder,
        ),
      ),
    },
    0.9,
  );
};

/** They spring up from the windows and fall all around. */
const fountain = () => {
  const coin = `<ellipse rx="25" ry="25" fill="${down('#fff3b0', '#ffc53a', '#c98a24')}" ${line(5)}/><path d="M-8 -8 h16 v16 h-16z" fill="#a8641c" ${line(3)}/>`;
  return figure(
    { coin, glow: halo(palettes.gold, 210), bit: spark(palettes.gold, 26) },
    {
      animation: once(
        1500,
        swell('glow'),
        scatter('bit', 16, 300),
        ...range(22).map((i) => {
          const far = (i - 10.5) * 30 + ((i * 53) % 24);
          const high = 190 + ((i * 71) % 150);
          const start = ((i * 31) % 10) / 60;
          return go('coin', [
            [0, { x: far * 0.1, y: 0, s: 0, a: 1 }],
            [start, { x: far * 0.1, y: 0, s: 0.6, a: 1 }, 'jump'],
            [start + 0.34, { x: far * 0.7, y: -high, s: 1, sx: 0.3, r: 120 }, 'out'],
            [0.94, { x: far * 1.4, y: 330, s: 1, r: 360, a: 1 }, 'in'],
            [1, { a: 0 }],
          ]);
        }),
      ),
    },
  );
};

export const figures: Figures = {
  'zscat/cat': living(''),
  'zscat/snowcat': living(santa),
  'zscat/coins': fountain,
};

/** Lacquer with five windows, and a plate for words below them. */
const machine = (colour: string, isSnowy = false) =>
  picture(MACHINE.width, MACHINE.height, (width) => {
    const top = 212;
    const { x, y, step, size } = WINDOW;
    const windows = range(COLUMNS).map((i) =>
      [
        rect(x + i * step - 9, y - 9, size.width + 18, size.height + 18, 18, goldDown, line(4.6)),
        rect(x + i * step, y, size.width, size.height, 10, down('#c9b48c', '#fffdf4', '#c9b48c'), line(3.4)),
      ].join(''),
    );
    const snow = `<path d="M22 ${top + 26} Q20 ${top - 12} 70 ${top - 10} Q130 ${top - 30} 190 ${top - 8} Q300 ${top - 34} 400 ${top - 8} Q500 ${top - 30} 570 ${top - 8} Q624 ${top - 10} 618 ${top + 26} q-18 24 -34 2 q-24 -16 -44 8 q-24 12 -50 -8 q-60 -12 -96 6 q-40 14 -74 -6 q-44 -10 -78 8 q-50 12 -90 -8 q-34 -10 -60 8 q-36 10 -70 -10z" fill="${down('#ffffff', '#d8ecf8')}" ${line(4.6)}/>`;
    return [
      `<ellipse cx="320" cy="452" rx="306" ry="16" fill="#1a0d06" opacity=".35"/>`,
      rect(10, top, width - 20, 240, 40, down(tint(colour, 0.22), colour, tint(colour, -0.4)), line(5.6)),
      rect(24, top + 13, width - 48, 212, 30, 'none', line(4.6, '#f3cb66')),
      [46, width - 46].map((at) => circle(at, top + 28, 8, goldDown, line(3))).join(''),
      windows.join(''),
      rect(104, 392, 432, 60, 24, down('#5b2a1a', '#2a150d'), line(4.6)),
      rect(110, 398, 420, 48, 20, 'none', line(2.6, '#d9a748')),
      at(60, 420, curls('#ffd76c'), 0.9),
      at(width - 60, 420, curls('#ffd76c'), '-0.9 0.9'),
      isSnowy ? snow : '',
    ].join('');
  });

/** Digits run around a drum: it is darker at its edges. */
const glass = picture(WINDOW.size.width, WINDOW.size.height, (width, height) =>
  [
    rect(0, 0, width, height, 10, down('#2a150dcc', '#2a150d33', '#2a150d00', '#2a150d00', '#2a150d33', '#2a150dcc')),
    rect(6, 10, 10, height - 20, 5, '#ffffff55'),
  ].join(''),
);

const sign = (ground: string) => medallion(at(50, 102, cat(''), 0.4), ground);

export const pictures: Pictures = {
  'merge/roll.jpg': view('treasure', { width: 720, height: 1200, light: 'dusk', tone: 'red', horizon: 0.4 }),
  'merge/machine.png': machine('#c8402f'),
  'merge/glass.png': glass,
  'cn/merge/roll.png': title(['招财进宝', 'Lucky cat']),
  'christmas/roll.jpg': view('market', { width: 720, height: 1200, light: 'snow', horizon: 0.4 }),
  'christmas/machine.png': machine('#2f7a5e', true),
  'cn/christmas/roll.png': title(['瑞雪招财', 'Snow cat']),
  'yunying/sub/181.png': sign('#c8402f'),
  'yunying/sub/404.png': sign('#3f7fb5'),
  'yunying/sub/3091.png': sign('#8a5cc0'),
  'yunying/sub/222.png': sign('#3f9c7f'),
};

export const sounds: Sounds = {
  'ui/reel': [
    0.07,
    (track) => {
      track.drum(0, 420, 0.5, 0.04);
      track.noise(0, 0.025, 0.4, 3800, 1800, 0.01);
    },
    0.5,
  ],
  'ui/reelStands': [
    0.9,
    (track) => {
      track.drum(0, 150, 0.5, 0.14);
      track.bell(0.01, 784, 0.32, 0.8);
      track.pluck(0.01, 392, 0.24, 0.5);
    },
    0.6,
  ],
};
