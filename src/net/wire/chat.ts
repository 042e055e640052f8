// Chat.
import { int8, int32, list, received, record, sent, text, written } from './schema';

export const ChatMsgInfo = record({
  msg_type: int8, // 1 world, 2 game master, 3 system, 4 guild, 5 recruiting, 6 scrolling notice
  vipLv: int8,
  msg: written, // JSON when `isJson` is not 0
  sendTime: int32, // timestamp
  isJson: int8, // 0 text, else the kind of JSON
  unionFrame: int32,
  label: int32,
  roleBase: 'RoleBaseInfo',
});
export const CG_CHAT = sent(93, { channel: int32, message: written });
export const GC_CHAT = received(651, { message: 'ChatMsgInfo' });

export const CG_CHAT_BAN = sent(94, {
  uuid: text,
  op: int32, // 1 ban, 0 lift the ban
});

export const ChatBanInfo = record({ uuid: text });
export const GC_CHAT_BAN_LIST = received(652, { players: list('ChatBanInfo') });

export const CG_CHAT_COMBAT_SHARE = sent(95, { channel: int32, videoType: int32, videoIndex: int32 });
export const CG_CHAT_COMPLAIN_PLAYER = sent(96, { uuid: text });
export const CG_CHAT_HERO_SHARE = sent(97, { channel: int32, heroIndex: int32 });
export const GC_CHAT_LIST = received(653, { messages: list('ChatMsgInfo') });

/** `kind` is always 1. */
export const CG_CHAT_MID_PLAYER_INFO = sent(1495, { kind: int32, uuid: text, serverIndex: int32 });

export const ChatPaomaInfo = record({
  msg_type: int8, // as in `ChatMsgInfo`
  msg: written, // JSON when `isJson` is not 0
  isJson: int8,
  name: written,
});
export const GC_CHAT_PAOMA = received(654, { notice: 'ChatPaomaInfo' });

export const CG_CHAT_PLAYER_INFO = sent(98, { uuid: text });
export const GC_CHAT_PLAYER_INFO = received(655, { player: 'PlayerDefenceInfo' });

export const CG_CHAT_REPORT = sent(99, { comment: written });
export const GC_CHAT_TIPS = received(656, { tips: list('ChatPaomaInfo') });
export const CG_CHAT_UNION_RECORD_QUEST = sent(100);
