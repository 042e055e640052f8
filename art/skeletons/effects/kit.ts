// A small language for effects: pieces of light, each with its own way through time.
import { across, down, glow, line, tint } from '../../svg';
import type { Clip, Key, Move, Reach } from '../motion';
import type { Bone, Rig, Slot } from '../rig';

/** Light core, body, warm edge. */
export interface Palette {
  /**
   * Colours need six hex digits, since halo, rays and column append two more for opacity:
   * `#fffbe6` becomes `#fffbe6e0`.
   */
  core: string;
  body: string;
  edge: string;
}
export const palettes = {
  gold: { core: '#fffbe6', body: '#ffd45a', edge: '#f08a2c' },
  fire: { core: '#fff3c4', body: '#ffa83a', edge: '#e2452a' },
  ice: { core: '#ffffff', body: '#a8ecff', edge: '#3f9ce0' },
  thunder: { core: '#ffffff', body: '#fff07a', edge: '#8a6cf0' },
  wind: { core: '#ffffff', body: '#c8f6d8', edge: '#4fc09a' },
  heal: { core: '#ffffe8', body: '#a4f06a', edge: '#3fae5a' },
  dark: { core: '#ffe8ff', body: '#c07af0', edge: '#6a2fb0' },
  water: { core: '#ffffff', body: '#8fd4ff', edge: '#3a78d0' },
  blood: { core: '#fff0e0', body: '#ff7a5a', edge: '#b8283c' },
  earth: { core: '#fff2d0', body: '#e0b070', edge: '#8a5a34' },
} as const satisfies Record<string, Palette>;
export type Element = keyof typeof palettes;

export interface Step extends Move {
  /** Size in both directions. */
  s?: number;
  /** Opacity. */
  a?: number;
}
/**
 * Times count from the start of the clip, not from the step before. A step names only what matters
 * there; one without `a` adds no key to the fade.
 */
export type Way = readonly (readonly [ms: number, step: Step, reach?: Reach])[];
export interface Piece {
  part: string;
  way: Way;
  x?: number;
  y?: number;
  r?: number;
  additive?: boolean;
}
export interface Action {
  ms: number;
  pieces: readonly Piece[];
  loop?: boolean;
  /** Keeps its last pose. */
  stays?: boolean;
}

/** Puts the actions of an effect together; each shows its own pieces only. */
export function effect(parts: Record<string, string>, actions: Record<string, Action>, sharpness = 1): Rig {
  const bones: Bone[] = [{ name: 'root' }];
  const slots: Slot[] = [];
  const clips: Record<string, Clip> = {};
  // Keyed by the object itself: several names given the same action share one clip and one set of
  // bones, while an equal copy would be drawn again.
  const drawn = new Map<Action, Clip>();
  for (const [name, action] of Object.entries(actions)) {
    let clip = drawn.get(action);
    if (!clip) {
      clip = clipOf(action, bones, slots);
      drawn.set(action, clip);
    }
    clips[name] = clip;
  }
  return { size: 1, sharpness, bones, slots, parts, clips };
}

/**
 * Turns one action into a clip and appends a bone and a slot per piece to the lists shared by all
 * actions. Unless told otherwise, the clip stays in its last pose.
 */
function clipOf({ ms, pieces, loop, stays = true }: Action, bones: Bone[], slots: Slot[]): Clip {
  const keys: Key[] = [];
  const shows: NonNullable<Clip['shows']> = {};
  const fades: NonNullable<Clip['fades']> = {};
  for (const { part, way, x, y, r, additive } of pieces) {
    // The running slot number keeps two pieces of one part apart: three flashes at the start
    // become flash0, flash1 and flash2.
    const name = `${part}${slots.length}`;
    bones.push({ name, parent: 'root', x, y, r });
    // Hidden from the start, so that a piece stays out of sight in clips without a `shows` entry
    // for it.
    slots.push({ name, bone: name, parts: [part], hidden: true, additive });
    shows[name] = [[0, 0]];
    for (const [at, { s, a, ...move }, reach] of way) {
      // `s` becomes sx and sy, and an explicit sx or sy wins because it is spread afterwards: s
      // 0.5 with sx 1 gives 1 and 0.5. Opacity goes to the fades instead.
      keys.push([at, { [name]: s === undefined ? move : { sx: s, sy: s, ...move } }, reach]);
    }
    // Fades run in a line even where the movement eases; only a jump remains a jump, so that light
    // can appear at once.
    const alphas = way.flatMap(([at, { a }, reach]) =>
      a === undefined ? [] : [[at, a, undefined, reach === 'jump' ? reach : 'line'] as const],
    );
    // A fade that begins late gets its first value at 0 as well: a first 0.5 at 100 gives 0.5 at 0
    // and at 100.
    if (alphas.length) fades[name] = alphas[0][0] ? [[0, alphas[0][1]], ...alphas] : alphas;
  }
  return { ms, keys, loop, stays, shows, fades };
}

