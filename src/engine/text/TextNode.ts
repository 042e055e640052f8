import { Sprite, Texture, type WebGLRenderer } from 'pixi.js';
import { EngineOrder } from '../frameOrder';
import type { Node } from '../Node';
import type { Area } from '../Place';
import { nodeWith } from '../props';
import { stage } from '../stage';
import { textDefaults } from '../textDefaults';
import { fontFor, fonts, onFontsChanged } from './fonts';
import {
  type Align,
  alignShare,
  type Block,
  cutLine,
  cutLines,
  inTwo,
  type Line,
  type Look,
  layOut,
  type Piece,
  type Run,
} from './layout';
import { type Joins, wholeWords } from './lines';
import { discard, freeAllSheets, freeIdleSheets, type Print, printAll, printOf, show } from './print';

export interface TextProps {
  /** 'text', 'title' or the name of a font family. */
  font: string;
  fontSize: number;
  /** "#rrggbb", or "#aarrggbb" with the opacity first. */
  color: string;
  bold: boolean;
  italic: boolean;
  underline: boolean;
  /** Leans the letters by so many degrees; a negative one leans forward. */
  slant: number;
  /** The width of the line around the letters. Half of it is seen. */
  stroke: number;
  strokeColor: string;
  align: Align;
  valign: 'top' | 'middle' | 'bottom';
  /** Breaks lines at the width. */
  wrap: boolean;
  /** Between two lines. */
  leading: number;
  letterSpacing: number;
  /** What happens to a text that is larger than its own width (or, wrapped, its own height). */
  overflow: 'shrink' | 'clip' | 'visible';
  /** Its line becomes two before it gets too small, and its letters are as large as those of its like in the same row. */
  even: boolean;
}

const defaults: TextProps = {
  font: 'text',
  fontSize: 22,
  color: '#ffffff',
  bold: false,
  italic: false,
  underline: false,
  slant: 0,
  stroke: 0,
  strokeColor: '#000000',
  align: 'left',
  valign: 'top',
  wrap: false,
  leading: 4,
  letterSpacing: 0,
  overflow: 'shrink',
  even: false,
};

/** A text in its own box, whatever stands beside it. */
interface Fit {
  block: Block;
  scale: number;
  isOneLine: boolean;
  fonts: number;
}

/** What was laid out, and how it sits in its box. */
interface Layout extends Block {
  /** How much it had to shrink. */
  scale: number;
  /** Room above the letters of a line that had to shrink: it stays in the middle of its place. */
  top: number;
  fonts: number;
}

/** Some lines of a text. Long texts have several strips, and only those on the screen are drawn. */
interface Strip {
  lines: Line[];
  y: number;
  height: number;
  print?: Print;
  sprite?: Sprite;
}

const STRIP = 400;
const SMALLEST = 0.4;
/** A line that would have to be smaller is cut instead, and easy to read again. */
const SMALLEST_LINE = 0.5;
const CUT_LINE = 0.8;
/** So is one with smaller letters, as long names have them. A number at the end is told to its last digit. */
const LEGIBLE = 15;
const NUMBER_LAST = /\d.{0,3}$/;
/** From here on two lines are easier to read than one, if they leave so much of the height free. */
const LINE_OF_TWO = 0.8;
const FREE_HEIGHT = 0.42;
const valignShare = { top: 0, middle: 0.5, bottom: 1 };

/** What labels and rich texts have in common: their look, their lines and their drawing. */
export abstract class TextNode extends nodeWith(defaults) {
  private fitNow?: Fit;
  private layoutNow?: Layout;
  private strips: Strip[] = [];
  /** Counts what has changed in the text and its look. */
  private version = 0;
  private cutLayout?: Layout;
  private sharpness = 0;
  private printed = '';
  private waits = false;

  constructor() {
    super();
    this.props.font = textDefaults.font;
  }

