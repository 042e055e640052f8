// The ladder ends on a summit above the clouds, in the first light; the best of it meet before the heavenly palace.
import {
  across,
  at,
  banner,
  circle,
  cloth,
  cloud,
  down,
  type Figures,
  fade,
  figure,
  glow,
  glyph,
  go,
  goldDown,
  heroRig,
  house,
  inside,
  line,
  loop,
  mist,
  mountains,
  type Pictures,
  picture,
  pine,
  pole,
  range,
  stoneLion,
  sun,
  tint,
  torch,
  view,
} from '../../../art/draw';

/**
 * The summit is drawn in these units, and its middle, 360, is also that of the terrace and the
 * sun.
 */
const W = 720;
const H = 1575;
const MIDDLE = W / 2;

/** The ring on which everybody fights for his rank; its middle is at 0,0. */
const terrace = (() => {
  // Half the width and half the height of the top, then the height of the wall below it. The top
  // is 676 wide, which leaves 22 on either side of the 720.
  const [rx, ry, deep] = [338, 92, 64];
  // Down the left edge by 64, along the lower half of the ellipse to the right, and up again. The
  // straight line that closes it at 0 disappears under the top, which is painted later.
  const side = `M${-rx} 0 V${deep} A${rx} ${ry} 0 0 0 ${rx} ${deep} V0z`;
  const panels = range(13).map((i) => {
    // Thirteen equal steps around the front half, each panel at the middle of its step. The first
    // stands near x = -336 and y = 11, the seventh at 0 and 92, so they crowd towards the sides as
    // on a round wall seen from the front.
    const angle = (Math.PI * (i + 0.5)) / 13;
    const [x, y] = [-Math.cos(angle) * rx, Math.sin(angle) * ry];
    return `<path d="M${x - 15} ${y + 18} h30 v30 h-30z" fill="${i % 2 ? '#a89a8c' : '#978a7e'}" ${line(2.6, '#5d5049')}/>`;
  });
  // From the shadow up to the emblem, each piece over the one before. The panels are clipped to
  // the wall, because the outermost would stick out: -336 - 15 is beyond -338. The gold ring is
  // drawn twice, 6 wide and dark, then 3 wide and light, which leaves a dark edge on both sides.
  // The emblem is centred by -125, half its size, and flattened to 0.32 to lie on the ground.
  return [
    `<ellipse cx="0" cy="${deep + 26}" rx="${rx + 30}" ry="${ry}" fill="#3a2a5a" opacity=".3"/>`,
    `<path d="${side}" fill="${across('#8a7d78', '#d4c4b0', '#8a7d78')}" ${line(5)}/>`,
    inside(`<path d="${side}"/>`, panels.join('')),
    `<ellipse rx="${rx}" ry="${ry}" fill="${down('#f7ecd4', '#dccbb0', '#c4ae92')}" ${line(5)}/>`,
    `<ellipse rx="${rx - 22}" ry="${ry - 10}" fill="none" ${line(6, '#b57e22')}/><ellipse rx="${rx - 22}" ry="${ry - 10}" fill="none" ${line(3, '#f3cb66')}/>`,
    `<ellipse rx="${rx - 120}" ry="${ry - 40}" fill="#c8402f" opacity=".8" ${line(3, '#7c231c')}/>`,
    `<g transform="scale(1 .32)">${at(-125, -125, glyph('swords-emblem', 250, { fill: '#f3cb66', width: 0 }))}</g>`,
  ].join('');
})();

/**
 * `x` and `y` are the middle of the foot. The flat top is a fifth of the width: the peak at 92,
 * 1010 with 250 by 300 has it at a height of 710, from 67 to 117, and there the house stands.
 * Whoever moves a peak has to move what stands on it.
 */
const peak = (x: number, y: number, width: number, height: number, colour: string) =>
  `<path d="M${x - width / 2} ${y} Q${x - width * 0.2} ${y - height * 0.5} ${x - width * 0.1} ${y - height} H${x + width * 0.1} Q${x + width * 0.16} ${y - height * 0.46} ${x + width / 2} ${y}z" fill="${down(tint(colour, 0.2), colour, '#f0c4b4')}" ${line(3, tint(colour, -0.25))}/>`;

