// Who and what is met in the caves, moving. Things are drawn three times as large as they are seen.
import {
  at,
  ball,
  block,
  breathe,
  circle,
  down,
  during,
  type Figures,
  figure,
  flame,
  flash,
  glow,
  go,
  goldDown,
  halo,
  hover,
  line,
  loop,
  once,
  palettes,
  petal,
  piece,
  range,
  rise,
  scatter,
  spark,
  star,
  still,
  sway,
  swell,
  tint,
  twinkle,
  weather,
  woodDown,
} from '../../../../art/draw';
import { beam, chain, hen, paper, wheel } from './finds.draw';

/**
 * The argument is half the width, and the height follows at 0.3 of it: shadow(120) is 240 across
 * and 72 high. It is centred on 0,0, the point on which the figures stand.
 */
const shadow = (width: number) => `<ellipse rx="${width}" ry="${width * 0.3}" fill="#2b1d1a" opacity=".28"/>`;
const drawn = (skin: 'common/chest.png' | 'common/chest_open.png') => {
  const { width, height, body } = piece(skin);
  // The factor 1.1 is half of the scale 2.2, which centres the piece: one that is 100 wide starts
  // at -110 and, enlarged to 220, ends at 110. If the scale changes, the factor has to follow.
  return at(-width * 1.1, -height * 2 + 20, body(width, height, 'cn'), 2.2);
};

/** Closed, with a gleam now and then; "open" shows what is in it. */
const chest = (light: keyof typeof palettes, colour = '') => {
  const p = palettes[light];
  // With a colour, a ball of radius 22 in that colour is laid over the body; without one the body
  // comes back as it is. Only the closed chest goes through here, so the ball is gone once the
  // chest opens.
  const tinted = (body: string) =>
    colour ? `<g>${body}</g>${circle(0, -88, 22, ball('#fff', colour, tint(colour, -0.4)), line(7))}` : body;
  // The keys are the names that the steps below refer to, as in still('closed') or flash('flash',
  // middle). A part that is renamed here must be renamed there too.
  const parts = {
    shadow: shadow(120),
    closed: tinted(drawn('common/chest.png')),
    open: drawn('common/chest_open.png'),
    glow: halo(p, 210),
    spark: spark(p, 26),
    flash: spark(p, 210, 8),
  };
  // In SVG y grows downwards, so this lies 110 above the ground. Glow, sparks and flash share it
  // and stay together if it moves.
  const middle = { y: -110 };
  const rest = loop(2600, breathe('glow', middle), still('shadow'), still('closed'), twinkle('spark', 5, 120, middle));
  // When the chest opens, the closed picture gives way to the open one at 240 of 900. The two
  // spans meet there without a gap, in which no chest would be seen, and the flash from 200 to 700
  // lies over the change.
  return figure(
    parts,
    {
      animation: rest,
      idle: rest,
      open: once(
        900,
        breathe('glow', middle),
        still('shadow'),
        during(0, 240, still('closed')),
        during(240, 900, still('open')),
        during(200, 700, flash('flash', middle)),
        during(240, 900, scatter('spark', 12, 240, middle)),
      ),
    },
    0.5,
  );
};

/** Something that lies there to be taken: it floats above its shadow. */
const thing = (body: string, light: keyof typeof palettes = 'gold') => {
  const p = palettes[light];
  // The light sits at this height whatever body is passed in, so a body should stand on 0,0 with
  // its middle near -100. The paper, for one, reaches from -170 to -10 and has its middle at -90.
  const middle = { y: -100 };
  // Only the body hovers. The shadow is held still, and if it moved along, the thing would no
  // longer seem to leave the ground.
  const rest = loop(
    2000,
    breathe('glow', middle),
    still('shadow'),
    hover('thing', 16),
    twinkle('spark', 6, 130, middle),
  );
  return figure(
    { shadow: shadow(80), thing: body, glow: halo(p, 190), spark: spark(p, 20) },
    { animation: rest, idle: rest },
    0.5,
  );
};

/**
 * Each triple is the x, y and turn in degrees of a leaf: [62, -262, 40] sits at the end of the
 * right stem and leans 40 to the right. The translate has to stand before the rotate, or the leaf
 * would swing around the foot of the vase instead of its own middle.
 */
