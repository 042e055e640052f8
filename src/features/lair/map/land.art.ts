// A dragon has lain here for so long that forests grow on him. What glows between his scales is dug for.
import {
  at,
  ball,
  choose,
  circle,
  dice,
  down,
  glow,
  house,
  inside,
  line,
  lotus,
  mist,
  mountains,
  type Pictures,
  picture,
  pine,
  range,
  rock,
  slant,
  tree,
} from '../../../../art/draw';
import { backAt, MAP, type Point, places } from './veins';

const { width: W, height: H } = MAP;

/** The colour in which each kind of vein shines. */
const shine: Readonly<Record<number, string>> = { 2: '#5fd0ff', 3: '#c07aff', 4: '#ffa83a', 5: '#ff6a4a' };

// His body

const STEPS = 240;
/**
 * 241 samples from the tail at share 0 to the neck at share 1; nearly all that lies on the dragon
 * is placed by them. The last one asks backAt for 1.001, so that function has to work a little
 * past its end.
 */
const spine = range(STEPS + 1).map((i) => {
  const share = i / STEPS;
  const here = backAt(share);
  const next = backAt(share + 0.001);
  // Dividing by this length makes the direction one unit long. If backAt stood still between the
  // two shares it would be 0 and the directions would be NaN.
  const far = Math.hypot(next.x - here.x, next.y - here.y);
  const along = { x: (next.x - here.x) / far, y: (next.y - here.y) / far };
  // He winds to the right, so his belly is on the right hand.
  return {
    ...here,
    along,
    out: { x: along.y, y: -along.x },
    half: 8 + 66 * Math.min(1, share / 0.3) ** 0.7 - 14 * Math.max(0, share - 0.8) * 5,
  };
});
/**
 * Taken from the samples themselves, so it follows when they gain a field.
 */
type Vertebra = (typeof spine)[number];

/** A place on his body: from the belly at -1 over the middle to the mane at 1. */
const on = ({ x, y, out, half }: Vertebra, across: number): Point => ({
  x: x + out.x * half * across,
  y: y + out.y * half * across,
});
/**
 * One decimal is enough for the eye and keeps the path data short.
 */
const spot = ({ x, y }: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;
/**
 * Runs up one edge and comes back along the other in reverse. Without the reversal the outline
 * would cross itself.
 */
const strip = (from: number, to: number) =>
  `M${[...spine.map((one) => on(one, from)), ...spine.map((one) => on(one, to)).reverse()].map(spot).join('L')}z`;
/**
 * In degrees, as the SVG rotation takes them.
 */
const angleOf = ({ along }: Vertebra) => (Math.atan2(along.y, along.x) * 180) / Math.PI;
/**
 * SVG applies the last transform first: the shape is scaled, then turned, then moved. So whatever
 * is laid here must be drawn around 0,0 and facing right; its upper side then points to the mane.
 */
const laid = (one: Vertebra, across: number, body: string, size = 1) => {
  const { x, y } = on(one, across);
  return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${angleOf(one).toFixed(1)}) scale(${size.toFixed(2)})">${body}</g>`;
};

/**
 * Its round end is on the right, so once laid it points towards the head.
 */
const scaleOf = (colour: string) =>
  `<path d="M-15 -15 Q17 -15 19 0 Q17 15 -15 15" fill="${colour}" ${line(2.6, '#1d5a58')}/><path d="M0 -9 Q9 -7 11 0" fill="none" ${line(2.4, '#b8f0d0')} opacity=".6"/>`;
/**
 * Drawn upwards from its foot near y 6, so that laid turns its tip away from the belly.
 */
const fin = `<path d="M-26 6 Q-18 -20 16 -44 Q8 -16 26 6z" fill="${down('#ffd07a', '#e8853a', '#b84a2c')}" ${line(3.6)}/><path d="M-8 0 Q-4 -16 8 -30" fill="none" ${line(2.4, '#fff0b0')} opacity=".7"/>`;