/**
 * Seven clouds, 120 apart, from -90 + shift to 630 + shift. (i * 37) % 34 gives 0, 3, 6 and so on
 * up to 18, so each lies a little lower than the last, and the picture comes out the same every
 * time.
 */
const bank = (y: number, size: number, colour: string, shift = 0) =>
  range(7)
    .map((i) => at(i * 120 - 90 + shift, y + ((i * 37) % 34), cloud(colour, tint(colour, -0.1), 2), size))
    .join('');

/**
 * Painted from the sky forward, so the order is the depth. The sun and its 18 rays, 20 degrees
 * apart, share the middle 360, 800. The wall of the terrace reaches down to 1010 + 92 + 64 = 1166,
 * and the banks at 1130 and 1190 come after it to hide its foot in cloud.
 */
const summit = picture(W, H, () =>
  [
    `<rect width="${W}" height="${H}" fill="${down('#2f3f86', '#6a66ac', '#c98aa8', '#ffb890', '#ffe2b0', '#fff0d0')}"/>`,
    sun(MIDDLE, 800, 96, '#fff6d8'),
    fade(
      0.22,
      at(
        MIDDLE,
        800,
        range(18)
          .map((i) => `<path d="M0 0 L1200 -50 V50z" transform="rotate(${i * 20 + 4})" fill="#fff2c4"/>`)
          .join(''),
      ),
    ),
    fade(0.7, bank(470, 1.5, '#ffd9d0', -30)),
    mountains(W, 960, 380, '#8f7fb8', '#ffd0b4', 4),
    mist(W, 800, 190, '#ffe4c8'),
    peak(92, 1010, 250, 300, '#6d6aa0'),
    peak(640, 1020, 270, 360, '#6d6aa0'),
    at(92, 716, house({ width: 84, floors: 2, storey: 34, roof: '#2f6e62', taper: 18 }), 0.9),
    at(640, 666, pine(0.9, '#4f7a6c', 4)),
    bank(905, 1.7, '#fff4ea'),
    bank(955, 2, '#ffffff', 50),
    `<rect y="1010" width="${W}" height="${H}" fill="${down('#ffffff', '#fbe6da', '#d8b4b8', '#8a6a8c')}"/>`,
    at(MIDDLE, 1010, terrace),
    at(66, 1000, pole(190)),
    at(654, 1000, pole(190)),
    at(150, 968, stoneLion, 0.5),
    at(570, 968, `<g transform="scale(-1 1)">${stoneLion}</g>`, 0.5),
    bank(1130, 2.2, '#ffffff', -20),
    bank(1190, 2.5, '#fdeee6', 40),
  ].join(''),
);

/** The war order itself: a tablet with a tiger on it, 110 by 110. */
const token = (ground: string, metal: string) =>
  picture(110, 110, () =>
    [
      `<path d="M55 4 L88 18 V78 Q86 96 55 106 Q24 96 22 78 V18z" fill="${down(tint(metal, 0.5), metal, tint(metal, -0.35))}" ${line(4.4)}/>`,
      `<path d="M55 14 L78 24 V76 Q76 88 55 95 Q34 88 32 76 V24z" fill="${down(tint(ground, 0.2), ground)}" ${line(3)}/>`,
      at(33, 32, glyph('tiger-head', 44, { fill: down('#fff0b8', metal) })),
      `<path d="M55 106 v-8 M40 4 Q55 -8 70 4" fill="none" ${line(4, metal)}/>`,
    ].join(''),
  );

