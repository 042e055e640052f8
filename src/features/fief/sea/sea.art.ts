// The sea before the fief at the blue hour: lanterns on every boat, the moon over the islands, and a quay to come home to.
import {
  at,
  ball,
  breathe,
  burning,
  circle,
  cloth,
  clouds,
  dice,
  down,
  type Figures,
  fade,
  figure,
  glow,
  go,
  halo,
  house,
  icons,
  inside,
  lantern,
  line,
  loop,
  mist,
  mountains,
  type Pictures,
  palettes,
  picture,
  pine,
  range,
  rock,
  solid,
  things,
  tint,
  wall,
} from '../../../../art/draw';

/**
 * The backdrop is measured from these four, with y growing downwards: the sky ends and the water
 * begins at HORIZON, the wave strokes stop at QUAY, and the planks of the harbour fill the rest
 * down to H.
 */
const W = 720;
const H = 1575;
const HORIZON = 330;
const QUAY = 1306;

const moonlight = '#ffe9c0';

/** Short strokes of light, longer and farther apart the nearer they are. */
const waves = (from: number, to: number, count: number, seed: number, colour = '#8fd8e8') => {
  // Each stroke takes its draws in a fixed order, share, x and then opacity. One more draw in
  // between would move every stroke that follows it.
  const next = dice(seed);
  return range(count)
    .map(() => {
      // The power below 1 lifts the draws a little, 0.5 to about 0.57, so that more strokes lie
      // towards the near edge. The same share sets width, height on the picture and thickness,
      // which keeps size and distance in step.
      const share = next() ** 0.8;
      const wide = 18 + share * 66;
      // x runs from -30 to W + 30, so that strokes are also cut by the left and right edges
      // instead of all starting inside them.
      const [x, y] = [next() * (W + 60) - 30, from + (to - from) * share];
      // One control point makes the whole ripple: q bends the first half upwards, and t mirrors
      // that bend downwards for the second. At share 1 the stroke is 84 wide, with its control
      // point 21 along and 7 up.
      return `<path d="M${x.toFixed(0)} ${y.toFixed(0)} q${(wide / 4).toFixed(0)} ${-3 - share * 4} ${(wide / 2).toFixed(0)} 0 t${(wide / 2).toFixed(0)} 0" fill="none" ${line(2 + share * 2, colour)} opacity="${(0.25 + next() * 0.4).toFixed(2)}"/>`;
    })
    .join('');
};

/**
 * Stands on y 0 and reaches from -wide to wide, so at() places it by its waterline. The pines are
 * set at shares of the height and keep to the slopes when an island is made larger; the pale
 * stroke at the foot is a tenth wider than the land.
 */
const island = (wide: number, high: number, seed: number) =>
  `<path d="M${-wide} 0 Q${-wide * 0.8} ${-high * 0.6} ${-wide * 0.4} ${-high * 0.7} Q${-wide * 0.1} ${-high * 1.1} ${wide * 0.2} ${-high * 0.8} Q${wide * 0.8} ${-high * 0.7} ${wide} 0z" fill="${down('#5f6f8c', '#33476a')}" ${line(4)}/>${at(-wide * 0.3, -high * 0.6, pine(0.5, '#3f6a70', seed))}${at(wide * 0.3, -high * 0.66, pine(0.42, '#3f6a70', seed + 1))}<path d="M${-wide * 1.1} 3 Q0 ${high * 0.16} ${wide * 1.1} 3" fill="none" ${line(4, '#bfeaf0')} opacity=".7"/>`;