const vase = `${circle(0, -90, 4, '#fff')}<path d="M-26 -196 H26 L20 -166 Q66 -130 56 -66 Q46 0 0 0 Q-46 0 -56 -66 Q-66 -130 -20 -166z" fill="${ball('#ffffff', '#cfeae2', '#5fa893')}" ${line(9)}/><path d="M-50 -96 Q0 -78 50 -96" fill="none" ${line(7, '#3f9c7f')}/><path d="M4 -196 Q20 -250 62 -262 M0 -196 Q-16 -246 -48 -256" fill="none" ${line(9, '#5f8a3c')}/>${[
  [62, -262, 40],
  [38, -238, 20],
  [-48, -256, -40],
  [-26, -232, -20],
]
  .map(
    ([x, y, r]) =>
      `<g transform="translate(${x} ${y}) rotate(${r})"><path d="M0 -24 Q14 0 0 24 Q-14 0 0 -24z" fill="#8fc46a" ${line(5)}/></g>`,
  )
  .join('')}`;

/** A map on a stand. */
const warMap = `<path d="M-74 10 L-56 -150 M74 10 L56 -150" ${line(18)}/><path d="M-74 10 L-56 -150 M74 10 L56 -150" ${line(9, '#8a5530')}/><path d="M-96 -210 H96 V-66 H-96z" fill="${down('#fff3d4', '#e6cb94')}" ${line(9)}/><path d="M-74 -176 q30 24 52 4 t46 10 t44 -16 M-60 -100 q40 -30 110 -6" fill="none" ${line(6, '#8a6a44')}/><path d="${star(36, -128, 18, 8)}" fill="#d8432f" ${line(5)}/><path d="M-104 -218 H104 V-198 H-104z M-104 -78 H104 V-58 H-104z" fill="${woodDown}" ${line(7)}/>`;

/**
 * The ellipse has a radius of 64 at y -150, the same as the upper edge of the bowl from -64 to 64,
 * and so closes its mouth. The two have to be changed together.
 */
const cup = `<path d="M-64 -150 H64 Q60 -70 22 -58 V-30 H52 V-6 H-52 V-30 H-22 V-58 Q-60 -70 -64 -150z" fill="${goldDown}" ${line(9)}/><ellipse cx="0" cy="-150" rx="64" ry="17" fill="#8e2418" ${line(8)}/>`;
/**
 * Drawn upwards from 0,0 and not at the height of the cup. The figure puts it at y -166, just over
 * the rim at -150.
 */
const steam = `<path d="M-14 0 q-26 -34 4 -62 q26 -28 0 -60 M20 -4 q22 -32 -2 -60" fill="none" ${line(9, '#ffffff')} opacity=".55"/>`;

/** It closes the gap in a wall of the map, and flies apart when a ram hits it. */
const gate = () => {
  // The numbers are the ends of a leaf along the wall. One runs from -0.58 to 0 and the other from
  // 0 to 0.58, so they meet in the middle without a gap.
  const leaf = (from: number, to: number) => {
    // Draws the face of a leaf: three seams, and two bands with four rivets each. The places
    // across are shares of the width, so the pattern fits any width: at 100 the rivets sit at 14,
    // 38, 62 and 86, equally far from both edges.
    const boards = (width: number) =>
      [0.25, 0.5, 0.75].map((share) => `<path d="M${width * share} -4 V-88" ${line(2.6, '#4b2f24')}/>`).join('') +
      [20, 66]
        .map(
          (y) =>
            `<path d="M0 ${-y} h${width}" ${line(11)}/><path d="M0 ${-y} h${width}" ${line(5, '#8d98a6')}/>${range(4)
              .map((i) => circle(width * (0.14 + i * 0.24), -y, 2.6, '#dfe6ec'))
              .join('')}`,
        )
        .join('');
    return at(0, 0, block({ from: [-0.1, from], to: [0.1, to], high: 92, colour: '#b8794a', right: boards }), 3.17);
  };
  const parts = {
    far: leaf(-0.58, 0),
    near: leaf(0, 0.58),
    bit: `<path d="M-26 -9 L30 -12 L20 10 L-30 8z" fill="#8a5530" ${line(6)}/>`,
    dust: halo(palettes.earth, 260),
    flash: spark(palettes.gold, 230, 8),
  };
  // About half the height of a leaf, which is 92 * 3.17, or roughly 292. Flash, dust and splinters
  // start from there.
  const middle = { y: -150 };
  // The first number of a step is its share of the whole time. Of the 1500 used below, the jolts
  // of 14 and 20 fall at 180 and 540, and the fall begins at 0.48, or 720, just after flash, dust
  // and splinters set in at 700. If one is moved, the others have to follow. The last step repeats
  // x, y and r so that the leaf stays where it fell while it fades.
  const falls = (part: string, x: number, r: number) =>
    go(part, [
      [0, { x: 0, r: 0, a: 1 }],
      [0.12, { x: 14, r: 0 }],
      [0.24, { x: 0, r: 0 }],
      [0.36, { x: 20, r: 0 }],
      [0.48, { x: 0, r: 0 }],
      [0.8, { x, y: 60, r, a: 1 }, 'in'],
      [1, { x, y: 60, r, a: 0 }],
    ]);
  const rest = loop(1000, still('far'), still('near'));
  return figure(
    parts,
    {
      animation: rest,
      idle: rest,
      die: once(
        1500,
        falls('far', -70, -34),
        falls('near', -110, -52),
        during(700, 1300, flash('flash', middle), swell('dust', middle)),
        during(700, 1500, scatter('bit', 14, 330, middle)),
      ),
    },
    0.5,
  );
};

