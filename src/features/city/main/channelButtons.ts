import { PlatformManager } from '../../../boot/PlatformManager';

/** Ways to what only some hosts and channels offer. */
export type ChannelButton = 'btnH5Download' | 'btnH5Get' | 'btnTuiJian';

/** Which of them are there for a player who has the client for computers, or not, and has taken the gift for it. */
export const channelButtons = (hasClient: boolean, isGiftTaken: boolean): Record<ChannelButton, boolean> => ({
  btnH5Download: PlatformManager.isZUHF() && !hasClient,
  btnH5Get: PlatformManager.isZUHF() && hasClient && !isGiftTaken,
  btnTuiJian: PlatformManager.isDYGame() || PlatformManager.isBiliGame(),
});
