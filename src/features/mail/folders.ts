import type { MailInfo } from '../../net/records';

/** Where a mail lies, by its `type`. */
export const Folder = { SYSTEM: 1, USER: 2 } as const;

const isRead = ({ read }: MailInfo) => Number(read === 1);
/** There is something in it that nobody has taken yet. */
export const isFull = ({ type, flag, get }: MailInfo) => type === Folder.SYSTEM && flag === 1 && get !== 1;

/** What is new first, then what still holds something, and the latest before older ones. */
export const byNews = (a: MailInfo, b: MailInfo) =>
  isRead(a) - isRead(b) || Number(isFull(b)) - Number(isFull(a)) || b.sendTime - a.sendTime || a.head - b.head;