function sea(): string {
  // Has no fill of its own, because it is used twice: the group around it in the list below lends
  // it the water's gradient, and inside() takes it as the bounds for the path of moonlight.
  const surface = `<rect y="${HORIZON}" width="${W}" height="${H}"/>`;
  const path = range(26).map((i) => {
    // Runs from 0 at the horizon to 1 at the nearest of the 26 patches; size, place and opacity
    // all follow from it.
    const share = i / 25;
    // The power above 1 crowds the patches at the horizon, as perspective does: the first step
    // down is about 4 units, the last about 33.
    const y = HORIZON + 8 + share ** 1.5 * 560;
    const wide = 16 + share * 90 + (i % 3) * 14;
    // 500 is also the x of the moon, so its reflection has to move along with it. The patches
    // swing to either side by turns, by up to 16 units at the near end.
    const x = 500 + (i % 2 ? 1 : -1) * share * 16;
    return `<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="${wide.toFixed(0)}" ry="${(1.6 + share * 3).toFixed(1)}" fill="${moonlight}" opacity="${(0.66 - share * 0.54).toFixed(2)}"/>`;
  });
  // The order is the depth, for what comes later covers what came before. The water hides the 10
  // units by which the sky runs below HORIZON, and the dark veil over the last 420 units has to
  // stay at the end to dim the quay and the houses. The stars need no dice: multiples and
  // remainders scatter them, so that star 5 lands at 145, 115.
  return [
    `<rect width="${W}" height="${HORIZON + 10}" fill="${down('#23306a', '#5a4f9c', '#c07aa4', '#ffb48a')}"/>`,
    range(40)
      .map((i) =>
        circle((i * 173) % W, (i * 67) % 220, 1 + (i % 3) * 0.6, '#ffffff', `opacity="${0.3 + (i % 4) * 0.15}"`),
      )
      .join(''),
    circle(500, 206, 96, glow('#fff3d0bb', '#ffe0b044', '#ffe0b000')),
    circle(500, 206, 40, ball('#ffffff', '#fff0c8', '#f0cf94')),
    clouds(W, 70, 150, 6, 9, '#e8b4c8', 0.5),
    mountains(W, HORIZON + 14, 120, '#7a68a4', '#d08aa0', 6),
    mountains(W, HORIZON + 30, 74, '#584a86', '#a8749c', 15),
    mist(W, HORIZON - 60, 80, '#ffc0a0'),
    `<g fill="${down('#5f7fb4', '#2f6a94', '#1d4f78', '#163e62')}">${surface}</g>`,
    inside(surface, path.join('')),
    waves(HORIZON + 12, QUAY, 130, 4),
    at(76, 500, island(64, 46, 3)),
    at(664, 470, island(56, 38, 7)),
    ...[
      [30, 830],
      [700, 900],
      [690, 1090],
    ].map(([x, y], i) => at(x, y, rock(1.1, '#5f7090', i + 2))),
    // The own harbour
    `<path d="M-10 ${QUAY - 14} H${W + 10} V${H} H-10z" fill="${down('#d8c49c', '#9a8464')}" ${line(4.6)}/>`,
    `<path d="M-10 ${QUAY + 12} H${W + 10}" ${line(4, '#7a6448')}/>`,
    range(13)
      .map((i) => `<path d="M${i * 60 + (i % 2) * 12} ${QUAY + 16} v28" ${line(3, '#7a6448')}/>`)
      .join(''),
    range(7)
      .map((i) =>
        at(28 + i * 112, QUAY + 6, `<path d="M0 0 V-34" ${line(15)}/><path d="M0 0 V-34" ${line(8, '#a8743f')}/>`),
      )
      .join(''),
    at(W / 2, H - 60, wall(W + 80, 110, '#a8946c', false)),
    ...[110, 360, 610].map((x, i) =>
      at(
        x,
        H - 160,
        house({ width: 130, floors: 1, storey: 50, roof: ['#8a4a3a', '#3f6f94', '#8a5c38'][i], steps: false }),
      ),
    ),
    `<rect y="${H - 420}" width="${W}" height="420" fill="${down('#10284a00', '#10284a55')}"/>`,
  ].join('');
}

// Boats, with their waterline at 0

const hull = (colour: string, trim: string) =>
  `<path d="M-78 -30 Q-30 -14 46 -20 L86 -46 Q82 10 42 16 H-48 Q-76 12 -78 -30z" fill="${down(tint(colour, 0.22), colour, tint(colour, -0.32))}" ${line(5)}/><path d="M-74 -16 Q0 -2 80 -28" fill="none" ${line(4.6, trim)}/>`;
/**
 * Drawn once here and set into the sail of the bandits; the flagship makes a larger one of its
 * own.
 */
