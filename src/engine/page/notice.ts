import type { Surroundings } from '../surroundings';

/** The page's own words and a way to begin anew, for as long as the game has no screen. */
const notice = document.getElementById('missing');

export const hideNotice = () => notice?.remove();

export const say: Surroundings['say'] = ([chinese, english]) => {
  if (!notice) return;
  notice.firstElementChild?.replaceChildren(chinese, document.createElement('br'), english);
  notice.hidden = false;
  document.body.prepend(notice);
};
