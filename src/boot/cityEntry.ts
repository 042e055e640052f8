import { Moment } from '../base/moments';
import { condition } from '../base/registers';
import { arePopupsHeld } from '../data/PopupQueue';
import { store } from '../engine/store';

export const CityOrder = {
  CITY: 10,
  /** Battles let go of what they held. */
  BATTLE: 20,
  PANELS: 30,
  /** Until now something has covered everything. */
  CURTAIN: 40,
} as const;

/**
 * The player comes into the city: at the start, after a battle, after a lost connection. Whoever shows something there
 * adds itself: `cityEntered.add((isFirst) => ...)`, where `isFirst` is the first time of a connection.
 */
export const cityEntered = new Moment<[isFirst: boolean], typeof CityOrder>();

/** Keeps the player from the city: `isCityHeld.when(() => Guide.isRunning)`. Who held it calls `showMain` afterwards. */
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
