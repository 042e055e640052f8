import { Emitter } from './Emitter';
import { store } from './store';
import { surroundings } from './surroundings';

/** In degrees. */
export type Tilted = (alpha: number, beta: number, gamma: number) => void;

/** How the player holds the phone: `tilt.on('turn', this, (alpha, beta, gamma) => ...)`. */
export const tilt = store(
  class extends Emitter<{ turn: Parameters<Tilted> }> {
    /** Call it from a tap. Whether there is anything to be told. */
    async follow(): Promise<boolean> {
      return surroundings.followTilt?.((...angles) => this.emit('turn', ...angles)) ?? false;
    }

    rest() {
      surroundings.restTilt?.();
    }
  },
);
