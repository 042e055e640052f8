// Draws SVG text in a process of its own: a drawing that the renderer can't bear ends this one, not the server.
import { createCanvas, ImageData } from '@napi-rs/canvas';
import { renderAsync } from '@resvg/resvg-js';

/** From 0 to 100. Below this, soft gradients get visible steps. */
const QUALITY = 75;
/** Transparency in steps that nobody sees takes much less room: fine ones in glows that stand still ... */
const softSteps = { webp: 4, moving: 17 };
/** ... and rough ones along edges. */
const EDGE_STEP = 51;
/** What differs so much from its neighbours is an edge. */
const EDGE = 120;

/** The renderer's colours have their transparency worked into them. Without a step for soft parts it stays as it is. */
function plain(pixels, width, softStep) {
  const colours = new Uint8ClampedArray(pixels);
  const row = 4 * width;
  const around = [-row - 4, -row, -row + 4, -4, 4, row - 4, row, row + 4];
  for (let i = 0; i < colours.length; i += 4) {
    const alpha = colours[i + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = i; channel < i + 3; channel++) colours[channel] *= 255 / alpha;
    if (!softStep) continue;
    let [least, most] = [alpha, alpha];
    for (const step of around) {
      const beside = pixels[i + 3 + step] ?? alpha;
      if (beside < least) least = beside;
      if (beside > most) most = beside;
    }
    const step = most - least > EDGE ? EDGE_STEP : softStep;
    colours[i + 3] = Math.round(alpha / step) * step;
  }
  return colours;
}

function compressed({ width, height, pixels }, type) {
  const canvas = createCanvas(width, height);
  canvas.getContext('2d').putImageData(new ImageData(plain(pixels, width, softSteps[type]), width, height), 0, 0);
  return typeof type === 'string' ? canvas.encode('webp', QUALITY) : canvas.encode('avif', type);
}

/** Drawings that lie beside each other, never over each other. */
async function together({ width, height, parts }, options) {
  const pixels = Buffer.alloc(4 * width * height);
  for (const { x, y, drawing } of parts) {
    const part = await renderAsync(drawing, options);
    const from = part.pixels;
    const row = 4 * Math.min(part.width, width - x);
    for (let i = 0; i < Math.min(part.height, height - y); i++) {
      from.copy(pixels, 4 * ((y + i) * width + x), 4 * i * part.width, 4 * i * part.width + row);
    }
  }
  return { width, height, pixels };
}

/** Most are packed in two ways, one after the other: the last ones need not be drawn again. */
const drawn = new Map();
const KEPT = 12;

function draw(drawing, options) {
  const key = typeof drawing === 'string' ? drawing : JSON.stringify(drawing);
  const picture = drawn.get(key) ?? (typeof drawing === 'string' ? renderAsync : together)(drawing, options);
  // It is wanted twice at most.
  if (!drawn.delete(key)) drawn.set(key, picture);
  if (drawn.size > KEPT) drawn.delete(drawn.keys().next().value);
  return picture;
}

process.on('message', async ({ id, drawing, options, type }) => {
  try {
    const picture = await draw(drawing, options);
    const bytes = type === 'png' ? picture.asPng() : await compressed(picture, type);
    process.send({ id, width: picture.width, height: picture.height, bytes });
  } catch (error) {
    process.send({ id, error: String(error) });
  }
});
