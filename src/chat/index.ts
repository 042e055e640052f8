import { receive } from '../net/receive';
import { MarqueeManager } from '../uikit/marquee';
import { getRealContent } from './chatText';

const MARQUEE = 6;
/** Kinds of announcements that everybody shall see. */
const LOUD = [2, 4];

receive({
  GC_CHAT(message) {
    if (message.msg_type === MARQUEE) MarqueeManager.show(getRealContent(message));
  },
  GC_CHAT_PAOMA(message) {
    if (LOUD.includes(message.msg_type)) MarqueeManager.show(getRealContent(message));
  },
});
