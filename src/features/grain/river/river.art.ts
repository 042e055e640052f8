// The great river on a bright morning: it comes out of the mist between steep hills, past villages and a harbour full of grain.
import {
  at,
  bamboo,
  bridge,
  circle,
  clouds,
  colours,
  dice,
  down,
  type Figures,
  figure,
  flag,
  glow,
  go,
  grass,
  house,
  inside,
  line,
  loop,
  mist,
  mountains,
  type Pictures,
  picture,
  pine,
  range,
  rock,
  smokes,
  sun,
  tint,
  tree,
} from '../../../../art/draw';
import { pier, shore, willow } from '../shore.draw';
import { VALLEY } from './lanes';

/**
 * The picture takes its size from VALLEY, as ships are placed in the same measure. Most shapes
 * below stand at fixed points, so a new size would not move them.
 */
const W = VALLEY.width;
const H = VALLEY.height;
/**
 * Sky is painted 20 below this line and the water, which comes later, starts right on it, so no
 * gap can open between the two.
 */
const HORIZON = 300;

/** The far bank lies above this line, and the near one below the other. Between them ships sail to the upper right. */
const farShore = `M-20 ${HORIZON - 30} H700 Q640 330 560 420 Q470 470 430 560 Q330 620 270 720 Q180 770 130 850 Q60 880 -20 960z`;
/**
 * Goes 20 past the right and lower edges, to x 1460 and y 1780, so that the outline along those
 * edges falls outside the picture.
 */
const nearShore = `M${W + 20} 1010 Q1370 1060 1330 1150 Q1240 1200 1190 1310 Q1130 1390 1050 1440 Q990 1560 900 1640 Q880 1710 850 ${H + 20} H${W + 20}z`;

const grassland = down('#b6dc7c', '#8cc25c', '#6aa54a');

/** Broad bands of light, and strokes between them that run with the water. */
function current() {
  const next = dice('grain river');
  const stroke = (long: number, wide: number, colour: string, opacity: number) => {
    // Starts lie from 100 left of the picture to 100 right of it, and down to y 1820, 60 below its
    // lower edge. Strokes run upward from there, so the bottom gets its share too.
    const [x, y] = [next() * (W + 200) - 100, HORIZON + 60 + next() * (H - HORIZON)];
    // Nearly a unit vector, with the same slant as RUN in lanes.ts: 270 and -380 over their length
    // of 466 give about 0.58 and -0.815. A stroke of 100 goes 58 right and 81 up.
    const [right, up] = [long * 0.58, long * -0.81];
    // Pulls the first control point left and the second right, which makes an S. At 100 long, bend
    // is 9 and the points lie at 8 -24 and 50 -57.
    const bend = long * 0.09;
    return `<path d="M${x.toFixed(0)} ${y.toFixed(0)} c${(right * 0.3 - bend).toFixed(0)} ${(up * 0.3).toFixed(0)} ${(right * 0.7 + bend).toFixed(0)} ${(up * 0.7).toFixed(0)} ${right.toFixed(0)} ${up.toFixed(0)}" fill="none" ${line(wide, colour)} opacity="${opacity.toFixed(2)}"/>`;
  };
  return [
    ...range(26).map(() => stroke(300 + next() * 400, 30 + next() * 50, '#e8fff0', 0.05 + next() * 0.07)),
    ...range(16).map(() => stroke(200 + next() * 300, 20 + next() * 30, '#1f7f80', 0.05 + next() * 0.05)),
    ...range(70).map(() => stroke(40 + next() * 90, 2.4 + next() * 2.4, '#e8fff0', 0.18 + next() * 0.3)),
  ].join('');
}

const lilies = (seed: number) => {
  const next = dice(seed);
  return range(7)
    .map((i) => {
      // Leaves lie up to 60 aside and 30 up or down, with a radius from 11 to 20. Their height is
      // 0.56 of their width, as for something round seen at a slant.
      const [x, y, r] = [next() * 120 - 60, next() * 60 - 30, 11 + next() * 9];
      // Nothing for a remainder of 1 or 2, so of seven leaves those at 0, 3 and 6 bear a flower.
      const flower =
        i % 3
          ? ''
          : `<path d="M${x - 8} ${y - 4} q0 -12 8 -16 q8 4 8 16 q-8 6 -16 0z" fill="${down('#ffd0e0', '#f08aac')}" ${line(2.4)}/>`;
      return `<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="${r.toFixed(0)}" ry="${(r * 0.56).toFixed(0)}" fill="${down('#a8d86a', '#5f9f4a')}" ${line(2.8)}/>${flower}`;
    })
    .join('');
};

