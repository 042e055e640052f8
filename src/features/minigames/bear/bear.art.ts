/*
 * Makes the game's pictures, clips and sounds in code. Small functions return pieces of SVG
 * markup, which are joined from back to front and given a size by picture. The clips table feeds
 * both the frames and the .ani files that list them, with frameOf naming the frames for both, so
 * names and counts agree. The three exports at the end gather everything under the keys by which
 * it is loaded.
 */
import {
  across,
  at,
  ball,
  circle,
  dice,
  down,
  fade,
  glow,
  line,
  mountains,
  type Pictures,
  picture,
  pine,
  range,
  redButton,
  type Sounds,
  star,
  tint,
  title,
  turn,
} from '../../../../art/draw';
import { type BearPose, drawBear } from './bear.draw';

/**
 * Part of every key here; pictures with lettering have 'cn/' before it, and clips
 * 'res/image/com/config/'.
 */
const folder = 'MiniGame/BearGame';
const WIDTH = 720;
const HEIGHT = 1760;

/** Lights that hang in the sky of the far north. */
function aurora(y: number, high: number, seed: number) {
  // Each strip draws one number from next, so another call in the loop would change all strips
  // after it.
  const next = dice(seed);
  return range(46)
    .map((i) => {
      // Strips stand 17 apart from -30 to 735, and so run past both edges of the 720.
      const x = i * 17 - 30;
      const sway = Math.sin(i / 5 + seed) * 60;
      // Five green strips, then four violet ones, over and over.
      const colour = i % 9 < 5 ? '#6cf2b4' : '#b48cf8';
      // From 0.6 to 1.1 of high: for 460 that is 276 to 506.
      const tall = high * (0.6 + next() * 0.5);
      // A leaning strip whose colour is fully clear at both ends (alpha 00) and 40 percent strong
      // between (66), so no strip shows a hard top or foot.
      return `<path d="M${x} ${(y + sway).toFixed(0)} l14 ${(-tall).toFixed(0)} h20 l-8 ${tall.toFixed(0)}z" fill="${down(`${colour}00`, `${colour}66`, `${colour}00`)}"/>`;
    })
    .join('');
}

/**
 * Scatters small discs over the full width and down to high, with radii from 0.8 to 3 and
 * opacities from 0.4 to 1, so they differ in nearness.
 */
const stars = (count: number, high: number, seed: string) => {
  const next = dice(seed);
  return range(count)
    .map(() =>
      circle(next() * WIDTH, next() * high, 0.8 + next() * 2.2, '#fff', `opacity="${(0.4 + next() * 0.6).toFixed(2)}"`),
    )
    .join('');
};

/** Ripples in which the northern light lies, and ice that floats far below. */
const sea = (top: number, seed: string) => {
  const next = dice(seed);
  return [
    range(90)
      .map(() => {
        // Spread evenly between top and the bottom of the full picture, whatever part of it a view
        // shows.
        const [x, y, wide] = [next() * WIDTH, top + next() * (HEIGHT - top), 16 + next() * 60];
        // Needs next to stay below 1, or the index would run past the three colours.
        const colour = ['#8ff0d0', '#c4b0ff', '#d8f0ff'][Math.floor(next() * 3)];
        return `<path d="M${x.toFixed(0)} ${y.toFixed(0)} h${wide.toFixed(0)}" ${line(2 + next() * 3, colour)} opacity="${(0.15 + next() * 0.3).toFixed(2)}"/>`;
      })
      .join(''),
    range(16)
      .map(() => {
        const [x, y, size] = [next() * WIDTH, top + next() * (HEIGHT - top), 10 + next() * 26];
        // A flat block centred on x, twice size wide below and once above. Size 20 gives 40 and 20
        // wide, and 8 high.
        return `<path d="M${(x - size).toFixed(0)} ${y.toFixed(0)} l${(size * 0.5).toFixed(0)} ${(-size * 0.4).toFixed(0)} h${size.toFixed(0)} l${(size * 0.5).toFixed(0)} ${(size * 0.4).toFixed(0)}z" fill="#cfe4ff" opacity=".28"/>`;
      })
      .join(''),
  ].join('');
};

