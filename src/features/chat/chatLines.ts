import type { ChatMsgInfo } from '../../net/records';
import { two } from '../../uikit/times';

/** 9:05 today, 2024/3/5 9:05 on other days. */
export function getTime(sendTime: number, now: number): string {
  const date = new Date(sendTime * 1000);
  const time = `${date.getHours()}:${two(date.getMinutes())}`;
  if (date.toDateString() === new Date(now).toDateString()) return time;
  return `${date.getFullYear()}/${date.getMonth() + 1}/${date.getDate()} ${time}`;
}

export interface ChatLine {
  message: ChatMsgInfo;
  /** Stands above the message; empty where the minute is that of the line before. */
  time: string;
}

export function linesOf(messages: readonly ChatMsgInfo[], now: number): ChatLine[] {
  let last = -1;
  return messages.map((message) => {
    const minute = new Date(message.sendTime * 1000).getMinutes();
    const time = minute === last ? '' : getTime(message.sendTime, now);
    last = minute;
    return { message, time };
  });
}
