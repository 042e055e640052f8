// What landscapes are made of. Buildings, trees and the like stand on 0,0 and are inked; what is far away is not.
import { circle, cloud, goldDown, star } from '../kit/shapes';
import {
  across,
  at,
  ball,
  blur,
  colours,
  dice,
  down,
  fade,
  glow,
  ink,
  inside,
  line,
  mix,
  range,
  slant,
  tint,
  turn,
} from '../svg';

/** Ridged peaks that sink into mist, from edge to edge; `y` is their foot. */
export function mountains(
  width: number,
  y: number,
  height: number,
  colour: string,
  mist: string,
  seed: number,
): string {
  const next = dice(seed);
  let x = -60;
  let peaks = '';
  // Runs until the peaks pass the right edge. The height has to be above zero: every step is a
  // share of it, and with zero x would never move on.
  while (x < width + 60) {
    // Width and height are drawn apart, so peaks vary in steepness. With a height of 100 and two
    // draws of 0.5 a peak is 85 wide and 72.5 high.
    const w = height * (0.55 + next() * 0.6);
    const h = height * (0.45 + next() * 0.55);
    const lean = (next() - 0.5) * w * 0.24;
    // The foot goes 40 below the given line, where the fill has faded to the colour of the mist.
    // Callers cover that part with ground or mist.
    const shape = `M${x - w * 0.2} ${y + 40} C${x + w * 0.12} ${y - h * 0.2} ${x + w * 0.26 + lean} ${y - h} ${x + w * 0.5 + lean} ${y - h} C${x + w * 0.76 + lean} ${y - h} ${x + w * 0.84} ${y - h * 0.25} ${x + w * 1.2} ${y + 40}z`;
    // The right flank only. It repeats the right-hand curve of the outline, so a change to one has
    // to be made in both.
    const shade = `M${x + w * 0.5 + lean} ${y - h} C${x + w * 0.76 + lean} ${y - h} ${x + w * 0.84} ${y - h * 0.25} ${x + w * 1.2} ${y + 40} H${x + w * 0.62} C${x + w * 0.46} ${y - h * 0.3} ${x + w * 0.66 + lean} ${y - h * 0.6} ${x + w * 0.5 + lean} ${y - h}z`;
    peaks += `<path d="${shape}" fill="${down(tint(colour, 0.06), colour, mix(colour, mist, 0.55), mist)}" stroke="${tint(colour, -0.2)}" stroke-opacity=".35" stroke-width="3"/><path d="${shade}" fill="${down(`${tint(colour, -0.3)}60`, `${tint(colour, -0.3)}00`)}"/>`;
    // A peak spans 1.4 times its width but the next starts after 0.5 to 0.85 of it, so they
    // overlap and the sky never shows through at the foot.
    x += w * (0.5 + next() * 0.35);
  }
  return peaks;
}

/**
 * Clear at both ends and thickest in the middle, so the band has no visible edge. The opacity is
 * appended to the colour, which must have six hex digits.
 */
export const mist = (width: number, y: number, height: number, colour: string) =>
  `<rect x="0" y="${y}" width="${width}" height="${height}" fill="${down(`${colour}00`, `${colour}dd`, `${colour}00`)}"/>`;

export function clouds(
  width: number,
  top: number,
  height: number,
  count: number,
  seed: number,
  colour = '#ffffff',
  opacity = 0.75,
): string {
  const next = dice(seed);
  return range(count)
    .map(() =>
      fade(
        opacity,
        at(next() * width - 80, top + next() * height, cloud(colour, tint(colour, -0.14), 2), 0.9 + next() * 1.5),
      ),
    )
    .join('');
}

/**
 * The halo is 3.2 times as wide as the disc and comes first, so that the disc stays crisp on top.
 */
export const sun = (x: number, y: number, r: number, colour = '#fff2c4') =>
  circle(x, y, r * 3.2, glow(`${colour}cc`, `${colour}44`, `${colour}00`)) + circle(x, y, r, colour);