const home = picture(WIDTH, HEIGHT, (w, h) => {
  // The horizon, at about 933 of 1760; the sky is placed above it and the water below.
  const y = h * 0.53;
  return [
    `<rect width="${w}" height="${h}" fill="${down('#141a4a', '#27357e', '#4a56a8', '#8d7cc4', '#f0a8b0')}"/>`,
    stars(110, y * 0.9, 'north'),
    aurora(y * 0.72, 460, 2),
    aurora(y * 0.9, 330, 5),
    circle(590, 500, 130, glow('#fff8d844', '#fff8d800')),
    circle(590, 500, 46, '#fff8dc'),
    mountains(w, y + 4, 210, '#8fa0d8', '#e8dcf4', 4),
    `<rect y="${y}" width="${w}" height="${h - y}" fill="${down('#5a74c4', '#31499a', '#1d2b6c')}"/>`,
    sea(y + 10, 'home'),
  ].join('');
});

/**
 * Drawn without a horizon, so sea starts at 0. The second rectangle darkens only the two sides and
 * leaves the middle, where its colours are clear, as it was.
 */
const deep = picture(WIDTH, HEIGHT, (w, h) =>
  [
    `<rect width="${w}" height="${h}" fill="${down('#24418f', '#2f5aa8', '#3a6fb4', '#34509c')}"/>`,
    `<rect width="${w}" height="${h}" fill="${across('#16205a88', '#16205a00', '#16205a00', '#16205a88')}"/>`,
    circle(w * 0.3, h * 0.34, 420, glow('#6cf2b455', '#6cf2b400')),
    circle(w * 0.8, h * 0.7, 400, glow('#b48cf855', '#b48cf800')),
    sea(0, 'deep'),
  ].join(''),
);

/** Ice that floats: snow above, and its cold blue foot in the water. */
function ice(w: number, h: number, foot: string, more = '', seed = 1) {
  // The seed shapes only the ragged foot; the snow has the same outline on each floe.
  const next = dice(seed);
  // The line where snow and foot meet, a little below half the height.
  const top = h * 0.52;
  // Seven points from 6 to 94 percent of the width make the foot ragged, even ones low and odd
  // ones high. At h = 100 the even ones lie at 87 to 93 and the odd ones at 73 to 79.
  const edge = range(7).map(
    (i) =>
      `L${(w * (0.06 + (i / 6) * 0.88)).toFixed(1)} ${(h * 0.8 + (i % 2 ? -1 : 1) * h * 0.07 + next() * h * 0.06).toFixed(1)}`,
  );
  // Shadow, foot, snow and gleam in this order: the snow has to hide the foot's straight top. What
  // is passed as more comes last and so lies on the snow.
  return [
    `<ellipse cx="${w / 2}" cy="${h * 0.82}" rx="${w * 0.49}" ry="${h * 0.16}" fill="#0f1c50" opacity=".35"/>`,
    `<path d="M${w * 0.03} ${top} ${edge.join('')} L${w * 0.97} ${top}z" fill="${down(foot, tint(foot, -0.3))}" ${line(4.4)}/>`,
    `<path d="M${w * 0.03} ${top} Q${w * 0.02} ${h * 0.26} ${w * 0.24} ${h * 0.2} Q${w * 0.5} ${h * 0.06} ${w * 0.76} ${h * 0.2} Q${w * 0.99} ${h * 0.26} ${w * 0.97} ${top} Q${w * 0.76} ${h * 0.66} ${w * 0.5} ${h * 0.6} Q${w * 0.22} ${h * 0.68} ${w * 0.03} ${top}z" fill="${down('#ffffff', '#f2f8ff', '#c4daf2')}" ${line(4.4)}/>`,
    `<path d="M${w * 0.2} ${h * 0.32} Q${w * 0.34} ${h * 0.22} ${w * 0.5} ${h * 0.21}" fill="none" ${line(4, '#ffffff')}/>`,
    more,
  ].join('');
}