function body() {
  const next = dice('scales');
  const greens = ['#3f9c8a', '#358a80', '#4aa890', '#2f7f7c'];
  // Runs on each step-th sample, starting at step unless told otherwise, so the tip of the tail is
  // left out. A step of 5 gives the samples 5 to 240, which makes 48 fins.
  const every = (step: number, run: (one: Vertebra, i: number) => string, from = step) =>
    spine.flatMap((one, i) => (i >= from && i % step === 0 ? [run(one, i)] : [])).join('');
  // Painted from below upwards: shadow, fins, skin, scales, belly, light on the back. The skin has
  // to follow the fins to cover their feet. The middle row of scales is moved on by 2 samples,
  // half of the step of 4, so the rows interlock; the minimum stops it at sample 240, where 242
  // would not exist.
  return [
    `<path d="${strip(-1.1, 1)}" fill="#071820" opacity=".5" transform="translate(10 26)"/>`,
    every(5, (one) => laid(one, 0.92, fin, 0.35 + one.half / 74)),
    `<path d="${strip(-1, 1)}" fill="${slant('#6fd0a8', '#2f8f88', '#1f5f6c')}" ${line(6)}/>`,
    every(4, (one, i) =>
      [0.66, 0.16, -0.34]
        .map((row, n) =>
          laid(spine[Math.min(STEPS, i + (n % 2) * 2)]!, row, scaleOf(choose(greens, next())), one.half / 62),
        )
        .join(''),
    ),
    // His belly, in plates
    `<path d="${strip(-1, -0.58)}" fill="${slant('#fff0c0', '#e8c880', '#b8945a')}" ${line(3.6)}/>`,
    every(3, (one) => `<path d="M${spot(on(one, -1))}L${spot(on(one, -0.58))}" ${line(2.6, '#9a7440')}/>`),
    `<path d="M${spine.map((one) => spot(on(one, 0.86))).join('L')}" fill="none" ${line(6, '#c8ffe0')} opacity=".45"/>`,
  ].join('');
}

/** He sleeps, his chin towards the pearl. Drawn to the right, from his neck at 0,0. */
const head = [
  // The mane
  range(9)
    .map((i) => {
      // Nine tufts from 118 to 242 degrees, spread evenly around 180, which is backwards for a
      // head that looks right.
      const angle = 118 + i * 15.5;
      // 118, 144 and 170 in turn, so the edge of the mane is uneven.
      const long = 118 + (i % 3) * 26;
      return `<g transform="rotate(${angle})"><path d="M0 -24 Q${long * 0.5} -34 ${long} ${i % 2 ? -10 : 14} Q${long * 0.5} 12 0 24z" fill="${down('#ffc05a', '#e0703a', '#a83a2c')}" ${line(4.4)}/></g>`;
    })
    .join(''),
  // Horns
  `<path d="M-6 -44 Q-46 -92 -108 -96 M-60 -88 Q-66 -116 -88 -128" fill="none" ${line(22)}/><path d="M-6 -44 Q-46 -92 -108 -96 M-60 -88 Q-66 -116 -88 -128" fill="none" ${line(13, '#ffe0a0')}/>`,
  // The jaw
  `<path d="M-20 30 Q40 74 142 50 Q158 40 148 26 L20 10z" fill="${down('#e8c880', '#b8945a')}" ${line(5)}/>`,
  `<path d="M52 46 l6 -16 l8 15 M82 46 l6 -16 l8 13 M112 42 l5 -14 l8 11" fill="#fffbe6" ${line(3)}/>`,
  // Head and snout
  `<path d="M-58 14 Q-62 -50 -4 -58 Q40 -62 66 -34 Q96 -40 130 -34 Q170 -28 168 4 Q164 28 128 26 Q84 38 40 32 Q-10 48 -58 14z" fill="${slant('#7fdcb0', '#36998c', '#1f6a70')}" ${line(6)}/>`,
  `<path d="M66 -34 Q58 -14 78 -6 Q110 -14 132 -2" fill="none" ${line(4, '#1d5a58')}/>`,
  `<path d="M136 -30 q18 -12 28 4 q2 14 -14 14 q-16 -2 -14 -18z" fill="${down('#8fe8c0', '#3f9c8a')}" ${line(4)}/><ellipse cx="152" cy="-17" rx="6" ry="4.400" fill="#16383c"/>`,
  // A brow over an eye that is shut
  `<path d="M-6 -34 Q26 -58 62 -38 Q40 -26 20 -24z" fill="${down('#ffd07a', '#e8853a')}" ${line(4)}/><path d="M12 -14 Q30 2 52 -10 M20 -6 l-5 8 M32 -3 l0 9 M44 -6 l5 7" fill="none" ${line(4.4)}/>`,
  circle(-22, 10, 9, '#8fe8c0', `${line(3)} opacity=".8"`),
  circle(-38, -10, 7, '#8fe8c0', `${line(3)} opacity=".8"`),
  // Whiskers
  `<path d="M150 8 Q196 30 188 74 Q182 104 150 100 M140 20 Q160 60 120 92" fill="none" ${line(11)}/><path d="M150 8 Q196 30 188 74 Q182 104 150 100 M140 20 Q160 60 120 92" fill="none" ${line(5, '#ffd07a')}/>`,
].join('');

