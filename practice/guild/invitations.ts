// Lines in the chat of a guild that lead its members to one of its wars.
import { type Player, playersHere, seconds } from '../kit';
import { baseOf } from '../role';
import { guildOf } from './guild';

const GUILD_CHANNEL = 4;
export const Invitation = { BATTLE: 5, TERRITORY_WAR: 6 } as const;

export function invite(player: Player, isJson: number, desc: string) {
  const message = {
    msg_type: GUILD_CHANNEL,
    msg: JSON.stringify({ desc }),
    isJson,
    roleBase: baseOf(player),
    sendTime: seconds(),
  };
  for (const other of playersHere()) {
    if (guildOf(other).uuid === guildOf(player).uuid) other.send.GC_CHAT({ message });
  }
}
