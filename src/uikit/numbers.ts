import { Lang } from '../base/Lang';
import type { Label } from '../engine/text/Label';

/** How much of a whole there is, from 0 to 1. Of nothing there is nothing. */
export const shareOf = (part: number, whole: number) => (whole > 0 ? Math.min(Math.max(part / whole, 0), 1) : 0);

/** Shortens a count from the threshold on: 12万, 1.23亿. */
export function numberFix(n: number, threshold = 100_000) {
  if (n < threshold) return String(n);
  if (Lang.checkEN()) return inThousands(n);
  if (n >= 100_000_000) return (n / 100_000_000).toFixed(2) + Lang.getLang('亿');
  return Math.floor(n / 10_000) + Lang.getLang('万');
}

function inThousands(n: number) {
  // Three figures say enough. Rounded up, the last millions would be a thousand of them.
  const inFigures = (unit: number) => {
    const decimals = n >= 100 * unit ? 0 : n >= 10 * unit ? 1 : 2;
    return (Math.floor(n / (unit / 10 ** decimals)) / 10 ** decimals).toFixed(decimals);
  };
  if (n >= 1_000_000_000) return `${inFigures(1_000_000_000)}B`;
  if (n >= 1_000_000) return `${inFigures(1_000_000)}M`;
  return `${Math.floor(n / 1000)}K`;
}

/** Places in a ranking: 7, 11-50, 1万-2万. Each of the first three has a medal instead. */
export function setRankText(label: Label, from: number, to: number) {
  if (from === to) {
    label.fontSize = 36;
    label.rawText = from;
  } else {
    label.fontSize = from < 10 ? 30 : to <= 1000 ? 26 : 24;
    label.rawText = `${numberFix(from, 10_000)}-${to < 10_000 ? to : numberFix(to + 1, 10_000)}`;
  }
  if (from === to && to <= 3) label.rawText = '';
}

const NUMERALS = ['零', '一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二'];

/** 0 to 12 in Chinese; as an argument of a text it becomes the reader's own. */
export const getUpperNum = (n: number) => NUMERALS[n] ?? '';

/** Which of two versions is newer: 1 for the first, -1 for the second, 0 for none. */
export function compareVersion(a: string, b: string) {
  const [first, second] = [a, b].map((version) => version.split('.').map((part) => Number.parseInt(part, 10)));
  for (let i = 0; i < Math.max(first.length, second.length); i++) {
    const difference = (first[i] ?? 0) - (second[i] ?? 0);
    if (difference) return Math.sign(difference);
  }
  return 0;
}

/** Cuts a text to a width at which Latin letters count one and Chinese characters two. */
export function subStr(text: string, width: number, mark = false) {
  let room = width;
  let kept = '';
  for (const char of text) {
    room -= char > '\u00ff' ? 2 : 1;
    if (room < 0) return mark ? `${kept}*` : kept;
    kept += char;
  }
  return kept;
}
