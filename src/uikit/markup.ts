import { Lang } from '../base/Lang';
import { escapeText } from '../engine/text/markup';
import { stringFormat } from '../net/serverText';

export const BR = '<br/>';
export const SPACE = '&nbsp;';

/** A piece of text in its own colour, if it has one, and size. What players wrote shows as they wrote it. */
export const font = (text: string | number, color = '', size = 20) =>
  `<span color='${escapeText(color)}' style='font-size:${size}px'>${escapeText(String(text))}</span>`;

export const fontBr = (text: string | number, color: string, size = 20) => font(text, color, size) + BR;

/** A link: pressing it raises the rich text's 'link' event with `href`. */
export const fontA = (text: string | number, href = ' ', color = '') =>
  `<a href='${escapeText(href)}'${color && ` color='${escapeText(color)}'`}>${escapeText(String(text))}</a>`;

/** Of a line of an event's log as servers write it: "player|what happened|item*count|colour". */
function partsOf(line: string) {
  const parts = line.split('|');
  // The name may hold a bar as well.
  const [action, gain, color] = parts.splice(Math.max(1, parts.length - 3));
  return { who: parts.join('|'), action, gain, color };
}

/** The player whom a line of a log is about. */
export const whoOf = (line: string) => partsOf(line).who;

/** Words that end in Latin letters stand apart from what follows. */
const apart = (text: string) => (/[a-z]$/i.test(text) ? `${text} ` : text);

/** A line of an event's log. Without a colour for the player's name it leaves him out. */
export function logLine(line: string, nameColor = '', times = 'x') {
  const { who, action, gain, color } = partsOf(line);
  if (!gain) return stringFormat(line);
  const [item, count = '1'] = gain.split('*');
  return (
    (nameColor && font(who, nameColor) + SPACE) +
    escapeText(apart(Lang.getLang(action))) +
    font(apart(Lang.getLang(item)) + times + count, color)
  );
}

/** Colours that servers put into texts, and what they become on paper and on dark ground. */
const mapColor: Record<string, readonly [string, string]> = {
  '#cecece': ['#89858d', '#ffffff'],
  '#41ff96': ['#42b272', '#63eb9d'],
  '#70dfff': ['#6383d8', '#73baf6'],
  '#c688ff': ['#9463c2', '#ca82fc'],
  '#ffe360': ['#de764d', '#ffbb5a'],
  '#ffa939': ['#ff9915', '#ffbb5a'],
  '#ff6755': ['#eb6453', '#f96161'],
};

/** 0 for paper, 1 for dark ground. Other colours stay. */
export const replaceColor = (html: string, column = 0) =>
  html.replace(/#[0-9a-f]{6}/gi, (color) => mapColor[color]?.[column] ?? color);
