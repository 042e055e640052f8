import { Rectangle, Texture, TextureSource, type WebGLRenderer } from 'pixi.js';
import { clock } from '../clock';
import { charWidth, cssFont, letterCanvas } from './fonts';
import type { Line, Run } from './layout';

export interface Ink {
  stroke: number;
  strokeColor: string;
  letterSpacing: number;
  /** In degrees; a negative one leans forward. */
  slant: number;
}

/** Lines of text as a picture. Everything that is printed in one frame shares a sheet, and so one upload and one draw call. */
export interface Print {
  lines: readonly Line[];
  ink: Ink;
  /** Device pixels for each pixel of the text. */
  scale: number;
  /** Where the lines start in the picture, and its size, in device pixels. */
  margin: number;
  width: number;
  height: number;
  texture?: Texture;
  sheet?: Sheet;
  shown: boolean;
}

interface Place {
  print: Print;
  x: number;
  y: number;
}

const ITALIC = -12;
// Every phone takes textures of this size; sheets stay smaller unless a line is longer.
const MOST = 4096;
const SHEET = 2048;
const GAP = 1;
// Closed panels find their texts again for so long.
const KEPT = 30_000;

/** The part of the letters' size that lies above their foot line. */
const RISE = 0.88;

class Sheet {
  /** Prints on the stage. */
  shown = 0;
  idleSince = clock.time;
  readonly source: TextureSource;

  constructor(
    readonly prints: Set<Print>,
    width: number,
    height: number,
  ) {
    this.source = new TextureSource({ width, height, alphaMode: 'premultiply-alpha-on-upload' });
    for (const print of prints) print.sheet = this;
    sheets.push(this);
  }

  free() {
    for (const print of this.prints) {
      print.texture?.destroy(false);
      print.texture = undefined;
      print.sheet = undefined;
    }
    this.source.destroy();
    sheets.splice(sheets.indexOf(this), 1);
  }
}

const sheets: Sheet[] = [];

export function printOf(lines: readonly Line[], width: number, ink: Ink, wanted: number): Print {
  const largest = lines.reduce((most, line) => Math.max(most, line.height), 0);
  const leaning = Math.abs(Math.tan(radians(ink.slant + ITALIC)));
  const edge = ink.stroke / 2 + largest * Math.max(0.25, leaning);
  const last = lines[lines.length - 1];
  const height = last.y + last.height - lines[0].y;
  const scale = Math.min(wanted, (MOST - 4) / (Math.max(width, height) + 2 * edge));
  const margin = Math.ceil(edge * scale) + 1;
  return {
    lines,
    ink,
    scale,
    margin,
    width: Math.ceil(width * scale) + 2 * margin,
    height: Math.ceil(height * scale) + 2 * margin,
    shown: false,
  };
}

/** On the stage, or off it and perhaps to come back. */
export function show(print: Print, shown: boolean) {
  const sheet = print.sheet;
  if (!sheet || shown === print.shown) return;
  print.shown = shown;
  sheet.shown += shown ? 1 : -1;
  if (!sheet.shown) sheet.idleSince = clock.time;
}

/** Never to be seen again. */
export function discard(print: Print) {
  show(print, false);
  const sheet = print.sheet;
  if (!sheet) return;
  print.texture?.destroy(false);
  print.texture = undefined;
  print.sheet = undefined;
  sheet.prints.delete(print);
  if (!sheet.prints.size) sheet.free();
}

export function freeIdleSheets() {
  for (let i = sheets.length - 1; i >= 0; i--) {
    const sheet = sheets[i];
    if (!sheet.shown && clock.time - sheet.idleSince > KEPT) sheet.free();
  }
}

export function freeAllSheets() {
  for (const sheet of [...sheets]) sheet.free();
}