/**
 * Three talons, each starting 6 further back than the one above and reaching less far: the tips
 * lie at 80, 72 and 64.
 */
const claw = `<path d="M-70 -16 Q-20 -44 24 -30 Q44 -22 44 0 Q20 24 -30 22z" fill="${slant('#6fd0a8', '#2f8f88', '#1f6a70')}" ${line(5)}/>${[-14, 2, 18].map((y, i) => `<path d="M${34 - i * 6} ${y - 8} Q70 ${y - 12} ${80 - i * 8} ${y + 10} Q56 ${y + 4} ${30 - i * 6} ${y + 10}z" fill="${down('#fff6dc', '#d8b070')}" ${line(3.6)}/>`).join('')}`;

// The valley

/** Ponds and gates. */
const landmarks: readonly Point[] = [
  { x: 430, y: 262 },
  { x: 1010, y: 1640 },
  { x: 560, y: 1640 },
  { x: 770, y: 250 },
  { x: 60, y: 1140 },
  { x: 1290, y: 260 },
];
const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);
/**
 * Tells whether something that needs this much room may stand here. Only every fourth sample of
 * the body is measured, which is close enough and saves work. The rectangle around 640,860 keeps
 * the middle of the picture bare, where the bed of the pearl is painted. A tree with room 26 stays
 * 113 from a vein and 156 from a landmark.
 */
const isFree = (point: Point, room: number) =>
  spine.every((one, i) => i % 4 || distance(one, point) > one.half + room) &&
  places.every((one) => distance(one, point) > 100 + room / 2) &&
  !(Math.abs(point.x - 640) < 250 && Math.abs(point.y - 860) < 170) &&
  landmarks.every((one) => distance(one, point) > 130 + room);

function woods() {
  const next = dice('valley woods');
  // 330 tries, not 330 plants: a spot that is not free is dropped without a second try.
  const marks = range(330).flatMap(() => {
    const point = { x: next() * W, y: 210 + next() * (H - 200) };
    // Drawn before the spot is tested, because rocks need more room than trees. Above 0.86 it is a
    // rock, above 0.34 a pine, otherwise a leafy tree.
    const kind = next();
    if (!isFree(point, kind > 0.86 ? 44 : 26)) return [];
    const seed = Math.floor(next() * 900);
    const size = 0.5 + next() * 0.34;
    if (kind > 0.86)
      return [{ ...point, body: rock(size * 1.3, choose(['#5f7f90', '#6a7a9c', '#4f7080'], next()), seed) }];
    const body =
      kind > 0.34
        ? pine(size, choose(['#2f7f74', '#3a8f7c', '#2a6f78'], next()), seed)
        : tree(size, choose(['#4fa07c', '#6f8fc0', '#b87ab0'], next()), seed);
    return [{ ...point, body }];
  });
  // What stands lower in the picture is nearer and must be painted later, or trees behind would
  // cover those in front.
  return marks
    .sort((a, b) => a.y - b.y)
    .map(({ x, y, body }) => at(Math.round(x), Math.round(y), body))
    .join('');
}

