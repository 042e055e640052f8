import { Lang } from '../../../base/Lang';
import { Channel } from '../../../data/Channel';
import type { ChatMsgInfo } from '../../../net/records';

const { WORLD, NOTICE, SYSTEM, GUILD, RECRUITING } = Channel;
const names: Readonly<Record<number, string>> = {
  [WORLD]: '世界',
  [NOTICE]: '公告',
  [SYSTEM]: '系统',
  [GUILD]: '公会',
  [RECRUITING]: '招募',
};

/** Whoever has a guild does not look for one. */
export const countsAsUnread = (channel: number, hasGuild: boolean) =>
  channel === WORLD || channel === GUILD || (channel === RECRUITING && !hasGuild);

export function chatLine({ msg_type, roleBase }: ChatMsgInfo, content: string) {
  const channel = Lang.getLang(names[msg_type] ?? names[SYSTEM]);
  return `[${channel}] ${roleBase.name ? `${roleBase.name}: ` : ''}${content}`;
}
