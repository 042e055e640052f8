/**
 * What players have written: names, chat, mails. It shows as it stands, by `rawText`, and finds its writer again. Any
 * string may become one; none of them becomes a `Wording`.
 */
export type Written = string & { readonly written?: true };

/** A text of the game, which is shown in the player's language. */
export type Wording = string & { readonly written?: never };
