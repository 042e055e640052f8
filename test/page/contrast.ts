import { clock } from '../../src/engine/clock';
import { drawStage } from '../../src/engine/drawing';
import { stage } from '../../src/engine/stage';
import { textsSeen } from '../faults';

/** Between the lightest and the darkest of a text and its ground, as web pages reckon it: 1 is none, 21 black on white. */
const LEAST = 2.5;
/** How much a pixel has to change to belong to a letter. */
const LETTER = 24;
/** Between a pixel of a letter and what it hides. */
const SEEN = 1.8;
/** So much of their height may letters reach over an edge where they can't be seen. */
const LOST = 0.2;

const linear = Array.from({ length: 256 }, (_, value) => {
  const share = value / 255;
  return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
});

/** Draws the stage, which takes far longer than to read what has become of it. */
function pixels() {
  drawStage();
  const gl = document.querySelector('canvas')!.getContext('webgl2')!;
  const { drawingBufferWidth: width, drawingBufferHeight: height } = gl;
  const data = new Uint8Array(width * height * 4);
  gl.readPixels(0, 0, width, height, gl.RGBA, gl.UNSIGNED_BYTE, data);
  // The lowest row comes first.
  return { data, width, height, at: (x: number, y: number) => ((height - 1 - y) * width + x) * 4 };
}
type Pixels = ReturnType<typeof pixels>;

let last: Pixels;
let drawnAt = -1;

/** What the stage shows in this frame. */
export function draw(): Pixels {
  if (clock.frame !== drawnAt) {
    last = pixels();
    drawnAt = clock.frame;
  }
  return last;
}

/** Texts that hardly stand out, or whose ends can't be seen: the picture tells, with them and without. */
export function paleTexts(): string[] {
  const full = draw();
  const texts = textsSeen();
  for (const { node } of texts) node.view.renderable = false;
  const bare = pixels();
  for (const { node } of texts) node.view.renderable = true;
  drawnAt = -1;
  return texts.flatMap(({ node, letters, isWhole }) => {
    const { contrast, hidden } = lookOf(letters, full, bare);
    if (contrast < LEAST) return [`"${node.text}" hardly stands out: ${contrast.toFixed(1)}`];
    // The line below a link is longer than its letters.
    const isLost = isWhole && !node.underline && hidden > letters.height * LOST;
    return isLost ? [`"${node.text}" runs over an edge`] : [];
  });
}

const light = ({ data }: Pixels, at: number) =>
  0.2126 * linear[data[at]] + 0.7152 * linear[data[at + 1]] + 0.0722 * linear[data[at + 2]];

const between = (...shades: number[]) => (Math.max(...shades) + 0.05) / (Math.min(...shades) + 0.05);

/** From the first column to the last. */
class Span {
  first = Number.POSITIVE_INFINITY;
  last = 0;

  reach(column: number) {
    this.first = Math.min(this.first, column);
    this.last = Math.max(this.last, column);
  }
}

/** How letters stand out, and how wide a part of them can't be seen at either end. */
function lookOf(area: { x: number; y: number; width: number; height: number }, full: Pixels, bare: Pixels) {
  const { x, y } = stage.toPage(area.x, area.y);
  const { x: right, y: bottom } = stage.toPage(area.x + area.width, area.y + area.height);
  const shades: number[] = [];
  let ground = 0;
  const drawn = new Span();
  const seen = new Span();
  for (let row = Math.max(0, Math.round(y)); row < Math.min(full.height, bottom); row++) {
    for (let column = Math.max(0, Math.round(x)); column < Math.min(full.width, right); column++) {
      const at = full.at(column, row);
      let change = 0;
      for (let i = at; i < at + 3; i++) change += Math.abs(full.data[i] - bare.data[i]);
      if (change < LETTER) continue;
      const [shade, behind] = [light(full, at), light(bare, at)];
      shades.push(shade);
      ground += behind;
      drawn.reach(column);
      if (between(shade, behind) > SEEN) seen.reach(column);
    }
  }
  // Something lies over it.
  if (!shades.length) return { contrast: Number.POSITIVE_INFINITY, hidden: 0 };
  shades.sort((a, b) => a - b);
  const edge = Math.floor(shades.length / 20);
  const all = [shades[edge], shades[shades.length - 1 - edge], ground / shades.length];
  return { contrast: between(...all), hidden: Math.max(seen.first - drawn.first, drawn.last - seen.last) };
}