/** On these the bear leaps higher. */
const spring = (w: number, y: number, colour: string, size: number) =>
  `<ellipse cx="${w / 2}" cy="${y + 8}" rx="${size * 1.5}" ry="${size * 0.5}" fill="${tint(colour, -0.35)}" ${line(4)}/><ellipse cx="${w / 2}" cy="${y}" rx="${size * 1.5}" ry="${size * 0.5}" fill="${ball('#ffffff', colour, tint(colour, -0.15))}" ${line(4)}/><path d="M${w / 2 - 12} ${y + 3} l12 -9 l12 9" fill="none" ${line(5, '#ffffff')}/>`;

/**
 * All points are shares of w and h, so callers can stretch it. start_di passes 1.72 times its
 * height, which brings the lower edge, at 0.46 in the middle, down to 0.79 of the picture.
 */
const snowHill = (w: number, h: number) =>
  `<path d="M${w * 0.02} ${h * 0.3} Q${w * 0.1} ${h * 0.06} ${w * 0.4} ${h * 0.09} Q${w * 0.72} ${h * 0.02} ${w * 0.92} ${h * 0.14} Q${w} ${h * 0.2} ${w * 0.98} ${h * 0.34} Q${w * 0.8} ${h * 0.5} ${w * 0.5} ${h * 0.46} Q${w * 0.2} ${h * 0.52} ${w * 0.02} ${h * 0.3}z" fill="${down('#ffffff', '#eaf3ff', '#b8d0ee')}" ${line(5)}/>`;
/**
 * Its top is cut nearly straight at about a third of h, so the hill has to be drawn after it to
 * cover that edge.
 */
const snowFoot = (w: number, h: number) =>
  `<path d="M${w * 0.03} ${h * 0.32} L${w * 0.12} ${h * 0.74} L${w * 0.3} ${h * 0.66} L${w * 0.46} ${h * 0.9} L${w * 0.62} ${h * 0.7} L${w * 0.84} ${h * 0.8} L${w * 0.97} ${h * 0.34}z" fill="${down('#8ec4f0', '#4a7cc4', '#34509c')}" ${line(5)}/><path d="M${w * 0.3} ${h * 0.66} L${w * 0.34} ${h * 0.48} M${w * 0.62} ${h * 0.7} L${w * 0.58} ${h * 0.48}" ${line(4, '#cfe8ff')}/>`;

/**
 * Stands on 0,0 and rises to -104, so at places it by the middle of its foot. The wall comes
 * first, then the joints, the dark doorway and the light inside it.
 */
const igloo = `<path d="M-92 0 Q-92 -104 0 -104 Q92 -104 92 0z" fill="${down('#ffffff', '#dcebff', '#a9c6ea')}" ${line(5)}/><path d="M-88 -34 H88 M-72 -68 H72 M-44 -34 V0 M44 -34 V0 M0 -68 V-34 M-30 -98 V-68 M30 -98 V-68" ${line(3, '#8fb2dc')}/><path d="M-30 2 V-26 Q-30 -54 0 -54 Q30 -54 30 -26 V2z" fill="#2c3a70" ${line(5)}/><path d="M-20 2 V-24 Q-20 -42 0 -42 Q20 -42 20 -24 V2z" fill="${down('#ffe9a8', '#ff9a4a')}"/>`;

/**
 * The foot of the pine is at 318 of 330; BearGameStart takes the same 318 off to stand it on the
 * ground, so the two belong together.
 */
const tree = picture(230, 330, () => at(108, 318, pine(2.05, '#5a8f96', 3)));

/** The bear's pictures, a file with their names for each thing he does. */
const [BEAR_WIDTH, BEAR_HEIGHT] = [170, 170];
/**
 * Each key names both a clip and its frames: the six poses of Tips_bear become Tips_bear0.png to
 * Tips_bear5.png. An empty pose is the bear standing still, by the defaults of drawBear. Adding or
 * taking away a pose here is enough, as the counts are taken from the lists.
 */