/** On his back, where he has not turned for a thousand years. */
function garden() {
  const next = dice('back woods');
  return spine
    .flatMap((one, i) => {
      // From the middle of the back towards the mane, at most 0.9 of the way, so nothing grows on
      // the belly.
      const across = next() * 0.9;
      const place = on(one, across);
      // Bare are the thin tail before sample 30, the neck after 226, about seven in ten of the
      // other spots, and the surroundings of the cities.
      const isBare = i < 30 || i > STEPS - 14 || next() > 0.3 || places.some((other) => distance(other, place) < 112);
      if (isBare) return [];
      const size = 0.3 + next() * 0.22;
      const body =
        next() > 0.3 ? pine(size, '#4fae7c', i) : tree(size, choose(['#f2a6c2', '#f0c05a', '#7fc46a'], next()), i);
      return [
        {
          ...place,
          body: `<ellipse rx="${Math.round(size * 74)}" ry="${Math.round(size * 24)}" fill="#2a7a58" opacity=".7"/>${body}`,
        },
      ];
    })
    .sort((a, b) => a.y - b.y)
    .map(({ x, y, body }) => at(Math.round(x), Math.round(y), body))
    .join('');
}

/**
 * The colour must have six hex digits, since the two for opacity are appended: #5fd0ff becomes
 * #5fd0ffcc in the middle and fades to 00 at the rim. The height is 0.72 of the width, as if seen
 * from a slant.
 */
const pool = ({ x, y }: Point, r: number, colour: string, strength = 'cc') =>
  `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${Math.round(r * 0.72)}" fill="${glow(`${colour}${strength}`, `${colour}55`, `${colour}00`)}"/>`;

/** Where his skin has burst, light comes out. */
function cracks({ x, y, type, id }: (typeof places)[number]) {
  // Named after the city's id, so each vein has dice of its own.
  const next = dice(`cracks ${id}`);
  const colour = shine[type]!;
  // Richer veins burst more: 6 cracks for type 2, 8 for type 4.
  const count = 4 + type;
  const ways = range(count).flatMap((i) => {
    // Each crack has its own slice of the circle and strays over at most 0.6 of it. With 6 cracks
    // a slice is 60 degrees and the stray up to 36, so no two begin at the same angle.
    const first = ((i + next() * 0.6) / count) * 2 * Math.PI;
    /** They get thinner outwards, and some part. */
    const burst = (from: Point, towards: number, steps: number): string[] => {
      let [angle, here] = [towards, from];
      return range(steps).flatMap((n) => {
        // Turns by up to 0.75 radians to either side, carried on from step to step, so the crack
        // wanders.
        angle += (next() - 0.5) * 1.5;
        const far = 12 + next() * 16;
        const there = { x: here.x + Math.cos(angle) * far, y: here.y + Math.sin(angle) * far * 0.72 };
        // In three steps the width goes 11, 8, 5.
        const wide = 9 * (1 - n / steps) + 2;
        const piece = `<path d="M${spot(here)}L${spot(there)}" ${line(wide, colour)}/><path d="M${spot(here)}L${spot(there)}" ${line(wide * 0.4, '#ffffff')}/>`;
        // The first step does not part. A branch has two steps and so just one chance in about
        // three to part again, which lets the recursion run out.
        const branch = n && next() > 0.66 ? burst(there, angle + (next() > 0.5 ? 0.9 : -0.9), 2) : [];
        here = there;
        return [piece, ...branch];
      });
    };
    // Begins on a ring around the city, 44 wide and 30 high from its middle, which stays clear.
    return burst({ x: x + Math.cos(first) * 44, y: y + Math.sin(first) * 30 }, first, 3);
  });
  return ways.join('');
}

/** Light runs under the ground from one vein to the next. */
function streams() {
  const next = dice('streams');
  return range(26)
    .map(() => {
      const from = { x: next() * W, y: 150 + next() * (H - 200) };
      // An angle over about a full circle and a length from 90 to 220.
      const [a, b] = [next() * 6.3, 90 + next() * 130];
      // A bent curve: the end point is turned 0.7 radians further than the control point and lies
      // farther out. Both are relative to the start, as the small q asks.
      const d = `M${spot(from)} q${(Math.cos(a) * b).toFixed(0)} ${(Math.sin(a) * b * 0.5).toFixed(0)} ${(Math.cos(a + 0.7) * b * 1.6).toFixed(0)} ${(Math.sin(a + 0.7) * b).toFixed(0)}`;
      // The same curve twice, wide and faint below, thin and brighter above, which makes it look
      // lit.
      return `<path d="${d}" fill="none" ${line(16, '#5fe0d0')} opacity=".1"/><path d="${d}" fill="none" ${line(4, '#a8fff0')} opacity=".3"/>`;
    })
    .join('');
}

