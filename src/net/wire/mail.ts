// Mail.
import { int8, int32, list, received, record, sent, text, written } from './schema';

/**
 * Works on one folder, numbered as in CG_MAIL_QUERY, so clearing both takes two requests.
 * CG_MAIL_ALL_GET has no such field.
 */
export const CG_MAIL_ALL_DEL = sent(334, { folder: int8 });
export const GC_MAIL_ALL_DEL = received(896, { unused: text });
export const CG_MAIL_ALL_GET = sent(335);

export const CG_MAIL_DEL = sent(336, { uuid: text });
export const GC_MAIL_DEL = received(897, { uuid: text });

export const CG_MAIL_GET = sent(337, { uuid: text });
export const GC_MAIL_GET = received(898, { uuid: text });

/**
 * The entry in the list has neither title, content nor items, just `flag` for the attachments.
 * Those come with GC_MAIL_READ, once the mail is opened by its `uuid`.
 */
export const MailInfo = record({
  uuid: text,
  type: int8, // 1 system, 2 player
  senderName: written,
  identity: text,
  sendTime: int32, // timestamp
  read: int8,
  get: int8,
  head: int32,
  flag: int8, // has attachments
  fbTime: int32, // timestamp
  fbContent: written,
  fbHead: int32,
  fbLv: int32,
});
export const CG_MAIL_QUERY = sent(338, { folder: int8 }); // 1 system, 2 players
/** Comes in several pieces; `isEnd` marks the last. */
export const GC_MAIL_QUERY = received(899, { isEnd: int8, mails: list('MailInfo'), dots: int8 });

export const CG_MAIL_READ = sent(339, { uuid: text });
export const GC_MAIL_READ = received(900, {
  uuid: text,
  title: written,
  content: written,
  items: list('ItemInfo'),
  senderName: written,
  fbTime: int32, // timestamp
  fbContent: written,
  fbHead: int32,
  fbLv: int32,
});

/**
 * Addressed by `identity`, which `MailInfo` also holds. Its `uuid` names the mail itself and would
 * be wrong here.
 */
export const CG_MAIL_SEND = sent(340, { identity: text, content: written });
export const GC_MAIL_SEND = received(901);
