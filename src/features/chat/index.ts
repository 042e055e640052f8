import { MarqueeManager } from '../../uikit/MarqueeManager';
import { receive } from '../../uikit/panel';
import { Channel } from './channels';
import { getRealContent } from './chatText';

/** Kinds of announcements that everybody shall see. */
const LOUD = [2, 4];

receive({
  GC_CHAT({ message }) {
    if (message.msg_type === Channel.MARQUEE) MarqueeManager.show(getRealContent(message));
  },
  GC_CHAT_PAOMA({ notice: message }) {
    if (LOUD.includes(message.msg_type)) MarqueeManager.show(getRealContent(message));
  },
});
