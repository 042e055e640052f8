/** Where the arrow beside a camp rests: it says that there is something to read. */
export const ARROW = 32;
