import { stage } from '../stage';

/** What counts as a touch for browsers that let a page sound after one. */
const touches = ['pointerup', 'touchend', 'keydown'];

/**
 * A call or a locked screen puts the page's sound to sleep, and nothing wakes it by itself. Coming back does, or where that
 * is not enough, the next touch.
 */
export function wakeSound(context: Pick<AudioContext, 'state' | 'resume'>) {
  const wake = () => {
    // During a call the phone still says no.
    if (stage.isShown && context.state !== 'running') context.resume().catch(() => {});
  };
  stage.told.on('visibility', context, wake);
  for (const touch of touches) window.addEventListener(touch, wake, true);
}