/** A number that falls on the field when a fight of a match begins. */
const fightNumber = (number: number) =>
  figure(
    {
      blade: `<path d="M-9 -118 Q0 -150 9 -118 L8 70 H-8z" fill="${across('#ffffff', '#d8e4ec', '#93a7b6')}" ${line(5)}/><path d="M-26 66 h52 v13 h-52z" fill="${goldDown}" ${line(4.5)}/><path d="M-7 79 h14 v34 h-14z" fill="#b3382c" ${line(4.5)}/>`,
      plate: `${circle(0, 0, 66, goldDown, line(7))}${circle(0, 0, 52, down('#e0573c', '#8e2418'), line(4))}<text y="27" text-anchor="middle" font-family="Noto Sans SC" font-size="76" fill="#fff6dc" ${line(9)} paint-order="stroke">${number}</text>`,
      light: circle(0, 0, 150, glow('#fff6d8dd', '#ffd45a77', '#ffd45a00')),
    },
    {
      animation: {
        ms: 1500,
        pieces: [
          {
            part: 'light',
            way: [
              [0, { s: 0.2, a: 0 }],
              [300, { s: 1.2, a: 1 }, 'out'],
              [1100, { s: 1, a: 0.6 }],
              [1500, { s: 1.2, a: 0 }],
            ],
          },
          ...[-1, 1].map((way) => ({
            part: 'blade',
            r: way * 45,
            way: [
              [0, { x: way * 260, y: -160, a: 0 }],
              [260, { x: 0, y: 0, a: 1 }, 'in'] as const,
              [1150, { a: 1 }],
              [1500, { x: way * 40, a: 0 }],
            ] as const,
          })),
          {
            part: 'plate',
            way: [
              [0, { s: 2.6, a: 0 }],
              [220, { s: 2.4, a: 0.2 }],
              [400, { s: 0.92, a: 1 }, 'in'],
              [520, { s: 1 }],
              [1200, { s: 1, a: 1 }],
              [1500, { s: 1.3, a: 0 }],
            ],
          },
        ],
      },
    },
  );

/** Clouds pass before the terrace, and its banners are never still. From the middle of the terrace. */
const wind = () => {
  // Times are shares of the loop here. The way is even, 220 in the first fifth, 660 in the next
  // three and 220 in the last, so the speed never changes. The cloud is invisible at both ends,
  // which hides its jump back over 1100.
  const pass = (y: number, from: number, s: number) =>
    go(
      'cloud',
      [
        [0, { x: from, s, a: 0 }],
        [0.2, { x: from + 220, a: 0.95 }, 'line'],
        [0.8, { x: from + 880, a: 0.95 }, 'line'],
        [1, { x: from + 1100, a: 0 }, 'line'],
      ],
      { y },
    );
  // Twenty-one keys, so the first and the last are both even and hold the same pose; an even
  // number of keys would make the cloth jump whenever the loop starts again.
  const flutter = (x: number) =>
    go(
      'cloth',
      range(21).map((i) => [i / 20, { r: i % 2 ? 5 : -3, sx: i % 2 ? 0.94 : 1 }] as const),
      { x, y: -194 },
    );
  // Each part is drawn once and used by several movements. The cloths have to match the poles of
  // the summit: those stand at 66 and 654, which is 294 to either side of the middle, and the
  // cloths hang at -290 and 298, 4 to the right of each. Moving a pole means moving its cloth too.
  return figure(
    { cloth: cloth('#c8402f'), cloud: cloud('#ffffff', '#f0dcd4', 2) },
    {
      animation: loop(
        26_000,
        flutter(-290),
        flutter(298),
        pass(150, -620, 1.5),
        pass(190, -360, 2),
        pass(120, -480, 1.1),
      ),
    },
  );
};

/**
 * The keys are the paths by which the pictures are asked for. The two orders are one drawing in
 * different colours: a brown ground with bronze, and a dark red one with gold.
 */
export const pictures: Pictures = {
  'jingji/kingWar/bg.jpg': summit,
  'jingji/kingWar/bg1.jpg': view('heaven', {
    light: 'spirit',
    horizon: 0.4,
    things: [
      [0.1, 0.42, torch()],
      [0.9, 0.42, torch()],
    ],
  }),
  'jingji/kingWar/prizes.png': banner('mountain', { width: 608, height: 150, light: 'dusk', hero: '孙策' }),
  'jingji/kingWarling/order.png': banner('mountain', { width: 632, height: 200, light: 'spirit' }),
  'jingji/kingWarling/putongizhanling.png': token('#8a5a34', '#c98a4f'),
  'jingji/kingWarling/gaojizhanling.png': token('#7c231c', '#f3cb66'),
};

/**
 * Each entry is a function, so a figure is drawn only when it is called for. The fight numbers are
 * added, not joined as text: 7000011 + 1 = 7000012 shows a 1, and 7000014 shows a 3.
 */
export const figures: Figures = {
  // One of the two before the palace, who belongs to nobody.
  'hero/404016': () => heroRig('404016'),
  'panel/summit': wind,
  ...Object.fromEntries([1, 2, 3].map((number) => [String(7000011 + number), () => fightNumber(number)])),
};