/** Rice in steps down to the water. */
const terraces = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    range(4)
      .map((i) => {
        // Half the width of a step: 190, 156, 122 and 88 from the lowest up. Each lies 26 higher
        // and is painted over the back of the one before.
        const wide = 190 - i * 34;
        return `<path d="M${-wide} ${-i * 26} Q${-wide * 0.4} ${22 - i * 26} 0 ${16 - i * 26} T${wide} ${-i * 26 - 4} Q${wide * 0.5} ${-36 - i * 26} 0 ${-32 - i * 26} T${-wide} ${-i * 26}z" fill="${down(tint(colour, 0.3), colour)}" ${line(3.6, '#6f8f3a')}/><path d="M${-wide * 0.7} ${-6 - i * 26} Q0 ${10 - i * 26} ${wide * 0.7} ${-10 - i * 26}" fill="none" ${line(2.6, tint(colour, -0.25))} opacity=".6"/>`;
      })
      .join(''),
    size,
  );

const sacks = `<path d="M-40 0 q-6 -30 18 -32 q24 2 20 32z M-6 0 q-4 -32 20 -34 q24 2 20 34z M-24 -28 q-4 -28 18 -30 q22 2 18 30z" fill="${down('#fff0c8', '#d8b070')}" ${line(4)}/>`;
const barn = (roof: string) => house({ width: 130, floors: 1, storey: 54, roof, steps: false });

/** Sand that the water has left, with reeds on it. */
const isle = (size: number) =>
  at(
    0,
    0,
    `<path d="M-60 26 Q-40 -8 4 -32 Q44 -50 58 -38 Q52 -10 10 14 Q-30 38 -60 26z" fill="${down('#fbe8b4', '#dcbc7c')}" ${line(3.6, '#b8945a')}/><path d="M-72 34 Q-20 48 26 16 Q60 -6 72 -40" fill="none" ${line(4, '#eafff4')} opacity=".7"/>${range(
      9,
    )
      .map(
        (i) =>
          `<path d="M${-28 + i * 8} ${10 - i * 5} q-3 -18 ${(i % 3) * 4 - 4} -34" fill="none" ${line(3.4, i % 2 ? '#6f9f42' : '#8fb85a')}/>`,
      )
      .join('')}`,
    size,
  );

/**
 * The valley puts the whole bank 76 to the left, so the house given at x 300 stands at 224. Its
 * grass is the same outline moved up and left, which leaves a strip of sand by the water. Terraces
 * are cut off at the shore line, while houses, willows and bamboo come after the cut and may stand
 * over the edge.
 */
function farBank() {
  return [
    `<path d="${farShore}" fill="${down('#f7e6b0', '#e6c98a')}" ${line(5)}/>`,
    at(-16, -18, `<path d="${farShore}" fill="${grassland}" ${line(3, '#5f8f3c')}/>`),
    inside(
      `<path d="${farShore}"/>`,
      [
        grass(620, 330, 480, 60, '#5f9a42', 5),
        terraces(120, 560, 1.1, '#b8d45a'),
        terraces(350, 420, 0.8, '#d8d86a'),
        at(210, 700, tree(0.9, '#f0a0b8', 4)),
        at(150, 410, pine(1, '#3f8a5c', 2)),
        at(510, 372, pine(0.9, '#4f9a5c', 8)),
      ].join(''),
    ),
    at(300, 600, house({ width: 120, floors: 2, storey: 44, roof: '#3f7f8a', steps: false }), 0.86),
    at(130, 790, barn('#a8583a'), 0.8),
    at(430, 500, willow(0.86, 2)),
    at(180, 800, willow(1, 7)),
    at(110, 690, bamboo(0.7, 5)),
  ].join('');
}

/**
 * Placed in the valley's own measure, unlike the far bank. Here the grass is moved right and down,
 * so that the sand again lies toward the river.
 */
function nearBank() {
  return [
    `<path d="${nearShore}" fill="${down('#f7e6b0', '#d8b878')}" ${line(5)}/>`,
    at(22, 24, `<path d="${nearShore}" fill="${grassland}" ${line(3, '#5f8f3c')}/>`),
    at(1060, 0, grass(380, 1380, 360, 34, '#5f9a42', 9)),
    terraces(1390, 1250, 0.9, '#d8d86a'),
    at(1010, 1560, pier(130)),
    at(1100, 1560, barn('#a8392a'), 1.05),
    at(1260, 1480, barn('#3f6f94'), 1.05),
    at(1330, 1640, house({ width: 150, floors: 2, storey: 56, roof: '#a8392a' })),
    at(1030, 1630, sacks, 0.9),
    at(1190, 1560, sacks, 0.8),
    at(1180, 1660, cartOf()),
    at(1220, 1370, willow(1.1, 3)),
    at(960, 1700, willow(1.2, 6)),
    at(1400, 1130, tree(1, '#f0a0b8', 9)),
    at(1100, 1730, flag('#c8402f', '', 130), 0.9),
    at(1404, 1420, bamboo(0.8, 3)),
  ].join('');
}
/**
 * nearBank uses this constant although it is set farther down. That works because nearBank runs no
 * earlier than pictures, which stands below both.
 */
