import type { ChatMsgInfo } from '../net/records';
import { Channel } from './Channel';
import { RoleData } from './RoleData';
import { SystemSettings } from './SystemSettings';

/** The player has switched the channel off. */
export function isSilenced(channel: number) {
  if (channel === Channel.WORLD) return SystemSettings.isBanWorldMsg;
  if (channel === Channel.GUILD) return SystemSettings.isBanUnionMsg;
  return channel === Channel.RECRUITING && SystemSettings.isBanRecruitMsg;
}

/** The player does not want to hear of them. */
export const isBanned = (uuid: string) => RoleData.banList.some((one) => one.uuid === uuid);

/** The player wants to read it. */
export const isWanted = ({ msg_type, roleBase }: ChatMsgInfo) => !isSilenced(msg_type) && !isBanned(roleBase.uuid);
