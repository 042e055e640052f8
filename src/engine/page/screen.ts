import { followKeyboard } from '../keyboard';
import { set } from '../set';
import { stage } from '../stage';
import type { Screen } from '../surroundings';

/** A canvas in the page, as large as the stage. */
export const openScreen = (): Screen => ({
  density: window.devicePixelRatio || 1,
  follow(drawnOn) {
    const canvas = drawnOn as HTMLCanvasElement;
    document.body.append(canvas);
    const resized = () => stage.fitScreen(window.innerWidth, window.innerHeight);
    window.addEventListener('resize', resized);
    resized();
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
