// Two guilds at the ends of three roads: one over the snow, one through the autumn, one through the green.
import {
  across,
  at,
  bamboo,
  bridge,
  burning,
  circle,
  cloud,
  clouds,
  down,
  each,
  type Figures,
  figure,
  flag,
  glow,
  goldDown,
  grass,
  halo,
  hoop,
  house,
  inside,
  line,
  loop,
  mist,
  mountains,
  once,
  type Pictures,
  palettes,
  picture,
  pine,
  range,
  rays,
  rise,
  rock,
  scatter,
  spark,
  sun,
  swell,
  tent,
  tint,
  torch,
  tree,
  view,
  wall,
  water,
} from '../../../../art/draw';
import { CHEST, GROUND, ROAD, TOWN } from './sizes';

const WIDTH = 720;
const HEIGHT = 1575;
/** The picture is higher than the screen on which the roads are measured. */
const BEYOND = (HEIGHT - 1280) / 2;
/**
 * The picture begins 147.5 above the field on which the roads are measured, so the three grounds
 * lie at 655.5, 941.5 and 1227.5. Fighters stand on the painted ways only as long as picture and
 * field are both centred on the screen.
 */
const groundOf = (i: number) => BEYOND + ROAD.top + i * ROAD.height + GROUND;

/**
 * One base colour for each part; terrace derives the lighter and darker shades from it, so a new
 * land needs no more than these three.
 */
interface Land {
  grass: string;
  cliff: string;
  way: string;
}

/** A step of the land with a road along it, from its far edge down to the cliff before the next one. */
function terrace(y: number, { grass: green, cliff, way }: Land, seed: number, behind: string) {
  const back = y - 118;
  const front = y + 52;
  // Runs from left to right, while rim begins with a line, runs back and closes the shape. The two
  // make one outline only when joined in this order.
  const edge = `M-20 ${back + 8} Q120 ${back - 14} 260 ${back + 4} T520 ${back - 2} T740 ${back + 6}`;
  const rim = `L740 ${front} Q640 ${front + 16} 540 ${front + 2} T320 ${front + 6} T110 ${front} T-20 ${front + 8}z`;
  // Cracks in the cliff, 60 apart. They begin 4 above the rim, where the grass painted later hides
  // their upper ends, and go down by 58 to 83, which keeps them inside the 104 of the cliff. Here
  // the seed changes only how far they lean.
  const stones = range(13)
    .map(
      (i) =>
        `<path d="M${i * 60 - 14} ${front - 4} l${8 + ((i * seed) % 14)} ${58 + ((i * 23) % 26)}" ${line(4, tint(cliff, -0.35))} opacity=".6"/>`,
    )
    .join('');
  // Painted from back to front: the plants behind come first, so that the grass covers their feet,
  // then the cliff, the grass and the way.
  return [
    behind,
    `<path d="M-20 ${front - 14} H740 V${front + 104} H-20z" fill="${down(tint(cliff, 0.12), cliff, tint(cliff, -0.45))}"/>${stones}`,
    `<path d="${edge} ${rim}" fill="${down(tint(green, 0.28), green, tint(green, -0.12))}" ${line(5)}/>`,
    grass(WIDTH, back + 20, 140, 46, tint(green, -0.22), seed),
    `<path d="M-20 ${y - 22} Q180 ${y - 44} 360 ${y - 24} T740 ${y - 26} L740 ${y + 22} Q560 ${y + 34} 360 ${y + 24} T-20 ${y + 26}z" fill="${down(tint(way, 0.2), way)}" ${line(4, tint(way, -0.38))}/>`,
    range(9)
      .map(
        (i) =>
          `<path d="M${30 + i * 82} ${y - 8 + ((i * 13) % 20)} h${26 + ((i * 7) % 20)}" ${line(3, tint(way, -0.2))} opacity=".7"/>`,
      )
      .join(''),
  ].join('');
}

