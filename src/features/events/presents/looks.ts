/** The chosen day comes forward. */
export const FORWARD = 16;

/** Where the presents are given. */
export const ground = (name: string) => `sevenpresent/${name}.jpg`;
