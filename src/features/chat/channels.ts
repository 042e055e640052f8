import { Channel } from '../../data/Channel';
import { SystemSettings } from '../../data/SystemSettings';

/** The player has switched it off. */
export function isSilenced(channel: number) {
  if (channel === Channel.WORLD) return SystemSettings.isBanWorldMsg;
  if (channel === Channel.GUILD) return SystemSettings.isBanUnionMsg;
  return channel === Channel.RECRUITING && SystemSettings.isBanRecruitMsg;
}
