/** Sounds of blows by what they are made of. */
export const sounds = { blade: 7, heavy: 8, fire: 9, ice: 10, thunder: 11, help: 12, arrow: 13 } as const;
