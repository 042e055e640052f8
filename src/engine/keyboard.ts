import { Emitter } from './Emitter';
import { store } from './store';

/** Keys by the name that the browser gives them: 'Enter', 'Control', 'a'. */
export const keyboard = store(
  class extends Emitter<{ down: [key: string]; up: [key: string] }> {
    private readonly held = new Set<string>();

    isDown(key: string) {
      return this.held.has(key);
    }

    press(key: string) {
      this.held.add(key);
      this.emit('down', key);
    }

    release(key: string) {
      if (this.held.delete(key)) this.emit('up', key);
    }

    releaseAll() {
      for (const key of this.held) this.release(key);
    }
  },
);

const WITHIN_WORD = 229;
/** The key belongs to an input method: it chooses or ends a word. Some browsers only say so by the old code. */
const isComposing = (event: KeyboardEvent) => event.isComposing || event.keyCode === WITHIN_WORD;

/** From now on the page's keys are the game's. */
export function followKeyboard(page: Window) {
  page.addEventListener('keydown', (event) => {
    if (!isComposing(event)) keyboard.press(event.key);
  });
  page.addEventListener('keyup', (event) => keyboard.release(event.key));
  // What is released while another window has the keyboard is never told.
  page.addEventListener('blur', () => keyboard.releaseAll());
}
