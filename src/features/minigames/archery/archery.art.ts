import {
  at,
  ball,
  circle,
  down,
  drum,
  each,
  fade,
  flag,
  headOf,
  line,
  type Pictures,
  picture,
  range,
  rect,
  type Sounds,
  things,
  title,
  tree,
  turn,
  view,
  weaponRack,
} from '../../../../art/draw';
import { faces } from './board';
import { MIDDLE, ZOOM } from './shooting';

const [WIDTH, HEIGHT] = [538, 512];

/** Straw behind paper, with ten rings. */
const target = () => {
  const rings = [255, 232, 198, 175, 152, 129, 106, 83, 60, 34];
  const colours = [
    '#f7ecd2',
    '#f7ecd2',
    '#3c3a46',
    '#3c3a46',
    '#4a90c4',
    '#4a90c4',
    '#d8432f',
    '#d8432f',
    '#ffd34a',
    '#ffd34a',
  ];
  return [
    `<ellipse cx="${MIDDLE.x}" cy="${MIDDLE.y}" rx="268" ry="255" fill="${ball('#f0cf86', '#c8974a', '#8a5c24')}" ${line(0)}/>`,
    rings
      .map((r, i) =>
        circle(
          MIDDLE.x,
          MIDDLE.y,
          Math.min(r, 246),
          colours[i]!,
          line(i === 9 ? 3 : 2, i > 1 && i < 4 ? '#8d8a98' : '#2b1d1a'),
        ),
      )
      .join(''),
    circle(MIDDLE.x, MIDDLE.y, 9, '#fff6c4', line(2)),
  ].join('');
};

const straw = (x: number, y: number) =>
  at(
    x,
    y,
    `<ellipse cx="0" cy="2" rx="62" ry="12" fill="#2b1d1a" opacity=".22"/><rect x="-54" y="-58" width="108" height="60" rx="12" fill="${down('#f3d07a', '#d9a441', '#a8742a')}" ${line(4.4)}/><path d="M-24 -58 V2 M22 -58 V2" ${line(5, '#b0492c')}/>`,
  );

/** An autumn afternoon between maples; ropes lead the eye to the target. */
const GROUND = 1760;
const ground = view('plain', {
  light: 'autumn',
  height: GROUND,
  horizon: 0.285,
  things: [
    [0.06, 0.05, tree(0.9, '#d8542f', 1)],
    [0.2, 0.02, tree(0.7, '#ef9a34', 4)],
    [0.82, 0.03, tree(0.8, '#e8782c', 6)],
    [0.95, 0.07, tree(1, '#c8402f', 2)],
    [0.07, 0.24, weaponRack],
    [0.93, 0.26, drum],
    [0.1, 0.5, straw(0, 0)],
    [0.93, 0.52, tree(1.1, '#ef9a34', 9)],
  ],
});
const lane = picture(720, GROUND, (w, h, language) => {
  const [far, near] = [h * 0.336, h];
  const side = (sign: number) => {
    const x = (share: number) => w / 2 + sign * (64 + share * 330);
    return `<path d="M${x(0)} ${far} L${x(1)} ${near}" ${line(4, '#b0492c')}/>${range(5)
      .map((i) => {
        const share = (i / 5) ** 1.6;
        return at(
          x(share),
          far + share * (near - far),
          rect(-4, -34, 8, 36, 3, '#8a5a34', line(3)) + circle(0, -36, 6, '#ffd34a', line(2.4)),
          0.6 + share * 1.6,
        );
      })
      .join('')}`;
  };
  return [
    ground.body(w, h, language),
    `<path d="M${w / 2 - 64} ${far} H${w / 2 + 64} L${w / 2 + 394} ${near} H${w / 2 - 394}z" fill="${down('#f3dca0', '#e6c27a')}" opacity=".75"/>`,
    side(-1),
    side(1),
  ].join('');
});