/** Concave roof with turned-up corners; the eaves lie at 0. */
export function roof(width: number, height: number, colour: string, ridge = 0.5): string {
  const r = width / 2;
  // Half the length of the ridge. A roof 200 wide with a ridge of 0.5 has eaves from -100 to 100
  // and a ridge from -50 to 50.
  const t = r * ridge;
  const tip = height * 0.3;
  const shape = `M${-r} ${-tip} Q${-r * 0.7} ${-height * 0.2} ${-t} ${-height} H${t} Q${r * 0.7} ${-height * 0.2} ${r} ${-tip} Q${r * 0.9} ${height * 0.1} ${r * 0.76} ${height * 0.08} Q0 ${height * 0.2} ${-r * 0.76} ${height * 0.08} Q${-r * 0.9} ${height * 0.1} ${-r} ${-tip}z`;
  // About one seam for every 17 of width, and at least 5 gaps so that a small roof still reads as
  // tiled.
  const count = Math.max(5, Math.round(width / 17));
  const tiles = range(count + 1)
    .map((i) => {
      // Runs evenly from -1 at the left to 1 at the right. Each seam uses it for top and bottom
      // alike, so the seams spread from the ridge to the wider eaves.
      const s = (i / count) * 2 - 1;
      return `M${(s * t).toFixed(1)} ${-height} Q${(s * r * 0.66).toFixed(1)} ${(-height * 0.3).toFixed(1)} ${(s * r * 0.88).toFixed(1)} ${(height * 0.14).toFixed(1)}`;
    })
    .join('');
  const eaves = `M${-r * 0.97} ${-tip * 0.8} Q${-r * 0.88} ${height * 0.02} ${-r * 0.76} ${height * 0.02} Q0 ${height * 0.14} ${r * 0.76} ${height * 0.02} Q${r * 0.88} ${height * 0.02} ${r * 0.97} ${-tip * 0.8}`;
  const beam = Math.max(6, height * 0.16);
  // Takes -1 or 1 and mirrors the ornament through the sign, so both ends come from one drawing.
  const horn = (s: number) =>
    `<path d="M${s * t} ${-height + 3} q${s * beam} -2 ${s * beam * 1.1} ${-beam * 1.7} q${s * -beam * 1.5} 0 ${s * -beam * 1.8} ${beam * 0.8}z" fill="${goldDown}" ${line(3)}/>`;
  // The seams run a little past the eaves and are cut off by the roof's own outline. The ridge
  // beam comes after the horns to cover their roots.
  return `<path d="${shape}" fill="${down(tint(colour, 0.22), colour, tint(colour, -0.3))}" ${line(4.5)}/>${inside(`<path d="${shape}"/>`, `<path d="${tiles}" fill="none" ${line(2.6, tint(colour, -0.42))} opacity=".75"/><path d="${eaves}" fill="none" ${line(8, tint(colour, -0.4))}/><path d="${eaves}" fill="none" ${line(4, colours.gold)}/>`)}${horn(-1)}${horn(1)}<rect x="${-t - 3}" y="${-height - beam * 0.7}" width="${t * 2 + 6}" height="${beam}" rx="3" fill="${tint(colour, -0.3)}" ${line(3.4)}/><path d="M${-t + 3} ${-height - beam * 0.3} H${t - 3}" ${line(2, colours.gold)}/>`;
}

