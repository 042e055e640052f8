import { Emitter } from './Emitter';
import { store } from './store';

/** Some phones ask the player first, and only when they are asked from a tap. */
interface AskingEvent {
  requestPermission?(): Promise<'granted' | 'denied'>;
}

/** How the player holds the phone: `tilt.on('turn', this, (alpha, beta, gamma) => ...)`, in degrees. */
export const tilt = store(
  class extends Emitter<{ turn: [alpha: number, beta: number, gamma: number] }> {
    /** Call it from a tap. Whether there is anything to be told. */
    async follow(): Promise<boolean> {
      if (typeof DeviceOrientationEvent === 'undefined') return false;
      const { requestPermission } = DeviceOrientationEvent as AskingEvent;
      const answer = await requestPermission?.call(DeviceOrientationEvent).catch(() => 'denied');
      if (answer === 'denied') return false;
      window.addEventListener('deviceorientation', turned);
      return true;
    }

    rest() {
      globalThis.removeEventListener?.('deviceorientation', turned);
    }
  },
);

const turned = ({ alpha, beta, gamma }: DeviceOrientationEvent) => tilt.emit('turn', alpha ?? 0, beta ?? 0, gamma ?? 0);
