import { Lang } from '../../boot/base/lang';
import type { ChatMsgInfo } from '../../net/records';

const WORLD = 1;
const GUILD = 4;
const RECRUITING = 5;
const channels: Readonly<Record<number, string>> = { 1: '世界', 2: '公告', 3: '系统', 4: '公会', 5: '招募' };

/** From more than so many unread lines on nobody counts them. */
export const MANY = 20;

/** Whoever has a guild does not look for one. */
export const countsAsUnread = (channel: number, hasGuild: boolean) =>
  channel === WORLD || channel === GUILD || (channel === RECRUITING && !hasGuild);

export function chatLine({ msg_type, roleBase }: ChatMsgInfo, content: string) {
  const channel = Lang.getLang(channels[msg_type] ?? '系统');
  return `[${channel}] ${roleBase.name ? `${roleBase.name}: ` : ''}${content}`;
}
