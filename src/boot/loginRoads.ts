/** A way in which the player says who they are and where to play. It ends with `GameWorld.instance.enter()`. */
export interface LoginRoad {
  /** Fetches what the player can choose from. It says itself what goes wrong, and calls `ready` when all is there. */
  prepare?(ready: () => void): void;
  open(): void;
}

/** Those who build the screens of the login put them here. */
export const loginRoads: {
  /** The host has logged the player in: server lists, notices, agreement. */
  hosted?: LoginRoad;
  /** While the game is being made: account and address are typed in. */
  debug?: LoginRoad;
  /** A small game may come before the login. True when it has started: it connects when it is over. */
  smallGame?: () => boolean;
  /** Brings everything that is not needed for the login. */
  loadGame: () => Promise<unknown>;
} = { loadGame: async () => {} };
