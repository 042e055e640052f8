import type { Team } from '../fight';
import { armyOf, spread } from '../fight/lineups';
import type { Player } from '../frame/Player';
import { personAt } from './neighbours';
import { teamsFor } from './teams';

/**
 * The teams of anybody in the order in which they fight, the player's own as he has chosen them for that kind of battle:
 * `armiesAt(player, uuid, Combat.LORD_TRIAL_LINEUP, 3)`
 */
export function armiesAt(player: Player, uuid: string, type: number, count = 1): Team[] {
  if (uuid === player.account) {
    spread(player, type, count);
    return armyOf(player, type);
  }
  const role = personAt(player, uuid)?.role;
  return role ? teamsFor(player, uuid, role.lv ?? 1, count).map((heros) => ({ heros, role })) : [];
}
