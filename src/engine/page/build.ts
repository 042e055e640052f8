/** The game's first script, as every build names it in its page. */
const script = /\bclient\/index-[\w-]+\.js/;
/** A page that has just come is the newest one. */
const YOUNG = 60_000;
/** Between two looks. */
const PAUSE = 10_000;
/** Why this page was loaded again. Where that has not helped, once is enough. */
const KEY = 'build';

let tell = (_load: () => void, _isNew: boolean) => {};
let lookedAt = Number.NEGATIVE_INFINITY;

/** Tells when the page has to be loaded again, and how. `isFirst` when it was not for the same reason already. */
export const onLoadNeeded = (told: typeof tell) => {
  tell = told;
};

/** Some pages in others may keep nothing. */
function withTab<T>(use: (kept: Storage) => T): T | undefined {
  try {
    return use(sessionStorage);
  } catch {
    return undefined;
  }
}

/** Only a page that is loaded anew can go on. */
export function needLoad(why: string) {
  // Where that can't be known, it could go on for ever.
  const isFirst = withTab((kept) => kept.getItem(KEY) !== why) ?? false;
  tell(() => {
    withTab((kept) => kept.setItem(KEY, why));
    location.reload();
  }, isFirst);
}

/** Whether the server has another build by now. Where something of this one is missing, that is why. */
export async function lookForBuild() {
  if (performance.now() - lookedAt < PAUSE) return;
  lookedAt = performance.now();
  try {
    const page = await fetch(location.pathname, { cache: 'no-store' }).then((reply) => reply.text());
    const [latest] = script.exec(page) ?? [];
    if (latest && !import.meta.url.includes(latest)) needLoad(latest);
  } catch {
    // Without an answer nothing is known.
  }
}

/** When the player goes on after a while. By the browser's "back" pages come as they were. */
export function lookInPassing() {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  if (performance.now() > YOUNG || visit?.type === 'back_forward') void lookForBuild();
}
