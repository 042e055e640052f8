import type { Surroundings } from '../surroundings';

type Words = Parameters<Surroundings['say']>[0];

/** The page's own words and a way to begin anew, for as long as the game has no screen. */
const notice = document.getElementById('missing');

export const hideNotice = () => notice?.remove();

/** Below all that a publisher lays over his page. */
export function say(words: Words) {
  write(words);
  if (notice) document.body.prepend(notice);
}

/** Above the game, unless something has been said already. */
export function sayAbove(words: Words) {
  if (notice?.isConnected) return;
  write(words);
  if (notice) document.body.append(notice);
}

function write([chinese, english]: Words) {
  if (!notice) return;
  notice.firstElementChild?.replaceChildren(chinese, document.createElement('br'), english);
  notice.hidden = false;
}
