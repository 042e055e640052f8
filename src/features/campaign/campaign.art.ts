import {
  across,
  at,
  banner,
  barrel,
  circle,
  crate,
  dice,
  down,
  drawFigure,
  drawPlace,
  edge,
  type Figures,
  fade,
  figure,
  flag,
  glow,
  go,
  goldDown,
  heroes,
  icons,
  line,
  loop,
  type Pictures,
  picture,
  range,
  rock,
  solid,
  things,
  torch,
  weaponRack,
  woodDown,
} from '../../../art/draw';

const general = (name: string) => drawFigure(heroes.find((hero) => hero.name === name)!.body, { shadow: false });

const coin = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    `<ellipse rx="13" ry="10" fill="${goldDown}" ${line(2.8)}/><path d="M-4 -3 H4 V3 H-4z" fill="#8a4a14"/><path d="M-8 -4 Q-4 -8 3 -7" fill="none" ${line(2, '#fff8d0')}/>`,
    size,
  );

/** Coins that lie in a heap, the highest in the middle. */
function heap(width: number, height: number, seed: number) {
  const next = dice(seed);
  const ground = `<path d="M${-width / 2} 0 Q${-width * 0.3} ${-height * 1.1} 0 ${-height} Q${width * 0.3} ${-height * 1.1} ${width / 2} 0z" fill="${down('#ffe88a', '#e8a02c')}" ${line(3.4)}/>`;
  const coins = range(Math.round((width * height) / 190))
    .map(() => {
      const x = (next() - 0.5) * width * 0.84;
      const high = height * (1 - (Math.abs(x) / (width / 2)) ** 2) * next();
      return { x, y: -high * 0.94 };
    })
    .sort((a, b) => a.y - b.y);
  return ground + coins.map(({ x, y }) => coin(x, y, 0.86)).join('');
}

const box = () =>
  [
    `<path d="M30 92 H190 L182 160 Q181 168 172 168 H48 Q39 168 38 160z" fill="${down('#c97a3c', '#8a4a22')}" ${line(5)}/>`,
    `<path d="M36 122 H184 M38 146 H182" ${line(2.6, '#6b3619')} opacity=".7"/>`,
    [62, 158]
      .map((x) => `<path d="M${x} 94 V167" ${line(17)}/><path d="M${x} 94 V166" ${line(11, '#e9b949')}/>`)
      .join(''),
    `<rect x="24" y="84" width="172" height="20" rx="7" fill="${goldDown}" ${line(4.4)}/>`,
    `<path d="M32 90 H188" ${line(2.6, '#fff3b8')} opacity=".8"/>`,
    `<path d="M92 80 H128 V112 Q128 128 110 134 Q92 128 92 112z" fill="${goldDown}" ${line(4.2)}/>`,
    `${circle(110, 102, 6.4, '#4a2412')}<path d="M110 102 V118" ${line(5.4, '#4a2412')}/>`,
  ].join('');

const shut = () =>
  `<path d="M26 92 Q24 30 66 26 H154 Q196 30 194 92z" fill="${down('#e29a56', '#a8602c')}" ${line(5)}/><path d="M34 66 Q110 56 186 66" fill="none" ${line(2.6, '#6b3619')} opacity=".6"/>${[62, 158].map((x) => `<path d="M${x} 90 Q${x} 40 ${x + (x < 110 ? 8 : -8)} 27" fill="none" ${line(17)}/><path d="M${x} 90 Q${x} 40 ${x + (x < 110 ? 8 : -8)} 28" fill="none" ${line(11, '#e9b949')}/>`).join('')}<path d="M80 36 H140" ${line(5, '#ffe0b0')} opacity=".7"/>`;

const raised = () =>
  `<path d="M32 90 Q20 22 58 12 H162 Q200 22 188 90z" fill="${down('#a8602c', '#6b3619')}" ${line(5)}/><path d="M44 90 Q36 34 66 26 H154 Q184 34 176 90z" fill="${down('#3b1c10', '#5b2c14')}" ${line(3.4)}/>`;

const gem = (thing: keyof typeof things, colour: string, x: number, y: number, size: number) =>
  at(x, y, things[thing](colour, '#ffc53a'), size);

