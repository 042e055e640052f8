import { extensions, FilterPipe, FilterSystem, Ticker, WebGLRenderer } from 'pixi.js';
import { takeAfterimagesWith } from './afterimage';
import { followKeyboard } from './keyboard';
import { set } from './set';
import { setSource } from './source';
import { stage } from './stage';
import { drawTextsWith } from './text/TextNode';
import { webSource } from './webSource';

export interface StartOptions {
  /** Keeps the picture between frames; some phones flicker without it. */
  keepDrawing?: boolean;
  /** Draws every pixel of the device, not at most two for each page pixel. */
  fullResolution?: boolean;
}

// Screens may be faster; movements are made for sixty frames a second.
const FRAME = 1000 / 60;

/** Draws the stage as it is now. */
export let drawStage = () => {};

// Without being told, the library loads this in the middle of the start, along with touches and a page layer of its own.
extensions.add(FilterSystem, FilterPipe);

/** Opens the stage in the page, ready to be drawn and touched. Its time stands still until `runStage`. */
export async function openStage(options: StartOptions = {}) {
  setSource(webSource);
  // The library tidies up in a frame loop; ours does for that too.
  const housekeeping = Ticker.system;
  housekeeping.autoStart = false;
  const renderer = new WebGLRenderer();
  const resolution = Math.min(window.devicePixelRatio || 1, options.fullResolution ? 4 : 2);
  await renderer.init({
    width: window.innerWidth,
    height: window.innerHeight,
    resolution,
    autoDensity: true,
    antialias: false,
    backgroundAlpha: 0,
    preserveDrawingBuffer: options.keepDrawing ?? false,
    skipExtensionImports: true,
  });
  const canvas = renderer.canvas as HTMLCanvasElement;
  document.body.append(canvas);
  takeAfterimagesWith(renderer);
  const page = stage.pageRoot;
  // Otherwise an afterimage that is taken before the first frame leaves the drawing in knots.
  page.enableRenderGroup();

  const cover = () => {
    const { x, y, width, height } = stage.pageArea;
    renderer.resize(width, height);
    set(canvas.style, { position: 'fixed', left: `${x}px`, top: `${y}px` });
    drawTextsWith(renderer, Math.min(stage.pageScale * resolution, 3));
  };
  stage.told.on('resize', renderer, cover);
  const follow = () => stage.fitScreen(window.innerWidth, window.innerHeight);
  window.addEventListener('resize', follow);
  follow();
  cover();
  document.addEventListener('visibilitychange', () => stage.show(!document.hidden));
  followPointer(canvas);
  followKeyboard(window);

  drawStage = () => {
    renderer.render(page);
    housekeeping.update(performance.now());
  };
}

/** The frame loop. */
export function runStage() {
  let last = performance.now();
  const loop = (time: number) => {
    requestAnimationFrame(loop);
    const passed = time - last;
    if (passed < FRAME * 0.75) return;
    last = time;
    // After a pause the game goes on where it was, it does not run after the lost time.
    stage.tick(Math.min(passed, 1000), Date.now());
    drawStage();
  };
  requestAnimationFrame(loop);
}

function followPointer(canvas: HTMLCanvasElement) {
  const { pointer } = stage;
  let finger: number | undefined;
  canvas.style.touchAction = 'none';
  canvas.addEventListener('pointerdown', (event) => {
    if (finger !== undefined) return;
    finger = event.pointerId;
    canvas.setPointerCapture(finger);
    const place = stage.fromPage(event.clientX, event.clientY);
    pointer.press(place.x, place.y);
  });
  canvas.addEventListener('pointermove', (event) => {
    if (event.pointerId !== finger) return;
    const place = stage.fromPage(event.clientX, event.clientY);
    pointer.move(place.x, place.y);
  });
  canvas.addEventListener('pointerup', (event) => {
    if (event.pointerId !== finger) return;
    finger = undefined;
    const place = stage.fromPage(event.clientX, event.clientY);
    pointer.release(place.x, place.y);
  });
  canvas.addEventListener('pointercancel', (event) => {
    if (event.pointerId !== finger) return;
    finger = undefined;
    pointer.cancel();
  });
  canvas.addEventListener('wheel', (event) => {
    const place = stage.fromPage(event.clientX, event.clientY);
    pointer.wheel(place.x, place.y, event.deltaX / stage.pageScale, event.deltaY / stage.pageScale);
  });
}
