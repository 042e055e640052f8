// The sixteen best guilds knock each other out, until one is left.
import { Panel } from '../../src/data/Panel';
import type { UnionWarFinalRecordInfo, UnionWarFinalSideInfo } from '../../src/net/records';
import { isWonBy } from '../fight';
import { keepFights } from '../fight/archive';
import type { Given, Player } from '../kit';
import { boardOf, entryOf, meet } from './league';
import { battle, keeperOf, Phase } from './season';
import { chosenOf, guildAt, OWN } from './teams';

const SIZE = 16;
/** Among others. */
const TEAMS = 5;
/** Nobody stands there. */
const NOBODY = -1;

interface Settled {
  /** Guilds by their places among those at war. */
  pair: readonly [number, number];
  winner: number;
  /** Under which its fights are kept; 0 when there were none. */
  id: number;
}
const kept = battle.state('guildFinal', () => ({ stages: {} as Record<number, Settled[]> }));

/** The best and the last of the sixteen meet first, and the two best only in the end. */
const order = [1, 16, 8, 9, 4, 13, 5, 12, 2, 15, 7, 10, 3, 14, 6, 11];
function drawn(player: Player) {
  const best = boardOf(player)
    .places.slice(0, SIZE)
    .map(({ guild }) => guild);
  return order.map((rank) => best[rank - 1] ?? NOBODY);
}

export function pairsOf(player: Player, stage: number): (readonly [number, number])[] {
  const guilds = stage === Phase.FINAL ? drawn(player) : settled(player, stage - 1).map(({ winner }) => winner);
  return Array.from({ length: guilds.length / 2 }, (_, i) => [guilds[2 * i], guilds[2 * i + 1]]);
}

/** Fought when somebody first wants to know. */
function settled(anybody: Player, stage: number): readonly Settled[] {
  const player = keeperOf(anybody);
  const { stages } = kept(player);
  stages[stage] ??= pairsOf(player, stage).map((pair): Settled => {
    const [left, right] = pair;
    if (left === NOBODY || right === NOBODY) return { pair, winner: Math.max(left, right), id: 0 };
    const count = pair.includes(OWN) ? chosenOf(player).length : TEAMS;
    const fights = meet(player, left, right, count);
    const orders = fights.map((one) => one.order);
    return {
      pair,
      winner: isWonBy(fights) ? left : right,
      id: keepFights(player, 'guildFinal', orders, Panel.GUILD_BATTLE),
    };
  });
  return stages[stage];
}

export const bannerAt = (player: Player, place: number) => {
  if (place === NOBODY) return { bannerID: 0 };
  const { name, server, flag } = guildAt(player, place);
  return { bannerID: flag, name, server };
};

/** Of a stage that still goes on, only the pairs are known; of a later one nothing. */
export function matchesOf(player: Player, stage: number): Given<UnionWarFinalRecordInfo>[] {
  const now = battle(player).phase ?? 0;
  const sideOf = (place: number, result = 0): Given<UnionWarFinalSideInfo> => {
    const { server, ...banner } = { server: '', ...bannerAt(player, place) };
    return { ...banner, srvName: server, result };
  };
  if (stage < Phase.FINAL || stage > Phase.LAST || stage > now) return [];
  if (stage === now)
    return pairsOf(player, stage).map(([left, right]) => ({ ourUnion: sideOf(left), enemyUnion: sideOf(right) }));
  return settled(player, stage).map(({ pair: [left, right], winner, id }) => ({
    ourUnion: sideOf(left, Number(winner === left)),
    enemyUnion: sideOf(right, Number(winner === right)),
    vestId: id ? String(id) : '',
  }));
}

/** The guilds of a match that was kept. */
export const matchKept = (player: Player, id: number) =>
  Object.values(kept(keeperOf(player)).stages)
    .flat()
    .find((match) => match.id === id);

/** 1 for the winner; those who fell earlier stand lower, and a guild that has not signed up nowhere. */
export function finalRank(player: Player) {
  if (!entryOf(player).isAsked) return 0;
  const stages = [1, 2, 3, 4].map((stage) => settled(player, stage));
  const wins = stages.filter((matches) => matches.some(({ winner }) => winner === OWN)).length;
  return wins === Phase.LAST ? 1 : 1 + SIZE / 2 ** (wins + 1);
}
