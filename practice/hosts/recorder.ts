import type { Ground } from './Host';

type Hear = (told: object) => void;

/** What the app shows of a film that is shorter than it allows. */
const TOO_SHORT = { errNo: 21105, errMsg: 'the film is too short' };
const SHORTEST = 3000;
/** A film is there a moment after its end. */
const WORK = 800;

/** An app's recorder: it ends by itself when the time is up, and tells all that happens to those who listen. */
export function makeRecorder({ page, after }: Ground) {
  const heard: Record<string, Hear> = {};
  const hears = (what: string) => (hear: Hear) => {
    heard[what] = hear;
  };
  let films = 0;
  let begun = 0;
  const end = (film: number) => {
    if (!begun || film !== films) return;
    const isShort = page.Global.now - begun < SHORTEST;
    begun = 0;
    if (isShort) heard.error?.(TOO_SHORT);
    else after(WORK, () => heard.stop?.({ videoPath: `film ${film}` }));
  };
  return {
    onStart: hears('start'),
    onStop: hears('stop'),
    onError: hears('error'),
    start({ duration }: { duration: number }) {
      begun = page.Global.now;
      const film = ++films;
      after(duration * 1000, () => end(film));
      heard.start?.({});
    },
    stop: () => end(films),
  };
}
