import { Moment } from '../base/moments';
import { condition } from '../base/registers';
import { arePopupsHeld } from '../data/PopupQueue';
import { store } from '../engine/store';

/** Before this place in the order the loading screen still covers the city. */
export const CURTAIN = 100;

/**
 * The player comes into the city: at the start, after a battle, after a lost connection. Whoever shows something there
 * adds itself: `cityEntered.add(10, (isFirst) => ...)`, where `isFirst` is the first time of a connection.
 */
export const cityEntered = new Moment<[isFirst: boolean]>();

/** Keeps the player from the city: `isCityHeld.when(() => Guide.isRunning)`. Whoever held it calls `showMain` afterwards. */
export const isCityHeld = condition();

export const CityState = store(
  class {
    /** The city is shown, and not a battle. */
    isInCity = false;
    /** Its files are there: from now on something lies behind the panels. */
    isLoaded = false;
  },
);

arePopupsHeld.when(() => !CityState.isInCity);