  abstract get text(): string;
  /** The text with its looks; `look` is that of the whole. */
  protected abstract pieces(look: Look): Piece[];
  protected abstract readonly joins: Joins;

  /** What the letters take, whatever the box around them. */
  get textWidth() {
    return this.laid.width * this.laid.scale;
  }
  get textHeight() {
    return this.laid.height;
  }
  /** How large the letters are once they fit into their box. */
  get shownSize() {
    return this.fontSize * this.laid.scale;
  }

  /** Where the letters stand, in its own coordinates. */
  get textArea(): Area {
    const { height, scale, top } = this.laid;
    // A line that had to shrink leaves room above and below it.
    return { x: this.blockX, y: this.blockY, width: this.textWidth, height: top ? height * scale : height };
  }

  protected override contentWidth() {
    return this.textWidth;
  }
  protected override contentHeight() {
    return this.textHeight;
  }

  protected override changed(key?: keyof TextProps) {
    this.version++;
    this.refit();
    if (key !== 'color' && key !== 'strokeColor') this.contentChanged();
  }

  protected override onResize() {
    this.refit();
  }

  private refit() {
    this.fitNow = undefined;
    this.relay();
    this.evenOut();
  }
  /** Its like may have to follow it. */
  evenOut() {
    for (const text of this.likes) text.relay();
  }
  private relay() {
    this.layoutNow = undefined;
    this.wantDrawing();
  }

  /** The fonts or the screen are others now. */
  redraw() {
    this.contentChanged();
    this.wantDrawing();
  }
  protected override onEnable() {
    onStage.add(this);
    if (this.even) this.relay();
    else this.wantDrawing();
  }
  protected override onDisable() {
    onStage.delete(this);
    for (const strip of this.strips) this.rest(strip);
  }
  protected override onDestroy() {
    for (const { print } of this.strips) if (print) discard(print);
  }

  /** Lines in the text's own pixels, before it shrinks. */
  protected get laid(): Layout {
    if (this.layoutNow?.fonts !== fonts.version) this.layoutNow = this.layOut();
    return this.layoutNow!;
  }

  /** What stands at a point, or no further than `reach` from it: links first. */
  protected runAt(x: number, y: number, reach: number): Run | undefined {
    const { lines, scale } = this.laid;
    const left = (x - this.blockX) / scale;
    const top = (y - this.blockY) / scale;
    const runs = lines.flatMap((line) => {
      if (top < line.y - reach || top >= line.y + line.height + reach) return [];
      const inLine = left - line.x;
      return line.runs.filter((run) => inLine >= run.x - reach && inLine < run.x + run.width + reach);
    });
    return runs.find((run) => run.look.link !== undefined) ?? runs[0];
  }

  private layOut(): Layout {
    const { block, scale: own, isOneLine } = this.fit;
    const scale = this.likes.reduce((least, text) => Math.min(least, text.fit.scale), own);
    const top = isOneLine ? (block.height * (1 - scale)) / 2 : 0;
    return { ...block, height: isOneLine ? block.height : block.height * scale, scale, top, fonts: fonts.version };
  }

  private get fit(): Fit {
    if (this.fitNow?.fonts !== fonts.version) this.fitNow = { ...this.fitIn(), fonts: fonts.version };
    return this.fitNow!;
  }

  /** The texts in the same place of things that stand beside its own and are as high. */
  private get likes(): TextNode[] {
    const { parent: thing, even, fontSize } = this;
    if (!even || !thing?.parent) return [];
    const place = thing.children.indexOf(this);
    return thing.parent.children.flatMap((other) => {
      if (other === thing || !other.visible || other.height !== thing.height) return [];
      const text = other.children[place];
      return text instanceof TextNode && text.even && text.fontSize === fontSize ? [text] : [];
    });
  }

