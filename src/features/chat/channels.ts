import { SystemSettings } from '../profile/SystemSettings';

/** Where a message belongs, by its `msg_type`. */
export const Channel = { WORLD: 1, NOTICE: 2, SYSTEM: 3, GUILD: 4, RECRUITING: 5, MARQUEE: 6 } as const;

/** The player has switched it off. */
export function isSilenced(channel: number) {
  if (channel === Channel.WORLD) return SystemSettings.isBanWorldMsg;
  if (channel === Channel.GUILD) return SystemSettings.isBanUnionMsg;
  return channel === Channel.RECRUITING && SystemSettings.isBanRecruitMsg;
}
