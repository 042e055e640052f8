/**
 * What players have written: names, chat, mails. It shows as it stands, by `rawText`, and finds its writer again. Any
 * string may become one; none of them becomes a `Wording`.
 */
export type Written = string & { readonly written?: true };

/** A text of the game, which is shown in the player's language. */
export type Wording = string & { readonly written?: never };

/**
 * Signs without width, and those that turn the direction of what follows. With them a name passes for another's, or
 * rewrites the line that it stands in. Words may have some more of them, which join the parts of an emoji or of a script.
 */
const unseen = /[\u00ad\u061c\u180e\u200b\u200e\u200f\u202a-\u202e\u2060-\u206f\ufeff]/g;

/** What a reader can see of a text from outside. */
export const seen = (text: string) => text.replace(unseen, '');

/** They join or part the letters of some scripts, which then look different. */
const joined = String.raw`[\u094d\u09cd\u0a4d\u0acd\u0b4d\u0bcd\u0c4d\u0ccd\u0d4d\u0dca][\u200c\u200d](?=\p{L})`;
const parted = String.raw`[ئبتثجحخسشصضطظعغفقكلمنهىيپچڤکگی]\u200c(?=[\u0620-\u06d3])`;
const named = new RegExp(String.raw`(${joined}|${parted})|[\p{Default_Ignorable_Code_Point}\u2800]`, 'gu');

/** As what something may be named: without anything that nobody sees, or it would pass for another's name. */
export const nameIn = (text: string) => text.replace(named, '$1').trim();

/** Somebody's words where others have lines of their own. */
export const inOneLine = (text: string) => text.replace(/\s*[\n\r\u2028\u2029]\s*/g, ' ');