const skull = solid(icons.skull, 30, '#fff6dc');
/**
 * The keys are the part names that rocking() and the stun loop move by, so a key and its go()
 * calls change together. The sail is drawn from its joint at 0 0 and gets its place only in the
 * animation, at 24, -102, close to the top of the mast at 28, -108.
 */
const bandit = {
  hull: `${hull('#7d5236', '#c8402f')}<path d="M-44 -26 V-56 H8 V-22z" fill="${down('#b58a5c', '#7d5236')}" ${line(4)}/><path d="M-34 -30 v-16 h12 v16 M-14 -29 v-16 h12 v16" fill="#ffcf6a" ${line(3)}/><path d="M-54 -54 Q-20 -76 18 -52z" fill="${down('#6a4a7c', '#43305a')}" ${line(4)}/>${at(60, -44, lantern(0.5))}`,
  mast: `<path d="M28 -20 V-108" ${line(11)}/><path d="M28 -20 V-108" ${line(5, '#a8743f')}/>`,
  sail: `<path d="M0 0 Q-48 10 -42 58 Q-16 48 0 54z" fill="${down('#55496a', '#2f2a44')}" ${line(4.6)}/>${at(-34, 13, skull)}`,
};
/**
 * The same three keys as the bandits' boat, which lets rocking() move both. This mast is 34 units
 * taller, hence the joint of the sail at 26, -134 in its figure.
 */
const war = {
  hull: `${hull('#a8683a', '#f3cb66')}<path d="M-50 -28 V-64 H6 V-24z" fill="${down('#fbeaca', '#d8b88a')}" ${line(4)}/><path d="M-40 -32 v-18 h14 v18 M-16 -30 v-18 h14 v18" fill="#ffd978" ${line(3)}/><path d="M-62 -62 Q-22 -88 18 -60z" fill="${down('#e05a44', '#98301f')}" ${line(4)}/><path d="M74 -46 q18 -4 16 -22 q12 14 -2 30z" fill="#f3cb66" ${line(3.4)}/>`,
  mast: `<path d="M30 -20 V-142" ${line(11)}/><path d="M30 -20 V-142" ${line(5, '#a8743f')}/>`,
  sail: `<path d="M0 0 Q-62 16 -52 88 Q-20 74 0 82z" fill="${down('#fff6dc', '#e8c88a')}" ${line(4.6)}/><path d="M-46 26 Q-22 16 0 22 M-50 54 Q-24 44 0 50" fill="none" ${line(3.4, '#b98f58')}/>`,
};
/**
 * Joins the parts for pictures that stand still. The sail has to be moved up to the mast here,
 * since no animation does it, and the hull comes last to cover the foot of the mast.
 */
const wholeShip = ({ hull: body, mast, sail }: typeof war) => mast + at(24, -128, sail) + body;

/** Three masts, a dragon's head, and far more lanterns than anybody needs. */
const flagship = () => {
  // x and y are the middle of the upper edge. The sign is part of the drawing that is scaled, so
  // it shrinks and grows with its sail.
  const sail = (x: number, y: number, size: number, sign = '') =>
    at(
      x,
      y,
      `<path d="M-46 0 Q0 -14 46 0 Q58 46 44 92 Q0 78 -44 92 Q-58 46 -46 0z" fill="${down('#5a4a74', '#2f2848')}" ${line(5)}/><path d="M-50 30 Q0 16 50 30 M-48 60 Q0 46 48 60" fill="none" ${line(3.4, '#8a78a8')}/>${sign}`,
      size,
    );
  // Unlike the boats, the flagship is measured from its upper left, with the keel at 186. Masts
  // are drawn twice, first 12 wide and then 5.4 in wood colour, which leaves an outline of 3.3 on
  // both sides. The hull follows the masts and sails because it has to cover their lower ends.
  return [
    '<ellipse cx="130" cy="184" rx="122" ry="14" fill="#0d2440" opacity=".4"/>',
    `<path d="M60 150 V24 M130 150 V4 M200 150 V30" ${line(12)}/><path d="M60 150 V24 M130 150 V4 M200 150 V30" ${line(5.4, '#a8743f')}/>`,
    sail(60, 42, 0.8),
    sail(200, 48, 0.76),
    sail(130, 22, 1, at(-23, 22, solid(icons.skull, 46, '#ffe9c0'))),
    at(132, -2, cloth('#c8402f'), 0.5),
    `<path d="M6 126 Q50 146 190 138 L250 96 Q256 176 196 186 H58 Q12 180 6 126z" fill="${down('#8a5a3c', '#5b3524', '#3b2118')}" ${line(5.4)}/>`,
    `<path d="M12 142 Q110 164 246 120" fill="none" ${line(5, '#e9b949')}/>`,
    range(5)
      .map((i) => `<path d="M${56 + i * 32} 158 h14 v13 h-14z" fill="#ffbe5a" ${line(3)}/>`)
      .join(''),
    `<path d="M8 126 V92 H66 V138" fill="${down('#a8743f', '#6b4526')}" ${line(4.4)}/><path d="M18 122 v-18 h14 v18 M42 124 v-18 h14 v18" fill="#ffcf6a" ${line(3)}/>`,
    at(226, 60, solid(icons.dragon, 46, '#f3cb66')),
    at(98, 122, lantern(0.5)),
    at(168, 120, lantern(0.5)),
  ].join('');
};

