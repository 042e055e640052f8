import { PlatformManager } from '../../../boot/PlatformManager';
import type { ChannelButton } from '../../../uikit/panels/mainButtons';

/** Which of them are there for a player who has the client for computers, or not, and has taken the gift for it. */
export const channelButtons = (hasClient: boolean, isGiftTaken: boolean): Record<ChannelButton, boolean> => ({
  btnH5Download: PlatformManager.isZUHF() && !hasClient,
  btnH5Get: PlatformManager.isZUHF() && hasClient && !isGiftTaken,
  btnTuiJian: PlatformManager.isDYGame() || PlatformManager.isBiliGame(),
});
