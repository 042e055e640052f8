import type { Team } from '../fight';
import { armyOf, spread } from '../fight/lineups';
import type { Player } from '../frame/Player';
import { personAt } from './neighbours';
import { playerAt } from './players';
import { teamsFor } from './teams';

/**
 * The teams of anybody in the order in which they fight, those of players as they have chosen them for that kind of battle:
 * `armiesAt(player, uuid, Combat.LORD_TRIAL_LINEUP, 3)`
 */
export function armiesAt(player: Player, uuid: string, type: number, count = 1): Team[] {
  const owner = uuid === player.account ? player : playerAt(player, uuid);
  if (owner) {
    spread(owner, type, count);
    return armyOf(owner, type);
  }
  const role = personAt(player, uuid)?.role;
  return role ? teamsFor(player, uuid, role.lv ?? 1, count).map((heros) => ({ heros, role })) : [];
}
