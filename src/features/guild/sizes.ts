/**
 * How long texts of a guild may be: in characters where they stand beside others, in bytes where a message has only so much
 * room.
 */
export const Longest = { NAME: 7, SEARCH: 20, NOTICE: 390, LETTER: 480 } as const;
