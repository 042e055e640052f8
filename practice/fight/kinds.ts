import type { CombatPosInfo } from '../../src/net/records';
import type { Player } from '../frame/Player';
import type { Given } from '../frame/wire';
import { role } from '../role';
import { type Fight, fight, type Team } from '.';
import { lineupOf, teamOf } from './lineups';
import { type Ending, play } from './play';
import { rivals } from './rivals';

/** How one kind of battle goes. `target` is what the client has asked to fight: a stage, a player. */
export interface BattleKind {
  /** What players read where they choose their line-up. */
  about?(player: Player, target: string): Given<CombatPosInfo>;
  /** Without one there is no battle; say why. */
  opponent?(player: Player, target: string): Team | undefined;
  /** The fight is decided, and the player begins to watch it: what does it bring? */
  fought?(player: Player, fight: Fight, target: string): Ending | undefined;
}

const kinds = new Map<number, BattleKind>();

/**
 * Tells what a feature's battles are like. The player's way there - line-up, fight, result - is the same for all.
 *
 *     battles({
 *       [Combat.ILLUSION_TOWER]: {
 *         opponent: (player, level) => rivals('守塔人', Number(level), { lv: 10 + Number(level) }),
 *         fought(player, { isWon }, level) {
 *           if (isWon) give(player, { [ItemConst.ITEM_GOLD]: 500 });
 *           return { items: [itemInfo(ItemConst.ITEM_GOLD, 500)], panelIDs: [Panel.SMITHY] };
 *         },
 *       },
 *     });
 */
export function battles(entries: Record<number, BattleKind>) {
  for (const [type, kind] of Object.entries(entries)) kinds.set(Number(type), kind);
}

/** Kinds that no feature knows yet are for practice. */
const opponentOf = (player: Player, type: number, target: string) => {
  const { opponent } = kinds.get(type) ?? {};
  return opponent ? opponent(player, target) : rivals('虎牢关守将', type, { lv: role(player).lv });
};

export function beginBattle(player: Player, type: number, target: string) {
  const defenders = opponentOf(player, type, target);
  if (!defenders) return;
  const attackers = teamOf(player, type);
  if (!attackers.heros.length) {
    player.refuse('请先上阵武将');
    return;
  }
  const seed = Math.floor(player.random() * 2 ** 31);
  const fought = fight({ attackers, defenders, seed, type, mapId: 1 + (type % 3) });
  play(player, fought, kinds.get(type)?.fought?.(player, fought, target));
}

/** Everything that the player sees before a battle. */
export function showLineup(player: Player, type: number, target: string) {
  const about = kinds.get(type)?.about?.(player, target);
  player.send.GC_COMBAT_POS_QUERY({
    lineup: { op: 1, combatType: type, teamType: type, isAttack: 1, ...lineupOf(player, type), ...about },
  });
  const defenders = opponentOf(player, type, target);
  if (!defenders) return;
  const heros = defenders.heros.map(({ id = 0, index }) => ({
    pos: index,
    body: String(id),
    camp: Math.floor(id / 100_000),
  }));
  player.send.GC_COMBAT_POS_DEFEND_QUERY({
    lineups: [{ heros, zhandouli: defenders.role?.zhandouli, moshouBody: defenders.beast }],
  });
}