const land = picture(WIDTH, HEIGHT, (w, h) => {
  const [snow, autumn, green] = [0, 1, 2].map(groundOf);
  // Eleven plants, 74 apart from -10 to 730, so that the row runs out of the picture on both
  // sides. Their feet lie 106 to 93 above the ground, just below the far edge of the grass.
  const row = (y: number, plant: (i: number) => string) =>
    range(11)
      .map((i) => at(i * 74 - 10, y - 106 + ((i * 11) % 14), plant(i)))
      .join('');
  // The sky and the mountains come first, then the terraces from the farthest to the nearest,
  // since the plants of each rise in front of the cliff of the one above.
  return [
    `<rect width="${w}" height="${h}" fill="${down('#4f7fc0', '#8fb8e0', '#f4d9b8', '#ffe9c0', '#c8d8b8')}"/>`,
    sun(w * 0.5, 330, 58, '#fff0b8'),
    clouds(w, 120, 200, 7, 4, '#ffffff', 0.8),
    mountains(w, 560, 320, '#8fa8cc', '#f4e6dc', 6),
    mist(w, 420, 130, '#fff4e4'),
    mountains(w, 590, 190, '#a8bcd4', '#f8f4f0', 3),
    terrace(
      snow,
      { grass: '#e4eef6', cliff: '#8d9db4', way: '#cfc6bc' },
      5,
      row(snow, (i) => pine(0.7 + (i % 3) * 0.1, '#7fa8a4', i + 2)),
    ),
    at(350, snow + 62, rock(0.5, '#aebccb', 4)),
    terrace(
      autumn,
      { grass: '#e2b552', cliff: '#9a7448', way: '#ecd3a0' },
      7,
      row(autumn, (i) => tree(0.62 + (i % 4) * 0.07, ['#e0643a', '#eeb13c', '#c98a3a'][i % 3], i + 3)),
    ),
    terrace(
      green,
      { grass: '#8cc25c', cliff: '#6f7f4c', way: '#dcc490' },
      3,
      row(green, (i) => (i % 3 ? tree(0.66 + (i % 2) * 0.1, '#5fa050', i + 7) : bamboo(0.5, i))),
    ),
    water(
      `M-20 ${green + 92} Q180 ${green + 70} 360 ${green + 88} T740 ${green + 80} V${h + 20} H-20z`,
      '#4fa0b4',
      5,
      w,
      green + 90,
      200,
    ),
    at(120, green + 110, rock(0.8, '#8f9a86', 2)),
    at(628, green + 124, rock(1, '#8f9a86', 8)),
    at(360, green + 132, bridge(190)),
  ].join('');
});

/** Behind its wall, with a flag in the colour of its guild. */
const town = (roof: string, colour: string, isLeft: boolean) =>
  picture(TOWN.width, TOWN.height, (w, h) => {
    const drawn = [
      at(-34, -34, house({ width: 70, floors: 2, storey: 34, roof, steps: false })),
      at(36, -30, house({ width: 58, floors: 1, storey: 36, roof, steps: false })),
      at(-6, -84, flag(colour, '', 78), 0.8),
      at(0, 0, wall(160, 46, '#c4b294', true)),
    ].join('');
    // The enemy's town is the same drawing mirrored about its middle, so the two face each other
    // across the road.
    return at(w / 2, h - 8, drawn, isLeft ? 1 : '-1 1');
  });

const metals = ['#b8763c', '#c8402f', '#7a4bb0'] as const;
/** Bound in gold; open, it shines. */
const chest = (way: number, isOpen: boolean) =>
  picture(CHEST.width, CHEST.height, (w, h) => {
    // Ways count from 1, so way 2 takes the second colour; a number without a colour falls back to
    // the first.
    const wood = metals[way - 1] ?? metals[0];
    const body = `<path d="M-34 -2 V-30 H34 V-2z" fill="${down(tint(wood, 0.15), wood, tint(wood, -0.35))}" ${line(4.4)}/><path d="M-34 -30 H34 M-20 -30 V-3 M20 -30 V-3" ${line(5, '#f3cb66')}/>`;
    const lock = `<rect x="-8" y="-34" width="16" height="18" rx="4" fill="${goldDown}" ${line(3.4)}/>`;
    // Rises by high above y. Closed, it spans 30 from the upper edge of the body at -30; open, it
    // is flattened to 18 and lifted to -44, which leaves a gap for the gold.
    const lid = (y: number, high: number) =>
      `<path d="M-36 ${y} Q-36 ${y - high} 0 ${y - high} Q36 ${y - high} 36 ${y}z" fill="${down(tint(wood, 0.35), wood)}" ${line(4.4)}/><path d="M-20 ${y - 2} V${y - high + 5} M20 ${y - 2} V${y - high + 5}" ${line(5, '#f3cb66')}/>`;
    // Order is depth: the open lid lies behind the gold and the gold behind the body, while on a
    // closed chest the lock goes on last because it lies across the seam.
    const inner = isOpen
      ? [
          circle(0, -36, 40, glow('#fff6c8ee', '#ffd76a88', '#ffd76a00')),
          lid(-44, 18),
          `<path d="M-34 -30 Q-20 -44 -6 -38 Q8 -50 18 -38 Q28 -42 34 -30z" fill="${goldDown}" ${line(3.4)}/>`,
          body,
        ]
      : [body, lid(-30, 30), lock];
    return at(w / 2, h - 4, inner.join(''));
  });

