import { store } from '../../../engine/store';

/** The fight in which a player tries the hero of an event. */
export const Trial = store(
  class {
    /** The panel id of the event, to which the fight leads back; 0 for none. */
    panel = 0;
    /** The hero's. */
    body = '';
  },
);
