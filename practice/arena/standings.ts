// How the players of a contest stand: points are won and lost, and the fights that did it are remembered.
import type { Panel } from '../../src/data/Panel';
import { type Fight, isWonBy } from '../fight';
import { keepFights } from '../fight/archive';
import { type Player, type seasons, seconds, state } from '../kit';
import { type Place, ranked } from '../rankings/places';

/** A few are weaker than a beginner. */
const USUAL = { start: 1000, best: 2100, least: 900 };
const MOST_RECORDS = 20;
/** Whenever the player has fought so often, somebody comes for him. */
const PATIENCE = 3;
const NEAR = 8;
const DRIFT = 6;

export interface Entry {
  /** Under which its fights are kept. */
  id: number;
  uuid: string;
  isWon: boolean;
  change: number;
  time: number;
}

interface Rules {
  /** When it ends, everybody begins anew. */
  season: Pick<ReturnType<typeof seasons>, 'state'>;
  /** Who takes part besides the player, the strongest first: players by their uuids, or teams by their numbers. */
  others: readonly string[];
  /** Where those go back to who have watched a fight of the records. */
  back: readonly Panel[];
  /** Somebody attacks the player's defence. Without it, nobody does. */
  raid?(player: Player, uuid: string): readonly Fight[];
  /** How many points the player begins with, and how many the best and the weakest of the others have. */
  points?: { start: number; best: number; least: number };
  /** What a fight changes, where the contest has a rule of its own. `lead` is how far the other one is ahead. */
  worth?(player: Player, isWon: boolean, lead: number): number;
}

const between = (least: number, most: number, value: number) => Math.round(Math.min(most, Math.max(least, value)));

/** The less a victory was to be expected, the more it counts. */
const usualWorth: NonNullable<Rules['worth']> = (_player, isWon, lead) =>
  isWon ? between(12, 120, 30 + lead / 3) : -between(8, 40, 20 - lead / 8);

/** A contest. Each player has others of his own around him, who rise and fall with him. */
export function standings(name: string, { season, others, back, raid, points = USUAL, worth = usualWorth }: Rules) {
  const { start, best, least } = points;
  const pointsAt = (place: number) => best - Math.round(((best - least) * place) / others.length);
  const stateOf = season.state(name, () => ({
    jifen: start,
    /** The player has a place from the first fight on. */
    isRanked: false,
    fought: 0,
    points: Object.fromEntries(others.map((uuid, i) => [uuid, pointsAt(i)])),
    records: [] as Entry[],
  }));
  /** The best rank in all seasons, or 0. */
  const record = state(`${name}Record`, () => ({ rank: 0 }));

  /** Everybody by his points. */
  function board(player: Player) {
    const { jifen, isRanked, points } = stateOf(player);
    const all = others.map((uuid) => ({ uuid, value: points[uuid] }));
    return ranked(player, all, jifen, isRanked);
  }
  const rankOf = (player: Player) => board(player).own.rank;
  /** Players also rise when those before them lose. */
  function bestRankOf(player: Player) {
    const best = record(player);
    const rank = rankOf(player);
    if (rank && (!best.rank || rank < best.rank)) best.rank = rank;
    return best.rank;
  }

  /** Those from so many places above the player to so many below. */
  function around(player: Player, above: number, below: number): readonly Place[] {
    const { places, own } = board(player);
    const rivals = places.filter(({ uuid }) => uuid !== player.account);
    const place = rivals.filter(({ value }) => value > own.value).length;
    return rivals.slice(Math.max(0, place - above), Math.max(above + below, place + below));
  }

  /** So many of them, each from another part of the way down. */
  function offer(player: Player, above: number, below: number, count: number) {
    const near = around(player, above, below);
    const placeOf = (part: number) => Math.floor((part * near.length) / count);
    return Array.from({ length: Math.min(count, near.length) }, (_, i) => {
      const first = placeOf(i);
      return near[first + Math.floor(player.random() * (placeOf(i + 1) - first))];
    });
  }

  /** Points change hands. */
  function settle(player: Player, uuid: string, fights: readonly Fight[], isWon: boolean) {
    const mine = stateOf(player);
    const lead = mine.points[uuid] - mine.jifen;
    // Nobody loses what he does not have.
    const change = Math.max(-mine.jifen, worth(player, isWon, lead));
    const otherChange = -Math.min(change, mine.points[uuid]);
    mine.jifen += change;
    mine.points[uuid] += otherChange;
    mine.isRanked = true;
    bestRankOf(player);
    const orders = fights.map(({ order }) => order);
    const entry = { id: keepFights(player, name, orders, ...back), uuid, isWon, change, time: seconds() };
    mine.records = [entry, ...mine.records].slice(0, MOST_RECORDS);
    return { own: mine.jifen, other: mine.points[uuid], change, otherChange };
  }

  /** Somebody who stands near the player attacks him. */
  function attack(player: Player) {
    if (!raid) return;
    const [{ uuid }] = offer(player, NEAR, NEAR, 1);
    const fights = raid(player, uuid);
    settle(player, uuid, fights, !isWonBy(fights));
  }

  /** Others fight, too. */
  function drift(player: Player) {
    const { points } = stateOf(player);
    for (let fights = 0; fights < DRIFT; fights++) {
      const winner = Math.floor(player.random() * (others.length - 1));
      const loser = winner + (player.random() < 0.5 && winner ? -1 : 1);
      const change = Math.min(points[others[loser]], Math.round(5 + 15 * player.random()));
      points[others[winner]] += change;
      points[others[loser]] -= change;
    }
  }

  return {
    stateOf,
    /** Whoever takes part without having fought begins like everybody else; he can leave again. */
    enter: (player: Player) => Object.assign(stateOf(player), { isRanked: true, jifen: start, records: [] }),
    leave: (player: Player) => Object.assign(stateOf(player), { isRanked: false }),
    board,
    rankOf,
    bestRankOf,
    offer,
    attack,
    /** The player has fought somebody: who has how many points now, and by how much that has changed? */
    fought(player: Player, uuid: string, fights: readonly Fight[]) {
      const result = settle(player, uuid, fights, isWonBy(fights));
      drift(player);
      if (++stateOf(player).fought % PATIENCE === 0) attack(player);
      return result;
    },
  };
}
