// Events in which everybody is measured against everybody else: who stands where, and what that brings in the end.
import { DAY, HALF_HOUR, HOUR } from '../../../src/base/durations';
import type { Panel } from '../../../src/data/Panel';
import { deeds, type Tally, tallyOf } from '../../frame/deeds';
import { type Deed, now, type Player, type Rounds, seasons, seconds, state } from '../../kit';
import type { prizes } from '../../mail/prizes';
import { wasOn } from '../frame';

/** What others have is the same as everywhere else ... */
interface Known {
  reached(player: Player, uuid: string): number;
}
/** ... or only told here. */
interface Guessed {
  /** What the best and the weakest of them have; those in between fit their places. */
  best: number;
  least: number;
  /** They begin with little, and have all of that only at the end. */
  rises?: boolean;
}
type Rules = (Known | Guessed) & {
  /** With each of them it begins anew. */
  round: Rounds;
  /** Who takes part besides the player. */
  others: readonly string[];
  /** What the player has: what he has done since it began, what the round keeps of him, or what he is. */
  own(player: Player, since: (what: Deed, kind?: number) => number): number;
  rewards: ReturnType<typeof prizes>;
  /** What a place wants at least, by the rewards' tiers: it stays free until somebody has that. */
  needs?: readonly number[];
  /** Whether it runs in this round: it pays only then. */
  runs(player: Player): boolean;
  /** The letter comes so many hours after midnight. */
  paysAt?: number;
  title: string;
  /** With a place for the rank. */
  text: string;
};

export interface Runner {
  rank: number;
  /** Nobody, as long as the place is free. */
  uuid?: string;
  value: number;
  need: number;
}

/** So much of what others have comes and goes, and so often. Between two fights nobody moves but the player. */
const SWAY = 0.03;
/** Few are far ahead. */
const LEAD = 6;
/** Of those who rise, at the start. */
const FIRST_SHARE = 0.1;

/** For races that stand on pages: `runs: on(Panel.POINTS_RANKING)` */
export const on =
  (...pages: readonly Panel[]) =>
  (player: Player) =>
    pages.some((page) => wasOn(player, page));

/** `race('strength', { ... })`: who stands where at the moment is `board(player)`. */
export function race(name: string, rules: Rules) {
  const { round, others, own, rewards, needs = [], runs, paysAt = 0, title, text } = rules;
  const begun = round.state(`race ${name}`, (player): { before: Tally } => ({ before: { ...tallyOf(player) } }));
  const places = rewards.tiers.at(-1)!.maxRank;
  const needOf = (rank: number) => needs[rewards.tiers.findIndex(({ maxRank }) => rank <= maxRank)] ?? 0;
  const ownOf = (player: Player) => own(player, (what, kind) => deeds(player, what, kind, begun(player).before));

  /** Each round has other winners. `passed` is how much of it is over, up to 1. */
  function runnerAt({ best, least, rises }: Guessed, place: number, number: number, passed: number) {
    const from = (place + 37 * number) % others.length;
    const share = (1 - place / others.length) ** LEAD;
    const sway = 1 + SWAY * Math.sin(Math.floor(seconds() / HALF_HOUR) + 2.4 * place);
    const all = (least + (best - least) * share) * sway;
    return { uuid: others[from], value: Math.round(rises ? all * Math.min(1, FIRST_SHARE + passed) : all) };
  }

  function runners(player: Player, passed: number) {
    if ('reached' in rules) return others.map((uuid) => ({ uuid, value: rules.reached(player, uuid) }));
    const number = round(player).passed;
    return others.map((_, place) => runnerAt(rules, place, number, passed));
  }

  const passedOf = (player: Player) => 1 - round(player).left / (round.days * DAY);

  /** Everybody who has a place, with the free ones between them. */
  function board(player: Player, passed = passedOf(player)): readonly Runner[] {
    const value = ownOf(player);
    const mine = value > 0 ? [{ uuid: player.account, value }] : [];
    const all = [...mine, ...runners(player, passed)].sort((a, b) => b.value - a.value);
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

  /** Places that are not paid yet, with the moments at which they will be, in seconds. */
  const won = state(`race ${name} won`, () => ({ places: [] as { rank: number; at: number }[] }));
  function pay(player: Player) {
    const mine = won(player);
    const due = mine.places.filter(({ at }) => at <= seconds());
    mine.places = mine.places.filter((one) => !due.includes(one));
    for (const { rank } of due) rewards.send(player, rank, title, text);
  }
  function settle(player: Player, at: number) {
    if (runs(player)) won(player).places.push({ rank: ownIn(player, board(player, 1)).rank, at });
    pay(player);
  }
  round.ends((player) => settle(player, new Date(now()).setHours(paysAt, 0, 0, 0) / 1000));
  if (paysAt) {
    const about = `the day that ends when the race "${name}" pays`;
    seasons(`races.${name}`, { about, from: paysAt * HOUR, phases: [{ lasts: DAY, ends: pay }] });
  }

  /** Ends before its time. */
  function end(player: Player) {
    settle(player, seconds());
    begun(player).before = { ...tallyOf(player) };
  }
  return { board, ownIn, end, tiers: rewards.tiers.map((tier, i) => ({ ...tier, need: needs[i] ?? 0 })) };
}
