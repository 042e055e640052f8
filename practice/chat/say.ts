// Who hears what players say: everybody who is here, or their guild, which reads it also later.
import type { ChatMsgInfo } from '../../src/net/records';
import { everyPlayer } from '../frame/server';
import { guildOf } from '../guild/guild';
import { type Given, type Player, playersHere, seconds, state } from '../kit';
import { baseOf } from '../role';

export const Channel = { WORLD: 1, GM: 2, SYSTEM: 3, GUILD: 4, RECRUITING: 5 } as const;
type Line = Given<ChatMsgInfo>;

const KEPT = 20;
const talk = state('guildTalk', () => ({ guild: '', lines: [] as Line[] }));

/** What the player's guild has said lately. */
export function linesOfGuild(player: Player) {
  const { guild, lines } = talk(player);
  return guild === guildOf(player).uuid ? lines : [];
}

/** `isJson` says what a message leads to that is no plain text. */
export function say(player: Player, channel: number, msg: string, more: Pick<Line, 'isJson' | 'vipLv'> = {}) {
  const message: Line = { msg_type: channel, msg, roleBase: baseOf(player), sendTime: seconds(), ...more };
  const { uuid: guild } = guildOf(player);
  const mates = channel === Channel.GUILD ? everyPlayer().filter((other) => guildOf(other).uuid === guild) : [];
  for (const mate of mates) Object.assign(talk(mate), { guild, lines: [...linesOfGuild(mate), message].slice(-KEPT) });
  for (const other of channel === Channel.GUILD ? mates : playersHere()) other.send.GC_CHAT({ message });
}
