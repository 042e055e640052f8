import { device } from '../../engine/device';
import { keyboard } from '../../engine/keyboard';
import { Input } from '../../engine/text/Input';
import { afterFrames } from '../../engine/timers';
import { Panel, PanelManager, RoleData } from '../../uikit/panel';
import { ChatPanel } from './ChatPanel';

const isComputer = () => device.system === 'windows' || device.system === 'mac';

export const KeyboardShortcuts = {
  init() {
    keyboard.on('down', KeyboardShortcuts, (key) => {
      if (key === 'Enter') KeyboardShortcuts.onEnter();
    });
  },

  /** Sends what is written in the chat, or opens it. Other fields have their own use for the key. */
  onEnter() {
    const chat = ChatPanel.instance;
    if (chat.inStage()) {
      if (!Input.isWriting || chat.isWriting) chat.onSend();
    } else if (!Input.isWriting && isComputer() && RoleData.uuid) {
      afterFrames(KeyboardShortcuts, 'open', 1, () => PanelManager.open(Panel.CHAT));
    }
  },
};
