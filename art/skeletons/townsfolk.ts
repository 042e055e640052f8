/*
 * Makes a citizen out of a hero: a look is picked by number, rigOf builds the full figure, and the
 * result is then changed for the street. Weapon slots and their parts go, an extra bone above the
 * body allows it to be mirrored, and two parts seen from behind join the face and the torso. The
 * hero's idle and walk clips serve for both directions.
 */
import type { Look } from '../looks';
import { down, line, tint } from '../svg';
import { rigOf } from './hero';
import type { Clip } from './motion';
import type { Rig } from './rig';

const folk: readonly Partial<Look>[] = [
  { woman: false, beard: 'moustache', head: 'turban', main: '#8a6a4a', trim: '#e8d8b0', cape: '#c09050' },
  { woman: true, beard: 'none', head: 'pins', main: '#d8788a', trim: '#fff0d8', cape: '#f0b0a0' },
  { woman: false, beard: 'long', head: 'scholar', main: '#4f7a94', trim: '#e8dcc0', cape: '#7fb0c8' },
  { woman: true, beard: 'none', head: 'tails', main: '#6aa078', trim: '#fff0d8', cape: '#f0c860' },
];

/** Nobody in the streets carries a weapon. */
const bare = new Set(['weapon', 'offhand', 'sweep', 'flash', 'ring', 'dust', 'dustA', 'dustB']);

/** People of the city: from the front ("F") they look to the left, from behind ("B") to the right. */
export function townsfolk(number: number): Rig {
  // Numbers start at 1 and repeat after four: 5 looks like 1. With 0 the index is -1, and no
  // colours would be filled in.
  const look: Look = {
    camp: 4,
    job: 2,
    skin: '#f2c9a5',
    hair: '#2a1e1c',
    eyes: '#5a3420',
    dark: '#5a4636',
    weapon: 'fan',
    ...(folk[(number - 1) % folk.length] as Pick<Look, 'woman' | 'beard' | 'head' | 'main' | 'trim' | 'cape'>),
  };
  const rig = rigOf(look);
  const neck = `<path d="M-51 -62 q-4 46 16 58 q35 14 70 0 q20 -12 16 -58 q-4 -54 -51 -54 q-47 0 -51 54z" fill="${down(tint(look.hair, 0.2), look.hair)}" ${line()}/>`;
  const spine = `<path d="M-36 -68 q14 -12 36 -12 q24 0 38 12 q4 36 1 62 q14 30 14 52 q-52 16 -106 0 q-2 -26 15 -52 q-4 -26 2 -62z" fill="${down(tint(look.main, 0.12), look.main)}" ${line()}/><path d="M-38 -14 q38 14 77 0 l1 15 q-40 14 -79 0z" fill="${look.cape}" ${line(4)}/>`;
  // Each is added at the end of its slot's parts, so behind can reach it as display 1 only while
  // the slot has one part of its own.
  const backs: Record<string, string> = { face: 'neck', torso: 'spine' };
  const { idle, walk } = rig.clips;
  const front = (clip: Clip): Clip => ({ ...clip, keys: [...clip.keys, [0, { turn: { sx: -1, sy: 1 } }]] });
  // Takes the place of any shows that the clip had: -1 empties a slot, 1 picks the view from
  // behind.
  const behind = (clip: Clip): Clip => ({
    ...clip,
    shows: { features: [[0, -1]], beard: [[0, -1]], back: [[0, -1]], face: [[0, 1]], torso: [[0, 1]] },
  });
  // The hero's first bone is replaced by root and turn, and what hung on root now hangs on turn,
  // so that one negative sx flips the whole body.
  return {
    ...rig,
    size: 0.18,
    sharpness: 0.38,
    bones: [
      { name: 'root' },
      { name: 'turn', parent: 'root' },
      ...rig.bones.slice(1).map((bone) => ({ ...bone, parent: bone.parent === 'root' ? 'turn' : bone.parent })),
    ],
    slots: rig.slots
      .filter(({ name }) => !bare.has(name))
      .map((slot) => (backs[slot.name] ? { ...slot, parts: [...slot.parts, backs[slot.name]] } : slot)),
    parts: {
      ...Object.fromEntries(Object.entries(rig.parts).filter(([name]) => !bare.has(name) && name !== 'arrow')),
      neck,
      spine,
    },
    clips: {
      idle_F: front(idle),
      walk_F: front(walk),
      idle_B: behind(idle),
      walk_B: behind(walk),
      animation: front(idle),
      idle: front(idle),
    },
  };
}