export const around = <T>(count: number, make: (angle: number, i: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => make((i * 360) / count, i));
/** The point at an angle (0 is up, clockwise) and a distance. */
export const towards = (angle: number, distance: number) => ({
  x: Math.sin((angle * Math.PI) / 180) * distance,
  y: -Math.cos((angle * Math.PI) / 180) * distance,
});

// Shapes, each around its middle

export const star = ({ core, body, edge }: Palette, size: number, points = 4) => {
  const plump = points === 5 ? 0.46 : 0.26;
  // Starts at the top tip, then alternates waist and tip clockwise, ignoring the angle that
  // `around` offers. With 4 points the first waist lies at 45 degrees, the next tip at 90, and the
  // last tip falls on the start.
  const shape = (r: number, waist: number) =>
    `M0 ${-r} ${around(points * 2, (_, i) => {
      const { x, y } = towards(((i + 1) * 180) / points, i % 2 ? r : r * waist);
      return `L${x.toFixed(1)} ${y.toFixed(1)}`;
    }).join(' ')}z`;
  return `<path d="${shape(size, plump)}" fill="${edge}"/><path d="${shape(size * 0.82, plump)}" fill="${body}"/><path d="${shape(size * 0.5, plump)}" fill="${core}"/>`;
};
export const dot = ({ core, body, edge }: Palette, r: number) =>
  `<circle r="${r}" fill="${edge}"/><circle r="${r * 0.74}" fill="${body}"/><circle r="${r * 0.42}" fill="${core}"/>`;
export const halo = ({ core, body, edge }: Palette, r: number) =>
  `<circle r="${r}" fill="${glow(`${core}e0`, `${body}90`, `${edge}30`, `${edge}00`)}"/>`;
export const hoop = ({ core, body, edge }: Palette, r: number, width = 10, flat = 1) =>
  `<g transform="scale(1 ${flat})"><circle r="${r}" fill="none" ${line(width, edge)}/><circle r="${r}" fill="none" ${line(width * 0.62, body)}/><circle r="${r}" fill="none" ${line(width * 0.26, core)}/></g>`;
/** A wheel of rays that fade outwards. */
export const rays = ({ core, body }: Palette, r: number, count = 12) =>
  `<g fill="${glow(`${core}c0`, `${body}b0`, `${body}48`, `${body}00`)}">${around(count, (angle, i) => {
    const half = i % 2 ? 3 : 6;
    const long = i % 2 ? r * 0.78 : r;
    const a = towards(angle - half, long);
    const b = towards(angle + half, long);
    return `<path d="M0 0 L${a.x.toFixed(1)} ${a.y.toFixed(1)} L${b.x.toFixed(1)} ${b.y.toFixed(1)}z"/>`;
  }).join('')}<circle r="${r}" opacity="0"/></g>`;
export const crescent = ({ core, body, edge }: Palette, r: number) => {
  // Two arcs share their tips. The way back has the larger radius and is flatter, and the gap is
  // the blade: out 100 and thick 1.18 leave about 12 in the middle, thick 1 nothing.
  const bow = (out: number, thick: number) =>
    `M${-out * 0.5} ${-out * 0.86} A${out} ${out} 0 0 1 ${-out * 0.5} ${out * 0.86} A${out * thick} ${out * thick} 0 0 0 ${-out * 0.5} ${-out * 0.86}z`;
  // The fronts nearly coincide while the backs draw in, at r 100 to about -13, -10.5 and -7, so
  // the light core lies along the leading side.
  return `<path d="${bow(r, 1.18)}" fill="${edge}"/><path d="${bow(r * 0.97, 1.14)}" fill="${body}"/><path d="${bow(r * 0.93, 1.08)}" fill="${core}"/>`;
};
/** A column of light that stands on 0,0. */
export const column = ({ core, body }: Palette, width: number, height: number) =>
  `<path d="M${-width} 0 L${-width * 0.8} ${-height} H${width * 0.8} L${width} 0 Q0 ${width * 0.5} ${-width} 0z" fill="${down(`${body}00`, `${body}a0`, `${core}f0`)}"/><path d="M${-width * 0.4} 0 L${-width * 0.3} ${-height * 0.86} H${width * 0.3} L${width * 0.4} 0z" fill="${down(`${core}00`, `${core}d0`, core)}"/>`;
/**
 * Drawn for size 50 with its tip at y -62; size 90 scales by 1.8 and lifts the tip to about -112.
 */
export const flame = ({ core, body, edge }: Palette, size: number) =>
  `<g transform="scale(${size / 50})"><path d="M0 10 q-32 -4 -26 -36 q6 8 10 8 q-6 -24 14 -44 q2 18 12 24 q4 -6 4 -12 q16 18 14 38 q-4 22 -28 22z" fill="${edge}"/><path d="M0 8 q-20 -4 -17 -24 q6 6 9 4 q0 -18 10 -28 q2 14 9 20 q10 26 -11 28z" fill="${body}"/><path d="M0 6 q-10 -2 -8 -14 q6 -2 8 -12 q10 10 8 18 q-2 8 -8 8z" fill="${core}"/></g>`;
export const shard = ({ core, body, edge }: Palette, long: number) =>
  `<path d="M0 ${-long} L${long * 0.26} ${-long * 0.1} L0 ${long * 0.4} L${-long * 0.26} ${-long * 0.1}z" fill="${across(core, body, edge)}" ${line(3, tint(edge, -0.25))}/>`;
export const cloud = (colour: string, size: number) =>
  `<g transform="scale(${size / 100})"><path d="M-96 30 q-30 -4 -22 -30 q8 -20 32 -16 q4 -34 40 -32 q16 -30 50 -18 q26 2 28 26 q36 -8 44 16 q20 4 18 28 q-6 26 -34 26z" fill="${down('#ffffff', colour)}"/><path d="M-70 -2 q14 -10 28 -4 M-20 -24 q20 -14 36 0 M40 -10 q14 -10 28 0" fill="none" ${line(5, tint(colour, -0.12))}/></g>`;
/** Leaves, petals and feathers that drift. */
export const petal = (colour: string, size: number) =>
  `<path d="M0 ${-size} Q${size * 0.9} ${-size * 0.3} 0 ${size} Q${-size * 0.9} ${-size * 0.3} 0 ${-size}z" fill="${down(tint(colour, 0.5), colour)}"/>`;
