// From a figure in parts to the two files that the client loads: the skeleton with its sheet description, and the sheet.
import { Resvg } from '@resvg/resvg-js';
import type { SkeletonFile } from '../../src/engine/SkeletonData';
import { fontFiles } from '../paint';
import { svg } from '../svg';
import { animation, type Clip, frameRate } from './motion';

export interface Bone {
  name: string;
  parent?: string;
  x?: number;
  y?: number;
  r?: number;
  /** Keeps its own angle, whatever carries it. */
  free?: boolean;
}

export interface Slot {
  name: string;
  bone: string;
  /** Names of parts that it can show; the first one at rest. */
  parts: readonly string[];
  /** Shows nothing unless an animation says so. */
  hidden?: boolean;
  /** Light is added to what lies beneath. */
  additive?: boolean;
}

export interface Rig {
  /** Length of one unit on the stage. */
  size: number;
  /** Pixels of the sheet for one unit. */
  sharpness: number;
  bones: readonly Bone[];
  slots: readonly Slot[];
  /** SVG of each part, drawn around its own joint at 0,0. */
  parts: Record<string, string>;
  /** Those that are seen for a moment only, or are soft anyway: half the pixels will do, and a quarter of the bytes. */
  coarse?: readonly string[];
  clips: Record<string, Clip>;
}

interface Placed {
  name: string;
  body: string;
  /** Pixels for one unit. */
  density: number;
  /** Of the part in its own units. */
  left: number;
  top: number;
  /** On the sheet, in pixels. */
  x: number;
  y: number;
  width: number;
  height: number;
}

const GAP = 2;

const measure = (body: string) => {
  const font = { loadSystemFonts: false, fontFiles: body.includes('<text') ? [fontFiles.text] : [] };
  const box = new Resvg(svg(1000, 1000, body, '-500 -500 1000 1000'), { font }).getBBox();
  return box ?? { x: 0, y: 0, width: 1, height: 1 };
};

/** Puts the parts in rows, highest first. */
function place({ parts, sharpness, coarse = [] }: Rig) {
  const placed = Object.entries(parts).map(([name, body]): Placed => {
    const box = measure(body);
    const density = coarse.includes(name) ? sharpness / 2 : sharpness;
    const width = Math.ceil(box.width * density) + 2;
    const height = Math.ceil(box.height * density) + 2;
    return { name, body, density, left: box.x - 1 / density, top: box.y - 1 / density, x: 0, y: 0, width, height };
  });
  placed.sort((a, b) => b.height - a.height);
  const area = placed.reduce((sum, part) => sum + (part.width + GAP) * (part.height + GAP), 0);
  const limit = Math.max(Math.sqrt(area) * 1.08, ...placed.map((part) => part.width + GAP));
  let [x, y, row, width] = [0, 0, 0, 0];
  for (const part of placed) {
    if (x && x + part.width > limit) {
      x = 0;
      y += row;
      row = 0;
    }
    part.x = x;
    part.y = y;
    x += part.width + GAP;
    row = Math.max(row, part.height + GAP);
    width = Math.max(width, x);
  }
  return { placed, width: width - GAP, height: y + row - GAP };
}

/** The sheet as SVG text. */
export function drawSheet(rig: Rig): string {
  const { placed, width, height } = place(rig);
  const body = placed
    .map(({ x, y, left, top, body, density }) => {
      const shift = `${(x - left * density).toFixed(2)} ${(y - top * density).toFixed(2)}`;
      return `<g transform="translate(${shift}) scale(${density})">${body}</g>`;
    })
    .join('');
  return svg(width, height, body);
}

export function skeletonFile(rig: Rig, name: string): SkeletonFile {
  const { size, sharpness, bones, slots, clips } = rig;
  const { placed, width, height } = place(rig);
  const round = (value: number) => Math.round(value * 100) / 100;
  const displays = new Map(
    placed.map(({ name, left, top, width, height, density }) => {
      const x = round((left + width / density / 2) * size);
      const y = round((top + height / density / 2) * size);
      const scale = sharpness / density;
      return [name, { name, transform: { x, y, ...(scale !== 1 && { scX: scale, scY: scale }) } }];
    }),
  );
  const armature = {
    type: 'Armature',
    name,
    frameRate,
    bone: bones.map(({ name, parent, x = 0, y = 0, r = 0, free }) => ({
      name,
      ...(parent && { parent }),
      ...(free && { inheritRotation: false }),
      transform: { x: round(x * size), y: round(y * size), skX: r, skY: r },
    })),
    slot: slots.map(({ name, bone, hidden, additive }) => ({
      name,
      parent: bone,
      ...(hidden && { displayIndex: -1 }),
      ...(additive && { blendMode: 'add' }),
    })),
    skin: [{ slot: slots.map(({ name, parts }) => ({ name, display: parts.map((part) => displays.get(part)) })) }],
    animation: Object.entries(clips).map(([name, clip]) => animation(name, clip, size)),
  };
  return {
    skeleton: {
      name,
      frameRate,
      version: '5.5',
      compatibleVersion: '5.5',
      armature: [armature],
    } as SkeletonFile['skeleton'],
    sheet: {
      scale: size / sharpness,
      width,
      height,
      SubTexture: placed.map(({ name, x, y, width, height }) => ({ name, x, y, width, height })),
    } as SkeletonFile['sheet'],
  };
}
