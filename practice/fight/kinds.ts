import type { Panel } from '../../src/data/Panel';
import type { CombatPosInfo } from '../../src/net/records';
import { Deed, deed } from '../frame/deeds';
import type { Player } from '../frame/Player';
import type { Given } from '../frame/wire';
import { personOf } from '../heroes';
import { role } from '../role';
import { type Fight, fight, isWonBy, type Team } from '.';
import { sampleEnding } from './endings';
import { type Field, fieldOf } from './fields';
import { isFit } from './fighters';
import { armyOf, lentTo, lineupOf, spread } from './lineups';
import { type Ending, isSkipped, play, playMatch } from './play';
import { rivals } from './rivals';
import type { KeptWounds } from './wounds';

/** Several fights that belong together. */
export interface Match {
  /** The player has won more of them. */
  isWon: boolean;
  fights: readonly Fight[];
  opponent: Team;
}

/** How one kind of battle goes. `target` is what the client has asked to fight: a stage, a player. */
export interface BattleKind {
  /** So many teams fight one after another. */
  teams?: 2 | 3;
  /** Not all of them may fight yet. */
  fighting?(player: Player): number;
  /** Only heroes of this camp may fight: `about` says so, in its `combatDesc`. */
  camp?: number;
  /** A line-up that was saved is told again: another panel may show it. */
  tellsSaved?: boolean;
  /** The player has said who fights. */
  saved?(player: Player): void;
  /** What players read where they choose their line-up. */
  about?(player: Player, target: string): Given<CombatPosInfo>;
  /** Where they fight. Without it, each kind has a place of its own. */
  field?: Field | ((player: Player, target: string) => Field);
  /** Who fights for the player instead of those in his line-up: drafted heroes, comrades with theirs, one of many. */
  attackers?(player: Player, target: string): readonly Team[];
  /** The player's heroes keep their wounds: `keptWounds('drill')` */
  wounds?: KeptWounds;
  /** Without one there is no battle; say why. `team` counts from 0 where there are several. */
  opponent?(player: Player, target: string, team: number): Team | undefined;
  /** The player wants to fight: takes what that costs, or says why not. */
  begins?(player: Player, target: string): boolean;
  /** The fight is decided, and the player begins to watch it: what does it bring? */
  fought?(player: Player, fight: Fight, target: string): Ending | undefined;
  /** The fights of all teams are decided: tell the client, which then asks for one after another. */
  matched?(player: Player, match: Match, target: string): void;
  /** Where the player goes back to after a match. */
  panelIDs?: readonly Panel[];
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
 *
 * Returns what makes them as they were before, for tests: `onTestFinished(battles({ ... }))`
 */
export function battles(entries: Record<number, BattleKind>) {
  const before = Object.keys(entries).map((type) => [Number(type), kinds.get(Number(type)) ?? {}] as const);
  for (const [type, kind] of Object.entries(entries)) kinds.set(Number(type), kind);
  return () => {
    for (const [type, kind] of before) kinds.set(type, kind);
  };
}

/** Kinds that no feature knows yet are for practice. */
const opponentOf = (player: Player, type: number, target: string, team = 0) => {
  const { opponent } = kinds.get(type) ?? {};
  return opponent ? opponent(player, target, team) : rivals('虎牢关守将', type + 100 * team, { lv: role(player).lv });
};

/** Until the player has chosen, every kind has the main line-up, but for those that want another one. */
function prepareLineup(player: Player, type: number) {
  const { teams, camp, fighting } = kinds.get(type) ?? {};
  if (teams || camp) spread(player, type, teams ?? 1, { camp, fighting: fighting?.(player) });
}

/** The player wants to fight, or has it fought quickly. */
export function beginBattle(player: Player, type: number, target: string, isQuick = isSkipped(player, type)) {
  const kind = kinds.get(type) ?? {};
  const {
    camp,
    attackers: chosen,
    field = fieldOf(type),
    wounds,
    begins,
    matched,
    fought = sampleEnding,
    panelIDs,
  } = kind;
  prepareLineup(player, type);
  const army = chosen?.(player, target) ?? armyOf(player, type);
  if (camp && army.some(({ heros }) => heros.some(({ id = 0 }) => personOf(id)?.camp !== camp))) {
    player.refuse(kind.about?.(player, target).combatDesc ?? '阵容不正确');
    return;
  }
  const fights: Fight[] = [];
  for (const [team, fresh] of army.entries()) {
    const defenders = opponentOf(player, type, target, team);
    if (!defenders) return;
    const attackers = wounds?.on(player, fresh) ?? fresh;
    if (!attackers.heros.some(isFit)) {
      player.refuse('请先上阵武将');
      return;
    }
    const seed = player.seed();
    const mapId = typeof field === 'number' ? field : field(player, target);
    fights.push(fight({ attackers, defenders, seed, type, mapId }));
  }
  if (begins && !begins(player, target)) return;
  for (const one of fights) wounds?.keep(player, one);
  if (matched) {
    playMatch(
      player,
      fights.map(({ order }) => order),
      { panelIDs },
    );
    matched(player, { isWon: isWonBy(fights), fights, opponent: fights[0].order.defenders }, target);
  } else play(player, fights[0], fought(player, fights[0], target), isQuick);
  deed(player, Deed.FIGHT, 1, type);
}

const OPENS = 1;
const REFILLS = 0;

function sendLineup(player: Player, type: number, target: string, op: number) {
  const about = kinds.get(type)?.about?.(player, target);
  player.send.GC_COMBAT_POS_QUERY({
    lineup: { op, combatType: type, teamType: type, isAttack: 1, ...lineupOf(player, type), ...about },
  });
}

/** The player has said who fights, or only whether he wants to see it. */
export function lineupSaved(player: Player, type: number, isChosen: boolean) {
  const { tellsSaved, saved } = kinds.get(type) ?? {};
  if (tellsSaved) sendLineup(player, type, '', REFILLS);
  if (isChosen) saved?.(player);
}

/** Everything that the player sees before a battle. */
export function showLineup(player: Player, type: number, target: string) {
  const lent = lentTo(player, type);
  prepareLineup(player, type);
  // Whoever only says who defends meets nobody.
  const isDefence = kinds.get(type)?.about?.(player, target).isAttack === 0;
  const teams = isDefence ? [] : (lineupOf(player, type).list ?? []);
  const defenders = teams.flatMap((_, team) => opponentOf(player, type, target, team) ?? []);
  // Why there is nobody to fight was said, and nobody need choose a team for it.
  if (teams.length && !defenders.length) return;
  // The client chooses from those whom it knows when the line-up comes.
  if (lent) player.send.GC_COMBAT_POS_HELP_LIST({ combatType: type, heros: lent, isFirst: 1 });
  sendLineup(player, type, target, OPENS);
  if (!defenders.length) return;
  player.send.GC_COMBAT_POS_DEFEND_QUERY({
    lineups: defenders.map(({ heros, role, beast }) => ({
      heros: heros.map(({ id = 0, index, body = String(id) }) => ({
        pos: index,
        body,
        camp: Math.floor(id / 100_000),
      })),
      zhandouli: role?.zhandouli,
      moshouBody: beast,
    })),
  });
}
