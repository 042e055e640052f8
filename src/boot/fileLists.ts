import { several } from '../base/registers';
import type { Wanted } from '../engine/loader';

type Files = readonly (string | Wanted)[];

// Files that features ask for, to be loaded together: `cityFiles.add(() => ['main/bg.jpg'])`

/** Before the login: what views count on everywhere. */
export const gameFiles = several<[], Files>();
/** Before the player sees the city for the first time. */
export const cityFiles = several<[], Files>();