const clips = {
  Tips_bear: {
    interval: 160,
    poses: [
      {},
      { stretch: 0.985 },
      { stretch: 0.97, arms: 3 },
      { stretch: 0.985, face: 'blink' },
      {},
      { stretch: 1.01 },
    ],
  },
  bear_jump: {
    interval: 70,
    poses: [
      { arms: 100, stretch: 1.12, legs: 12, scarf: -40 },
      { arms: 126, stretch: 1.08, legs: 20, scarf: -60 },
      { arms: 112, stretch: 1.05, legs: 14, scarf: -50 },
    ],
  },
  bear_jump3: {
    interval: 60,
    poses: [
      { arms: 140, stretch: 1.18, legs: 8, face: 'happy', scarf: -70 },
      { arms: 150, stretch: 1.14, legs: 16, face: 'happy', scarf: -90 },
    ],
  },
  Start_bear: {
    interval: 170,
    poses: [{ arms: 8 }, { arms: 40, face: 'happy' }, { arms: 74, face: 'happy' }, { arms: 40, face: 'happy' }],
  },
  winner_bear: {
    interval: 150,
    poses: [
      { arms: 130, stretch: 1.06, face: 'happy' },
      { arms: 96, stretch: 0.94, face: 'happy', legs: 12 },
      { arms: 140, stretch: 1.08, face: 'happy' },
      { arms: 110, stretch: 0.95, face: 'happy', legs: -12 },
    ],
  },
} satisfies Record<string, { interval: number; poses: BearPose[] }>;

/**
 * The one place where frame names are made. frameOf('Tips_bear', 2) gives
 * MiniGame/BearGame/Tips_bear2.png, for the picture and for the clip alike.
 */
const frameOf = (clip: string, i: number) => `${folder}/${clip}${i}.png` as const;
/**
 * His feet stand 8 above the lower edge, which leaves room for the outline under them. Above them
 * are 162, and at the highest stretch, 1.18, his ears reach about 155.
 */
const bears = Object.entries(clips).flatMap(([name, { poses }]) =>
  poses.map(
    (pose: BearPose, i) =>
      [frameOf(name, i), picture(BEAR_WIDTH, BEAR_HEIGHT, (w, h) => at(w / 2, h - 8, drawBear(pose)))] as const,
  ),
);

/**
 * One colour for each ring of sparks, from the inside out, so there must be as many as rings.
 */
const FIRE = ['#ffd45a', '#ff7a8a', '#8ff0d0'];
/**
 * The six frames must match the 6 given to clipFile for 'yanhua' below; this clip is not in the
 * clips table.
 */
const sparks = range(6).map(
  (i) =>
    [
      frameOf('yanhua', i),
      picture(260, 260, (w) =>
        range(3)
          .map((ring) =>
            range(12)
              .map((k) => {
                // All rings start at 14. In the last frame they are at 64, 92 and 120, and with a
                // spark's radius of 4 the outermost still fits in the 130 from middle to edge.
                const far = 14 + i * 20 * (0.5 + ring * 0.28);
                // Twelve sparks stand 30 degrees apart, and each ring is turned 10 more, so they
                // do not line up. They fade from 1 to about 0.23 over the six frames.
                return turn(
                  k * 30 + ring * 10,
                  fade(Math.max(0.1, 1 - i / 6.5), circle(w / 2 + far, w / 2, 7 - i * 0.6, FIRE[ring]!)),
                  w / 2,
                  w / 2,
                );
              })
              .join(''),
          )
          .join(''),
      ),
    ] as const,
);

/**
 * The value is a function, so the list of frames is made only when it is asked for.
 */
const clipFile = (name: string, count: number, interval: number) =>
  ({
    [`res/image/com/config/${folder}/${name}.ani`]: () => ({
      interval,
      frames: range(count).map((i) => frameOf(name, i)),
    }),
  }) as Record<`res/${string}.ani`, () => object>;
