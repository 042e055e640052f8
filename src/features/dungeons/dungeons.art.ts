import {
  at,
  banner,
  circle,
  dice,
  down,
  drawPlace,
  each,
  type Figures,
  fade,
  figure,
  glow,
  go,
  goldDown,
  halo,
  hover,
  icons,
  type LightName,
  line,
  loop,
  type Pictures,
  type PlaceName,
  palettes,
  picture,
  range,
  solid,
  spark,
  star,
  tint,
  twinkle,
  view,
} from '../../../art/draw';

type Scene = readonly [place: PlaceName, light: LightName, hero: string];

/** Doors by their kind: the day's dungeons, the drill, the weekly one, the world war, the prison. */
const doors: Readonly<Record<number, Scene>> = {
  1: ['treasure', 'day', '黄忠'],
  2: ['city', 'dusk', '关羽'],
  3: ['altar', 'night', '吕布'],
  4: ['camp', 'fire', '曹操'],
  5: ['dungeon', 'night', '赵云'],
};
const daily: Readonly<Record<number, Scene>> = {
  1: ['treasure', 'day', '孙权'],
  2: ['garden', 'dawn', '小乔'],
  3: ['arena', 'autumn', '马超'],
  4: ['forge', 'dusk', '诸葛亮'],
};
const difficulties: Readonly<Record<number, Scene>> = {
  1: ['plain', 'dawn', '魏延'],
  2: ['camp', 'dusk', '张飞'],
  3: ['mountain', 'autumn', '关羽'],
  4: ['altar', 'fire', '吕布'],
};
const numbers = (scenes: object) => Object.keys(scenes).map(Number);
const sight = ([place, light, hero]: Scene, width: number, height: number) =>
  banner(place, { width, height, light, hero, horizon: 0.5 });
/** With golden mountings over its corners. */
const card = (scene: Scene, width: number, height: number) =>
  picture(width, height, (...size) => {
    const corner = `<path d="M1 1 H40 L30 11 H11 V30 L1 40z" fill="${goldDown}" ${line(2.6, '#5d3a0c')}/>${circle(14, 14, 4.6, '#c8402f', line(2, '#5d3a0c'))}`;
    const places = [
      `0 0) scale(1 1`,
      `${width} 0) scale(-1 1`,
      `0 ${height}) scale(1 -1`,
      `${width} ${height}) scale(-1 -1`,
    ];
    const corners = places.map((place) => `<g transform="translate(${place})">${corner}</g>`);
    return sight(scene, width, height).body(...size) + corners.join('');
  });

/** One more point of the crest, and another metal, for each level. */
const metals = ['#8f9aa6', '#6fae5a', '#4f96d8', '#9a62d0', '#e89a2c', '#d8452f'];
const badge = (level: number) =>
  picture(84, 84, () => {
    const metal = metals[level - 1]!;
    return [
      `<path d="${star(42, 42, 40, 31, 6 + level)}" fill="${goldDown}" ${line(4)}/>`,
      circle(42, 42, 26, down(tint(metal, 0.3), metal, tint(metal, -0.35)), line(3.4)),
      fade(0.24, at(20, 20, solid(icons.skull, 44, '#fff'))),
    ].join('');
  });

const starOf = (core: string, body: string, edge: string) =>
  picture(96, 96, () =>
    [
      circle(48, 48, 46, glow(`${body}88`, `${edge}33`, `${edge}00`)),
      circle(48, 48, 29, down(body, edge), line(4.4)),
      circle(48, 48, 22, 'none', line(2.4, core)),
      `<path d="${star(48, 48, 19, 8, 4)}" fill="${core}" ${line(2.4)}/>`,
    ].join(''),
  );

