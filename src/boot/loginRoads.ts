import { entry } from '../uikit/entry';

/** A way in which the player says who they are and where to play. It ends with `GameWorld.instance.enter()`. */
interface LoginRoad {
  /** Fetches what the player can choose from. It says itself what goes wrong, and calls `ready` when all is there. */
  prepare?(ready: () => void): void;
  /** Brings what the first screen shows. */
  fetch?(done: () => void): void;
  /** The loading screen stays until that screen is there. */
  open(): void;
}
const none = (): LoginRoad | undefined => undefined;

/** The host has logged the player in: server lists, notices, agreement. */
export const hostedLogin = entry(none);
/** While the game is being made: account and address are typed in. */
export const debugLogin = entry(none);
/** A small game may come before the login. True when it has started: it connects when it is over. */
export const startSmallGame = entry(() => false);
/** Brings the adapter of the host that the client runs in. */
export const loadHost = entry((): Promise<unknown> => Promise.resolve());
/** Brings everything that is not needed for the login. */
export const loadGame = entry((): Promise<unknown> => Promise.resolve());