  private fitIn(): Omit<Fit, 'fonts'> {
    const { fontSize: size, color, bold, italic, underline, wrap, overflow } = this.props;
    const { leading, letterSpacing, align } = this.props;
    const font = fontFor(this.text, this.props.font);
    const pieces = this.pieces({ font, size, color, bold, italic, underline });
    const room = { leading, letterSpacing, align, joins: textDefaults.wordLanguage ? wholeWords : this.joins };
    const inRoom = (width: number) => layOut(pieces, { ...room, width });
    const width = this.hasOwnWidth ? this.width : Number.POSITIVE_INFINITY;
    const height = this.hasOwnHeight ? this.height : Number.POSITIVE_INFINITY;
    let block = inRoom(wrap ? width : Number.POSITIVE_INFINITY);
    let scale = 1;
    if (wrap) {
      if (overflow === 'shrink' && this.hasOwnHeight) {
        const isTooLarge = () => block.height * scale > height || (block.splitsWord && scale > CUT_LINE);
        while (isTooLarge() && scale > SMALLEST) {
          scale -= 0.05;
          block = inRoom(width / scale);
        }
      }
      if (overflow !== 'visible' && block.height * scale > height)
        cutLines(block, height / scale, { ...room, width: width / scale });
      return { block, scale, isOneLine: false };
    }
    if (block.width <= width || overflow === 'visible') return { block, scale, isOneLine: true };
    if (overflow === 'shrink') scale = width / block.width;
    if (this.props.even && scale < LINE_OF_TWO) {
      const two = inTwo(pieces, room);
      const scaleOfTwo = two ? Math.min(1, width / two.width, (height * (1 - FREE_HEIGHT)) / two.height) : 0;
      if (two && scaleOfTwo > scale) return { block: two, scale: scaleOfTwo, isOneLine: false };
    }
    const isSmall = scale < SMALLEST_LINE || (scale * size < LEGIBLE && !NUMBER_LAST.test(this.text));
    const isTiny = isSmall && block.lines.length === 1 && width > 2 * size;
    if (isTiny) scale = Math.max(CUT_LINE, Math.min(1, (LEGIBLE + 1) / size));
    if (isTiny || overflow === 'clip') block = cutLine(pieces, { ...room, width: width / scale });
    return { block, scale, isOneLine: true };
  }

  // Drawing

  private wantDrawing() {
    if (!resolution || !this.live || this.waits) return;
    this.waits = true;
    waiting.push(this);
  }

  /** Says what has to be printed for it. Whoever is hidden waits until it is seen, and a long text looks again. */
  prepare(prints: Print[]) {
    const seen = this.live ? seenScale(this) : 0;
    this.waits = this.live && !seen;
    if (this.waits) hidden.add(this);
    if (!seen) return;
    const sharpness = resolution * seen * this.laid.scale;
    this.cut(sharpness);
    for (const strip of this.strips) {
      if (this.strips.length > 1 && !this.isOnScreen(strip)) this.forget(strip);
      else if (!strip.print?.texture) {
        strip.print = printOf(strip.lines, this.laid.width, this.props, sharpness);
        prints.push(strip.print);
      }
    }
    if (this.strips.length > 1) this.wantDrawing();
  }

  /** Shows what has been printed. */
  settle() {
    if (!this.live || !this.strips.length) return;
    const { scale } = this.laid;
    for (const strip of this.strips) {
      const { print } = strip;
      if (!print?.texture) continue;
      show(print, true);
      strip.sprite ??= this.view.addChildAt(new Sprite({ roundPixels: true }), 0);
      const { sprite } = strip;
      const size = scale / print.scale;
      sprite.texture = print.texture;
      sprite.scale.set(size);
      sprite.position.set(this.blockX - print.margin * size, this.blockY + strip.y * scale - print.margin * size);
    }
  }

  private get blockX() {
    return this.hasOwnWidth ? (this.width - this.textWidth) * alignShare[this.props.align] : 0;
  }
  private get blockY() {
    const { height, top } = this.laid;
    return top + (this.hasOwnHeight ? (this.height - height) * valignShare[this.props.valign] : 0);
  }