const cartOf = () =>
  `<path d="M-44 -30 H40 L32 -6 H-36z" fill="${down('#c8905a', '#8a5a34')}" ${line(4)}/>${at(0, -28, sacks, 0.7)}${circle(-4, 0, 16, '#d8a870', line(4))}${circle(-4, 0, 4, '#5b3a24')}<path d="M-4 -16 V16 M-20 0 H12" ${line(3, '#7d5230')}/>`;

/**
 * Painted from far to near. The water has to follow the mountains to cover their feet, and the
 * current has to come before banks, rocks and isles, or its strokes would run over them. The last
 * sheet tints the whole: at top and bottom its colours end in an alpha of 22 in hex, 34 of 255,
 * and in the middle it is clear.
 */
function valley() {
  return [
    `<rect width="${W}" height="${HORIZON + 20}" fill="${down('#7fc8e8', '#c8ecec', '#fff0c4')}"/>`,
    sun(980, 170, 34, '#fff2b8'),
    clouds(W, 20, 130, 8, 4, '#ffffff', 0.8),
    mountains(W, HORIZON + 16, 170, '#8ab8c4', '#f4f0d0', 21),
    mountains(W, HORIZON + 34, 110, '#6aa898', '#e8f0c8', 8),
    `<rect y="${HORIZON}" width="${W}" height="${H - HORIZON}" fill="${down('#c8f0dc', '#74cdbc', '#3fa8a4', '#2f8f98')}"/>`,
    current(),
    at(-76, 0, farBank()),
    nearBank(),
    // Rocks and an island that the ships leave aside
    at(720, 470, rock(0.9, '#9ab0a0', 2)),
    at(776, 452, rock(0.6, '#9ab0a0', 5)),
    at(744, 462, pine(0.6, '#4f9a5c', 3)),
    at(330, 1560, rock(1.2, '#8aa098', 4)),
    at(250, 1600, rock(0.8, '#8aa098', 7)),
    // Shallows in the middle of the river
    at(450, 1380, isle(1.1)),
    at(640, 1390, lilies(3)),
    at(150, 1130, lilies(8)),
    at(900, 1450, lilies(5)),
    at(980, 700, isle(0.7)),
    at(520, 320, bridge(230), 0.8),
    mist(W, HORIZON - 70, 170, '#fff8dc'),
    `<rect width="${W}" height="${H}" fill="${down('#fff0b022', '#fff0b000', '#0f404022')}"/>`,
  ].join('');
}

const bird = `<path d="M-15 -3 Q-7 -11 0 0 Q7 -11 15 -3 Q7 -5 0 5 Q-7 -5 -15 -3z" fill="#ffffff" ${line(1.8)}/>`;
const duck = `<path d="M-16 0 Q-14 -10 2 -8 Q2 -20 10 -20 Q18 -19 17 -12 L23 -10 L16 -8 Q16 4 2 5 H-8 Q-18 5 -22 -6z" fill="#fff6dc" ${line(2.6)}/><path d="M17 -12 L24 -10 L16 -8z" fill="#f0963a"/><path d="M-26 7 q10 -5 22 0 t24 0" fill="none" ${line(2.6, '#e8fff4')}/>`;
const raft = `<path d="M-40 4 L26 -14 L44 -4 L-20 16z" fill="#d8b45a" ${line(3.4)}/><path d="M-30 4 L34 -12 M-22 10 L40 -6" ${line(2, '#8a6a2c')}/><path d="M0 -4 q-9 -24 2 -30 q12 5 8 28z" fill="#4f7f9c" ${line(3)}/>${circle(5, -38, 7, '#f6cfa4', line(2.6))}<path d="M-9 -40 Q5 -58 19 -40z" fill="#e8c878" ${line(2.8)}/><path d="M14 -24 L46 -52" ${line(3.4)}/><path d="M46 -52 L52 -4" ${line(1.2, '#fffbe6')}/>`;
const fish = `<path d="M-16 0 Q0 -14 15 0 L26 -8 L23 8 L15 2 Q0 12 -16 0z" fill="${down('#ffc07a', '#e8703a')}" ${line(2.8)}/>`;
const smoke = circle(0, 0, 14, glow('#ffffffcc', '#ffffff55', '#ffffff00'));
const streak = `<path d="M-26 36 Q-6 4 26 -36" fill="none" ${line(5, '#f0fff6')} opacity=".8"/>`;