const stand = picture(
  140,
  130,
  () =>
    `<ellipse cx="70" cy="122" rx="56" ry="7" fill="#2b1d1a" opacity=".25"/><path d="M34 20 L14 122 M106 20 L126 122 M70 10 V118" ${line(10)}/><path d="M34 20 L14 122 M106 20 L126 122 M70 10 V118" ${line(5, '#a8692f')}/>`,
);

/** Held flat before the archer, who looks along the arrow. */
const bow = (isDrawn: boolean) =>
  picture(460, 840, () => {
    const [tip, nock] = isDrawn ? [70, 470] : [20, 330];
    const limb = isDrawn
      ? 'M26 262 Q40 150 150 132 Q230 118 310 132 Q420 150 434 262'
      : 'M14 214 Q60 140 160 132 Q230 122 300 132 Q400 140 446 214';
    const [left, right] = isDrawn
      ? [
          [26, 262],
          [434, 262],
        ]
      : [
          [14, 214],
          [446, 214],
        ];
    const arm = (x: number, y: number, toX: number) =>
      `<path d="M${x} ${y} L${toX} 860" ${line(70)}/><path d="M${x} ${y} L${toX} 860" ${line(60, '#3f7fb5')}/><path d="M${x - 8} ${y} L${toX - 10} 860" ${line(16, '#6aa6d8')}/>`;
    const fist = (x: number, y: number) =>
      `<rect x="${x - 35}" y="${y + 26}" width="70" height="18" rx="9" fill="#e9b949" ${line(4)}/><rect x="${x - 31}" y="${y - 26}" width="62" height="58" rx="24" fill="${ball('#ffe6cc', '#f3c79c', '#d89a6a')}" ${line(5)}/><path d="M${x - 12} ${y - 22} v26 M${x + 6} ${y - 24} v28" ${line(3, '#b87848')}/>`;
    return [
      arm(228, 190, 10),
      `<path d="M${left![0]} ${left![1]} L230 ${nock} L${right![0]} ${right![1]}" fill="none" ${line(4, '#fff6dc')}/>`,
      `<path d="${limb}" fill="none" ${line(27)}/><path d="${limb}" fill="none" ${line(18, '#c8402f')}/><path d="${limb}" fill="none" ${line(6, '#ffb46a')}/>`,
      `<path d="M230 ${nock} V${tip + 26}" ${line(13)}/><path d="M230 ${nock} V${tip + 26}" ${line(7, '#e0b070')}/>`,
      `<path d="M230 ${tip} l-17 42 h34z" fill="${down('#ffffff', '#b8c8d8')}" ${line(4)}/>`,
      `<path d="M230 ${nock - 8} l-26 22 v-50 l26 -22 l26 22 v50z" fill="${down('#fffdf0', '#e8432f')}" ${line(4)}/>`,
      fist(230, 150),
      isDrawn ? arm(240, 520, 440) + fist(230, 474) : '',
    ].join('');
  });

const wind = (way: number) =>
  picture(64, 64, () =>
    way
      ? `<g transform="translate(32 0) scale(${way} 1) translate(-32 0)">${at(14, 62, flag('#e8432f', '', 58), 0.72)}</g>`
      : at(
          14,
          62,
          `<path d="M0 0 V-78" ${line(9)}/><path d="M0 0 V-78" ${line(4, '#a8692f')}/><path d="M2 -76 Q22 -70 16 -24 Q10 -30 4 -22z" fill="#e8432f" ${line(4)}/>`,
          0.72,
        ),
  );