/** Two halves that meet on a slant: the own guild's and the other one's. */
const guilds = picture(720, 128, (w, h) => {
  // Both halves use the same slant, from 390 at the top to 330 at the bottom, so they meet without
  // a gap; whoever moves one must move the other.
  const left = `M-10 4 H${w / 2 + 30} L${w / 2 - 30} ${h - 6} H-10z`;
  const right = `M${w / 2 + 30} 4 H${w + 10} V${h - 6} H${w / 2 - 30}z`;
  const half = (shape: string, fill: string) =>
    `<path d="${shape}" fill="${fill}" ${line(6)}/>${inside(
      `<path d="${shape}"/>`,
      range(14)
        .map((i) => `<path d="M${i * 60 - 60} 0 h22 l-60 ${h} h-22z" fill="#ffffff" opacity=".07"/>`)
        .join(''),
    )}<path d="${shape}" fill="none" ${line(3, '#f3cb66')}/>`;
  return half(left, across('#8b2415', '#cf4a34')) + half(right, across('#3f74b4', '#1f3f70'));
});

/** Nobody knows yet who lives over there. */
const fog = picture(340, 252, (w) => {
  const rows = [3, 4, 5, 4];
  return rows
    .flatMap((count, row) =>
      range(count).map((i) => {
        const size = 1.35 + ((i * 5 + row * 3) % 4) * 0.14;
        // Counted from the right edge, with odd rows 18 further left so that the clouds do not
        // stand in columns. The third row reaches 340 - 24 - 5 * 62 = 6, the first only 130, so
        // the bank bulges to the left.
        const x = w - 24 - (i + 1) * 62 - (row % 2) * 18;
        return at(x, 14 + row * 50, cloud(down('#ffffff', '#dfe7f0'), '#b9c6d4', 2), size);
      }),
    )
    .join('');
});

const way = picture(230, 92, (w, h) => {
  // An arrow with a notched tail: the shaft lies between 24 and 68, the head begins at 164 and
  // ends in a point at 224. The scene writes its caption over the shaft.
  const shape = `M6 24 H${w - 66} V6 L${w - 6} ${h / 2} L${w - 66} ${h - 6} V${h - 24} H6 L24 ${h / 2}z`;
  return `<path d="${shape}" fill="${across('#c8402f99', '#e0533c', '#f08a4a')}" ${line(5)}/><path d="${shape}" fill="none" ${line(2.6, '#ffe3a0')}/>`;
});

const small = { width: 188, height: 250, horizon: 0.5 } as const;
const roads: Pictures = {
  'familyMj/road1.png': view('mountain', { ...small, light: 'snow', things: [[0.5, 0.2, flag('#c8402f', '', 150)]] }),
  'familyMj/road2.png': view('plain', { ...small, light: 'dusk', things: [[0.5, 0.2, tent('#c8402f')]] }),
  'familyMj/road3.png': view('forest', { ...small, things: [[0.5, 0.2, at(0, 0, torch(1.2))]] }),
};

/**
 * The keys are the skins that scenes and panels ask for, so both must agree: the war panel builds
 * baoxiang1.png to baoxiang3.png by itself, and the same with _kai for open chests.
 */
export const pictures: Pictures = {
  ...roads,
  'familyMj/Bg_baozangzhengduo.jpg': land,
  'familyMj/town_our.png': town('#c2452f', '#e0533c', true),
  'familyMj/town_enemy.png': town('#3a6f9c', '#4a8fd6', false),
  ...each('familyMj/baoxiang*.png', [1, 2, 3], (number) => chest(number, false)),
  ...each('familyMj/baoxiang*_kai.png', [1, 2, 3], (number) => chest(number, true)),
  'familyMj/guilds.png': guilds,
  'familyMj/fog.png': fog,
  'familyMj/way.png': way,
  'familyMj/gh_img_shengli.jpg': view('treasure', { width: 612, height: 336, horizon: 0.6 }),
  'familyMj/gh_img_shibai.jpg': view('camp', { width: 612, height: 336, horizon: 0.6, light: 'night' }),
};

const dust = circle(0, 0, 20, glow('#fff2dccc', '#e0c49a66', '#e0c49a00'));

/**
 * The names given to swell, scatter and rise must be those of the parts in the first argument. The
 * clash is looped because a fight lasts longer than its 760 ms; victory and defeat play once.
 */
export const figures: Figures = {
  /** Blades meet, and dust flies. */
  mijingtiaozhan_tx: () =>
    figure(
      { dust, star: spark(palettes.fire, 30), light: halo(palettes.fire, 46) },
      { animation: loop(760, swell('light'), scatter('star', 7, 84), rise('dust', 5, 90, 44, { y: 66 })) },
    ),
  mijingshibai_tx: () =>
    figure(
      { dust, ring: hoop(palettes.dark, 50, 8, 0.4) },
      { animation: once(900, swell('ring'), scatter('dust', 9, 90)) },
    ),
  mijingshengli_tx: () =>
    figure(
      { light: rays(palettes.fire, 120), star: spark(palettes.fire, 20), glow: halo(palettes.fire, 80) },
      { animation: once(1100, swell('light', { y: -80 }), swell('glow', { y: -80 }), rise('star', 9, 90, 170)) },
    ),
  /** Over a town that was lost. */
  yan: () => burning('animation', 1.15),
};
