import { disconnected, gameLoaded } from '../../base/moments';
import { Channel } from '../../data/Channel';
import { ReceiveOrder } from '../../net/receive';
import { getRealContent } from '../../uikit/chatText';
import { MarqueeManager } from '../../uikit/MarqueeManager';
import { opens, Panel, panels, receive, receiver } from '../../uikit/panel';
import { ChatData } from './ChatData';
import { ChatPanel } from './ChatPanel';
import { KeyboardShortcuts } from './KeyboardShortcuts';

/** Kinds of announcements that everybody shall see. */
const LOUD = [2, 4];

panels({ [Panel.CHAT]: () => ChatPanel.instance, [Panel.GUILD_CHAT]: () => ChatPanel.instance });
opens({
  [Panel.CHAT]: () => ChatPanel.instance.show(Channel.WORLD),
  [Panel.GUILD_CHAT]: () => ChatPanel.instance.show(Channel.GUILD),
});

disconnected.add(() => ChatData.clear());
gameLoaded.add(() => KeyboardShortcuts.init());

receive(
  {
    GC_CHAT: ({ message }) => ChatData.GC_CHAT(message),
    GC_CHAT_LIST: ({ messages }) => ChatData.GC_CHAT_LIST(messages),
    GC_CHAT_PAOMA: ({ notice }) => ChatData.GC_CHAT_PAOMA(notice),
    GC_CHAT_TIPS: ({ tips }) => ChatData.GC_CHAT_TIPS(tips),
  },
  ReceiveOrder.STORES,
);

receive({
  ...receiver(() => ChatPanel.instance, 'GC_CHAT_LIST'),
  GC_CHAT({ message }) {
    if (message.msg_type === Channel.MARQUEE) MarqueeManager.show(getRealContent(message));
    else ChatPanel.instance.GC_CHAT(message);
  },
  GC_CHAT_PAOMA({ notice }) {
    if (LOUD.includes(notice.msg_type)) MarqueeManager.show(getRealContent(notice));
    ChatPanel.instance.GC_CHAT_PAOMA();
  },
});
