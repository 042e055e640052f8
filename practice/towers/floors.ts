// What the sky tower and those of the camps have in common: who stands on a floor, and how it is fought.
import type { Team } from '../fight';
import type { BattleKind } from '../fight/kinds';
import { lineupOf } from '../fight/lineups';
import { besieged } from '../fight/siege';
import { filled } from '../items/template';
import { give, type Player, role } from '../kit';
import { listOf } from '../role';
import { floorOf, floorsAbove, gainsOf, lose, lostAt, rise, type Tower } from './climb';

export const headsOf = ({ heros }: Team) =>
  heros.map(({ id, lv, star }) => ({ id, icon: id, lv, star, camp: Math.floor(id! / 100_000) }));
/** Each with the leader of its guards. */
export const storeysOf = (player: Player, tower: Tower) =>
  floorsAbove(player, tower).map((lv) => ({ lv, bodyID: String(tower.guards(lv).heros[0].id) }));

/** Guards of the player's own level do not hold him up for long. Higher ones want more than patience. */
export function guardsAt(player: Player, tower: Tower, floor: number): Team {
  const team = tower.guards(floor);
  const isHeld = floor === floorOf(player, tower) && (team.role?.lv ?? 0) <= role(player).lv;
  const { zhandouli: power = 0 } = lineupOf(player, tower.combat);
  return isHeld ? besieged(team, { attacks: lostAt(player, tower), power }) : team;
}

interface Price {
  /** What it takes to fight, or a word why not. */
  has(player: Player): boolean;
  pay(player: Player): void;
}

/** Only the next floor can be fought, and only a victory costs something. */
export const fightsIn = (tower: Tower, { has, pay }: Price): BattleKind => ({
  opponent(player, target) {
    const floor = Number(target);
    if (floor === floorOf(player, tower) && floor <= tower.top) return guardsAt(player, tower, floor);
    player.refuse('该层已经通关');
    return undefined;
  },
  about: (_, floor) => ({ combatName: filled('第{1}层', Number(floor)), combatDesc: tower.rule }),
  begins: has,
  fought(player, { isWon }, target) {
    const panelIDs = [tower.panel];
    if (!isWon) {
      lose(player, tower);
      return { panelIDs };
    }
    const gains = gainsOf(Number(target));
    pay(player);
    rise(player, tower);
    give(player, gains);
    return { panelIDs, items: listOf(gains) };
  },
});
