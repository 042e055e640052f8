import type { Written } from '../engine/text/written';

/** Begins an argument that a player has written. It has no width: clients that don't know it show the same. */
const MARK = '\u200c';

const wide = (sign: string) => String.fromCharCode(sign.charCodeAt(0) + 0xfee0);

/**
 * A player's words as servers put them among the arguments of a text, "{1} has joined||Tom". There they neither end the
 * argument nor begin a tag, and no language table knows them.
 */
export const quoted = (words: Written): string => MARK + words.replace(/[|<]/g, wide);

/** What has been quoted; nothing for other texts. */
export const quotation = (text: string): Written | undefined => (text.startsWith(MARK) ? text.slice(1) : undefined);
