import type { Wanted } from '../engine/loader';

type Files = readonly (string | Wanted)[];

/** Files that features ask for, to be loaded together: `cityFiles.add(() => ['res/image/com/main/bg.jpg'])` */
class FileList {
  private readonly lists: (() => Files)[] = [];

  add(list: () => Files) {
    this.lists.push(list);
  }

  all() {
    return this.lists.flatMap((list) => list());
  }
}

/** Before the login: what views count on everywhere. */
export const gameFiles = new FileList();
/** Before the player sees the city for the first time. */
export const cityFiles = new FileList();