/**
 * Measured from its upper left corner, so that it fits its own picture of 84 by 78 and can be put
 * on the king's deck as well.
 */
const chest = () =>
  [
    '<ellipse cx="42" cy="66" rx="40" ry="9" fill="#0d2440" opacity=".4"/>',
    `<path d="M8 34 H76 V62 Q42 72 8 62z" fill="${down('#b57b45', '#7d4a24')}" ${line(4)}/>`,
    `<path d="M6 34 Q8 8 42 8 Q76 8 78 34z" fill="${down('#d8a05c', '#9a6234')}" ${line(4)}/>`,
    `<path d="M22 10 V66 M62 10 V66 M6 34 H78" ${line(7)}/><path d="M22 10 V66 M62 10 V66 M6 34 H78" ${line(3.4, '#f3cb66')}/>`,
    `<path d="M33 26 H51 V46 H33z" fill="${down('#fff0b8', '#d89a2c')}" ${line(3.4)}/>${circle(42, 35, 3.6, '#5b3524')}`,
  ].join('');

/** What a ship stands before in a dialog: night outside of the harbour, planks below. */
const water = (width: number, height: number, horizon: number, seed: number) =>
  [
    `<rect width="${width}" height="${height}" rx="12" fill="${down('#2f3f7c', '#8a6aa8', '#ffb48a')}"/>`,
    mountains(width, horizon + 10, horizon * 0.5, '#6a5a94', '#d08aa0', seed),
    `<path d="M0 ${horizon} H${width} V${height} H0z" fill="${down('#4f86b4', '#1d4f78')}"/>`,
    inside(`<rect width="${width}" height="${height}"/>`, waves(horizon + 8, height, 26, seed)),
  ].join('');

/**
 * One cycle as pairs of a share of the time and a pose. The ship rises twice while it rolls over
 * and back once, and it is level at both heights. The first and last poses are equal, or the loop
 * would jerk where it starts again.
 */
const lift = (high: number) =>
  [
    [0, { y: 0, r: -2 }],
    [0.25, { y: -high, r: 0 }],
    [0.5, { y: 0, r: 2.4 }],
    [0.75, { y: -high, r: 0 }],
    [1, { y: 0, r: -2 }],
  ] as const;
/**
 * The tilt stays between 14 and 17 and never passes through level, so the boat keeps lying on its
 * side and only stirs. Here too the last pose repeats the first.
 */
const sunk = [
  [0, { y: 12, r: 17 }],
  [0.5, { y: 16, r: 14 }],
  [1, { y: 12, r: 17 }],
] as const;
/** The sail has its joint at the top of the mast. */
const rocking = (ms: number, x: number, y: number) => {
  // Takes its times and heights from the ship's own motion, so the sail does not come off the
  // mast. Only the lean and the width differ: at r -2 it turns to -3 and narrows to 0.95, at r 2.4
  // it turns to 1.4 and swells to 1.06.
  const sail = lift(4).map(([at, { y: up, r }]) => [at, { y: up, r: r - 1, sx: 1 + r / 40 }] as const);
  // x and y move only the sail, from its own origin to the top of the mast; mast and hull are
  // already drawn in place.
  return loop(ms, go('mast', lift(4)), go('sail', sail, { x, y }), go('hull', lift(4)));
};
/**
 * The figure 2019 uses this one stroke twice, the second time with a negative sx, which mirrors
 * it. The two grow and fade against each other, so the water does not look like a single ring that
 * pulses.
 */
