import { store } from '../../../engine/store';

/** The cave in which the player is, for all that is asked and told about it. */
export const Cave = store(
  class {
    /** 0 outside of one. */
    mapID = 0;
    name = '';
    /** The campaign that has begun and is not over, whether the player is there or not; 0 for none. */
    playCopy = 0;
    private isSeen = false;
    private waiting: (() => void)[] = [];

    /** What was to happen in the last one never does. */
    enter(mapID: number) {
      this.mapID = mapID;
      this.isSeen = false;
      this.waiting = [];
    }

    /** It can be seen from now on, or is covered: by a fight, another page, or because its map is still on its way. */
    see(isSeen: boolean) {
      this.isSeen = isSeen;
      while (this.isSeen && this.waiting.length) this.waiting.shift()!();
    }

    /** What the server wants the player to see waits until he can. */
    play(run: () => void) {
      if (!this.mapID) return;
      if (this.isSeen) run();
      else this.waiting.push(run);
    }
  },
);

/** For `receive` and `panel`: messages that begin something in the cave. */
export const inCave = (_one: unknown, _message: unknown, take: () => void) => Cave.play(take);
