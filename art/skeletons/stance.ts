// What all moves of a figure start from: the angles at rest, the hands, the faces.
import type { Mood } from '../heads';
import type { Look } from '../looks';
import type { Pose } from './motion';
import type { Bone } from './rig';
import { held } from './weapons';

/** The bones from which every figure grows. */
export const stem: readonly Bone[] = [
  { name: 'root' },
  { name: 'bone_Shadow', parent: 'root' },
  { name: 'bone_fly', parent: 'root' },
  { name: 'ground', parent: 'root' },
  { name: 'all', parent: 'root' },
  { name: 'hip', parent: 'all', y: -53 },
];

/** Angles of the arms at rest: the near one holds the weapon. */
export const nearArm = 24;
export const farArm = -20;

/** What the slot `features` can show, and the places in that list. */
export const faces: readonly Mood[] = ['calm', 'fierce', 'hurt', 'happy', 'blink'];
export const calm = 0;
export const fierce = 1;
export const hurt = 2;
export const happy = 3;
export const blink = 4;

type Limbs = { near?: number; far?: number; weapon?: number };

/** Arms and weapon by the angle at which they end up: 0 hangs down, -90 points forward, the weapon's 90 too. */
export function hands(look: Look, { near, far, weapon }: Limbs): Pose {
  const pose: Pose = {};
  if (near !== undefined) pose.armF = { r: near - nearArm };
  if (far !== undefined) pose.armB = { r: far - farArm };
  if (weapon !== undefined) {
    pose.weapon = { r: weapon - held[look.weapon] };
    pose.offhand = pose.weapon;
  }
  return pose;
}

/** Parts of figures that are light and dust. */
export const passing = ['shadow', 'dust', 'ring', 'sweep', 'flash'];
