// Draws SVG text in a process of its own: a drawing that the renderer can't bear ends this one, not the server.
import { createCanvas, ImageData } from '@napi-rs/canvas';
import { renderAsync } from '@resvg/resvg-js';

/** From 0 to 100. Below this, soft gradients get visible steps. */
const QUALITY = 80;
/** Transparency in steps that nobody sees takes much less room. */
const ALPHA_STEP = 4;

/** The renderer's colours have their transparency worked into them. */
function plain(pixels) {
  const colours = new Uint8ClampedArray(pixels);
  for (let i = 0; i < colours.length; i += 4) {
    const alpha = colours[i + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = i; channel < i + 3; channel++) colours[channel] *= 255 / alpha;
    colours[i + 3] = Math.round(alpha / ALPHA_STEP) * ALPHA_STEP;
  }
  return colours;
}

function compressed({ width, height, pixels }) {
  const canvas = createCanvas(width, height);
  canvas.getContext('2d').putImageData(new ImageData(plain(pixels), width, height), 0, 0);
  return canvas.encode('webp', QUALITY);
}

process.on('message', async ({ id, drawing, options, type }) => {
  try {
    const picture = await renderAsync(drawing, options);
    const bytes = type === 'png' ? picture.asPng() : await compressed(picture);
    process.send({ id, width: picture.width, height: picture.height, bytes });
  } catch (error) {
    process.send({ id, error: String(error) });
  }
});
