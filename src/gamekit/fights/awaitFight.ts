import type { Owner } from '../../engine/owner';
import { receive } from '../../uikit/panel';
import { awaitServer, unlockOf } from '../../uikit/waiting';

const fight: Owner = {};

/** The server was asked for a fight. `refused` runs if none comes, and no result either. */
export const awaitFight = (what: Owner, refused: () => void) =>
  awaitServer(what, fight, (isThere) => isThere || refused());

receive({
  GC_COMBAT_BEGIN: () => unlockOf(fight),
  GC_COMBAT_FINISH: () => unlockOf(fight),
});
