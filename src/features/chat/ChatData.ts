import { Channel } from '../../data/Channel';
import { isSilenced } from '../../data/chatFilter';
import { store } from '../../engine/store';
import { every } from '../../engine/timers';
import type { ReceivedFields } from '../../net/generated/received';
import type { ChatMsgInfo, ChatPaomaInfo } from '../../net/records';

/** More than that nobody reads again. */
const MOST = 30;
const BETWEEN_TIPS = 300_000;

export type ChatEntry = ChatMsgInfo | ChatPaomaInfo;

/** All that was said since the connection began, by channels. */
export const ChatData = store(
  class ChatData {
    private world: ChatEntry[] = [];
    private system: ChatEntry[] = [];
    private guild: ChatEntry[] = [];
    private recruiting: ChatEntry[] = [];
    /** Hints for players, told one after another. */
    private tips: readonly ChatPaomaInfo[] = [];
    private nextTip = 0;

    /** The oldest first. */
    getContents(channel: number): readonly ChatEntry[] {
      return this.listOf(channel) ?? [];
    }

    private listOf(channel: number) {
      if (channel === Channel.WORLD || channel === Channel.NOTICE) return this.world;
      if (channel === Channel.SYSTEM) return this.system;
      if (channel === Channel.GUILD) return this.guild;
      return channel === Channel.RECRUITING ? this.recruiting : undefined;
    }

    GC_CHAT({ message }: ReceivedFields['GC_CHAT']) {
      const list = this.listOf(message.msg_type);
      if (list && !isSilenced(message.msg_type)) this.add(list, message);
    }

    private add(list: ChatEntry[], entry: ChatEntry) {
      if (list.length > MOST) list.shift();
      list.push(entry);
    }

    /** What the guild has talked about before. */
    GC_CHAT_LIST({ messages }: ReceivedFields['GC_CHAT_LIST']) {
      this.guild = [];
      for (const message of messages) this.listOf(message.msg_type)?.push(message);
    }

    GC_CHAT_PAOMA({ notice }: ReceivedFields['GC_CHAT_PAOMA']) {
      this.add(this.system, notice);
    }

    GC_CHAT_TIPS({ tips }: ReceivedFields['GC_CHAT_TIPS']) {
      this.tips = tips;
      every(this, 'tips', BETWEEN_TIPS, () => this.onTimer());
    }

    onTimer() {
      const tip = this.tips[this.nextTip] ?? this.tips[0];
      if (!tip) return;
      this.add(this.system, tip);
      this.nextTip = (this.tips.indexOf(tip) + 1) % this.tips.length;
    }

    clear() {
      this.world = [];
      this.system = [];
      this.guild = [];
      this.recruiting = [];
    }
  },
);
