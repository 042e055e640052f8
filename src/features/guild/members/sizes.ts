/** The members of the guild, and the officers' menu, which takes some of their room. */
export const LIST = { y: 376, height: 588 };
export const MENU = 158;
