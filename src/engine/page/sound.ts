import type { BringTune } from '../sound';
import { bytes } from './get';
import { wakeSound } from './wakeSound';

/** The library needs a document, and the login screen is there sooner without it. */
export const bringTune: BringTune = async (url, signal) => {
  const source = await bytes(url, signal);
  const { Sound, sound: library } = await import('@pixi/sound');
  const { audioContext } = library.context;
  if (!library.disableAutoPause) {
    library.disableAutoPause = true;
    wakeSound(audioContext);
  }
  return new Promise((done, fail) => {
    Sound.from({
      source,
      preload: true,
      loaded: (error, sound) =>
        sound
          ? done({
              get isHeard() {
                return audioContext.state === 'running';
              },
              play: (how) => sound.play(how),
            })
          : fail(error),
    });
  });
};
