// Animations as poses over time. A pose names only the bones that it moves; what lies between two poses of a bone is
// eased, so arms, head and cloth can each keep their own time.

/** Away from the rest pose, in the figure's own units and degrees. */
export interface Move {
  x?: number;
  y?: number;
  /** Rotation, clockwise. */
  r?: number;
  /** Slant of cloth and hair. */
  k?: number;
  sx?: number;
  sy?: number;
}
export type Pose = Record<string, Move>;
/** How a pose is reached: speeding up, slowing down, both, evenly, beyond it and back, or at once. */
export type Reach = 'in' | 'out' | 'both' | 'line' | 'over' | 'jump';
export type Key = readonly [ms: number, pose: Pose, reach?: Reach];

export interface Clip {
  ms: number;
  keys: readonly Key[];
  loop?: boolean;
  /** Ends in its last pose instead of at rest. */
  stays?: boolean;
  events?: Record<string, number>;
  /** What a slot shows from a time on: the place in its list of parts, -1 for nothing. */
  shows?: Record<string, readonly (readonly [ms: number, part: number])[]>;
  /** Opacity of a slot over time, from 0 to 1, and its colour where it changes. */
  fades?: Record<string, readonly (readonly [ms: number, alpha: number, colour?: string, reach?: 'line' | 'jump'])[]>;
}

const RATE = 60;
const frames = (ms: number) => Math.round((ms * RATE) / 1000);

const easing: Record<Reach, object> = {
  in: { tweenEasing: -1 },
  out: { tweenEasing: 1 },
  both: { tweenEasing: 2 },
  line: { tweenEasing: 0 },
  over: { curve: [0.3, 1.5, 0.6, 1] },
  jump: {},
};

interface Point<V> {
  at: number;
  value: V;
  reach: Reach;
}

/** Runs of values with times become frames with durations, eased towards the next one. */
function timeline<V extends object>(given: Point<V>[], length: number) {
  const points: Point<V>[] = [];
  for (const point of given) {
    // The runtime loses a frame when two share one moment.
    const at = Math.max(point.at, (points.at(-1)?.at ?? -1) + 1);
    if (at <= length) points.push({ ...point, at });
  }
  return points.map(({ at, value }, i) => ({
    duration: (points[i + 1]?.at ?? length) - at,
    ...(points[i + 1] ? easing[points[i + 1].reach] : {}),
    ...value,
  }));
}

/** What is at rest need not be said. */
const moved = (value: Record<string, number>, rest: number) =>
  Object.fromEntries(Object.entries(value).filter(([, amount]) => amount !== rest));

const tracks = [
  { name: 'translateFrame', keys: ['x', 'y'], rest: 0, wire: { x: 'x', y: 'y' } },
  { name: 'rotateFrame', keys: ['r', 'k'], rest: 0, wire: { r: 'rotate', k: 'skew' } },
  { name: 'scaleFrame', keys: ['sx', 'sy'], rest: 1, wire: { sx: 'x', sy: 'y' } },
] as const;

function boneTimelines(clip: Clip, bone: string, size: number) {
  const length = frames(clip.ms);
  const result: Record<string, unknown> = { name: bone };
  for (const { name, keys, rest, wire } of tracks) {
    const points: Point<Record<string, number>>[] = [];
    for (const [ms, pose, reach = 'both'] of clip.keys) {
      const move = pose[bone];
      if (!move || !keys.some((key) => key in move)) continue;
      const value: Record<string, number> = {};
      for (const key of keys) {
        const amount = move[key as keyof Move] ?? rest;
        value[wire[key as never]] = round(name === 'translateFrame' ? amount * size : amount);
      }
      points.push({ at: Math.min(frames(ms), length), value, reach });
    }
    if (!points.length) continue;
    points.sort((a, b) => a.at - b.at);
    const still = Object.fromEntries(keys.map((key) => [wire[key as never], rest]));
    if (points[0].at > 0) points.unshift({ at: 0, value: clip.loop ? points.at(-1)!.value : still, reach: 'both' });
    if (points.at(-1)!.at < length && !clip.stays) {
      points.push({ at: length, value: clip.loop ? points[0].value : still, reach: 'both' });
    }
    const told = points.map((point) => ({ ...point, value: moved(point.value, rest) }));
    result[name] = timeline(told, length);
  }
  return result;
}

const round = (value: number) => Math.round(value * 100) / 100;
const share = (colour: string, at: number) => Math.round((Number.parseInt(colour.slice(at, at + 2), 16) / 255) * 100);

function slotTimelines(clip: Clip, slot: string) {
  const length = frames(clip.ms);
  const shows = clip.shows?.[slot];
  const fades = clip.fades?.[slot];
  return {
    name: slot,
    ...(shows && {
      displayFrame: timeline(
        shows.map(([ms, value]) => ({ at: frames(ms), value: { value }, reach: 'jump' as const })),
        length,
      ),
    }),
    ...(fades && {
      colorFrame: timeline(
        fades.map(([ms, alpha, colour = '#ffffff', reach = 'line']) => ({
          at: frames(ms),
          value: {
            value: { aM: Math.round(alpha * 100), rM: share(colour, 1), gM: share(colour, 3), bM: share(colour, 5) },
          },
          reach,
        })),
        length,
      ),
    }),
  };
}

function eventFrames(clip: Clip) {
  const times = new Map<number, { name: string }[]>([[0, []]]);
  for (const [name, ms] of Object.entries(clip.events ?? {})) {
    const at = frames(ms);
    times.set(at, [...(times.get(at) ?? []), { name }]);
  }
  const points = [...times].sort(([a], [b]) => a - b);
  return timeline(
    points.map(([at, events]) => ({ at, value: { events }, reach: 'jump' as const })),
    frames(clip.ms),
  );
}

/** An animation of the DragonBones format. `size` is the length of one unit on the stage. */
export function animation(name: string, clip: Clip, size: number) {
  const bones = new Set(clip.keys.flatMap(([, pose]) => Object.keys(pose)));
  const slots = new Set([...Object.keys(clip.shows ?? {}), ...Object.keys(clip.fades ?? {})]);
  return {
    name,
    duration: frames(clip.ms),
    playTimes: clip.loop ? 0 : 1,
    frame: eventFrames(clip),
    bone: [...bones].map((bone) => boneTimelines(clip, bone, size)),
    slot: [...slots].map((slot) => slotTimelines(clip, slot)),
  };
}

export const frameRate = RATE;

/** Both poses at once; what both move is added up. */
export function join(...poses: Pose[]): Pose {
  const sum: Pose = {};
  for (const pose of poses) for (const [bone, move] of Object.entries(pose)) sum[bone] = { ...sum[bone], ...move };
  return sum;
}
