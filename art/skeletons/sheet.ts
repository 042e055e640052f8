// Contact sheets of figures in motion, from the very files that the client loads:
// `node tools/run.mjs art/skeletons/sheet.ts 203007 hero/90000 10000 ...` writes /tmp/skeleton-<name>.png.
import '../../src/engine/headless';
import { writeFileSync } from 'node:fs';
import { type Canvas, createCanvas, type Image, loadImage } from '@napi-rs/canvas';
import { POSE_SIZE, SkeletonData } from '../../src/engine/SkeletonData';
import { skeletonResource } from '.';

interface Drawn {
  data: SkeletonData;
  sheet: Image;
}

/**
 * Turns a name like hero/90000 into res/spine/hero/90000.sk and the .png beside it. A path that
 * skeletonResource does not answer gives undefined, and the call of bytes then throws.
 */
async function load(name: string): Promise<Drawn> {
  const path = `res/spine/${name}`;
  const bytes = async (ending: string) => Buffer.from(await skeletonResource(path + ending)!.bytes());
  return { data: SkeletonData.read(await bytes('.sk')), sheet: await loadImage(await bytes('.png')) };
}

function draw(canvas: Canvas, { data, sheet }: Drawn, animation: string, part: number, x: number, y: number, size = 1) {
  const context = canvas.getContext('2d');
  const { count, values, displays } = data.poses(animation);
  // Part goes from 0 for the first pose to 1 for the last: with 31 poses, 0.2 gives frame 6.
  const frame = Math.round(part * (count - 1));
  data.slots.forEach((slot, i) => {
    // Poses lie frame after frame, one entry per slot: with 20 slots, slot 3 in frame 6 is entry
    // 123, and its numbers begin at 123 * POSE_SIZE.
    const at = frame * data.slots.length + i;
    // An empty slot has -1 here, which finds no display, so it is skipped.
    const shown = slot.displays[displays[at]];
    const piece = shown && data.sheet.SubTexture.find(({ name }) => name === shown.part);
    if (!piece) return;
    const [tx, ty, turn, skew, sx, sy, alpha] = values.slice(at * POSE_SIZE, (at + 1) * POSE_SIZE);
    const scale = data.sheet.scale ?? 1;
    // Starts afresh for each slot, or the transforms of the slots before it would pile up.
    context.setTransform(size, 0, 0, size, x, y);
    context.globalAlpha = alpha;
    context.globalCompositeOperation = slot.additive ? 'lighter' : 'source-over';
    // The x axis turns by turn, the y axis by turn - skew; without skew this is a plain rotation
    // with scale.
    context.transform(
      Math.cos(turn) * sx,
      Math.sin(turn) * sx,
      -Math.sin(turn - skew) * sy,
      Math.cos(turn - skew) * sy,
      tx,
      ty,
    );
    // From sheet pixels to units, after the move so that tx and ty are not shrunk too: size 0.18
    // and sharpness 0.38 give a scale of 0.47.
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
  // The labels in strip use this same context and need plain pixels.
  context.globalAlpha = 1;
  context.globalCompositeOperation = 'source-over';
  context.setTransform(1, 0, 0, 1, 0, 0);
}

/** Every animation in a row, from its first pose to its last. */
async function strip(name: string, cell = 230, size = 0.5, only = '', base = 0.9) {
  const drawn = await load(name);
  const names = [...drawn.data.durations.keys()].filter((animation) => !only || only.split(',').includes(animation));
  const steps = 10;
  const canvas = createCanvas(cell * steps, cell * names.length);
  const context = canvas.getContext('2d');
  context.fillStyle = '#a98d5f';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.font = '16px sans-serif';
  names.forEach((animation, row) => {
    for (let i = 0; i < steps; i++) {
      draw(canvas, drawn, animation, i / (steps - 1), cell * (i + 0.45), cell * (row + base), size);
    }
    context.fillStyle = '#2b1d1a';
    const events = drawn.data.events.get(animation)!.map((event) => `${event.name} ${event.time}`);
    context.fillText(`${animation} ${drawn.data.durations.get(animation)} ms ${events.join(', ')}`, 8, cell * row + 18);
  });
  return canvas;
}

/** Many bodies side by side, at rest. */
async function crowd(names: string[]) {
  const columns = 10;
  const canvas = createCanvas(columns * 170, Math.ceil(names.length / columns) * 260);
  const context = canvas.getContext('2d');
  context.fillStyle = '#a98d5f';
  context.fillRect(0, 0, canvas.width, canvas.height);
  for (const [i, name] of names.entries()) {
    const drawn = await load(name);
    // Body 12 stands in column 2 of row 1, with its origin at 420, 500.
    draw(canvas, drawn, 'idle', 0.2, 80 + (i % columns) * 170, 240 + Math.floor(i / columns) * 260, 0.5);
  }
  return canvas;
}

const [first = 'crowd', ...rest] = process.argv.slice(2);
/**
 * A missing number becomes NaN and then undefined, so that the defaults of strip apply; a 0 falls
 * back to them too.
 */
const canvas =
  first === 'crowd'
    ? await crowd(
        rest.length ? rest : Array.from({ length: 30 }, (_, i) => `hero/${1 + (i % 7)}0${1 + (i % 5)}0${10 + i}`),
      )
    : await strip(
        first,
        Number(rest[0]) || undefined,
        Number(rest[1]) || undefined,
        rest[2],
        Number(rest[3]) || undefined,
      );
const file = `/tmp/skeleton-${first.replaceAll('/', '-')}.png`;
writeFileSync(file, canvas.toBuffer('image/png'));
console.log(file, canvas.width, canvas.height);
