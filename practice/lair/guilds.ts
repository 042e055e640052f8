// Whose guild somebody digs for, and how much that has mined by now.
import type { Player } from '../frame/Player';
import { guildOf, guildsAtWar, type OtherGuild, playersIn } from '../guild/guild';
import { lair } from './season';

/** What everybody else mines for his guild in a whole season, and how far guilds are apart. */
const PACE = 5600;
const STEP = 70;

/** What the player has mined himself. */
export const mined = lair.state('lairMined', () => ({ coins: 0, taken: [] as number[], hasHeldPalace: false }));

/** The player himself, and everybody in his guild. */
export const isMate = (player: Player, uuid: string) =>
  uuid === player.account || guildOf(player).members.some((member) => member.uuid === uuid);

export interface Place {
  rank: number;
  guild: OtherGuild;
  jifen: number;
}

/** By all who really play in the player's guild. */
const minedTogether = (player: Player) =>
  playersIn(player).reduce((sum, one) => sum + (lair.isSame(player, one) ? mined(one).coins : 0), 0);

/** All sixteen, the richest first. */
export function boardOf(player: Player): Place[] {
  const { phase, left, lasts } = lair(player);
  // While the accounts are made, nobody digs.
  const share = phase === 'digs' ? 1 - left / lasts : 1;
  const guilds = guildsAtWar(player);
  const own = minedTogether(player);
  return guilds
    .map((guild, i) => ({
      guild,
      jifen:
        Math.floor(PACE * Math.max(0, share)) +
        STEP * ((i * 7 + 6) % guilds.length) +
        (guild.uuid === guildOf(player).uuid ? own : 0),
    }))
    .sort((a, b) => b.jifen - a.jifen)
    .map((one, i) => ({ rank: i + 1, ...one }));
}
export const ownPlace = (player: Player) =>
  boardOf(player).find(({ guild }) => guild.uuid === guildOf(player).uuid && guild.uuid);
