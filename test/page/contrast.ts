import { clock } from '../../src/engine/clock';
import { Button } from '../../src/engine/controls/Button';
import { drawStage } from '../../src/engine/drawing';
import type { Area } from '../../src/engine/Place';
import { stage } from '../../src/engine/stage';
import type { TextNode } from '../../src/engine/text/TextNode';
import { textsSeen } from '../faults';

/** Between the lightest and the darkest of a text and its ground, as web pages reckon it: 1 is none, 21 black on white. */
const LEAST = 2.5;
/** How much a pixel has to change to belong to a letter. */
const LETTER = 24;
/** Between a pixel of a letter and what it hides. */
const SEEN = 1.8;
/** So much of their height may letters reach over an edge where they can't be seen. */
const LOST = 0.2;
/** How much the ground of words may change from one pixel to the next, on average, and from one row to the next. */
const BUSY = 0.15;
const EDGE = 0.45;
/** Large letters stand out on anything. */
const LARGE = 40;
/** From one pixel to the next: lines are drawn softly. */
const STEP = 2;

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

/** Numbers and names lie on the rims of what they belong to. */
const areWords = (node: TextNode) =>
  /\p{Script=Han}{4}|\p{L}{2} \p{L}{2}/u.test(node.text) &&
  node.shownSize < LARGE &&
  !(node.even || node.parent instanceof Button);

/** Texts that hardly stand out, or have a bad ground: the picture tells, with them and without. */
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
    if (isLost) return [`"${node.text}" runs over an edge`];
    if (!isWhole || !areWords(node) || !Number.isFinite(contrast)) return [];
    const { change, leap } = groundOf(letters, bare);
    if (leap > EDGE) return [`"${node.text}" lies on an edge`];
    return change > BUSY ? [`"${node.text}" lies on a busy picture`] : [];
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

/** The pixels of an area of the stage. */
function pixelsOf(area: Area, { width, height }: Pixels) {
  const { x, y } = stage.toPage(area.x, area.y);
  const { x: right, y: bottom } = stage.toPage(area.x + area.width, area.y + area.height);
  return {
    left: Math.max(0, Math.round(x)),
    top: Math.max(0, Math.round(y)),
    right: Math.min(width, right),
    bottom: Math.min(height, bottom),
  };
}

/** How much the ground changes under letters, from 0 to 1: everywhere, and at most from row to row. */
function groundOf(area: Area, bare: Pixels) {
  const { left, top, right, bottom } = pixelsOf(area, bare);
  const shade = (column: number, row: number) => {
    const at = bare.at(column, row);
    return (bare.data[at] * 0.3 + bare.data[at + 1] * 0.59 + bare.data[at + 2] * 0.11) / 255;
  };
  const rows: number[] = [];
  let change = 0;
  for (let row = top; row + STEP < bottom; row++) {
    let sum = 0;
    for (let column = left; column + STEP < right; column++) {
      const here = shade(column, row);
      sum += here;
      change += Math.abs(shade(column + STEP, row) - here) + Math.abs(shade(column, row + STEP) - here);
    }
    rows.push(sum / (right - left));
  }
  // Lines have room above and below their letters.
  const rim = Math.round(rows.length * 0.12);
  const leaps = rows.slice(rim, -rim - STEP).map((value, i) => Math.abs(rows[rim + i + STEP] - value));
  return { change: change / rows.length / (right - left), leap: Math.max(0, ...leaps) };
}

/** How letters stand out, and how wide a part of them can't be seen at either end. */
function lookOf(area: Area, full: Pixels, bare: Pixels) {
  const { left, top, right, bottom } = pixelsOf(area, full);
  const shades: number[] = [];
  let ground = 0;
  const drawn = new Span();
  const seen = new Span();
  for (let row = top; row < bottom; row++) {
    for (let column = left; column < right; column++) {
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
