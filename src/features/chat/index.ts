/*
 * Ties the chat to the client: one panel opens on the world or the guild channel, a disconnect
 * empties ChatData, and marquee messages and loud announcements go to MarqueeManager as finished
 * text.
 */
import { disconnected, gameLoaded } from '../../base/moments';
import { Channel } from '../../data/Channel';
import { getRealContent } from '../../gamekit/chatText';
import { ReceiveOrder } from '../../net/receive';
import { MarqueeManager } from '../../uikit/MarqueeManager';
import { Panel, panel, receive } from '../../uikit/panel';
import { ChatData } from './ChatData';
import { ChatPanel } from './ChatPanel';
import { KeyboardShortcuts } from './KeyboardShortcuts';

/** Kinds of announcements that everybody shall see. */
const LOUD = [2, 4];

panel(ChatPanel, {
  [Panel.CHAT]: (chat) => chat.show(Channel.WORLD),
  [Panel.GUILD_CHAT]: (chat) => chat.show(Channel.GUILD),
});

disconnected.add(() => ChatData.clear());
gameLoaded.add(() => KeyboardShortcuts.init());

receive(ChatData, ReceiveOrder.STORES);
receive({
  GC_CHAT({ message }) {
    if (message.msg_type === Channel.MARQUEE) MarqueeManager.show(getRealContent(message));
  },
  GC_CHAT_PAOMA({ notice }) {
    // The filter is on the notice's own msg_type; kinds outside LOUD get no marquee from this
    // handler.
    if (LOUD.includes(notice.msg_type)) MarqueeManager.show(getRealContent(notice));
  },
});
