// What players do is counted once, for all tasks, targets and events that ask for it.
import type { Player } from './Player';
import { state } from './state';

/** What counts. Some deeds are of a kind, which goes by a number. */
export const Deed = {
  /** Once a day. */
  LOGIN: 1,
  /** Of a `Combat`. */
  FIGHT: 2,
  /** Of an item. */
  SPENDING: 3,
  /** Money, in the currency of the shop. */
  PAYMENT: 4,
  DRAW: 5,
  /** Of the campaign. */
  SWEEP: 6,
  /** A hero has reached another level ... */
  HERO_LEVEL: 7,
  /** ... or has one star more. */
  HERO_STAR: 8,
  /** A heart for a friend. */
  GIFT: 9,
  CHAT: 10,
  SHARING: 11,
  GUILD_SIGN_IN: 12,
  GUILD_DONATION: 13,
  /** Of the guild's workshop. */
  GUILD_ORDER: 14,
  GUILD_TASK: 15,
  /** A team has stood in a war of the guild. */
  GUILD_WAR: 16,
  /** At a counter where something earned is changed; of a `Shop`. */
  EXCHANGE: 17,
  /** Of the wheel at the divine forge. */
  SPIN: 18,
  /** Fireworks that were let off. */
  FIREWORKS: 19,
  /** Idle income of the campaign: each time as much as a sweep brings. */
  IDLE_INCOME: 20,
} as const;
export type Deed = (typeof Deed)[keyof typeof Deed];

/** How often everything was done, by deed and by kind of deed. */
export type Tally = Record<string, number>;
export const tallyOf = state('deeds', (): Tally => ({}));
const keyOf = (what: Deed, kind?: number) => (kind === undefined ? `${what}` : `${what}/${kind}`);

/**
 * How often a player has done something, ever or since `before`. For today, this week or this season ask these:
 * `day.deeds(player, Deed.DRAW)`
 */
export function deeds(player: Player, what: Deed, kind?: number, before: Tally = {}) {
  const key = keyOf(what, kind);
  return (tallyOf(player)[key] ?? 0) - (before[key] ?? 0);
}

const hearing: ((player: Player) => void)[] = [];
/** Runs whenever something was done: who has reached something new is told. */
export const whenDone = (hear: (player: Player) => void) => {
  hearing.push(hear);
};

/** Counts what a player does: `deed(player, Deed.DRAW, 10)`, `deed(player, Deed.FIGHT, 1, Combat.LEAGUE)` */
export function deed(player: Player, what: Deed, count = 1, kind?: number) {
  const tally = tallyOf(player);
  for (const key of new Set([keyOf(what), keyOf(what, kind)])) tally[key] = (tally[key] ?? 0) + count;
  for (const hear of hearing) hear(player);
}
