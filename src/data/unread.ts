import { store } from '../engine/store';

/** What others have said since the player last looked. */
export const unread = store(
  class {
    chat = 0;
  },
);
/** From more than so many lines on nobody counts them. */
export const MANY = 20;