/** Somebody who swims up and down near a spot. */
const drifting = (part: string, x: number, y: number, far: number, late = 0) =>
  go(
    part,
    [0, 0.25, 0.5, 0.75, 1].map((share) => {
      // Sine over one full turn gives the same value at both ends whatever late is, so the loop
      // closes without a jerk. With far 40 and late 0, x runs 0, 24, 0, -24, 0 and y runs 0, -20,
      // 0, 20, 0.
      const way = Math.sin((share + late) * 2 * Math.PI);
      return [share, { x: way * far * 0.6, y: -way * far * 0.5 }] as const;
    }),
    { x, y },
  );

/**
 * Two outlines under the even-odd rule give the face frame a hole from 7 to 51. ShipItem's scene
 * lays it over a head that reaches from 5 to 53, so the frame hides 2 of the head at each side.
 */
export const pictures: Pictures = {
  'ship/river.jpg': picture(W, H, valley),
  'ship/face.png': picture(58, 66, (w) =>
    [
      `<path fill-rule="evenodd" d="M8 2 H${w - 8} Q${w - 2} 2 ${w - 2} 8 V50 Q${w - 2} 56 ${w - 8} 56 H${w / 2 + 8} L${w / 2} 64 L${w / 2 - 8} 56 H8 Q2 56 2 50 V8 Q2 2 8 2z M14 7 Q7 7 7 14 V44 Q7 51 14 51 H44 Q51 51 51 44 V14 Q51 7 44 7z" fill="${down(colours.goldLight, colours.gold, colours.goldDark)}" ${line(2.4)}/>`,
    ].join(''),
  ),
  'ship/wharf.jpg': picture(604, 230, (w, h) =>
    [shore(w, h, 4), at(70, h + 4, willow(1.1, 4)), at(w - 6, h + 12, pier(110))].join(''),
  ),
};

/**
 * ShipPanel's scene asks for these by key and plays the action called animation, so both names
 * have to agree there and here. Times are shares of a loop: a fish's leap takes 0.036 of 24
 * seconds, about 0.86 seconds.
 */
export const figures: Figures = {
  // Water that runs past the ships, from the valley's corner
  'grain/current': () => {
    const next = dice('grain current');
    return figure(
      { streak },
      {
        animation: loop(
          5200,
          ...range(22).map(() => {
            // Stays below 0.6, so that the step at begins + 0.36 comes before 0.96 and the key
            // times remain in order up to 1.
            const begins = next() * 0.6;
            return go(
              'streak',
              [
                [0, { a: 0 }],
                [begins, { a: 0, x: -30, y: 42 }, 'jump'],
                [begins + 0.18, { a: 0.8, x: 0, y: 0 }, 'line'],
                [begins + 0.36, { a: 0, x: 32, y: -44 }, 'line'],
                [1, { a: 0 }],
              ],
              { x: 260 + next() * 900, y: 560 + next() * 900 },
            );
          }),
        ),
      },
    );
  },
  // Life along the banks and above the water
  'grain/banks': () =>
    figure(
      { duck, raft, fish, smoke, bird },
      {
        animation: loop(
          24_000,
          drifting('duck', 130, 1050, 40),
          drifting('duck', 92, 1080, 40, 0.06),
          drifting('duck', 860, 1530, 40, 0.4),
          drifting('raft', 600, 520, 60, 0.2),
          drifting('raft', 760, 1600, 70, 0.6),
          ...[
            [480, 1420, 0.1],
            [900, 640, 0.36],
            [300, 1240, 0.62],
            [1180, 1180, 0.84],
          ].map(([x, y, begins]) =>
            go(
              'fish',
              [
                [0, { a: 0 }],
                [begins, { a: 1, x: -26, y: 6, r: -50 }, 'jump'],
                [begins + 0.018, { a: 1, x: 0, y: -42, r: 0 }, 'out'],
                [begins + 0.036, { a: 1, x: 28, y: 6, r: 60 }, 'in'],
                [begins + 0.037, { a: 0 }, 'jump'],
                [1, { a: 0 }],
              ],
              { x, y },
            ),
          ),
          smokes('smoke', { x: 254, y: 500 }),
          smokes('smoke', { x: 1350, y: 1500 }),
          smokes('smoke', { x: 1118, y: 1478 }),
          ...range(5).map((i) =>
            go(
              'bird',
              [
                [0, { x: -300 }, 'line'],
                [0.8, { x: 1700, y: -330 }, 'line'],
                [1, { x: 1700, y: -330 }],
              ],
              { x: -i * 44 - (i % 2) * 12, y: 1010 + i * 24 },
            ),
          ),
        ),
      },
    ),
};