const ring = `<path d="M-84 4 Q-40 -8 0 2 Q44 12 86 0" fill="none" ${line(5, '#d8f6fa')} opacity=".85"/>`;

/**
 * The keys are the skins that scenes ask for, and the sizes have to agree with theirs: deck.jpg is
 * 644 by 210 in FiefBattlePanelScene, berth.jpg 604 by 214 in FiefChallengePanelScene, and
 * search.jpg 588 by 150 in FiefSearchPanelScene.
 */
export const pictures: Pictures = {
  'fief/fd_bg_chuzheng.jpg': picture(W, H, sea),
  'fief/king.png': picture(260, 200, () => at(8, 18, flagship(), 0.92)),
  'fief/chest.png': picture(84, 78, chest),
  'fief/warship.png': picture(108, 92, () => at(54, 84, wholeShip(war), 0.56)),
  'fief/deck.jpg': picture(644, 210, (w, h) => water(w, h, 92, 4)),
  'fief/berth.jpg': picture(604, 214, (w, h) => water(w, h, 86, 9)),
  'fief/search.jpg': picture(
    588,
    150,
    (w, h) =>
      water(w, h, 66, 12) +
      [90, 250, 430].map((x, i) => at(x, 128 - (i % 2) * 14, wholeShip(war), 0.62 - (i % 2) * 0.12)).join('') +
      fade(0.9, at(506, 36, solid(icons.scout, 64, '#ffe9c0'))),
  ),
  'fief/kingDeck.jpg': picture(604, 590, (w, h) => {
    // Nine seams fan out from the middle one, 34 apart at the rail and 96 apart at the lower edge.
    // The first goes from x 166 to -82 and so leaves the picture at its side.
    const planks = range(9)
      .map((i) => `<path d="M${w / 2 + (i - 4) * 34} 420 L${w / 2 + (i - 4) * 96} ${h}" ${line(4, '#4a2c1c')}/>`)
      .join('');
    // The lower beam comes first, then the posts, then the handrail, which covers the tops of the
    // posts. Eleven posts, 60 apart from x 2, end at 602 and so just fill the width of 604.
    const rail = `<path d="M0 404 H${w}" ${line(24)}/><path d="M0 404 H${w}" ${line(14, '#a8743f')}/>${range(11)
      .map(
        (i) =>
          `<path d="M${i * 60 + 2} 404 V330" ${line(15)}/><path d="M${i * 60 + 2} 404 V330" ${line(7.4, '#8a5a34')}/>`,
      )
      .join('')}<path d="M0 330 H${w}" ${line(20)}/><path d="M0 330 H${w}" ${line(11, '#c08a50')}/>`;
    // Planks are laid over the water from y 410 on, seams over the planks, and the rail over both,
    // where it hides the upper ends of the seams. Chest and coins come last and stand in front.
    return [
      water(w, h, 250, 3),
      circle(470, 110, 90, glow('#fff3d0bb', '#ffe0b044', '#ffe0b000')),
      circle(470, 110, 36, ball('#ffffff', '#fff0c8', '#f0cf94')),
      `<path d="M0 410 H${w} V${h} H0z" fill="${down('#a8743f', '#6b4526')}" ${line(5)}/>`,
      planks,
      rail,
      ...[40, 564].map((x) => at(x, 300, lantern(1.1))),
      at(70, h - 36, chest(), 0.9),
      at(500, h - 70, things.coins('#ffc53a', '#ffd76c'), 0.8),
    ].join('');
  }),
};

/**
 * Keys are what keepMagic() is given: the two ships, 2019 and 2004 are the constants of
 * showBoat.ts. Ships need both idle and stun, as showHull() asks for one or the other; the effects
 * have a single animation.
 */
