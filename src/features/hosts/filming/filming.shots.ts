/*
 * Captures the film button inside a faked host.
 */
import { Channel, HostChannelId, HostKind } from '../../../boot/platform/codes';
import { Global, set } from '../../../uikit/panel';
import { opened, shots } from '../../../uikit/shots';
import { GameMaskPanel } from './GameMaskPanel';

/**
 * This has to run before `showBtnVideo`, because the search for a recorder looks at the host and
 * at `startRecordVideo` right then, and without a recorder the panel stays closed.
 */
const inHost = () => {
  Object.assign(globalThis, { wolquatSdk: { startRecordVideo() {} } });
  set(Global, { GLOBAL_PF: HostKind.MINI_GAME, GAME_PLATFORM: Channel.ZU_XYX, CHANNEL_ID: HostChannelId.zu_dy });
};

shots({
  filming: () => {
    inHost();
    return opened(GameMaskPanel.instance, (panel) => panel.showBtnVideo(), 400);
  },
});