/**
 * Merges the objects, each with one entry, into the first. Of two clips with the same name the
 * later would win.
 */
export const files = Object.assign(
  clipFile('yanhua', 6, 110),
  ...Object.entries(clips).map(([name, { poses, interval }]) => clipFile(name, poses.length, interval)),
) as Record<`res/${string}.ani`, () => object>;

/**
 * The keys are the names given to playSound. The hop serves both the landings and the count before
 * the game, at different pitches.
 */
export const sounds: Sounds = {
  'miniGame/hop': [
    0.34,
    (track) => {
      track.string(0, 300, { gain: 0.5, seconds: 0.3, bend: 9 });
      track.noise(0, 0.09, 0.2, 2400, 700, 0.02);
    },
    0.6,
  ],
  'miniGame/splash': [
    0.8,
    (track) => {
      track.drum(0, 90, 0.5, 0.25);
      track.noise(0, 0.7, 0.7, 3600, 500, 0.06);
      track.noise(0.16, 0.5, 0.35, 1800, 5200, 0.1);
    },
    0.7,
  ],
};

/**
 * Keys are the paths the sprites are loaded by, and the sizes here carry rules of their own.
 * game_bin3.png is 178 high, but its ice fills only the lowest 100, as in the other floes; the 78
 * above are for the two springs on it. The frames of bear and sparks are spread in last and would
 * replace an entry with the same key.
 */
