import type { RoleBaseInfo } from '../../net/records';
import { entry } from '../../uikit/panel';

/** Somebody who fights across servers, with the three teams that defend him. */
export const showLord = entry<[role: RoleBaseInfo]>();

/** A fight of the ladder is watched: the ladder's own panel shows the others of its match when the player is back. */
export const ladderWatched = entry((_videoUuid: string) => {});
