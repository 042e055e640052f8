import { Moment } from '../base/moments';
import { store } from '../engine/store';

/** Before this place in the order the loading screen still covers the city. */
export const CURTAIN = 100;

/**
 * The player comes into the city: at the start, after a battle, after a lost connection. Whoever shows something there
 * adds itself: `cityEntered.add(10, (isFirst) => ...)`, where `isFirst` is the first time of a connection.
 */
export const cityEntered = new Moment<[isFirst: boolean]>();

const holders: (() => boolean)[] = [];

/** Keeps the player from the city as long as it answers true. Whoever held it back calls `showMain` afterwards. */
export const holdCity = (isHeld: () => boolean) => {
  holders.push(isHeld);
};

export const isCityHeld = () => holders.some((isHeld) => isHeld());

export const CityState = store(
  class {
    /** The city is shown, and not a battle. */
    isInCity = false;
    /** Its files are there: from now on something lies behind the panels. */
    isLoaded = false;
  },
);
