// Those who stand in the relic, and who fights them: the player's six, a member with them, or a member for them.
import { Combat } from '../../src/data/Combat';
import { Panel } from '../../src/data/Panel';
import { RelicCell } from '../../src/data/RelicCell';
import type { Fight, Member, Team } from '../fight';
import { Field } from '../fight/fields';
import { type BattleKind, battles } from '../fight/kinds';
import { placesOf } from '../fight/lineups';
import { isMember } from '../guild/guild';
import { after, give, type Player } from '../kit';
import { personAt } from '../people/neighbours';
import { listOf } from '../role';
import { hearRequest } from './asking';
import { board } from './boards';
import { clear, forMonsters, forStatue } from './floors';
import { goIn, guardsNamed, isExplored, relicTeam, run, wounds } from './run';
import { sendFloor } from './tell';

/**
 * Sets up the two battles of the relic: the player's own team, and the same team with a guild
 * member in it. The target names the cell, guardsAt checks that somebody can be fought there, and
 * fought writes the outcome back to that cell. A lost fight leaves the remaining defenders on the
 * cell for the next attempt; a won one clears it and pays out.
 */
const fields = [Field.GREEN_WOOD, Field.BURNT_LAND, Field.NIGHT];
/**
 * Guards are handed out for these statuses alone; a HERO_STATUE is refused as a place to fight.
 */
const held: readonly number[] = [RelicCell.MONSTER, RelicCell.WEAK_GUARDS, RelicCell.STATUE];

export const cellAt = (player: Player, id: number) => run(player).cells.find((cell) => cell.id === id);

function guardsAt(player: Player, id: number): Team | undefined {
  const cell = cellAt(player, id);
  const isThere = isExplored(player) && cell && held.includes(cell.status) && !cell.isFar;
  if (!isThere) player.refuse('那里已经没有敌人了');
  return isThere ? guardsNamed(cell.status === RelicCell.STATUE ? '守关雕像' : '秘境守卫', cell.team ?? []) : undefined;
}

/** They keep their wounds, too, as long as one of them stands. */
function fought(player: Player, { isWon, left }: Fight, id: number) {
  const cell = cellAt(player, id);
  const panelIDs = [Panel.GUILD, ...(isExplored(player) ? [Panel.GUILD_RELIC_FLOOR] : [])];
  // Without the cell there is nothing to pay or to change, so the client is just told which panels
  // to show.
  if (!cell) return { panelIDs };
  if (!isWon) {
    cell.team = left.defenders.heros;
    return { panelIDs };
  }
  const { cells, floor } = run(player);
  // Goods and the monster count are both taken before clear, which turns a statue into a key and
  // drops the team. On floor 2 ordinary guards give 10 × 2 = 20 of ITEM_HUFU_COIN and 8000 × 2 =
  // 16,000 of ITEM_GOLD.
  const goods = cell.status === RelicCell.STATUE ? forStatue(floor) : forMonsters(floor);
  board(player).monsters += cell.team?.length ?? 0;
  clear(cells, cell);
  give(player, goods);
  return { panelIDs, items: listOf(goods) };
}

const common = {
  wounds,
  // Floors count from 1, the list from 0.
  field: (player: Player) => fields[run(player).floor - 1],
} satisfies Partial<BattleKind>;

/** "uuid|gridId": who joins the player, and where. */
const callIn = (target: string) => {
  // "abc|7" becomes uuid "abc" and id 7. Without a second part the id is NaN, which equals no cell
  // id, so guardsAt refuses.
  const [uuid, id] = target.split('|');
  return { uuid, id: Number(id) };
};

/** When the first member asks for help. */
const STUCK = 20_000;

const FRONT = 1;
/** Comes as strong as the strongest of the six, and takes the place of whoever is worst off. */
function withMember(player: Player, uuid: string): Team {
  const own = relicTeam(player);
  const leader = personAt(player, uuid)?.defence[0];
  // Wounds are laid over the team just to find out who is worst off; the team that is returned is
  // built from own.
  const heros = wounds.on(player, own).heros;
  // A member without hp and hpMax counts as unhurt, and an hpMax of 0 does not lead to a division
  // by zero.
  const shareOf = ({ hp = 1, hpMax = 1 }: Member) => (hpMax ? hp / hpMax : 1);
  const [worst] = heros.toSorted((a, b) => shareOf(a) - shareOf(b));
  const strongest = heros.toSorted((a, b) => (b.lv ?? 0) - (a.lv ?? 0))[0];
  // An empty team has no strongest, so this also protects the use of worst further down.
  if (!leader || !strongest) return own;
  const { id, body } = leader;
  const { lv, star, attrs } = strongest;
  // Looks come from the member's leader, strength from the player's strongest. If shares are 0.9,
  // 0.2 and 0.6, the guest stands at the index of the one with 0.2.
  const guest: Member = { id, body, lv, star, attrs, index: worst.index ?? FRONT };
  return { ...own, heros: [...own.heros.filter(({ index }) => index !== worst.index), guest] };
}

battles({
  [Combat.RELIC_TREASURE]: {
    ...common,
    about: () => ({ isAttack: 0, combatName: '秘境探险', combatDesc: '出战的武将今日不能更换，伤势会保留' }),
    saved(player) {
      if (!isMember(player) || !isExplored(player)) return;
      // The line-up has to enter before the floor is sent, so that the client sees the run with
      // its team.
      goIn(player, placesOf(player, Combat.RELIC_TREASURE)[0]);
      sendFloor(player);
      after(STUCK, () => hearRequest(player));
    },
    attackers: (player) => [relicTeam(player)],
    opponent: (player, target) => guardsAt(player, Number(target)),
    fought: (player, fight, target) => fought(player, fight, Number(target)),
  },
  [Combat.RELIC_HELP]: {
    ...common,
    attackers: (player, target) => [withMember(player, callIn(target).uuid)],
    opponent: (player, target) => guardsAt(player, callIn(target).id),
    begins(player, target) {
      const { uuid } = callIn(target);
      const { called } = run(player);
      const isFree = !called.includes(uuid);
      // The call is used up when the fight begins, so a defeat does not give it back.
      if (isFree) called.push(uuid);
      else player.refuse('该成员今日已助战');
      return isFree;
    },
    fought: (player, fight, target) => fought(player, fight, callIn(target).id),
  },
});