export const pictures: Pictures = {
  'shejian/bg.jpg': lane,
  'shejian/stand.png': stand,
  'shejian/bazi.png': picture(91, 87, () => at(0, 0, target(), 1 / ZOOM)),
  'shejian/target.png': picture(WIDTH, HEIGHT, target),
  'shejian/bow.png': bow(false),
  'shejian/bow_drawn.png': bow(true),
  'shejian/cross.png': picture(110, 110, () => {
    const marks = (colour: string, width: number) =>
      range(4)
        .map((i) => turn(i * 90, `<path d="M55 6 V34" ${line(width, colour)}/>`, 55, 55))
        .join('');
    return `${circle(55, 55, 38, 'none', line(6, '#ffffff'))}${marks('#ffffff', 8)}${circle(55, 55, 38, 'none', line(3, '#c8302a'))}${marks('#c8302a', 4)}${circle(55, 55, 3.4, '#c8302a', line(1.4, '#ffffff'))}`;
  }),
  'shejian/arrow.png': picture(
    30,
    190,
    () =>
      `<path d="M15 184 V40" ${line(10)}/><path d="M15 184 V40" ${line(5, '#e0b070')}/><path d="M15 4 l-12 34 h24z" fill="#dfe8f2" ${line(3.4)}/><path d="M15 150 l-12 10 v26 l12 -8 l12 8 v-26z" fill="#e8432f" ${line(3)}/>`,
  ),
  'shejian/hit.png': picture(
    90,
    90,
    () =>
      `${circle(45, 45, 30, '#2b1d1a', 'opacity=".25"')}${circle(45, 45, 15, '#8a5a34', line(4))}${range(3)
        .map((i) =>
          turn(
            i * 120,
            `<path d="M45 45 L36 10 Q45 2 54 10z" fill="${down('#ffffff', '#e8432f')}" ${line(3.6)}/>`,
            45,
            45,
          ),
        )
        .join('')}${circle(45, 45, 6, '#fff6dc', line(3))}`,
  ),
  'shejian/leaf.png': picture(
    30,
    30,
    () =>
      `<path d="M4 26 Q2 8 26 4 Q28 24 4 26z" fill="${down('#ffb04a', '#d8432f')}" ${line(2.2)}/><path d="M6 24 L20 10" ${line(1.8, '#8e2418')}/>`,
  ),
  'shejian/wufeng.png': wind(0),
  'shejian/dongfeng.png': wind(-1),
  'shejian/xifeng.png': wind(1),
  'shejian/jin.png': picture(44, 44, () => at(1, 1, things.ingot('#ffc53a'), 0.42)),
  'shejian/ying.png': picture(44, 44, () => at(1, 1, things.ingot('#cfd8e2'), 0.42)),
  'cn/shejian/success.png': title(['射靶成功', 'Well shot!'], 460, 130),
  'shejian/wreath.png': picture(300, 250, (w) =>
    [
      fade(0.9, circle(w / 2, 130, 100, ball('#fff3c0', '#ffcf5a', '#e08a2c'), line(6))),
      at(w / 2 - 72, 61, target(), 0.27),
      ...[-1, 1].flatMap((side) =>
        range(7).map((i) => {
          const angle = 150 - i * 24;
          const [x, y] = [
            w / 2 + side * Math.sin((angle * Math.PI) / 180) * 112,
            130 - Math.cos((angle * Math.PI) / 180) * 104,
          ];
          return turn(
            side * (angle - 100),
            `<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="11" ry="24" fill="${down('#8cd06a', '#3f8f4a')}" ${line(3)}/>`,
            x,
            y,
          );
        }),
      ),
    ].join(''),
  ),
  ...each('head/*.png', faces, (body) => picture(94, 94, (size) => headOf(body, size))),
};

export const sounds: Sounds = {
  'miniGame/bowstring': [
    0.5,
    (track) => {
      track.string(0, 180, { gain: 0.6, seconds: 0.3, bend: -4 });
      track.noise(0.02, 0.25, 0.5, 4200, 900, 0.03);
    },
    0.6,
  ],
  'miniGame/thud': [
    0.35,
    (track) => {
      track.drum(0, 150, 0.7, 0.16);
      track.noise(0, 0.08, 0.5, 2600, 900, 0.02);
    },
    0.7,
  ],
};