/** Draws prints onto as few sheets as will do. They are not shown yet. */
export function printAll(prints: Print[], renderer: WebGLRenderer) {
  prints.sort((a, b) => b.height - a.height);
  let area = 0;
  let widest = 0;
  for (const { width, height } of prints) {
    area += (width + GAP) * (height + GAP);
    widest = Math.max(widest, width);
  }
  const room = Math.max(widest, Math.min(SHEET, Math.ceil(Math.sqrt(area))));
  let places: Place[] = [];
  let x = 0;
  let y = 0;
  let shelf = 0;
  for (const print of prints) {
    if (x && x + print.width > room) {
      x = 0;
      y += shelf + GAP;
      shelf = 0;
    }
    if (y && y + print.height > SHEET) {
      printSheet(places, room, y, renderer);
      places = [];
      x = 0;
      y = 0;
      shelf = 0;
    }
    places.push({ print, x, y });
    x += print.width + GAP;
    shelf = Math.max(shelf, print.height);
  }
  printSheet(places, places.length > 1 ? room : widest, y + shelf, renderer);
}

function printSheet(places: Place[], width: number, height: number, renderer: WebGLRenderer) {
  const sheet = new Sheet(new Set(places.map(({ print }) => print)), width, height);
  renderer.texture.initSource(sheet.source);
  for (const { print, x, y } of places) {
    upload(renderer, drawn(print), x, y, print);
    print.texture = new Texture({ source: sheet.source, frame: new Rectangle(x, y, print.width, print.height) });
  }
}

/** Puts what was drawn into the texture that has just been made. One small canvas for all is much quicker than a large one. */
function upload({ gl, context }: WebGLRenderer, from: CanvasRenderingContext2D, x: number, y: number, size: Print) {
  const { width, height } = size;
  if (context.webGLVersion === 2) {
    gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, width, height, gl.RGBA, gl.UNSIGNED_BYTE, from.canvas);
  } else {
    const { data } = from.getImageData(0, 0, width, height);
    // Plain bytes are what everybody takes, also apps without a page.
    const bytes = new Uint8Array(data.buffer);
    gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, width, height, gl.RGBA, gl.UNSIGNED_BYTE, bytes);
  }
}

let desk: CanvasRenderingContext2D | undefined;

function drawn(print: Print) {
  const { width, height, margin } = print;
  if (!desk || desk.canvas.width < width || desk.canvas.height < height) {
    desk = letterCanvas(Math.max(width, desk?.canvas.width ?? 512), Math.max(height, desk?.canvas.height ?? 64));
  }
  desk.setTransform(1, 0, 0, 1, 0, 0);
  desk.clearRect(0, 0, width, height);
  draw(desk, print, margin, margin);
  return desk;
}

function draw(context: CanvasRenderingContext2D, print: Print, left: number, top: number) {
  const { lines, ink, scale } = print;
  const start = lines[0].y;
  context.lineJoin = 'round';
  // All strokes first, or they would lie over the letter before.
  for (const part of ink.stroke > 0 ? (['stroke', 'fill'] as const) : (['fill'] as const)) {
    for (const line of lines) {
      // Letters that stand on a whole pixel are sharp.
      const foot = top + Math.round((line.y - start + line.height * RISE) * scale);
      for (const run of line.runs) {
        const slant = ink.slant + (run.look.italic ? ITALIC : 0);
        const x = left + (line.x + run.x) * scale;
        context.setTransform(scale, 0, Math.tan(radians(slant)) * scale, scale, x, foot);
        drawRun(context, run, ink, part);
      }
    }
  }
}

function drawRun(context: CanvasRenderingContext2D, run: Run, ink: Ink, part: 'stroke' | 'fill') {
  const { font, size, bold, color, underline } = run.look;
  context.font = cssFont(font, size, bold);
  if (part === 'stroke') {
    context.lineWidth = ink.stroke;
    context.strokeStyle = cssColor(ink.strokeColor);
  } else {
    context.fillStyle = cssColor(color);
  }
  const put = (text: string, x: number) =>
    part === 'stroke' ? context.strokeText(text, x, 0) : context.fillText(text, x, 0);
  if (ink.letterSpacing) {
    let x = 0;
    for (const char of run.chars) {
      put(char, x);
      x += charWidth(char, font, bold) * size + ink.letterSpacing;
    }
  } else {
    put(run.chars.join(''), 0);
  }
  if (underline && part === 'fill') context.fillRect(0, size * 0.1, run.width, Math.max(1, size / 16));
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Eight digits begin with the opacity: "#80220805". */
export function cssColor(color: string): string {
  return color.length === 9 && color[0] === '#' ? `#${color.slice(3)}${color.slice(1, 3)}` : color;
}
