/*
 * Builds the whole rig of a hero from its look: bones, slots in painting order, SVG drawings and
 * motion clips. hero turns an id into a look and rigOf does the rest, so a caller can also pass a
 * look of its own. Slots hang drawings on bones, and clips address both by name. An empty string
 * stands for a drawing that the look lacks, and rigOf removes it from slots and parts alike.
 */
import { headLayers } from '../heads';
import { type Look, lookOf } from '../looks';
import { down, fade, line, tint } from '../svg';
import { heroClips } from './blows';
import { bodyParts } from './body';
import { dust, dustBones, dustSlots, withDust } from './dust';
import type { Bone, Rig, Slot } from './rig';
import { faces, farArm, nearArm, passing, stem } from './stance';
import { arrow, drawWeapon, held } from './weapons';

export const shadow = '<ellipse cx="0" cy="0" rx="64" ry="13" fill="#000000" opacity=".24"/>';

/**
 * chest has no children, so squeezing it reaches the torso drawing but not arms or head. Features
 * and beard share looks, which lets a glance slide them across the face together.
 */
const bones = (look: Look): readonly Bone[] => [
  ...stem,
  ...dustBones,
  { name: 'legB', parent: 'hip', x: 17 },
  { name: 'legF', parent: 'hip', x: -16 },
  { name: 'torso', parent: 'hip', y: -2 },
  { name: 'back', parent: 'torso', x: -4, y: -66 },
  { name: 'armB', parent: 'torso', x: 33, y: -62, r: farArm },
  { name: 'offhand', parent: 'armB', y: 55, r: held[look.weapon], free: true },
  { name: 'chest', parent: 'torso' },
  { name: 'head', parent: 'torso', x: 2, y: -74 },
  { name: 'hair', parent: 'head', x: -2, y: -60 },
  { name: 'looks', parent: 'head', x: 6 },
  { name: 'hat', parent: 'head', x: 1 },
  { name: 'armF', parent: 'torso', x: -34, y: -62, r: nearArm },
  { name: 'weapon', parent: 'armF', y: 55, r: held[look.weapon], free: true },
  { name: 'sweep', parent: 'torso', x: 10, y: -54 },
  { name: 'flash', parent: 'all', x: 120, y: -100 },
];

/**
 * Clips pick a part by its number in the list, and rigOf drops empty parts, which moves later
 * numbers down. arrow can be empty and therefore stands last, after sweep at 0.
 */
const slots: readonly Slot[] = [
  { name: 'shadow', bone: 'bone_Shadow', parts: ['shadow'] },
  { name: 'ring', bone: 'ground', parts: ['ring'], hidden: true },
  ...dustSlots,
  { name: 'back', bone: 'back', parts: ['back'] },
  { name: 'hair', bone: 'hair', parts: ['hair'] },
  { name: 'armB', bone: 'armB', parts: ['arm'] },
  { name: 'legB', bone: 'legB', parts: ['leg'] },
  { name: 'legF', bone: 'legF', parts: ['leg'] },
  { name: 'torso', bone: 'chest', parts: ['torso'] },
  { name: 'offhand', bone: 'offhand', parts: ['weapon'] },
  { name: 'face', bone: 'head', parts: ['face'] },
  { name: 'features', bone: 'looks', parts: faces },
  { name: 'beard', bone: 'looks', parts: ['beard'] },
  { name: 'hat', bone: 'hat', parts: ['hat'] },
  { name: 'weapon', bone: 'weapon', parts: ['weapon'] },
  { name: 'armF', bone: 'armF', parts: ['arm'] },
  { name: 'sweep', bone: 'sweep', parts: ['sweep', 'arrow'], hidden: true },
  { name: 'flash', bone: 'flash', parts: ['flash'], hidden: true },
];

/** The light that a blow draws through the air, from up behind to down before. Flat shapes make small files. */
const sweep = (look: Look) =>
  `<path d="M-64 -118 Q96 -150 128 -12 Q136 36 104 74 Q122 -30 66 -76 Q18 -116 -64 -118z" fill="${down('#fffbe8', '#fff6d8', tint(look.cape, 0.2))}" opacity=".92"/><path d="M-20 -118 Q92 -118 116 -4 Q120 30 106 62 Q110 -30 60 -80 Q26 -110 -20 -118z" fill="#ffffff"/>`;

const flash = (look: Look) => {
  const rays = (count: number, long: number, wide: number) =>
    Array.from({ length: count }, (_, i) => {
      const length = long * (i % 2 ? 0.62 : 1);
      return `<path d="M${-wide} 0 L0 ${-length} L${wide} 0z" transform="rotate(${(i * 360) / count})"/>`;
    }).join('');
  return `<g fill="${tint(look.cape, 0.25)}">${rays(8, 50, 11)}</g><g fill="#ffe58a">${rays(8, 36, 8)}</g><circle r="15" fill="#fffdf0"/>`;
};

/**
 * The group's scale lays the ring flat on the ground: a radius of 78 stays 78 wide but becomes 28
 * high.
 */
const ring = (look: Look) => {
  const colour = tint(look.cape, 0.35);
  return `<g transform="scale(1 .36)"><circle r="78" fill="none" ${line(6, colour)}/><circle r="60" fill="none" ${line(3, '#fffbe8')}/><path d="M0 -74 L64 37 L-64 37z M0 74 L64 -37 L-64 -37z" fill="none" ${line(3.5, colour)}/></g>`;
};

export const hero = (id: string): Rig => rigOf(lookOf(id));

export function rigOf(look: Look): Rig {
  const { hair, face, beard, hat } = headLayers(look);
  // Hair is wrapped only if there is some, since an empty group would pass as a drawing. The shift
  // of 60 down makes up for its bone, which sits 60 above the head's.
  const parts: Record<string, string> = {
    shadow,
    dust,
    ...bodyParts(look),
    hair: hair && `<g transform="translate(0 60)">${hair}</g>`,
    face,
    beard,
    hat,
    weapon: drawWeapon(look),
    sweep: fade(0.95, sweep(look)),
    arrow: look.weapon === 'bow' ? `<g transform="rotate(90)">${arrow(look)}</g>` : '',
    flash: flash(look),
    ring: ring(look),
    ...Object.fromEntries(faces.map((mood) => [mood, headLayers(look, mood).features])),
  };
  // A bow goes in the far hand alone, daggers in both, and the other weapons in the near one.
  const hands = { near: look.weapon !== 'bow', far: look.weapon === 'bow' || look.weapon === 'daggers' };
  // The order matters: empty parts go first, so that a slot left with none, such as beard for a
  // look without one, can then be dropped.
  const carried = slots
    .filter(({ name }) => (name === 'weapon' ? hands.near : name === 'offhand' ? hands.far : true))
    .map((slot) => ({ ...slot, parts: slot.parts.filter((part) => parts[part]) }))
    .filter(({ parts }) => parts.length);
  return {
    size: 1.3,
    sharpness: 1.03,
    coarse: passing,
    bones: bones(look),
    slots: carried,
    parts: Object.fromEntries(Object.entries(parts).filter(([, body]) => body)),
    clips: withDust(heroClips(look)),
  };
}
