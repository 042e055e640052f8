// Lines in the chat of a guild that lead its members to one of its wars.
import { Channel, say } from '../chat/say';
import type { Player } from '../kit';

export const Invitation = { BATTLE: 5, TERRITORY_WAR: 6 } as const;

export const invite = (player: Player, isJson: number, desc: string) =>
  say(player, Channel.GUILD, JSON.stringify({ desc }), { isJson });
