import { followKeyboard } from '../keyboard';
import { networkTold } from '../network';
import { set } from '../set';
import { stage } from '../stage';
import type { Screen } from '../surroundings';
import { Input } from '../text/Input';

/** A canvas in the page, as large as the stage. */
export const openScreen = (): Screen => ({
  get density() {
    return window.devicePixelRatio || 1;
  },
  follow(drawnOn) {
    const canvas = drawnOn as HTMLCanvasElement;
    document.body.append(canvas);
    window.addEventListener('resize', fitStage);
    document.addEventListener('focusin', fitStage);
    document.addEventListener('focusout', () => setTimeout(fitStage, KEYBOARD_TIME));
    fitStage();
    window.addEventListener('online', () => networkTold.emit('back'));
    document.addEventListener('visibilitychange', () => stage.show(!document.hidden));
    followPointer(canvas);
    followKeyboard(window);
  },
  cover(renderer) {
    const { x, y, width, height } = stage.pageArea;
    renderer.resize(width, height);
    set((renderer.canvas as HTMLCanvasElement).style, { position: 'fixed', left: `${x}px`, top: `${y}px` });
  },
});

/** Between a field and the keyboard. */
const GAP = 12;
/** A keyboard that is not needed any more has gone by then. */
const KEYBOARD_TIME = 500;

/**
 * Some keyboards make the window lower. Then the game keeps its size, and goes up as far as the field needs that is written
 * in.
 */
function fitStage() {
  const { innerWidth: width, innerHeight: height } = window;
  const { current: input } = Input;
  const covered = width === stage.screenWidth ? stage.screenHeight - height : 0;
  if (input && covered > 0) {
    const end = input.toStage(0, input.height);
    const below = stage.toPage(end.x, end.y).y + stage.raised + GAP - height;
    stage.raise(Math.max(0, Math.min(covered, below)));
    return;
  }
  const { paddingTop, paddingBottom } = getComputedStyle(document.body);
  stage.raise(0);
  stage.fitScreen(width, height, Number.parseFloat(paddingTop), Number.parseFloat(paddingBottom));
}

function followPointer(canvas: HTMLCanvasElement) {
  const { pointer } = stage;
  let finger: number | undefined;
  canvas.style.touchAction = 'none';
  // It would take the finger away.
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  canvas.addEventListener('pointerdown', (event) => {
    // Of a mouse, only the first button is one.
    if (finger !== undefined || event.button) return;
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
