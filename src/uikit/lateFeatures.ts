import { lateCode } from '../base/lateCode';
import { disconnected } from '../base/moments';
import { ResLoader } from '../base/ResLoader';
import { loadWords, wordFiles } from '../base/words';
import type { LoadOptions } from '../engine/loader';
import { LoadingOverlay } from './LoadingOverlay';
import { Toast } from './Toast';

/** Brings the features that the game has begun without, and what they say. */
export function loadFeatures(options: LoadOptions) {
  const load = () => ResLoader.load([{ url: 'rest', type: 'code' }], options);
  loadWords(['rest'], {
    ...options,
    done: () => (wordFiles('rest').some(ResLoader.isComing) ? options.done?.() : load()),
  });
}

let connection = 0;
disconnected.add(() => connection++);

/** Whoever wants something of those features a moment too early waits for them. False if there is nothing to wait for. */
export function awaitFeatures(run: () => void): boolean {
  if (!lateCode.isAwaited) return false;
  const begun = connection;
  LoadingOverlay.instance.open();
  const done = () => {
    LoadingOverlay.instance.close();
    if (lateCode.isAwaited) Toast.show('加载失败，请重试');
    else if (begun === connection) run();
  };
  loadFeatures({ priority: 0, done });
  return true;
}
