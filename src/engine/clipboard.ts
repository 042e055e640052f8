import { store } from './store';
import { surroundings } from './surroundings';

export const clipboard = store(
  class {
    /** What the game has copied last. */
    text = '';

    /** Whether the host took it. */
    async copy(text: string): Promise<boolean> {
      this.text = text;
      return surroundings.copy?.(text) ?? true;
    }
  },
);