const lattice = (x: number, y: number, w: number, h: number, lit: boolean) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="2" fill="${lit ? down('#ffe9a8', '#ffc95e') : '#7d5a42'}" ${line(3)}/><path d="M${x + w / 3} ${y} v${h} M${x + (w * 2) / 3} ${y} v${h} M${x} ${y + h / 3} h${w} M${x} ${y + (h * 2) / 3} h${w}" ${line(1.8, '#8e2f22')}/>`;

export interface House {
  /**
   * Width of the ground floor's wall. The roof adds 62, so the drawn house is wider than this.
   */
  width: number;
  floors?: number;
  /** Height of a floor. */
  storey?: number;
  roof?: string;
  wall?: string;
  lit?: boolean;
  /** Steps in front of the door. */
  steps?: boolean;
  /** Each floor is narrower by this much. */
  taper?: number;
}

/** Floors from the ground up, each with its own width and its roof. */
function floorsOf({ width, floors = 2, storey = 54, taper = 36 }: House) {
  // The first floor stands on the base that house() draws, which is 14 high; the two numbers
  // belong together.
  let y = -14;
  return range(floors).map((i) => {
    const w = width - i * taper;
    const h = i ? storey * 0.8 : storey;
    // About one column for every 52 of width, plus the closing one: a floor 200 wide gets 5. At
    // least 3 keeps the gap from dividing by zero.
    const columns = Math.max(3, Math.round(w / 52) + 1);
    const isLast = i === floors - 1;
    // Columns are 10 wide and start 1 inside the wall. Taking 12 off the width puts the last one
    // just as far from the right edge.
    const floor = { w, h, y, columns, gap: (w - 12) / (columns - 1), isLast, roof: storey * (isLast ? 0.92 : 0.56) };
    // Moves up by the floor and 82 percent of its roof, so the next floor sits into the ridge
    // below. With a storey of 54 the second floor stands at -14 - 54 - 24.8 = -92.8. The floors
    // must be made in order, since each starts from the last.
    y -= h + floor.roof * 0.82;
    return floor;
  });
}
type Floor = ReturnType<typeof floorsOf>[number];

function windowsIn({ w, h, y, columns, gap }: Floor, i: number) {
  // With an even number of columns the ground floor has a middle gap, which stays free for the
  // door: 4 columns leave gaps 0 to 2, and 1 is skipped. With an odd number no window is in the
  // way, and the door is painted over the middle column.
  const door = !i && columns % 2 === 0 ? columns / 2 - 1 : -1;
  return range(columns - 1)
    .filter((c) => c !== door)
    .map((c) => [-w / 2 + 6 + (c + 0.24) * gap, y - h * 0.72, gap * 0.52, h * 0.46] as const);
}

/** The windows of a house, as boxes: x, y, width, height. */
export const windowsOf = (house: House) => floorsOf(house).flatMap(windowsIn);

/** A hall or pagoda. */
export function house(plan: House): string {
  const { width, roof: colour = '#a8392a', wall = '#f6e3bd', lit = true, steps = true } = plan;
  let body = `<ellipse cx="6" cy="4" rx="${width * 0.72}" ry="${width * 0.09}" fill="#2b1d1a" opacity=".25"/>`;
  body += `<path d="M${-width * 0.6} 0 L${-width * 0.56} -14 H${width * 0.56} L${width * 0.6} 0z" fill="${down('#e9dfcf', '#b5a690')}" ${line(4)}/><path d="M${-width * 0.58} -7 H${width * 0.58}" ${line(2, '#8f8069')}/>`;
  // Goes from the ground up, so each floor covers the top of the roof below. Within a floor the
  // columns come after the windows and the roof comes last, over the top of the wall.
  floorsOf(plan).forEach((floor, i) => {
    const { w, h, y, columns, gap, isLast } = floor;
    body += `<rect x="${-w / 2}" y="${y - h}" width="${w}" height="${h}" fill="${down(tint(wall, -0.28), wall, tint(wall, 0.15))}" ${line(4)}/>`;
    for (const window of windowsIn(floor, i)) body += lattice(...window, lit);
    for (let c = 0; c < columns; c++)
      body += `<rect x="${-w / 2 + c * gap + 1}" y="${y - h}" width="10" height="${h}" fill="${across('#d1493a', '#a32e20', '#7a1f14')}" ${line(2.8)}/>`;
    if (!i) {
      const door = Math.min(44, gap * 0.9);
      body += `<path d="M${-door / 2} ${y} V${y - h * 0.78} H${door / 2} V${y}z" fill="${down('#4b2317', '#7a3a22')}" ${line(3.6)}/><path d="M0 ${y} V${y - h * 0.78}" ${line(2.4)}/><circle cx="-5" cy="${y - h * 0.36}" r="2.4" fill="#f3cb66"/><circle cx="5" cy="${y - h * 0.36}" r="2.4" fill="#f3cb66"/>`;
    } else {
      body += `<path d="M${-w / 2 - 9} ${y - 13} H${w / 2 + 9}" ${line(6.5)}/><path d="M${-w / 2 - 9} ${y - 13} H${w / 2 + 9}" ${line(2.8, '#d1493a')}/>${range(
        Math.round(w / 15),
      )
        .map((k) => `<path d="M${-w / 2 + 4 + k * 15} ${y - 13} V${y}" ${line(2.4, '#8e2f22')}/>`)
        .join('')}`;
    }
    // The roof hangs over by 31 on each side. Lower roofs get a longer ridge, 0.68 against 0.46,
    // because another floor has to stand on them.
    body += at(0, y - h, roof(w + 62, floor.roof, colour, isLast ? 0.46 : 0.68));
  });
  if (steps)
    body += `<path d="M-26 6 L-18 -14 H18 L26 6z" fill="${down('#f4ebdc', '#c7b9a2')}" ${line(3.6)}/><path d="M-21 -7 H21 M-23 0 H23" ${line(2, '#8f8069')}/>`;
  return body;
}

export function pine(size: number, colour = '#4f8a5c', seed = 1): string {
  const next = dice(seed);
  // Four tiers from the bottom up, each 14 narrower before the dice and 25 higher. The upper ones
  // are painted later and overlap those below.
  const crown = range(4)
    .map((i) => {
      const w = 74 - i * 14 + next() * 10;
      const y = -46 - i * 25;
      const x = (next() - 0.5) * 24;
      return `<path d="M${x - w / 2} ${y} q${-w * 0.1} ${-16} ${w * 0.2} ${-18} q${w * 0.12} ${-18} ${w * 0.34} ${-10} q${w * 0.24} ${-8} ${w * 0.3} ${10} q${w * 0.3} ${2} ${w * 0.18} 18 q${-w * 0.5} 12 ${-w * 1.02} 0z" fill="${down(tint(colour, 0.24), colour, tint(colour, -0.25))}" ${line(4)}/>`;
    })
    .join('');
  return at(
    0,
    0,
    `<ellipse cx="4" cy="2" rx="34" ry="7" fill="#2b1d1a" opacity=".22"/><path d="M-6 2 Q-12 -40 0 -78 Q6 -60 6 -40 Q8 -16 9 2z" fill="${across('#9a6a44', '#6b4526')}" ${line(4)}/>${crown}`,
    size,
  );
}

/** A round tree; in pink it is a plum in blossom. */
export function tree(size: number, colour = '#6fa552', seed = 1): string {
  const next = dice(seed);
  const blobs = range(6).map(() => [next() * 70 - 35, -66 - next() * 46, 22 + next() * 12] as const);
  // All the inked discs go under all the coloured ones. The ink then shows only around the whole
  // crown and not where two discs meet.
  const all = blobs.map(([x, y, r]) => circle(x, y, r, ink, line(8))).join('');
  const lit = blobs.map(([x, y, r]) => circle(x, y, r, ball(tint(colour, 0.38), colour, tint(colour, -0.24)))).join('');
  const dots = range(14)
    .map((i) => {
      // Deals the 14 dots to the 6 discs in turn, so the first two get three and the others two.
      const [x, y, r] = blobs[i % blobs.length]!;
      // The angle covers a full turn, and the distance ends at three quarters of the radius, so
      // the dots stay inside their disc.
      const [angle, far] = [next() * 6.3, next() * r * 0.75];
      return circle(
        x + Math.cos(angle) * far,
        y + Math.sin(angle) * far,
        2.6 + next() * 2,
        tint(colour, 0.55),
        'opacity=".8"',
      );
    })
    .join('');
  return at(
    0,
    0,
    `<ellipse cx="4" cy="2" rx="40" ry="8" fill="#2b1d1a" opacity=".22"/><path d="M-7 2 Q-4 -30 -16 -56 M-2 2 Q2 -34 18 -60" fill="none" ${line(17)}/><path d="M-7 2 Q-4 -30 -16 -56 M-2 2 Q2 -34 18 -60" fill="none" ${line(9, '#7d5230')}/>${all}${lit}${dots}`,
    size,
  );
}

export function bamboo(size: number, seed = 1): string {
  const next = dice(seed);
  return at(
    0,
    0,
    range(5)
      .map((i) => {
        const x = i * 15 - 30;
        const h = 120 + next() * 70;
        const lean = (next() - 0.5) * 26;
        const stem = `M${x} 0 Q${x} ${-h / 2} ${x + lean} ${-h}`;
        const leaves = range(5)
          .map((k) => {
            // Leaves sit between 45 and 97 percent of the stem's height, changing sides each time.
            const y = -h * (0.45 + k * 0.13);
            const s = k % 2 ? 1 : -1;
            return `<path d="M${x + lean * 0.7} ${y} q${s * 20} -10 ${s * 36} 6 q${s * -18} 8 ${s * -36} -6z" fill="#7fb85a" ${line(2.6)}/>`;
          })
          .join('');
        // The wide dark stroke under a narrower green one gives the outline. The dashes on top
        // mark the joints, 2.4 long after each gap of 22.
        return `<path d="${stem}" fill="none" ${line(11)}/><path d="${stem}" fill="none" ${line(6, '#8fc46a')}/><path d="${stem}" fill="none" stroke="#4f8a3c" stroke-width="7" stroke-dasharray="2.4 22"/>${leaves}`;
      })
      .join(''),
    size,
  );
}

export function rock(size: number, colour = '#9a9086', seed = 1): string {
  const next = dice(seed);
  // This one draw moves all the upper corners together. The ridge lines below reuse two of those
  // corners, so both paths have to change alike.
  const a = 8 + next() * 10;
  return at(
    0,
    0,
    `<ellipse cx="3" cy="2" rx="44" ry="8" fill="#2b1d1a" opacity=".25"/><path d="M-40 2 L${-34 + a * 0.4} ${-20 - a} L-10 ${-36 - a * 0.5} L16 ${-30 - a} L38 -12 L42 2z" fill="${slant(tint(colour, 0.35), colour, tint(colour, -0.35))}" ${line(4.2)}/><path d="M-10 ${-36 - a * 0.5} L-2 -12 L16 ${-30 - a} M-2 -12 L-18 2 M-2 -12 L24 2" fill="none" ${line(2.4, tint(colour, -0.45))}/>`,
    size,
  );
}

export const grass = (
  width: number,
  top: number,
  height: number,
  count: number,
  colour: string,
  seed: number,
): string => {
  const next = dice(seed);
  return range(count)
    .map(() => {
      const y = top + next() * height;
      // Tufts grow from 0.5 at the top of the area to 1.3 at its bottom. The height must not be
      // zero, as it is the divisor here.
      const s = 0.5 + ((y - top) / height) * 0.8;
      return at(
        next() * width,
        y,
        `<path d="M-10 0 q2 -10 -6 -16 M0 0 q0 -14 2 -22 M9 0 q-2 -8 6 -15" fill="none" ${line(3.4, colour)}/>`,
        s,
      );
    })
    .join('');
};

export const pole = (height = 150): string =>
  `<path d="M0 0 V${-height}" ${line(11)}/><path d="M0 0 V${-height}" ${line(5, '#9a6a44')}/><path d="${star(0, -height - 8, 10, 5, 4)}" fill="${goldDown}" ${line(3)}/>`;

/** Blows to the right; its upper corner is fastened at 0,0. */
export const cloth = (colour: string, mark = ''): string =>
  `<path d="M0 0 Q31 -12 57 0 T99 -2 L87 24 L101 52 Q69 62 47 52 T0 56z" fill="${across(tint(colour, 0.15), colour, tint(colour, -0.15), colour)}" ${line(4.4)}/>${mark}`;

/**
 * The cloth is fastened 6 below the top of the pole and just right of its middle: with a height of
 * 150 its corner lies at 5, -144.
 */
export const flag = (colour: string, mark = '', height = 150): string =>
  pole(height) + at(5, 6 - height, cloth(colour, mark));

export const tent = (colour: string, size = 1): string =>
  at(
    0,
    0,
    `<ellipse cx="0" cy="3" rx="92" ry="13" fill="#2b1d1a" opacity=".25"/><path d="M-80 0 Q-66 -30 -6 -92 H6 Q66 -30 80 0z" fill="${across('#f3e2bd', '#e3cb9a', '#bd9f6a')}" ${line(4.6)}/><path d="M-80 0 Q-66 -30 -6 -92 Q-34 -30 -44 0z M6 -92 Q66 -30 80 0 H44 Q34 -30 6 -92z" fill="${colour}" opacity=".9" ${line(3.4)}/><path d="M-16 0 Q-10 -34 0 -56 Q10 -34 16 0z" fill="#4b2a1e" ${line(3.6)}/><path d="M0 -92 V-112" ${line(5)}/><path d="M2 -112 L26 -104 L2 -96z" fill="#d9452f" ${line(3)}/>`,
    size,
  );

/**
 * Unlike the parts that stand on 0,0, this one hangs from it: the cord starts 8 above and the
 * tassels end 57 below.
 */
export const lantern = (size = 1): string =>
  at(
    0,
    0,
    `${circle(0, 22, 34, glow('#ffd76c99', '#ffb04a00'))}<path d="M0 -8 V4" ${line(3)}/><ellipse cx="0" cy="22" rx="19" ry="16" fill="${ball('#ffb08a', '#e8482e', '#a82516')}" ${line(3.6)}/><path d="M-7 7 Q-12 22 -7 37 M7 7 Q12 22 7 37" fill="none" ${line(2, '#8e2418')}/><rect x="-9" y="2" width="18" height="6" rx="2" fill="${goldDown}" ${line(2.6)}/><rect x="-9" y="36" width="18" height="6" rx="2" fill="${goldDown}" ${line(2.6)}/><path d="M-4 42 v12 M0 42 v15 M4 42 v12" ${line(2.4, '#e9b949')}/>`,
    size,
  );

/** City wall with a gate; its foot is at 0 and it runs on to both sides. */
export const wall = (width: number, height: number, colour = '#b5a58c', gate = true): string => {
  // The last tooth ends where the wall does, and so do the bricks.
  const gaps = Math.max(1, Math.round((width - 20) / 34));
  // One tooth more than there are gaps, each 20 wide. A wall of 360 has 340 / 34 = 10 gaps and 11
  // teeth, the last starting 20 before the end.
  const teeth = range(gaps + 1)
    .map((i) => `M${-width / 2 + (i * (width - 20)) / gaps} ${-height} v-18 h20 v18`)
    .join('');
  // Odd rows are shifted by half a brick's step and fit their count to it, so that no brick passes
  // the right end of the wall.
  const bricks = range(Math.floor(height / 22))
    .map((r) =>
      range(Math.floor((width - 28 - (r % 2) * 28) / 56) + 1)
        .map((c) => `M${-width / 2 + c * 56 + (r % 2) * 28} ${-r * 22 - 8} h24`)
        .join(''),
    )
    .join('');
  return `<path d="M${-width / 2} 0 V${-height} H${width / 2} V0z" fill="${down(tint(colour, 0.22), colour, tint(colour, -0.22))}" ${line(4.6)}/><path d="${teeth}" fill="${tint(colour, 0.12)}" ${line(4)}/><path d="${bricks}" ${line(2.4, tint(colour, -0.28))} opacity=".7"/><path d="M${-width / 2} ${-height + 8} H${width / 2}" ${line(3, tint(colour, -0.35))}/>${gate ? `<path d="M-48 0 V${-height * 0.55} Q0 ${-height * 0.95} 48 ${-height * 0.55} V0z" fill="${down('#6b3a24', '#3b1f13')}" ${line(4.6)}/><path d="M0 0 V${-height * 0.74}" ${line(3)}/>${[-30, -14, 14, 30].map((x) => [0.15, 0.32, 0.48].map((y) => circle(x, -height * y, 3.2, '#f3cb66', line(1.4))).join('')).join('')}` : ''}`;
};

export const water = (
  shape: string,
  colour: string,
  seed: number,
  width: number,
  top: number,
  height: number,
): string => {
  const next = dice(seed);
  // Waves are scattered over the whole box and then cut to the shape. The box should therefore
  // cover the shape, and where it is much larger, as with a pond, only some of the 26 can be seen.
  const waves = range(26)
    .map(() => {
      const x = next() * width;
      const y = top + next() * height;
      const w = 20 + next() * 46;
      return `M${x} ${y} q${w / 4} -5 ${w / 2} 0 t${w / 2} 0`;
    })
    .join('');
  return `<path d="${shape}" fill="${down(tint(colour, 0.35), colour, tint(colour, -0.15))}" ${line(4)}/>${inside(`<path d="${shape}"/>`, `<path d="${waves}" fill="none" ${line(3, '#ffffff')} opacity=".65"/>`)}`;
};

export const bridge = (width: number): string => {
  // The curve rises to half the height of its control point, so a bridge 260 wide has its crown
  // 46.8 above the ends. The posts repeat this curve as 0.36 * 2 * t * (1 - t) and have to follow
  // any change to it.
  const arch = (y: number) => `M${-width / 2} ${y} Q0 ${y - width * 0.36} ${width / 2} ${y}`;
  return `<path d="${arch(-10)} L${width / 2} 10 Q${width * 0.3} ${-width * 0.02} ${width * 0.22} 12 Q0 ${-width * 0.2} ${-width * 0.22} 12 Q${-width * 0.3} ${-width * 0.02} ${-width / 2} 10z" fill="${down('#ece2d0', '#b8a88e')}" ${line(4.4)}/><path d="${arch(-34)}" fill="none" ${line(11)}/><path d="${arch(-34)}" fill="none" ${line(5, '#d1493a')}/>${range(
    9,
  )
    .map((i) => {
      const t = i / 8;
      const x = -width / 2 + t * width;
      const y = -width * 0.36 * 2 * t * (1 - t);
      return `<path d="M${x} ${y - 8} V${y - 38}" ${line(8)}/><path d="M${x} ${y - 8} V${y - 38}" ${line(3.4, '#d1493a')}/>`;
    })
    .join('')}`;
};

/**
 * Petals are listed from the outside in, so the upright one is painted last and lies in front.
 */
export const lotus = (size = 1): string =>
  at(
    0,
    0,
    `<ellipse cx="0" cy="4" rx="34" ry="11" fill="#5fa86a" ${line(3.4)}/><path d="M0 4 L28 -1" ${line(2.4, '#3f7d4c')}/>${[-50, 50, -25, 25, 0].map((a) => turn(a, `<path d="M0 0 q-11 -16 0 -32 q11 16 0 32z" fill="${down('#ffe0ea', '#f27f9c')}" ${line(2.8)}/>`)).join('')}`,
    size,
  );

export const torch = (size = 1): string =>
  at(
    0,
    0,
    `${circle(0, -92, 62, glow('#ffc95e88', '#ff8a3c00'))}<path d="M-16 0 L-3 -70 H3 L16 0 M-10 -30 H10" fill="none" ${line(6)}/><path d="M-18 -80 H18 L12 -62 H-12z" fill="#5b3524" ${line(4)}/><path d="M-14 -82 Q-22 -100 -6 -112 Q-6 -102 0 -102 Q-2 -122 10 -130 Q8 -112 16 -102 Q20 -90 13 -82z" fill="${down('#fff2a0', '#ffb03c', '#ee5a24')}" ${line(3.6)}/>`,
    size,
  );

/**
 * Each petal draws its place, its turn and its size in that order from a dice of its own, so the
 * same seed scatters them the same way.
 */
export const petals = (
  width: number,
  top: number,
  height: number,
  count: number,
  colour: string,
  seed: number,
): string => {
  const next = dice(seed);
  return range(count)
    .map(() =>
      at(
        next() * width,
        top + next() * height,
        turn(next() * 360, `<path d="M0 0 q8 -9 15 0 q-7 8 -15 0z" fill="${colour}"/>`),
        0.6 + next(),
      ),
    )
    .join('');
};

export const shade = (x: number, y: number, rx: number, ry: number, opacity = 0.2) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="#2b1d1a" opacity="${opacity}" ${blur(6)}/>`;

