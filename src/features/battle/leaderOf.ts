import { sideOf } from '../../gamekit/fighters/slots';
import type { CombatUnitInfo } from '../../net/records';

/** Who stands for a side: its boss, or whoever has the first place. */
export function leaderOf(units: readonly CombatUnitInfo[], side: 1 | -1) {
  const members = units.filter(({ pos }) => sideOf(pos) === side).sort((a, b) => a.pos - b.pos);
  return members.find(({ isBoss }) => isBoss) ?? members[0];
}
