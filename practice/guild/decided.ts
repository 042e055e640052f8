// What the members of a guild decide together.
import type { Player } from '../frame/Player';
import type { seasons } from '../frame/seasons';
import { guildOf, ownPost, playersIn } from './guild';

/**
 * It holds for a season, and for all who play in the guild:
 *
 *     const roads = decided('territoryRoads', relic, (player) => [[], [], []]);
 *     roads.decide(player, [...roads(player), []]);
 */
export function decided<T>(family: string, season: ReturnType<typeof seasons>, begin: (player: Player) => T) {
  const inTime = (player: Player) => playersIn(player).filter((one) => season.isSame(player, one));
  let isAsking = false;
  /** As those have it who were here before, officers first. */
  function start(player: Player): { guild: string; now: T } {
    const { uuid: guild } = guildOf(player);
    const [mate] = inTime(player)
      .filter((one) => one !== player)
      .sort((a, b) => ownPost(a) - ownPost(b));
    if (!mate || isAsking) return { guild, now: begin(player) };
    isAsking = true;
    try {
      return { guild, now: structuredClone(current(mate).now) };
    } finally {
      isAsking = false;
    }
  }
  const kept = season.state(family, start);
  function current(player: Player) {
    season(player); // Whatever begins with it is there.
    const mine = kept(player);
    return mine.guild === guildOf(player).uuid ? mine : Object.assign(mine, start(player));
  }
  return Object.assign((player: Player) => current(player).now, {
    decide(player: Player, now: T) {
      current(player).now = now;
      for (const one of inTime(player)) if (one !== player) current(one).now = structuredClone(now);
    },
  });
}
