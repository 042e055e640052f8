// Events in which everybody is measured against everybody else: who stands where, and what that brings in the end.
import { deeds, type Tally, tallyOf } from '../../frame/deeds';
import { type Deed, day, eachDay, type Player, seconds, state } from '../../kit';
import type { prizes } from '../../mail/prizes';

interface Rules {
  /** It begins anew after so many of them, when a day begins. */
  days: number;
  /** Who takes part besides the player. */
  others: readonly string[];
  /** What the best and the weakest of them have; those in between fit their places. */
  best: number;
  least: number;
  /** They begin with little, and have all of that only at the end. */
  rises?: boolean;
  /** What the player has: what he has done since it began, or what he is. */
  own(player: Player, since: (what: Deed, kind?: number) => number): number;
  rewards: ReturnType<typeof prizes>;
  /** What a place wants at least, by the rewards' tiers: it stays free until somebody has that. */
  needs?: readonly number[];
  /** Whether it has run in a round, counted from 0. Without it, it always does. */
  runs?(round: number): boolean;
  title: string;
  /** With a place for the rank. */
  text: string;
}

export interface Runner {
  rank: number;
  /** Nobody, as long as the place is free. */
  uuid?: string;
  value: number;
  need: number;
}

/** So much of what others have comes and goes, and so often. Between two fights nobody moves but the player. */
const SWAY = 0.03;
const HALF_HOUR = 1800;
/** Few are far ahead. */
const LEAD = 6;
const DAY = 86_400;
/** Of those who rise, at the start. */
const FIRST_SHARE = 0.1;

/** `race('strength', { ... })`: who stands where at the moment is `board(player)`. */
export function race(
  name: string,
  { days, others, best, least, rises, own, rewards, needs = [], runs = () => true, title, text }: Rules,
) {
  const begun = state(`race ${name}`, (player): { round: number; before: Tally; since: number } => ({
    round: Math.floor(day(player).passed / days),
    before: { ...tallyOf(player) },
    since: seconds(),
  }));
  const places = rewards.tiers.at(-1)!.maxRank;
  const needOf = (rank: number) => needs[rewards.tiers.findIndex(({ maxRank }) => rank <= maxRank)] ?? 0;
  const ownOf = (player: Player) => own(player, (what, kind) => deeds(player, what, kind, begun(player).before));

  /** Each round has other winners. */
  function runnerAt(place: number, round: number, passed: number) {
    const from = (place + 37 * round) % others.length;
    const share = (1 - place / others.length) ** LEAD;
    const sway = 1 + SWAY * Math.sin(Math.floor(seconds() / HALF_HOUR) + 2.4 * place);
    const all = (least + (best - least) * share) * sway;
    return { uuid: others[from], value: Math.round(rises ? all * Math.min(1, FIRST_SHARE + passed) : all) };
  }

  /** Everybody who has a place, with the free ones between them. */
  function board(player: Player): readonly Runner[] {
    const { round, since } = begun(player);
    const passed = (seconds() - since) / (days * DAY);
    const value = ownOf(player);
    const mine = value > 0 ? [{ uuid: player.account, value }] : [];
    const all = [...mine, ...others.map((_, place) => runnerAt(place, round, passed))].sort(
      (a, b) => b.value - a.value,
    );
    const ranked: Runner[] = [];
    for (const one of all) {
      while (ranked.length < places && needOf(ranked.length + 1) > one.value) {
        const rank = ranked.length + 1;
        ranked.push({ rank, value: 0, need: needOf(rank) });
      }
      const rank = ranked.length + 1;
      if (rank <= places) ranked.push({ rank, ...one, need: needOf(rank) });
    }
    return ranked;
  }
  const ownIn = (player: Player, all = board(player)): Runner =>
    all.find(({ uuid }) => uuid === player.account) ?? { rank: 0, uuid: player.account, value: ownOf(player), need: 0 };

  /** Its places are paid, and all begin anew. */
  function end(player: Player, round = begun(player).round) {
    const mine = begun(player);
    if (runs(mine.round)) rewards.send(player, ownIn(player).rank, title, text);
    Object.assign(mine, { round, before: { ...tallyOf(player) }, since: seconds() });
  }
  eachDay((player) => {
    const round = Math.floor(day(player).passed / days);
    if (round !== begun(player).round) end(player, round);
  });
  return { board, ownIn, end, tiers: rewards.tiers.map((tier, i) => ({ ...tier, need: needs[i] ?? 0 })) };
}
