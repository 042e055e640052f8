// Mail.
import { int8, int32, list, received, record, sent, text } from './schema';

export const CG_MAIL_ALL_DEL = sent(334, { value: int8 });
export const GC_MAIL_ALL_DEL = received(896, 'MailHandler', { text: text });
export const CG_MAIL_ALL_GET = sent(335);

export const CG_MAIL_DEL = sent(336, { text: text });
export const GC_MAIL_DEL = received(897, 'MailHandler', { text: text });

export const CG_MAIL_GET = sent(337, { text: text });
export const GC_MAIL_GET = received(898, 'MailHandler', { text: text });

export const CG_MAIL_QUERY = sent(338, { value: int8 });

export const MailInfo = record({
  uuid: text,
  type: int8,
  senderName: text,
  identity: text,
  sendTime: int32,
  read: int8,
  get: int8,
  head: int32,
  flag: int8,
  fbTime: int32,
  fbContent: text,
  fbHead: int32,
  fbLv: int32,
});
export const GC_MAIL_QUERY = received(899, 'MailHandler', { value: int8, mails: list('MailInfo'), value2: int8 });

export const CG_MAIL_READ = sent(339, { text: text });
export const GC_MAIL_READ = received(900, 'MailHandler', {
  text: text,
  text2: text,
  text3: text,
  items: list('ItemInfo'),
  text4: text,
  value: int32,
  text5: text,
  value2: int32,
  value3: int32,
});

export const CG_MAIL_SEND = sent(340, { text: text, text2: text });
export const GC_MAIL_SEND = received(901, 'MailHandler');