/** Fire in an iron basket. */
const fire = () => {
  // One flame part is used three times, at x -34, 0 and 34. The index also changes the size: the
  // first grows from 0.9 to 1.12 while the last shrinks from 1.1 to 0.96, so they do not flicker
  // in step. The last step equals the first, or the fire would jump whenever the loop starts
  // again.
  const flames = (['a', 'b', 'c'] as const).map((_, i) =>
    go(
      'flame',
      [
        [0, { s: 0.9 + i * 0.1, r: -5 }],
        [0.5, { s: 1.12 - i * 0.08, r: 5 }],
        [1, { s: 0.9 + i * 0.1, r: -5 }],
      ],
      { x: (i - 1) * 34, y: -120 },
    ),
  );
  const rest = loop(
    900,
    breathe('glow', { y: -140 }),
    still('stand'),
    ...flames,
    rise('spark', 5, 60, 160, { y: -150 }),
  );
  // The legs are drawn twice, 20 wide and then 10 wide in their colour, which leaves 5 of the
  // first stroke on either side as an outline. The shadow belongs to the stand because neither of
  // them moves.
  return figure(
    {
      glow: halo(palettes.fire, 260),
      stand: `${shadow(80)}<path d="M-50 0 L0 -100 L50 0" fill="none" ${line(20)}/><path d="M-50 0 L0 -100 L50 0" fill="none" ${line(10, '#6b5a52')}/><path d="M-78 -120 H78 L54 -76 H-54z" fill="${down('#8a7a70', '#4b403a')}" ${line(9)}/>`,
      flame: flame(palettes.fire, 92),
      spark: spark(palettes.fire, 14),
    },
    { animation: rest, idle: rest },
    0.5,
  );
};

/**
 * The values are functions, so a figure is built only when it is asked for. fire and gate need no
 * arguments and are passed as they are, while chest and thing are wrapped to receive theirs. In
 * the weather the sign of y gives the direction: leaves and snow come down with 1560, embers go up
 * with -1560.
 */
export const figures: Figures = {
  '30001': () => chest('gold'),
  '30002': () => chest('fire', '#d8432f'),
  '30004': () => thing(vase, 'heal'),
  '30005': fire,
  '30006': gate,
  '30007': () => thing(warMap),
  '30008': () => thing(hen),
  '30009': () =>
    figure(
      { glow: halo(palettes.fire, 190), shadow: shadow(84), cup, steam },
      {
        animation: loop(
          1800,
          breathe('glow', { y: -100 }),
          still('shadow'),
          still('cup'),
          sway('steam', 5, { y: -166 }),
        ),
        idle: loop(1800, breathe('glow', { y: -100 }), still('shadow'), still('cup'), sway('steam', 5, { y: -166 })),
      },
      0.5,
    ),
  '30010': () => thing(wheel),
  '30011': () => thing(beam),
  '30012': () => thing(chain),
  '30013': () => thing(paper),
  'cave/leaves': () =>
    weather(
      {
        leaf: petal('#d8b84a', 11),
        green: petal('#8fb84a', 9),
        light: `<circle r="5" fill="${glow('#fffbe0', '#ffe89a00')}"/>`,
      },
      14,
      14_000,
      { x: 320, y: 1560 },
      2,
    ),
  'cave/snow': () =>
    weather(
      {
        flake: '<circle r="6" fill="#fff" opacity=".85"/>',
        soft: `<circle r="12" fill="${glow('#ffffffcc', '#ffffff00')}"/>`,
      },
      30,
      9000,
      { x: -180, y: 1560 },
      0,
    ),
  'cave/embers': () =>
    weather(
      {
        ember: `<circle r="7" fill="${glow('#fff3c0', '#ffa03a', '#f0502a00')}"/>`,
        ash: '<circle r="3.4" fill="#ffb45a"/>',
      },
      26,
      8000,
      { x: 220, y: -1560 },
      0,
    ),
};
