import { drawStage } from '../../src/engine/browser';
import { stage } from '../../src/engine/stage';
import { textsSeen } from '../faults';

/** Between the lightest and the darkest of a text and its ground, as web pages reckon it: 1 is none, 21 black on white. */
const LEAST = 2.5;
/** How much a pixel has to change to belong to a letter. */
const LETTER = 24;

const linear = Array.from({ length: 256 }, (_, value) => {
  const share = value / 255;
  return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
});

function pixels() {
  drawStage();
  const canvas = document.querySelector('canvas')!;
  const context = new OffscreenCanvas(canvas.width, canvas.height).getContext('2d', { willReadFrequently: true })!;
  context.drawImage(canvas, 0, 0);
  return context.getImageData(0, 0, canvas.width, canvas.height);
}

/** Texts that hardly stand out: the picture tells, with them and without. */
export function paleTexts(): string[] {
  const texts = textsSeen();
  const full = pixels();
  for (const { node } of texts) node.view.renderable = false;
  const bare = pixels();
  for (const { node } of texts) node.view.renderable = true;

  const light = ({ data }: ImageData, at: number) =>
    0.2126 * linear[data[at]] + 0.7152 * linear[data[at + 1]] + 0.0722 * linear[data[at + 2]];
  return texts.flatMap(({ node, letters }) => {
    const { x, y } = stage.toPage(letters.x, letters.y);
    const { x: right, y: bottom } = stage.toPage(letters.x + letters.width, letters.y + letters.height);
    const shades: number[] = [];
    let ground = 0;
    for (let row = Math.max(0, Math.round(y)); row < Math.min(full.height, bottom); row++) {
      for (let column = Math.max(0, Math.round(x)); column < Math.min(full.width, right); column++) {
        const at = (row * full.width + column) * 4;
        const change =
          Math.abs(full.data[at] - bare.data[at]) +
          Math.abs(full.data[at + 1] - bare.data[at + 1]) +
          Math.abs(full.data[at + 2] - bare.data[at + 2]);
        if (change < LETTER) continue;
        shades.push(light(full, at));
        ground += light(bare, at);
      }
    }
    // Something lies over it.
    if (!shades.length) return [];
    shades.sort((a, b) => a - b);
    const edge = Math.floor(shades.length / 20);
    const all = [shades[edge], shades[shades.length - 1 - edge], ground / shades.length];
    const contrast = (Math.max(...all) + 0.05) / (Math.min(...all) + 0.05);
    return contrast < LEAST ? [`"${node.text}" hardly stands out: ${contrast.toFixed(1)}`] : [];
  });
}
