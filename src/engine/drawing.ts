import { extensions, FilterPipe, FilterSystem, Ticker, WebGLRenderer } from 'pixi.js';
import { takeAfterimagesWith } from './afterimage';
import { wallClock } from './clock';
import { loader } from './loader';
import type { Picture } from './pictures';
import { poseFigures } from './Skeleton';
import { stage } from './stage';
import { surroundings } from './surroundings';
import { drawTextsWith } from './text/TextNode';

export interface StartOptions {
  /** Keeps the picture between frames; some phones flicker without it. */
  keepDrawing?: boolean;
  /** Draws every pixel of the device, not at most two for each page pixel. */
  fullResolution?: boolean;
}

/** Faster screens, from 110 frames a second, leave some out: nobody sees more, and phones grow warm. */
const SHORTEST_FRAME = 9.2;

/** Draws the stage as it is now. */
export let drawStage = () => {};

// Without being told, the library loads this in the middle of the start, along with touches and a page layer of its own.
extensions.add(FilterSystem, FilterPipe);

/** Opens the stage on the screen, ready to be drawn and touched. Its time stands still until `runStage`. */
export async function openStage(options: StartOptions = {}) {
  const screen = surroundings.openScreen!();
  // The library tidies up in a frame loop; ours does for that too.
  const housekeeping = Ticker.system;
  housekeeping.autoStart = false;
  const renderer = new WebGLRenderer();
  const resolution = () => Math.min(screen.density, options.fullResolution ? 4 : 2);
  await renderer.init({
    canvas: screen.canvas,
    resolution: resolution(),
    autoDensity: true,
    antialias: false,
    backgroundAlpha: 0,
    preserveDrawingBuffer: options.keepDrawing ?? false,
    skipExtensionImports: true,
  });
  // Phones may take the drawing's memory while the game is away. The library forgets what lay there, but not all of it.
  renderer.runners.contextChange.add({ contextChange: () => renderer.texture.resetState() });
  takeAfterimagesWith(renderer);
  const page = stage.pageRoot;
  // Otherwise an afterimage that is taken before the first frame leaves the drawing in knots.
  page.enableRenderGroup();

  const cover = () => {
    // Whoever zooms the page changes it.
    if (renderer.resolution !== resolution()) renderer.resolution = resolution();
    screen.cover(renderer);
    drawTextsWith(renderer, Math.min(stage.pageScale * resolution(), 3));
  };
  stage.told.on('resize', renderer, cover);
  screen.follow(renderer.canvas);
  cover();

  const awaited: Picture[] = [];
  loader.onAwaited = (picture) => void awaited.push(picture);
  drawStage = () => {
    poseFigures();
    renderer.render(page);
    // Graphics memory takes its time: all at once, pictures would hold up the first frame that shows them.
    const next = awaited.shift()?.texture;
    if (next) renderer.texture.initSource(next.source);
    housekeeping.update(performance.now());
  };
}

/** The frame loop. */
export function runStage() {
  let last = performance.now();
  const loop = (time: number) => {
    requestAnimationFrame(loop);
    const passed = time - last;
    if (passed < SHORTEST_FRAME) return;
    last = time;
    // After a pause the game goes on where it was, it does not run after the lost time.
    stage.tick(Math.min(passed, 1000), wallClock());
    drawStage();
  };
  requestAnimationFrame(loop);
}