/**
 * Put together once, when the module loads, so it has to stay below lantern, a constant that
 * cannot be used before its own line has run.
 */
export const boat = `<ellipse cx="0" cy="8" rx="120" ry="14" fill="#1f5a78" opacity=".35"/><path d="M-112 -26 Q-60 -8 0 -8 T112 -34 L86 10 H-84z" fill="${down('#c98a4f', '#7d4a24')}" ${line(4.6)}/><path d="M-96 -14 Q0 4 100 -20" fill="none" ${line(3, '#f0b878')}/><path d="M-48 -10 V-48 H44 V-12" fill="#f6e3bd" ${line(4)}/><path d="M-30 -14 v-22 h20 v22 M8 -14 v-22 h20 v22" fill="#ffd978" ${line(2.6)}/><path d="M-66 -44 Q-50 -66 -2 -68 Q46 -66 62 -44z" fill="${down('#d05a3c', '#8e3a2c')}" ${line(4)}/><path d="M70 -14 V-76" ${line(5)}/>${at(70, -66, lantern(0.62))}`;
export const skiff = `<ellipse cx="0" cy="6" rx="62" ry="8" fill="#1f5a78" opacity=".3"/><path d="M-58 -14 Q0 2 58 -16 L42 6 H-42z" fill="${down('#b5763f', '#7d4a24')}" ${line(4)}/>`;
