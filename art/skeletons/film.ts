// Figures in motion, to look at.
import '../../src/engine/headless';
import { type Canvas, createCanvas, type Image, loadImage } from '@napi-rs/canvas';
import { POSE_SIZE, SkeletonData } from '../../src/engine/SkeletonData';
import { skeletonResource } from '.';

interface Drawn {
  data: SkeletonData;
  sheet: Image;
}

async function load(name: string): Promise<Drawn> {
  const path = `res/spine/${name}`;
  const bytes = async (ending: string) => Buffer.from(await skeletonResource(path + ending)!.bytes());
  // The skeleton and its sheet share one base name and differ in their ending, so a figure needs
  // both `.sk` and `.png`.
  return { data: SkeletonData.read(await bytes('.sk')), sheet: await loadImage(await bytes('.png')) };
}

/**
 * `part` runs from 0, the first pose, to 1, the last. x and y say where the stage's origin lands
 * on the canvas, and size scales around it. Slots are painted in list order, so later ones cover
 * earlier ones.
 */
function draw(canvas: Canvas, { data, sheet }: Drawn, animation: string, part: number, x: number, y: number, size = 1) {
  const context = canvas.getContext('2d');
  const { count, values, displays } = data.poses(animation);
  // With 31 poses, a part of 1/9 gives 30 / 9 = 3.33 and so pose 3.
  const frame = Math.round(part * (count - 1));
  data.slots.forEach((slot, i) => {
    // Poses lie one after another, each with one entry per slot: with 20 slots, slot 4 of pose 3
    // stands at 64.
    const at = frame * data.slots.length + i;
    const shown = slot.displays[displays[at]];
    const piece = shown && data.sheet.SubTexture.find(({ name }) => name === shown.part);
    if (!piece) return;
    const [tx, ty, turn, skew, sx, sy, alpha] = values.slice(at * POSE_SIZE, (at + 1) * POSE_SIZE);
    const scale = data.sheet.scale ?? 1;
    context.setTransform(size, 0, 0, size, x, y);
    context.globalAlpha = alpha;
    context.globalCompositeOperation = slot.additive ? 'lighter' : 'source-over';
    context.transform(
      Math.cos(turn) * sx,
      Math.sin(turn) * sx,
      -Math.sin(turn - skew) * sy,
      Math.cos(turn - skew) * sy,
      tx,
      ty,
    );
    // Goes last so that it acts on the sheet's pixels alone; before the pose it would scale tx and
    // ty too.
    context.scale(scale, scale);
    const { width, height } = piece;
    context.drawImage(
      sheet,
      piece.x,
      piece.y,
      width,
      height,
      -width * shown.pivotX,
      -height * shown.pivotY,
      width,
      height,
    );
  });
  // film writes its captions in this same context, so the last piece's place, alpha and blending
  // must not linger.
  context.globalAlpha = 1;
  context.globalCompositeOperation = 'source-over';
  context.setTransform(1, 0, 0, 1, 0, 0);
}

const STEPS = 10;
const CELL = 240;
const NAME = 18;
/** Room around everything that moves. */
const EDGE = 12;

/** Where the parts of all animations reach, in units of the stage. */
function boundsOf({ data }: Drawn) {
  // Begins at the stage's origin, which thus stays inside the box. With nothing visible the box is
  // empty, and film then divides by 0, gets Infinity and keeps size 1.
  const box = { left: 0, top: 0, right: 0, bottom: 0 };
  for (const animation of data.durations.keys()) {
    const { values, displays } = data.poses(animation);
    displays.forEach((display, at) => {
      const shown = data.slots[at % data.slots.length]!.displays[display];
      const piece = shown && data.sheet.SubTexture.find(({ name }) => name === shown.part);
      const [x, y, , , sx, sy, alpha] = values.slice(at * POSE_SIZE, (at + 1) * POSE_SIZE) as unknown as number[];
      if (!piece || alpha! < 0.2) return;
      const scale = data.sheet.scale ?? 1;
      const [w, h] = [piece.width * scale * Math.abs(sx!), piece.height * scale * Math.abs(sy!)];
      box.left = Math.min(box.left, x! - w * shown.pivotX);
      box.right = Math.max(box.right, x! + w * (1 - shown.pivotX));
      box.top = Math.min(box.top, y! - h * shown.pivotY);
      box.bottom = Math.max(box.bottom, y! + h * (1 - shown.pivotY));
    });
  }
  return box;
}

/** Every animation of a figure in a row, from its first pose to its last, from the very files that the client loads. */
export async function film(name: string): Promise<Canvas> {
  const drawn = await load(name);
  const animations = [...drawn.data.durations.keys()];
  const { left, top, right, bottom } = boundsOf(drawn);
  // Shrinks but never enlarges: a box of 432 by 300 units gets 216 / 432 = 0.5, and rows of 150 +
  // 24 + 18 = 192 pixels.
  const size = Math.min(1, (CELL - EDGE * 2) / Math.max(right - left, bottom - top));
  const high = Math.ceil((bottom - top) * size) + EDGE * 2 + NAME;
  const canvas = createCanvas(CELL * STEPS, high * animations.length);
  const context = canvas.getContext('2d');
  context.fillStyle = '#a98d5f';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.font = '14px sans-serif';
  for (const [row, animation] of animations.entries()) {
    const y = high * row + NAME + EDGE - top * size;
    // Dividing by STEPS - 1 below makes the ten cells span 0 to 1, with both end poses.
    for (let i = 0; i < STEPS; i++) {
      const x = CELL * (i + 0.5) - ((left + right) / 2) * size;
      draw(canvas, drawn, animation, i / (STEPS - 1), x, y, size);
    }
    context.fillStyle = '#2b1d1a';
    const events = drawn.data.events.get(animation)!.map((event) => `${event.name} ${event.time}`);
    context.fillText(
      `${name} ${animation} ${drawn.data.durations.get(animation)} ms ${events.join(', ')}`,
      8,
      high * row + 16,
    );
  }
  return canvas;
}