/** How much is in it: little enough to stay shut, more, and more than it can hold. */
const chest = (content: 'little' | 'much' | 'most') =>
  picture(220, 180, () => {
    const shadow = `<ellipse cx="110" cy="166" rx="96" ry="12" fill="#1a0d08" opacity=".35"/>`;
    if (content === 'little') return shadow + box() + shut() + lock;
    const high = content === 'most' ? 62 : 30;
    return [
      shadow,
      raised(),
      circle(110, 60, 92, glow('#fff3a8cc', '#ffd76c55', '#ffd76c00')),
      at(110, 96, heap(146, high, 7)),
      content === 'most' ? gem('brilliant', '#4fc0f0', 56, 28, 0.42) + gem('emerald', '#3fbf7a', 122, 26, 0.4) : '',
      gem('ingot', '#ffd24a', 86, content === 'most' ? 4 : 38, 0.5),
      box(),
      content === 'most'
        ? [
            [20, 160],
            [38, 168],
            [196, 164],
            [176, 170],
            [208, 156],
            [44, 90],
            [172, 88],
          ]
            .map(([x, y]) => coin(x!, y!, 0.95))
            .join('')
        : '',
    ].join('');
  });
const lock = `<path d="M92 80 H128 V112 Q128 128 110 134 Q92 128 92 112z" fill="${goldDown}" ${line(4.2)}/>${circle(110, 102, 6.4, '#4a2412')}<path d="M110 102 V118" ${line(5.4, '#4a2412')}/>`;

/** The player's camp, in front of the field: earth, stakes and flags on both sides, and room in the middle. */
const camp = (width: number, height: number) => {
  const top = 96;
  const rug = height - 300;
  const stakes = range(9).flatMap((i) => {
    const x = 12 + i * 25;
    const rise = 44 + (i % 2) * 8 - i * 3;
    const y = top + 44 + i * 5;
    const stake = (at: number) =>
      `<path d="M${at - 11} ${y + 60} V${y - rise} l11 -15 l11 15 V${y + 60}z" fill="${woodDown}" ${line(4)}/>`;
    return [stake(x), stake(width - x)];
  });
  const ropes = [0, 1]
    .map((side) => {
      const x = (n: number) => (side ? width - n : n);
      return `<path d="M${x(0)} ${top + 22} Q${x(110)} ${top + 44} ${x(222)} ${top + 66}" fill="none" ${line(11)}/><path d="M${x(0)} ${top + 22} Q${x(110)} ${top + 44} ${x(222)} ${top + 66}" fill="none" ${line(5.4, '#d8b070')}/>`;
    })
    .join('');
  const ground = `M0 ${top + 70} Q${width * 0.22} ${top + 72} ${width * 0.34} ${top + 92} Q${width / 2} ${top + 112} ${width * 0.66} ${top + 92} Q${width * 0.78} ${top + 72} ${width} ${top + 70} V${height} H0z`;
  const next = dice(5);
  const specks = range(40)
    .map(
      () =>
        `<ellipse cx="${(next() * width).toFixed(0)}" cy="${(top + 150 + next() * (height - top - 150)).toFixed(0)}" rx="${(8 + next() * 30).toFixed(0)}" ry="${(3 + next() * 6).toFixed(0)}" fill="${next() < 0.5 ? '#8a6238' : '#c79a62'}" opacity=".35"/>`,
    )
    .join('');
  return [
    at(58, top + 70, flag('#2f8a6a', '', 158), 0.9),
    at(width - 58, top + 70, flag('#2f8a6a', '', 158), '-0.9 0.9'),
    stakes.join(''),
    ropes,
    `<path d="${ground}" fill="${down('#c39a64', '#9a6f40', '#6b4526')}" ${line(5)}/>`,
    specks,
    // A rug for the chest.
    `<ellipse cx="${width / 2}" cy="${rug}" rx="176" ry="42" fill="${down('#c8402f', '#8f2418')}" ${line(4.6)}/><ellipse cx="${width / 2}" cy="${rug - 1}" rx="156" ry="34" fill="none" ${line(4, '#f0c04c')}/>`,
    at(190, top + 124, weaponRack, 0.62),
    at(width - 212, top + 120, barrel, 0.8),
    at(width - 176, top + 132, crate, 0.8),
    [236, width - 236].map((x) => at(x, rug - 24, torch(1.1))).join(''),
    at(24, top + 400, rock(0.9, '#9a9086', 2)),
    `<rect y="${height - 190}" width="${width}" height="190" fill="${down('#2a140800', '#2a1408cc')}"/>`,
  ].join('');
};

