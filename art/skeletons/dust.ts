// Dust under the feet. It stays where it was thrown up, while its figure moves on.
import type { Clip, Key } from './motion';
import type { Bone, Slot } from './rig';

const places = ['dustA', 'dustB'] as const;
type Place = (typeof places)[number];

export const dustBones: readonly Bone[] = places.map((name) => ({ name, parent: 'root' }));
/** Behind the figure. */
export const dustSlots: readonly Slot[] = places.map((name) => ({ name, bone: name, parts: ['dust'], hidden: true }));

export const dust = `<path d="M-34 10 q-16 -3 -10 -16 q5 -10 17 -7 q3 -15 19 -13 q11 -8 21 4 q17 -2 18 12 q13 3 8 13 q-3 8 -15 7z" fill="#efdfbd" stroke="#c4ab7e" stroke-width="3"/>`;

interface Puff {
  at: number;
  ms: number;
  from: number;
  to: number;
  size?: number;
}

/** Figures run so far in a second, in their own units. */
const PACE = 1100;
/** What a running foot leaves behind. */
const step = (at: number, ms = 200): Puff => ({ at, ms, from: -14, to: -14 - (PACE * ms) / 1000, size: 0.62 });
/** To both sides, when somebody comes down. */
const landing = (at: number, ms = 260, x = 0): Record<Place, Puff[]> => ({
  dustA: [{ at, ms, from: x - 26, to: x - 104 }],
  dustB: [{ at, ms, from: x + 26, to: x + 104 }],
});

/** In which animations, and when. */
const raised: Readonly<Record<string, Record<Place, Puff[]>>> = {
  run: { dustA: [step(0)], dustB: [step(220)] },
  jump1: landing(285, 320),
  enter: landing(285, 320),
  jump2: landing(80, 240),
  skill1: landing(780, 340, 50),
  skill: landing(780, 340, 50),
  die: {
    dustA: [{ at: 355, ms: 460, from: -90, to: -190, size: 1.25 }],
    dustB: [{ at: 355, ms: 420, from: 40, to: 120, size: 1.1 }],
  },
};

function raise(clip: Clip, puffs: Record<Place, Puff[]>): Clip {
  const keys: Key[] = [...clip.keys];
  const shows = { ...clip.shows };
  const fades = { ...clip.fades };
  for (const place of places) {
    shows[place] = puffs[place].flatMap(({ at, ms }) => [...(at ? [[0, -1] as const] : []), [at, 0], [at + ms, -1]]);
    fades[place] = puffs[place].flatMap(({ at, ms }) => [...(at ? [[0, 0] as const] : []), [at, 0.9], [at + ms, 0]]);
    for (const { at, ms, from, to, size = 1 } of puffs[place]) {
      keys.push([at, { [place]: { x: from, y: 2, sx: size * 0.4, sy: size * 0.4 } }, 'jump']);
      keys.push([at + ms, { [place]: { x: to, y: -12 * size, sx: size * 1.15, sy: size } }, 'out']);
    }
  }
  return { ...clip, keys, shows, fades };
}

export const withDust = (clips: Record<string, Clip>) =>
  Object.fromEntries(
    Object.entries(clips).map(([name, clip]) => [name, raised[name] ? raise(clip, raised[name]) : clip]),
  );
