// What the sky tower and those of the camps have in common: who stands on a floor, and how it is fought.
import type { Team } from '../fight';
import type { BattleKind } from '../fight/kinds';
import { filled } from '../items/template';
import { give, type Player } from '../kit';
import { listOf } from '../role';
import { floorOf, floorsAbove, gainsOf, rise, type Tower } from './climb';

export const headsOf = ({ heros }: Team) =>
  heros.map(({ id, lv, star }) => ({ id, icon: id, lv, star, camp: Math.floor(id! / 100_000) }));
/** Each with the leader of its guards. */
export const storeysOf = (player: Player, tower: Tower) =>
  floorsAbove(player, tower).map((lv) => ({ lv, bodyID: String(tower.guards(lv).heros[0].id) }));

interface Price {
  /** What it takes to fight, or a word why not. */
  has(player: Player): boolean;
  pay(player: Player): void;
}

/** Only the next floor can be fought, and only a victory costs something. */
export const fightsIn = (tower: Tower, { has, pay }: Price): BattleKind => ({
  opponent(player, target) {
    const floor = Number(target);
    if (floor === floorOf(player, tower) && floor <= tower.top) return tower.guards(floor);
    player.refuse('该层已经通关');
    return undefined;
  },
  about: (_, floor) => ({ combatName: filled('第{1}层', Number(floor)), combatDesc: tower.rule }),
  begins: has,
  fought(player, { isWon }, target) {
    const panelIDs = [tower.panel];
    if (!isWon) return { panelIDs };
    const gains = gainsOf(Number(target));
    pay(player);
    rise(player, tower);
    give(player, gains);
    return { panelIDs, items: listOf(gains) };
  },
});
