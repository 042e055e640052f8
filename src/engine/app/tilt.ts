import type { Surroundings } from '../surroundings';
import type { Tilted } from '../tilt';
import type { App } from './App';

export function tiltOf(app: App): Pick<Surroundings, 'followTilt' | 'restTilt'> {
  let tell: Tilted = () => {};
  app.onDeviceMotionChange?.(({ alpha, beta, gamma }) => tell(alpha, beta, gamma));
  return {
    followTilt: (tilted) =>
      new Promise((done) => {
        tell = tilted;
        if (!app.startDeviceMotionListening) done(false);
        app.startDeviceMotionListening?.({ interval: 'game', success: () => done(true), fail: () => done(false) });
      }),
    restTilt: () => app.stopDeviceMotionListening?.({}),
  };
}