export const pictures: Pictures = {
  [`${folder}/start_bg.jpg`]: home,
  [`${folder}/game_bg.jpg`]: deep,
  [`cn/${folder}/start_title.png`]: title(['冰上小熊', 'Bear Hop'], 520, 150),
  [`cn/${folder}/start_menu.png`]: redButton(['开始游戏', 'Start']),
  [`${folder}/start_di.png`]: picture(
    576,
    322,
    (w, h) => at(w * 0.09, 0, snowFoot(w * 0.82, h * 1.08)) + snowHill(w, h * 1.72),
  ),
  [`${folder}/end_di.png`]: picture(612, 566, (w, h) =>
    [
      at(0, h * 0.36, snowFoot(w, h * 0.64) + snowHill(w, h * 0.64)),
      at(w * 0.72, h * 0.5, igloo, 1.3),
      at(w * 0.14, h * 0.5, pine(1.3, '#4a7f86', 5)),
      at(w * 0.27, h * 0.53, pine(0.9, '#5a8f96', 8)),
    ].join(''),
  ),
  [`${folder}/start_tree.png`]: tree,
  [`${folder}/game_bin.png`]: picture(216, 100, (w, h) => ice(w, h, '#6aa8e4')),
  [`${folder}/game_bin2.png`]: picture(216, 100, (w, h) => ice(w, h, '#6aa8e4', spring(w, 32, '#ffb84a', 26), 4)),
  [`${folder}/game_bin3.png`]: picture(216, 178, (w, h) =>
    at(0, h - 100, ice(w, 100, '#8a7ae4', spring(w, 30, '#ff6a8a', 34) + spring(w, 8, '#ff9ab0', 27), 6)),
  ),
  [`${folder}/phone.png`]: picture(
    80,
    136,
    (w, h) =>
      `<rect x="5" y="5" width="${w - 10}" height="${h - 10}" rx="14" fill="#2c3a70" ${line(5)}/><rect x="13" y="18" width="${w - 26}" height="${h - 40}" rx="4" fill="${down('#6cf2b4', '#5a9ae0', '#34509c')}"/>${at(w / 2, h - 30, drawBear({ arms: 90 }), 0.36)}${circle(w / 2, h - 13, 4, '#cfe4ff')}`,
  ),
  [`${folder}/pop.png`]: picture(
    520,
    560,
    (w, h) =>
      `<rect x="6" y="60" width="${w - 12}" height="${h - 70}" rx="46" fill="${down('#ffffff', '#e4f1ff', '#b4d2f2')}" ${line(7, '#2c3a70')}/><rect x="24" y="78" width="${w - 48}" height="${h - 106}" rx="32" fill="${down('#8fd0f4', '#4a86cc')}" ${line(4, '#ffffff')}/><path d="M10 110 Q60 30 150 62 Q220 20 300 60 Q380 24 430 62 Q490 50 ${w - 8} 116 Q470 96 440 120 Q410 92 370 118 Q330 90 290 116 Q250 94 210 120 Q170 94 130 118 Q60 92 10 110z" fill="#ffffff" ${line(5, '#2c3a70')}/>`,
  ),
  [`${folder}/text_shibai_bear.png`]: picture(
    180,
    240,
    (w, h) =>
      at(w / 2, h - 30, drawBear({ arms: 20, face: 'afraid', scarf: 20 }), 1.25) +
      `<ellipse cx="${w / 2}" cy="${h - 44}" rx="84" ry="26" fill="${down('#cfeeff', '#6ab0e8')}" ${line(5, '#ffffff')}/><ellipse cx="${w / 2}" cy="${h - 40}" rx="54" ry="14" fill="none" ${line(4, '#ffffff')}/>`,
  ),
  [`${folder}/text_shengli_bear.png`]: picture(
    180,
    240,
    (w, h) =>
      circle(w / 2, h / 2, 90, glow('#fff6c4', '#fff6c400')) +
      at(w / 2, h - 30, drawBear({ arms: 140, face: 'happy', stretch: 1.04, scarf: -30 }), 1.25),
  ),
  [`cn/${folder}/text_shibai.png`]: title(['掉进海里了', 'Splash!'], 460, 120),
  [`cn/${folder}/text_shengli.png`]: title(['小熊到家了', 'Home at last!'], 460, 120),
  [`cn/${folder}/form_restart.png`]: redButton(['再来一次', 'Once more']),
  [`${folder}/star.png`]: picture(
    30,
    30,
    () => `<path d="${star(15, 15, 13, 6)}" fill="#ffe58a" ${line(2, '#c8862a')}/>`,
  ),
  [`${folder}/over_shui.png`]: picture(288, 216, (w, h) =>
    range(9)
      .map((i) => {
        // Nine jets fan out from -68 to 68 degrees. The more one leans, the shorter it is: at h =
        // 216 the middle tip is at 35 and the outermost, before turning, at 96.
        const lean = (i - 4) * 17;
        // All turn about the middle of the lower edge, which is also the anchor gameOver lets the
        // splash grow from.
        return turn(
          lean,
          `<path d="M${w / 2 - 13} ${h} Q${w / 2 - 8} ${h * 0.4 + Math.abs(lean) * 0.7} ${w / 2} ${h * 0.16 + Math.abs(lean) * 0.9} Q${w / 2 + 8} ${h * 0.4 + Math.abs(lean) * 0.7} ${w / 2 + 13} ${h}z" fill="${down('#ffffff', '#a8dcff', '#5aa0e0')}" ${line(3, '#2f5aa8')}/>`,
          w / 2,
          h,
        );
      })
      .join(''),
  ),
  [`${folder}/wave.png`]: picture(
    WIDTH,
    90,
    (w) =>
      `<path d="M0 40 ${range(8)
        .map((i) => `Q${i * 90 + 22} ${i % 2 ? 6 : 12} ${i * 90 + 45} 36 T${i * 90 + 90} 40`)
        .join(' ')} V90 H0z" fill="${down('#e8f8ff', '#7ec0ee', '#34509c')}"/><path d="M0 40 ${range(8)
        .map((i) => `Q${i * 90 + 22} ${i % 2 ? 6 : 12} ${i * 90 + 45} 36 T${i * 90 + 90} 40`)
        .join(' ')}" fill="none" ${line(6, '#ffffff')}/><path d="M${w} 40 v2" ${line(1, '#ffffff')}/>`,
  ),
  ...Object.fromEntries([...bears, ...sparks]),
};
