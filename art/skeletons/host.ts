// Who receives players at an event: looks around while they read, and waves to them when they have taken something.
import { lookOf } from '../looks';
import { bodyNamed } from '../people';
import { rigOf } from './hero';
import type { Clip, Pose } from './motion';
import { commonClips } from './moves';
import type { Rig } from './rig';
import { faces, farArm } from './stance';

/** Nobody fights here. */
const unseen = new Set(['shadow', 'ring', 'dust', 'sweep', 'arrow', 'flash', 'fierce', 'hurt']);
const seenFaces = faces.filter((face) => !unseen.has(face));

export function host(name: string): Rig {
  const look = lookOf(bodyNamed(name));
  const rig = rigOf(look);
  const { stand1 } = commonClips(look, 1);
  /** The arm that holds nothing, far enough out to be seen beside a big head. */
  const lifted = (angle: number): Pose => ({ armB: { r: angle - farArm, x: 14, y: -6, sy: 1.15 } });
  const wave: Clip = {
    ms: 1900,
    keys: [
      [220, { ...lifted(-148), head: { r: -4 }, torso: { r: -2 }, chest: { sy: 1.03 } }, 'out'],
      ...[-120, -150, -120, -148, -122].map((angle, i) => [430 + i * 200, lifted(angle)] as const),
      [1400, { head: { r: -3, y: 1 } }],
    ],
    shows: {
      features: [
        [0, faces.indexOf('happy')],
        [1700, 0],
      ],
    },
  };
  const named = (clip: Clip): Clip => ({
    ...clip,
    shows: { features: clip.shows!.features.map(([at, face]) => [at, seenFaces.indexOf(faces[face])]) },
  });
  return {
    ...rig,
    size: 1.18,
    sharpness: 1.18,
    slots: rig.slots
      .map((slot) => ({ ...slot, parts: slot.parts.filter((part) => !unseen.has(part)) }))
      .filter(({ parts }) => parts.length),
    parts: Object.fromEntries(Object.entries(rig.parts).filter(([part]) => !unseen.has(part))),
    clips: { idle: named(stand1), happy: named(wave) },
  };
}
