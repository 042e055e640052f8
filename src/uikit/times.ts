import { DAY, HOUR } from '../base/durations';
import { Lang } from '../base/Lang';

/** 7 as 07. */
export const two = (value: number) => String(value).padStart(2, '0');

/** A time that has run out is none. */
function split(duration: number) {
  const all = Math.max(0, Math.floor(duration));
  return {
    days: Math.floor(all / DAY),
    hours: Math.floor(all / HOUR) % 24,
    minutes: Math.floor(all / 60) % 60,
    seconds: all % 60,
  };
}

// Durations in seconds

/** 01:02:05, with as many hours as there are. */
export function toClockHMS(duration: number) {
  const { days, hours, minutes, seconds } = split(duration);
  return [days * 24 + hours, minutes, seconds].map(two).join(':');
}

/** 2:05, without whole hours. */
export function toClockMS(duration: number) {
  const { minutes, seconds } = split(duration);
  return `${minutes}:${two(seconds)}`;
}

/** How long ago, in the largest unit. */
export function toClockHMSBefore(duration: number) {
  const { days, hours, minutes, seconds } = split(duration);
  if (days) return Lang.getLangArg('{1}天前', [days]);
  if (hours) return Lang.getLangArg('{1}小时前', [hours]);
  if (minutes) return Lang.getLangArg('{1}分钟前', [minutes]);
  return seconds ? Lang.getLangArg('{1}秒前', [seconds]) : '';
}

/** In the two largest units. */
export function toDateTwo(duration: number) {
  const { days, hours, minutes, seconds } = split(duration);
  if (days) return Lang.getLangArg('{1}天{2}时', [days, hours]);
  if (hours) return Lang.getLangArg('{1}时{2}分', [hours, minutes]);
  if (minutes) return Lang.getLangArg('{1}分{2}秒', [minutes, seconds]);
  return Lang.getLangArg('{1}秒', [seconds]);
}

/** In days and hours. */
export function toDate6(duration: number) {
  const { days, hours } = split(duration);
  if (days) return Lang.getLangArg('{1}天{2}小时', [days, hours]);
  return hours ? Lang.getLangArg('{1}小时', [hours]) : Lang.getLang('小于1小时');
}

// Moments in seconds since 1970, as the player's clock shows them

const dateOf = (moment: number) => new Date(moment * 1000);

/** 2024年3月5日, or 2024-3-5 with a separator. */
export function toDate(moment: number, separator = '') {
  const date = dateOf(moment);
  const parts = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
  return separator ? parts.join(separator) : Lang.getLangArg('{1}年{2}月{3}日', parts);
}

/** The date and the time of day. */
export function toDate4(moment: number, separator = '') {
  const date = dateOf(moment);
  return `${toDate(moment, separator)} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':')}`;
}

/** 03月05日, or 03-05 with a separator. */
export function toMonthAndDay(moment: number, separator = '') {
  const date = dateOf(moment);
  const parts = [two(date.getMonth() + 1), two(date.getDate())];
  return separator ? parts.join(separator) : Lang.getLangArg('{1}月{2}日', parts);
}

/** 09:05 */
export function toTimeOfDay(moment: number) {
  const date = dateOf(moment);
  return [date.getHours(), date.getMinutes()].map(two).join(':');
}