/** Above the battlefield of the demons, a sky in which the Dipper can be read. */
const night = (width: number, height: number) => {
  const next = dice(12);
  const dust = range(150).map(() =>
    circle(
      next() * width,
      next() * height * 0.5,
      0.7 + next() * 2.2,
      '#ffffff',
      `opacity="${(0.2 + next() * 0.7).toFixed(2)}"`,
    ),
  );
  const orbits = [150, 250, 350, 450].map((r) =>
    circle(
      width * 0.56,
      height * 0.27,
      r,
      'none',
      `stroke="#e8c8ff" stroke-width="2" stroke-dasharray="3 15" opacity=".3"`,
    ),
  );
  return [
    drawPlace('mountain', { width, height, light: 'spirit', seed: 21, horizon: 0.42 }),
    `<rect width="${width}" height="${height}" fill="${down('#150a34', '#241046ee', '#2a124a99', '#1a0a2c88')}"/>`,
    ...dust,
    ...orbits,
  ].join('');
};

export const pictures: Pictures = {
  'copy/frame_bg.jpg': view('hall', { light: 'night' }),
  ...each('copy/image_bg*.png', numbers(doors), (id) => card(doors[id]!, 688, 224)),
  ...each('copy/bg_banner*.jpg', numbers(daily), (type) => sight(daily[type]!, 656, 250)),
  ...each('copy/xiuluofDiff/img_xiuluobg*.png', numbers(difficulties), (icon) => card(difficulties[icon]!, 689, 248)),
  ...each('copy/*.png', [1, 2, 3, 4, 5, 6], badge),
  'xiuluo/bg_beijing.jpg': picture(720, 1575, night),
  'xiuluo/way.png': picture(120, 18, (width) =>
    range(Math.floor(width / 20))
      .map((i) => circle(10 + i * 20, 9, 5, down('#fff3a8', '#f0a83c'), line(2)))
      .join(''),
  ),
  'xiuluo/icon_xuanguo.png': starOf('#fffbe0', '#ffd24a', '#c8641c'),
  'xiuluo/icon_weixuan.png': starOf('#cfc4e8', '#7a68a8', '#3a2c64'),
  'xiuluo/icon_xuanzhong.png': picture(96, 96, () =>
    [
      circle(48, 48, 40, 'none', line(9, '#7c2a10')),
      circle(48, 48, 40, 'none', line(5, '#ffe07a')),
      range(4)
        .map((i) => `<path d="M48 -2 l9 12 h-18z" fill="#ffe07a" ${line(2.4)} transform="rotate(${i * 90} 48 48)"/>`)
        .join(''),
    ].join(''),
  ),
};

const { gold, fire } = palettes;

export const figures: Figures = {
  // Embers that rise over the whole field
  '10496': () =>
    figure(
      { ember: halo(fire, 9), glint: spark(gold, 9) },
      {
        animation: loop(
          9000,
          ...range(16).map((i) => {
            const x = ((i * 211) % 700) - 350;
            const begins = (i % 8) / 8;
            return go(i % 3 ? 'ember' : 'glint', [
              [0, { x, y: 640 - begins * 900, a: begins ? 0.7 : 0 }],
              [(1 - begins) * 0.98, { x: x + 60, y: -260, a: 0 }],
              [(1 - begins) * 0.99, { x, y: 640, a: 0 }],
              [1, { x: x + 12, y: 640 - begins * 900, a: begins ? 0.7 : 0 }],
            ]);
          }),
        ),
      },
    ),
  // Swords above the stage that is fought now
  '10495': () =>
    figure(
      { sign: at(-34, -96, solid(icons.arena, 68, '#ffe07a')), light: halo(gold, 44) },
      { animation: loop(1400, hover('sign', 12), twinkle('light', 2, 18, { y: -60 })) },
    ),
  // A light that runs ahead to the next one
  '10522': () =>
    figure(
      { light: halo(gold, 20), glint: spark(gold, 13) },
      {
        animation: loop(
          1500,
          ...['light', 'glint'].map((part) =>
            go(part, [
              [0, { x: 40, a: 0 }],
              [0.2, { x: 56, a: 1 }],
              [0.8, { x: 124, a: 1 }],
              [1, { x: 144, a: 0 }],
            ]),
          ),
        ),
      },
    ),
};