  /** Cuts the lines into strips, unless what is there still holds. */
  private cut(sharpness: number) {
    if (this.laid === this.cutLayout && sharpness === this.sharpness) return;
    this.cutLayout = this.laid;
    this.sharpness = sharpness;
    const { lines } = this.laid;
    let printed = `${this.version} ${fonts.version} ${sharpness}`;
    for (const { x, width } of lines) printed += ` ${x},${width}`;
    if (printed === this.printed) return;
    this.printed = printed;
    const sprites = this.strips.map((strip) => strip.sprite);
    for (const { print } of this.strips) if (print) discard(print);
    this.strips = [];
    for (const line of lines) {
      let strip = this.strips.at(-1);
      if (!line.runs.length) continue;
      if (!strip || line.y + line.height > strip.y + STRIP) {
        strip = { lines: [], y: line.y, height: 0, sprite: sprites.shift() };
        this.strips.push(strip);
      }
      strip.lines.push(line);
      strip.height = line.y + line.height - strip.y;
    }
    for (const sprite of sprites) sprite?.destroy();
  }

  private isOnScreen({ y, height }: Strip) {
    const top = this.blockY + y * this.laid.scale;
    const above = this.toStage(0, top).y;
    const below = this.toStage(0, top + height * this.laid.scale).y;
    return below > -STRIP / 4 && above < stage.height + STRIP / 4;
  }

  private forget(strip: Strip) {
    strip.sprite?.destroy();
    strip.sprite = undefined;
    if (strip.print) discard(strip.print);
    strip.print = undefined;
  }

  private rest({ print, sprite }: Strip) {
    if (sprite) sprite.texture = Texture.EMPTY;
    if (print) show(print, false);
  }
}

/** How much larger than usual a text is seen; 0 when it is not seen at all. */
function seenScale(text: Node) {
  let scale = 1;
  for (let node: Node | null = text; node; node = node.parent) {
    if (!node.visible) return 0;
    scale *= Math.max(Math.abs(node.scaleX), Math.abs(node.scaleY));
  }
  return scale > 1.25 ? Math.min(Math.ceil(scale * 2) / 2, 4) : 1;
}

let renderer: WebGLRenderer | undefined;
let resolution = 0;
const onStage = new Set<TextNode>();
let waiting: TextNode[] = [];
let drawn: TextNode[] = [];
const hidden = new Set<TextNode>();
const prints: Print[] = [];

/** Whoever draws the stage, with so many device pixels for each of its own. In tests nobody does, and no text is drawn. */
export function drawTextsWith(drawing: WebGLRenderer, sharpness: number) {
  if (!renderer) {
    stage.onFrame(drawTexts, EngineOrder.TEXTS);
    drawing.runners.contextChange.add({
      contextChange() {
        freeAllSheets();
        redrawTexts();
      },
    });
  }
  if (sharpness === resolution) return;
  renderer = drawing;
  resolution = sharpness;
  redrawTexts();
}

function redrawTexts() {
  for (const text of onStage) text.redraw();
}
onFontsChanged(redrawTexts);

/** Nothing is made for those who stay hidden: there are many of them, in every frame. */
function awaitSight(text: TextNode) {
  if (text.live && !seenScale(text)) return;
  hidden.delete(text);
  waiting.push(text);
  text.evenOut();
}

/** Once a frame, after all else, and before an image is taken: whatever has changed since the last time. */
export function drawTexts() {
  freeIdleSheets();
  hidden.forEach(awaitSight);
  if (!waiting.length || !renderer) return;
  const texts = waiting;
  waiting = drawn;
  waiting.length = 0;
  drawn = texts;
  for (const text of texts) text.prepare(prints);
  if (prints.length) printAll(prints, renderer);
  prints.length = 0;
  for (const text of texts) text.settle();
}