/** Hangs from two ropes; the chapter is written on it. */
const board = (width: number, height: number) =>
  [
    [50, width - 50]
      .map((x) => `<path d="M${x} 0 V22" ${line(9)}/><path d="M${x} 0 V22" ${line(4, '#d8b070')}/>`)
      .join(''),
    `<path d="M14 18 H${width - 14} L${width - 4} ${height / 2 + 6} L${width - 14} ${height - 6} H14 L4 ${height / 2 + 6}z" fill="${down('#a8602c', '#7a3f1e', '#5b2c14')}" ${line(5)}/>`,
    `<path d="M24 27 H${width - 24} L${width - 15} ${height / 2 + 6} L${width - 24} ${height - 15} H24 L15 ${height / 2 + 6}z" fill="none" ${line(3.4, '#f0c04c')}/>`,
    [50, width - 50].map((x) => circle(x, 27, 6, goldDown, line(3))).join(''),
    fade(0.14, at(width / 2 - 40, 22, solid(icons.campaign, 80, '#ffe9b0'))),
  ].join('');

const bounty = (size: number) => {
  const c = size / 2;
  return [
    circle(c, c, c - 11, down('#5b2c22', '#2f1510'), line(4)),
    circle(c, c, c - 16, 'none', line(2.6, '#f0c04c')),
    at(c - 30, c - 38, solid(icons.bounty, 60, '#ffe0a0')),
  ].join('');
};

export const pictures: Pictures = {
  // A conquered gate, and who has taken it
  'zhengzhan/banner_tongguan.jpg': picture(594, 150, (width, height) =>
    [
      drawPlace('city', { width, height, light: 'dawn', seed: 3, horizon: 0.7 }),
      at(96, 176, general('赵云'), 0.62),
      at(width - 96, 176, general('马超'), '-0.62 0.62'),
    ].join(''),
  ),
  'zhengzhan/banner_sweep.jpg': picture(580, 214, (width, height) =>
    [
      drawPlace('plain', { width, height, light: 'dawn', seed: 9, horizon: 0.62 }),
      `<rect width="${width}" height="${height}" fill="${across('#fff6e000', '#fff6e022', '#fff6e0ee', '#fff6e0', '#fff6e0')}"/>`,
      edge(3, 3, width - 6, height - 6, 12, '#5d3a0c', 6),
      edge(3, 3, width - 6, height - 6, 12, '#f3cb66', 3),
    ].join(''),
  ),
  'guaji/camp.jpg': banner('camp', { width: 560, height: 210, light: 'dusk', hero: '黄忠' }),
  'zhengzhan/chest.png': chest('little'),
  'zhengzhan/chest_open.png': chest('much'),
  'zhengzhan/chest_full.png': chest('most'),
  'zhengzhan/board.png': picture(300, 116, board),
  'zhengzhan/bounty.png': picture(112, 112, bounty),
  'zhengzhan/camp.png': picture(720, 560, camp),
};

const leaf = (colour: string) =>
  `<path d="M-11 0 Q-4 -9 11 -1 Q3 8 -11 0z" fill="${colour}" ${line(2)}/><path d="M-9 0 L8 -1" ${line(1.4)}/>`;

export const figures: Figures = {
  // Leaves that the wind carries over the field
  wind_leaves: () =>
    figure(
      { green: leaf('#a8c85a'), gold: leaf('#f0b848'), red: leaf('#e07a48') },
      {
        animation: loop(
          14_000,
          ...range(7).map((i) => {
            const y = ((i * 97) % 420) - 260;
            const begins = (i * 0.137) % 0.7;
            const steps = range(9).map((n) => {
              const share = begins + (n / 8) * 0.29;
              return [
                share,
                { x: -420 + n * 105, y: y + Math.sin(n * 1.3 + i) * 34, r: n * 95 + i * 40, a: 1 },
              ] as const;
            });
            return go((['green', 'gold', 'red'] as const)[i % 3]!, [
              [0, { x: -420, y, a: 0 }],
              ...steps,
              [begins + 0.3, { x: 440, y, a: 0 }],
            ]);
          }),
        ),
      },
    ),
};