export const figures: Figures = {
  // A boat of bandits: it rocks, or lies on its side
  ChuZheng_Boat1: () =>
    figure({ ...bandit }, { idle: rocking(2600, 24, -102), stun: loop(3200, go('mast', sunk), go('hull', sunk)) }),
  // War ships hold out, whoever has them
  'fief/warship': () => figure({ ...war }, { idle: rocking(2800, 26, -134), stun: rocking(2800, 26, -134) }),
  // Around a boat
  '2019': () =>
    figure(
      { ring },
      {
        animation: loop(
          2400,
          go(
            'ring',
            [
              [0, { sx: 0.9, a: 0.4 }],
              [0.5, { sx: 1.08, a: 0.95 }],
              [1, { sx: 0.9, a: 0.4 }],
            ],
            { y: 14 },
          ),
          go(
            'ring',
            [
              [0, { sx: -1.04, a: 0.8 }],
              [0.5, { sx: -0.86, a: 0.3 }],
              [1, { sx: -1.04, a: 0.8 }],
            ],
            { y: 24 },
          ),
        ),
      },
    ),
  // A ship burns
  '2004': () => burning(),
  // Behind the king's ship
  '2003': () => figure({ light: halo(palettes.fire, 128) }, { animation: loop(3000, breathe('light')) }),
  // Light on the whole sea, from the corner of its picture
  '2006': () => {
    // The seed is fixed and the draws are made while the figure is built, two for each glint, so
    // the places do not change during the loop.
    const next = dice('sea glints');
    const glint = `<path d="M-30 0 Q0 -6 30 0 Q0 6 -30 0z" fill="#d8f6fa"/>`;
    // Neighbours shine by turns: glint 0 is bright at a quarter and three quarters of the loop,
    // glint 1 at the start, the middle and the end. Five poses make the first and the last alike,
    // so nothing jumps. y stays between 370 and 1270, below the horizon and above the quay.
    return figure(
      { glint },
      {
        animation: loop(
          4800,
          ...range(18).map((i) =>
            go(
              'glint',
              range(5).map((n) => [n / 4, { s: (n + i) % 2 ? 1 : 0.2, a: (n + i) % 2 ? 0.7 : 0 }] as const),
              { x: next() * W, y: HORIZON + 40 + next() * 900 },
            ),
          ),
        ),
      },
    );
  },
  // Mist and gulls before everything, from the middle of the screen
  'fief/mist': () => {
    const puff = fade(0.55, clouds(260, 0, 30, 2, 5, '#c8d8f0', 0.8));
    const gull = `<path d="M-20 -4 Q-9 -15 0 0 Q9 -15 20 -4 Q9 -7 0 6 Q-9 -7 -20 -4z" fill="#f4f6ff" ${line(1.6)}/>`;
    // The banks of mist drift 1100 units in a loop, and `begins` says how far along each one
    // starts. With 0.4 it starts at -200, reaches 460 just before 0.6, jumps back to -640 and is
    // at -200 again at the end, with the same speed throughout. The gulls wait at -440 and rest at
    // 460, outside the width of 720, so their return is not seen.
    return figure(
      { puff, gull },
      {
        animation: loop(
          36_000,
          ...[
            [-470, 0],
            [-180, 0.4],
            [420, 0.7],
          ].map(([y, begins]) =>
            go(
              'puff',
              [
                [0, { x: -640 + 1100 * begins, a: 0.8 }, 'line'],
                [1 - begins - 0.001, { x: 460, a: 0.8 }, 'line'],
                [1 - begins, { x: -640, a: 0.8 }, 'jump'],
                [1, { x: -640 + 1100 * begins, a: 0.8 }, 'line'],
              ],
              { y },
            ),
          ),
          ...range(3).map((i) =>
            go(
              'gull',
              [
                [0, { x: -440 }],
                [0.2 + i * 0.02, { x: -440 }],
                [0.5, { x: 60, y: -50 }, 'line'],
                [0.8, { x: 460, y: 20 }, 'line'],
                [1, { x: 460 }],
              ],
              { x: -i * 30, y: -380 + i * 24 },
            ),
          ),
        ),
      },
    );
  },
};
