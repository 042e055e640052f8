/**
 * What players have written: names, chat, mails. It shows as it stands, by `rawText`, and finds its writer again. Any
 * string may become one; none of them becomes a `Wording`.
 */
export type Written = string & { readonly written?: true };

/** A text of the game, which is shown in the player's language. */
export type Wording = string & { readonly written?: never };

/**
 * Signs without width, and those that turn the direction of what follows. With them a name passes for another's, or
 * rewrites the line that it stands in. U+200C and U+200D are none of them: they join the letters of some scripts.
 */
const unseen = /[\u00ad\u061c\u180e\u200b\u200e\u200f\u202a-\u202e\u2060-\u206f\ufeff]/g;

/** What a reader can see of a text from outside. */
export const seen = (text: string) => text.replace(unseen, '');

/** Somebody's words where others have lines of their own. */
export const inOneLine = (text: string) => text.replace(/\s*[\n\r\u2028\u2029]\s*/g, ' ');
