import { Container } from 'pixi.js';
import { clock } from './clock';
import { Emitter } from './Emitter';
import { guard } from './errors';
import { Node } from './Node';
import { Pointer } from './Pointer';
import { onReset } from './store';
import { runTimers } from './timers';
import { runTweens } from './tweens';

/** `fixedwidth`: as wide as the screen, as high as it gives. `showall`: the whole stage, with room left beside it. */
export type ScaleMode = 'fixedwidth' | 'showall';

class Stage extends Node {
  /** The size it was designed for. */
  designWidth = 720;
  designHeight = 1280;
  /** Of the screen, in page pixels. */
  screenWidth = 720;
  screenHeight = 1280;
  /** What the phone's own edges take of the screen: an island, a notch, a bar. */
  private edges = { top: 0, bottom: 0 };
  /** How far the stage has gone up, since a keyboard covers its lower part. */
  raised = 0;
  /** Page pixels for each pixel of the stage. */
  pageScale = 1;
  /** False while the page lies in the background. */
  isShown = true;
  readonly told = new Emitter<{ resize: []; visibility: [] }>();
  readonly pointer = new Pointer(this);
  /** Holds the stage's drawing, at the size that it has on the page. */
  readonly pageRoot = new Container();
  private readonly work: { order: number; run: () => void }[] = [];
  private mode: ScaleMode = 'fixedwidth';
  private offsetX = 0;
  private offsetY = 0;

  constructor() {
    super();
    this.name = 'stage';
    this.solid = true;
    this.pageRoot.addChild(this.view);
    this.setLive(true);
    this.arrange();
  }

  get scaleMode() {
    return this.mode;
  }
  set scaleMode(mode) {
    if (mode === this.mode) return;
    this.mode = mode;
    this.arrange();
  }

  /** The screen has another size. */
  fitScreen(width: number, height: number, top = 0, bottom = 0) {
    const { screenWidth, screenHeight, edges } = this;
    if (width === screenWidth && height === screenHeight && top === edges.top && bottom === edges.bottom) return;
    this.screenWidth = width;
    this.screenHeight = height;
    this.edges = { top, bottom };
    this.arrange();
  }

  /** By so many page pixels, until it is told otherwise. */
  raise(by: number) {
    if (by === this.raised) return;
    this.raised = by;
    this.arrange();
  }

  /** In page pixels, without the phone's own edges. */
  get freeHeight() {
    return this.screenHeight - this.edges.top - this.edges.bottom;
  }
  /** What can be seen of the stage without them, from where to where. */
  get freeRange() {
    const { mode, height, pageScale, edges } = this;
    return mode === 'showall' ? [0, height] : [edges.top / pageScale, height - edges.bottom / pageScale];
  }

  show(shown: boolean) {
    if (shown === this.isShown) return;
    this.isShown = shown;
    this.told.emit('visibility');
  }

  /** Work for every frame, lowest order first, after timers and tweens. */
  onFrame(run: () => void, order: number) {
    this.work.push({ order, run });
    this.work.sort((a, b) => a.order - b.order);
  }

  /** One frame: the clock goes on by so many milliseconds, then everything that waits for it runs. */
  tick(ms: number, now: number) {
    clock.now = now;
    clock.delta = ms;
    clock.time += ms;
    clock.frame++;
    runTimers();
    runTweens();
    for (let i = 0; i < this.work.length; i++) guard(this.work[i].run);
  }

  /** From the page to the stage, and back. */
  fromPage(x: number, y: number) {
    return { x: (x - this.offsetX) / this.pageScale - this.x, y: (y - this.offsetY) / this.pageScale - this.y };
  }
  toPage(x: number, y: number) {
    return { x: (x + this.x) * this.pageScale + this.offsetX, y: (y + this.y) * this.pageScale + this.offsetY };
  }
  /** The part of the page that the stage covers. */
  get pageArea() {
    const { offsetX: x, offsetY: y, pageScale } = this;
    return { x, y, width: this.width * pageScale, height: this.height * pageScale };
  }

  private arrange() {
    const { screenWidth, screenHeight, freeHeight, designWidth, designHeight } = this;
    const isWhole = this.mode === 'showall';
    const wide = screenWidth / designWidth;
    this.pageScale = isWhole ? Math.min(wide, freeHeight / designHeight) : wide;
    this.width = designWidth;
    this.height = isWhole ? designHeight : screenHeight / this.pageScale;
    this.offsetX = (screenWidth - this.width * this.pageScale) / 2;
    this.offsetY = (isWhole ? this.edges.top + (freeHeight - this.height * this.pageScale) / 2 : 0) - this.raised;
    this.pageRoot.scale.set(this.pageScale);
    this.told.emit('resize');
  }
}

/** The one stage. Everything that can be seen or touched hangs on it. */
export const stage = new Stage();
onReset(() => stage.removeChildren());
