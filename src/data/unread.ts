import { disconnected } from '../base/moments';
import { store } from '../engine/store';
import { ReceiveOrder, receive } from '../net/receive';
import type { ChatMsgInfo } from '../net/records';

/** What others have said since the player last looked. */
export const unread = store(
  class {
    chat = 0;
    /** When the latest line was said, and the latest one before the connection was lost: on the server's clock. */
    latest = 0;
    lostAfter = Number.NEGATIVE_INFINITY;

    /** A new connection begins with lines that were there before. */
    isOld({ sendTime }: ChatMsgInfo) {
      return sendTime <= this.lostAfter;
    }
  },
);
/** From more than so many lines on nobody counts them. */
export const MANY = 20;

receive(
  {
    GC_CHAT({ message: { sendTime } }) {
      unread.latest = Math.max(unread.latest, sendTime);
    },
  },
  ReceiveOrder.STORES,
);
disconnected.add(() => {
  unread.lostAfter = unread.latest;
});
