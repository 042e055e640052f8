// Heroes who stand together as one figure, each of them alive.
import { lookOf } from '../looks';
import { heroNamed } from '../people';
import { rigOf } from './hero';
import type { Clip, Key, Pose } from './motion';
import { commonClips } from './moves';
import type { Rig } from './rig';
import { passing } from './stance';

/**
 * Position and size apply to the whole figure; looksLeft mirrors it. breaths should be a whole
 * number of at least 1, since that many copies of the idle clip fill one round.
 */
export interface Member {
  /** As in the heroes' table. */
  name: string;
  x: number;
  y?: number;
  size?: number;
  looksLeft?: boolean;
  /** How often one breathes while the others do three times. */
  breaths?: number;
}

/**
 * Three breaths of 1800 make a round, so at its end everyone is back at the start of a breath and
 * the loop has no seam.
 */
const ROUND = 5400;
const BREATH = 1800;
/** Nobody fights here. */
const unseen = new Set(['ring', 'dust', 'sweep', 'arrow', 'flash', 'fierce', 'hurt', 'happy']);

/**
 * Lays copies of the keys end to end, copy i starting at i times ms. Shows and fades are not
 * carried over.
 */
const again = ({ ms, keys }: Clip, times: number) =>
  Array.from({ length: times }, (_, i) => keys.map(([at, pose, reach]): Key => [i * ms + at, pose, reach])).flat();

/** Of the faces, only the first and the last are left. No two close their eyes together. */
const blinks = (i: number) => {
  // The first member closes the eyes at 500 and 3100, the second at 1230 and 3830, the third at
  // 1960 and 4560, for 110 ms each time.
  const at = 500 + i * 730;
  return [0, 2600].flatMap((start) => [
    [start, 0],
    [start + at, 1],
    [start + at + 110, 0],
  ]) as [number, number][];
};

/** The last one stands before the others. */
export function company(members: readonly Member[], sharpness = 1.5): Rig {
  const rigs = members.map(({ name, x, y = 0, size = 1, looksLeft = false, breaths = 3 }, i): Rig => {
    const look = lookOf(heroNamed(name).body);
    const rig = rigOf(look);
    // Adding the index keeps bones, slots and parts apart, so the same hero can stand here twice.
    const own = (name: string) => `${name}${i}`;
    const named = <T>(all: Readonly<Record<string, T>>) =>
      Object.fromEntries(Object.entries(all).map(([name, one]) => [own(name), one]));
    // With 2 breaths the pace is 1.5, so a breath of 2700 played twice fills the 5400.
    const keys = again(commonClips(look, ROUND / BREATH / breaths).idle!, breaths);
    const stature: Pose = { [own('root')]: { sx: looksLeft ? -size : size, sy: size } };
    // Filtering works on plain names and must come before own is applied. It also renumbers the
    // faces, which is why blinks can use 1. Slots left without parts are dropped.
    const slots = rig.slots
      .map((slot) => ({ ...slot, parts: slot.parts.filter((part) => !unseen.has(part)) }))
      .filter(({ parts }) => parts.length);
    return {
      ...rig,
      bones: rig.bones.map((bone) =>
        bone.parent
          ? { ...bone, name: own(bone.name), parent: own(bone.parent) }
          : { ...bone, name: own(bone.name), parent: 'root', x, y },
      ),
      slots: slots.map((slot) => ({ ...slot, name: own(slot.name), bone: own(slot.bone), parts: slot.parts.map(own) })),
      parts: named(Object.fromEntries(Object.entries(rig.parts).filter(([name]) => !unseen.has(name)))),
      clips: {
        animation: {
          ms: ROUND,
          loop: true,
          keys: [[0, stature], ...keys.map(([at, pose, reach]): Key => [at, named(pose), reach])],
          shows: { [own('features')]: blinks(i) },
        },
      },
    };
  });
  const clips = rigs.map(({ clips }) => clips.animation!);
  const animation: Clip = {
    ms: ROUND,
    loop: true,
    keys: clips.flatMap(({ keys }) => keys),
    shows: Object.assign({}, ...clips.map(({ shows }) => shows)),
  };
  // Each figure's former root now hangs from one shared root, which comes first in the list. Slots
  // keep the order of the members.
  return {
    size: 1,
    sharpness,
    coarse: passing.flatMap((part) => members.map((_, i) => `${part}${i}`)),
    bones: [{ name: 'root' }, ...rigs.flatMap(({ bones }) => bones)],
    slots: rigs.flatMap(({ slots }) => slots),
    parts: Object.assign({}, ...rigs.map(({ parts }) => parts)),
    clips: { animation, idle: animation },
  };
}
