import type { RoleBaseInfo } from '../../src/net/records';
import type { Given, Player } from '../kit';
import { personAt } from '../people/neighbours';
import { baseOf } from '../role';

/** Anybody who stands in a list: the player or somebody else. */
export const roleAt = (player: Player, uuid: string): Given<RoleBaseInfo> =>
  uuid === player.account ? baseOf(player) : (personAt(player, uuid)?.role ?? {});
