import { fillPlaces } from '../base/fillPlaces';
import { Lang } from '../base/Lang';
import { quotation } from './quoted';

/** Between a text and its arguments. */
export const SEPARATOR = '||';

/** A text of the server in the player's language: the text itself, or a pattern with what fills its {1}, {2} ... */
export function stringFormat(text: string) {
  if (!text.includes(SEPARATOR)) return translated(text);
  const [pattern, ...fills] = text.split(SEPARATOR);
  return fillPlaces(Lang.getLang(pattern), /\{([1-9]\d*)\}/g, (place) => translated(fills[place - 1] ?? ''));
}

/** What players have written stays as it is. */
const translated = (text: string) => quotation(text) ?? Lang.getLang(text);