/** Water that has taken on his light. */
const pond = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    `<path d="M-120 4 Q-110 -44 -30 -40 Q60 -60 110 -20 Q140 20 70 42 Q-20 62 -80 40 Q-124 30 -120 4z" fill="${down('#c8fff0', '#6fe0d8', '#3fa8b8')}" ${line(5, '#1d5060')}/><path d="M-84 -6 q20 -12 44 -2 M-10 18 q26 -12 56 0 M24 -22 q20 -8 40 0" fill="none" ${line(4, '#ffffff')} opacity=".7"/>${at(-50, 22, lotus(0.5))}${at(66, 12, lotus(0.4))}`,
    size,
  );

/** Monks watch over his sleep. */
const pagoda = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    `<ellipse cy="2" rx="70" ry="18" fill="#12303a" opacity=".4"/>${house({ width: 74, floors: 3, storey: 34, roof: '#5f5fa8', wall: '#ffe9b0', taper: 15 })}`,
    size,
  );

function land() {
  // Has no fill of its own, so the group around it can give one, and the same shape serves again
  // for the washes.
  const ground = `<rect width="${W}" height="${H}"/>`;
  const washes = (() => {
    const next = dice('washes');
    return range(70)
      .map(() => {
        const colour = choose(['#3f8f88', '#2f6f8c', '#4a6fa0', '#2a7a6c'], next());
        return `<ellipse cx="${Math.round(next() * W)}" cy="${Math.round(next() * H)}" rx="${Math.round(90 + next() * 160)}" ry="${Math.round(50 + next() * 80)}" fill="${glow(`${colour}88`, `${colour}00`)}"/>`;
      })
      .join('');
  })();
  // Type 1 has no colour in shine, so it must not reach the pools or cracks.
  const veins = places.filter(({ type }) => type > 1);
  const neck = backAt(1);
  // The order is the depth of the picture. The wide dim pools come before the body and shine out
  // from under him, the smaller strong ones after the garden and lie on top. Type 5 gets its light
  // but no cracks. The head comes nearly last, over neck and pearl bed, with only mist and a tint
  // above it.
  return [
    `<g fill="${down('#3a4a86', '#2f6484', '#2a7078', '#245a68')}">${ground}</g>`,
    inside(ground, washes),
    streams(),
    `<rect width="${W}" height="130" fill="${down('#2a2a6a', '#8a6ab8')}"/>`,
    mountains(W, 156, 120, '#4a4a94', '#8a8ac8', 4),
    mountains(W, 176, 74, '#35407c', '#4f7fa8', 11),
    mist(W, 120, 110, '#7fa8d8'),
    pond(430, 262, 1),
    pond(1010, 1640, 1.1),
    pond(560, 1640, 0.8),
    pagoda(790, 290, 0.9),
    pagoda(66, 1180, 0.8),
    pagoda(1280, 300, 0.8),
    woods(),
    ...veins.map((one) => pool(one, 190, shine[one.type]!, '88')),
    body(),
    garden(),
    // The bed of the pearl
    at(776, 892, `<ellipse rx="132" ry="70" fill="${ball('#7fe0c8', '#2f7f84', '#1a4a5c')}" ${line(5, '#16383c')}/>`),
    ...veins.map((one) => pool(one, 118, shine[one.type]!)),
    ...veins.filter(({ type }) => type < 5).map(cracks),
    at(Math.round(neck.x) + 6, Math.round(neck.y) - 26, turnedHead),
    mist(W, H - 120, 130, '#8fc8d8'),
    `<rect width="${W}" height="${H}" fill="${down('#2a2a6a44', '#ffffff00', '#0a2a3a44')}"/>`,
  ].join('');
}
/**
 * The claw comes first, so the chin rests on it. land reads this constant only when it runs, so it
 * may stand below land but has to be set before land is called.
 */
const turnedHead = `${at(30, 86, claw)}<g transform="scale(1.14)">${head}</g>`;

/**
 * The key is the very skin that the map's scene asks for; a change here needs the same change
 * there.
 */
export const pictures: Pictures = {
  'dragonlair/bg-ditu.jpg': picture(W, H, land),
};
